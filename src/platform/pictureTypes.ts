/** Whether every phone and every browser can show such a picture. An iPhone's own format isn't one. */
export const isSeenByAll = (type: string) => /^image\/(jpeg|png|gif|webp)$/.test(type);

/** In points. Shows all that matters in a photo, and passes over a slow line. */
export const PHOTO_WIDTH = 1600;
