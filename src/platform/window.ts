import { Dimensions, StatusBar } from 'react-native';

const measured = Dimensions.get('window');

/** The window's measures as the app started; they don't follow a rotation or a split screen. */
export const width: number = measured.width;
export const height: number = measured.height;
/** What Android reports; 0 elsewhere. */
export const statusBarHeight: number = StatusBar.currentHeight ?? 0;
/** How much larger texts are drawn than designed; a phone sees to that by itself. */
export const textZoom: number = 1;
