/** "1 Song" or "12 Songs". */
export const countText = (count: number) => `${count} ${count > 1 ? 'Songs' : 'Song'}`;
