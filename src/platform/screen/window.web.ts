/** In a wide window the page's style draws the app in a frame of this width. */
const FRAME_WIDTH = 430;

export const width: number = Math.min(window.innerWidth, FRAME_WIDTH);
export const height: number = window.innerHeight;
export const statusBarHeight: number = 0;
/** The text size that the person has chosen in the browser, where 1 is the usual one. */
export const textZoom: number =
  parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
export const textSize: number = textZoom;
