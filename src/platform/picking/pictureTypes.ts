/**
 * Whether every phone and browser can show pictures of this media type. Not all can show an iPhone's own.
 */
export const isSeenByAll = (type: string) => /^image\/(jpeg|png|gif|webp)$/.test(type);

/** In pixels: sharp on a phone's screen, yet small enough for a slow connection. */
export const PHOTO_WIDTH = 1600;
