import { Dimensions, PixelRatio, Platform, type ScaledSize, StatusBar } from 'react-native';

import { reloadApp } from '../system/reload';

const measured = Dimensions.get('window');

/** The size of the window when the app started. It doesn't follow a rotation or a split screen. */
export const width: number = measured.width;
export const height: number = measured.height;
/** 0 on iPhones and in browsers. */
export const statusBarHeight: number = StatusBar.currentHeight ?? 0;
/** The app has to enlarge texts by this factor. It is 1 on phones, which enlarge texts themselves. */
export const textZoom: number = 1;
/** How large the person sees texts. 1 is the normal size. */
export const textSize: number = PixelRatio.getFontScale();

/**
 * Loads the app again when the person changes the size of texts, or of everything on the screen. Android only
 * draws the app again then, but the styles are created with the sizes above.
 */
if (Platform.OS === 'android') {
  Dimensions.addEventListener('change', ({ window }: { window: ScaledSize }) => {
    if (window.scale === measured.scale && window.fontScale === measured.fontScale) return;
    void reloadApp();
  });
}
