import { height, statusBarHeight, textSize, textZoom, width } from '@/platform/screen/window';

// The sizes in the styles are designed for a phone of 375 by 812. On a larger screen, texts and spaces grow
// only half as much as the screen, so that there is room for more content.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;
const halfway = (size: number, ratio: number) => size + (size * ratio - size) / 2;

export const moderateScale = (size: number) => halfway(size, width / DESIGN_WIDTH);
export const moderateScaleVertical = (size: number) => halfway(size, height / DESIGN_HEIGHT);
export const textScale = (size: number) => halfway(size, width / DESIGN_WIDTH) * textZoom;
/** For the size of a view that has to grow with the text in it. Phones enlarge only the text by themselves. */
export const textBoxScale = (size: number) => halfway(size, width / DESIGN_WIDTH) * textSize;

/** The number of lines after which a text is cut. Large text gets more lines, to show as much of it. */
export const linesOf = (count: number) => Math.ceil(count * Math.max(1, textSize));

export { height, statusBarHeight as StatusBarHeight, width };
