export { deliverPush, onPushTap, type PushData } from './pushTaps';

/**
 * Does nothing in a browser, so the rule has no effect.
 */
export function presentInForeground(_rule: { alert: boolean; sound: boolean; badge: boolean }) {}

export async function getPushToken(): Promise<string> {
  return '';
}
