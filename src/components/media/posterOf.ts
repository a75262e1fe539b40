/** The path of a video's preview picture. It has the same name as the video and is in the same folder. */
export const posterOf = (path: string) => path.replace(/(_q_low)?\.\w+$/, '.png');
