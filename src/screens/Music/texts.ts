/** 1 as "1 Song", 12 as "12 Songs". */
export const countText = (count: number) => `${count} ${count > 1 ? 'Songs' : 'Song'}`;
