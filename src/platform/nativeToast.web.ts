/*
 * Nothing is shown here, so the caller always gets false.
 */
import type { ToastPlace } from './nativeToast';

export function showNativeToast(_text: string, _place?: ToastPlace): boolean {
  return false;
}
