import { Dimensions, PixelRatio, Platform, type ScaledSize, StatusBar } from 'react-native';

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

/**
 * Android draws the app anew when the person changes the size of texts, or of everything on the screen. The
 * styles are made with the sizes above, so the app is then also loaded anew.
 */
if (Platform.OS === 'android') {
  Dimensions.addEventListener('change', async ({ window }: { window: ScaledSize }) => {
    if (window.scale === measured.scale && window.fontScale === measured.fontScale) return;
    const { reloadAppAsync } = await import('expo');
    await reloadAppAsync().catch(() => undefined);
  });
}
