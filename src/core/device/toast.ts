import { showNativeToast } from '@/platform/nativeToast';

let draw: (text: string) => void = () => undefined;
let shownAt = 0;

/** The app's root draws the toasts of platforms that have none of their own. */
export function drawToastsWith(drawer: (text: string) => void) {
  draw = drawer;
}

/** A short message over the current screen that goes by itself. */
export function showToast(text: string | undefined) {
  if (!text || showNativeToast(text)) return;
  shownAt = Date.now();
  draw(text);
}

/** Takes the message away that the app has drawn, when it no longer holds. */
export const endToast = () => draw('');

const JUST_NOW = 1000;

/**
 * As another screen comes to the front, or something is tried again, what was said before is over. What
 * has been said just now tells how it came to that, and stays.
 */
export function endOldToast() {
  if (Date.now() - shownAt > JUST_NOW) endToast();
}

/** For messages that only Android shows. */
export const showToastAndroid = (text: string) => void showNativeToast(text);
