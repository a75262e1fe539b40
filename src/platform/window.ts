import { Dimensions, PixelRatio, StatusBar } from 'react-native';

const measured = Dimensions.get('window');

/** The size of the window when the app started. It doesn't follow a rotation or a split screen. */
export const width: number = measured.width;
export const height: number = measured.height;
/** As Android reports it; 0 elsewhere. */
export const statusBarHeight: number = StatusBar.currentHeight ?? 0;
/** By how much texts have to be enlarged. A phone does that by itself. */
export const textZoom: number = 1;
/** How large texts are seen, where 1 is the usual size. */
export const textSize: number = PixelRatio.getFontScale();
