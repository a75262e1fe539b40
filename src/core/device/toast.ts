import { showNativeToast } from '@/platform/nativeToast';

let draw: (text: string) => void = () => undefined;
let shownAt = 0;

/** Sets what draws toasts where the platform has none of its own. */
export function drawToastsWith(drawer: (text: string) => void) {
  draw = drawer;
}

/** Shows a short message over the current screen, which disappears by itself. */
export function showToast(text: string | undefined) {
  if (!text || showNativeToast(text)) return;
  shownAt = Date.now();
  draw(text);
}

/** Takes a message away that is no longer true. Android's own toasts can't be taken away. */
export const endToast = () => draw('');

/** In milliseconds. */
const JUST_NOW = 1000;

/**
 * For when another screen comes to the front, or something is tried again: what was said before no longer
 * matters, but a message that has only just appeared may explain why this happened, and stays.
 */
export function endOldToast() {
  if (Date.now() - shownAt > JUST_NOW) endToast();
}
