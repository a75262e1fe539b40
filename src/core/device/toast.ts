import { showNativeToast } from '@/platform/nativeToast';

let draw: (text: string) => void = () => undefined;

/** The app's root draws the toasts of platforms that have none of their own. */
export function drawToastsWith(drawer: (text: string) => void) {
  draw = drawer;
}

/** A short message over the current screen that goes by itself. */
export function showToast(text: string | undefined) {
  if (text && !showNativeToast(text)) draw(text);
}

/** Takes the message away that the app has drawn, when it no longer holds. */
export const endToast = () => draw('');

/** For messages that only Android shows. */
export const showToastAndroid = (text: string) => void showNativeToast(text);
