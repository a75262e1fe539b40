/** As in the page's style: a wide window shows the app in a frame of a phone's width. */
const FRAME_WIDTH = 430;

export const width: number = Math.min(window.innerWidth, FRAME_WIDTH);
export const height: number = window.innerHeight;
export const statusBarHeight: number = 0;
/** How large the person has set the browser's texts. */
export const textZoom: number =
  parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
