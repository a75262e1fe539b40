import { AccessibilityInfo } from 'react-native';

/**
 * Calls `listener` with whether a screen reader is on, now and whenever this changes, until the returned
 * function is called.
 */
export function onScreenReader(listener: (isOn: boolean) => void): () => void {
  void AccessibilityInfo.isScreenReaderEnabled().then(listener);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
}
