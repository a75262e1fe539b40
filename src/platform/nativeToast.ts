/*
 * Sends a short text to Android's `ToastAndroid` and tells the caller whether it did so.
 */
import { Platform, ToastAndroid } from 'react-native';

export interface ToastPlace {
  long?: boolean;
  gravity?: 'top' | 'center' | 'bottom';
  xOffset?: number;
  yOffset?: number;
}

/** Shows Android's own toast. False elsewhere: the app then draws one itself. */
export function showNativeToast(
  text: string,
  { long = false, gravity, xOffset = 0, yOffset = 0 }: ToastPlace = {},
): boolean {
  if (Platform.OS !== 'android') return false;
  const duration = long ? ToastAndroid.LONG : ToastAndroid.SHORT;
  const places = {
    top: ToastAndroid.TOP,
    center: ToastAndroid.CENTER,
    bottom: ToastAndroid.BOTTOM,
  };
  // The offsets count only together with a gravity: `{ yOffset: 40 }` alone gives a toast at the
  // system's usual place.
  if (!gravity) ToastAndroid.show(text, duration);
  else ToastAndroid.showWithGravityAndOffset(text, duration, places[gravity], xOffset, yOffset);
  return true;
}
