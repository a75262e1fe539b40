import { height, statusBarHeight, textZoom, width } from '@/platform/window';

// The sizes in the styles are designed for a phone of 375 by 812. On a larger screen, texts and spaces grow
// only half as much as the screen, so that there is room for more content.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;
const halfway = (size: number, ratio: number) => size + (size * ratio - size) / 2;

export const moderateScale = (size: number) => halfway(size, width / DESIGN_WIDTH);
export const moderateScaleVertical = (size: number) => halfway(size, height / DESIGN_HEIGHT);
export const textScale = (size: number) => halfway(size, width / DESIGN_WIDTH) * textZoom;

export { height, statusBarHeight as StatusBarHeight, width };
