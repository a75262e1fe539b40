/**
 * Browsers have no native toast, so the app draws its own.
 */
export function showNativeToast(_text: string): boolean {
  return false;
}
