import { showNativeToast } from '@/platform/nativeToast';

export interface Toast {
  text: string;
  long: boolean;
}

let draw: (toast: Toast) => void = () => undefined;

/** The app's root draws the toasts of platforms that have none of their own. */
export function drawToastsWith(drawer: (toast: Toast) => void) {
  draw = drawer;
}

/** A short message over the current screen that goes by itself. */
export function showToast(text: string | undefined, { long = false } = {}) {
  if (text && !showNativeToast(text, { long })) draw({ text, long });
}

export { showToast as displaytoastmessage };

/** For messages that only Android shows. */
export function showToastAndroid(text: string) {
  showNativeToast(text, {});
}
