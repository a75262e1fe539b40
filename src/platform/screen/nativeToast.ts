import { Platform, ToastAndroid } from 'react-native';

/** Shows Android's own toast. Returns false elsewhere, where the app has to draw one itself. */
export function showNativeToast(text: string): boolean {
  if (Platform.OS !== 'android') return false;
  ToastAndroid.show(text, ToastAndroid.SHORT);
  return true;
}
