/** The still picture of a video lies beside it. */
export const posterOf = (path: string) => path.replace(/(_q_low)?\.\w+$/, '.png');
