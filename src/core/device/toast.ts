import { showNativeToast } from '@/platform/screen/nativeToast';

let draw: (text: string) => void = () => undefined;
let shownAt = 0;

/** Sets the function that draws toasts on platforms without their own ones. */
export function drawToastsWith(drawer: (text: string) => void) {
  draw = drawer;
}

/** Shows a short message over the current screen, which disappears by itself. */
export function showToast(text: string | undefined) {
  if (!text || showNativeToast(text)) return;
  shownAt = performance.now();
  draw(text);
}

/** Hides a toast that is no longer true. Android's own toasts can't be hidden. */
export const endToast = () => draw('');

/** In milliseconds. */
const JUST_NOW = 1000;

/**
 * Called when another screen opens or an action is repeated: an old toast is then hidden. A toast that has
 * just appeared stays, as it may explain why the screen has changed.
 */
export function endOldToast() {
  if (performance.now() - shownAt > JUST_NOW) endToast();
}

/** Shows a message on Android, and nothing on other platforms. */
export const showToastAndroid = (text: string) => void showNativeToast(text);
