export { deliverPush, onPushTap, type PushData } from './pushTaps';

export function presentInForeground(_rule: { alert: boolean; sound: boolean; badge: boolean }) {}

export async function clearPushes() {}

/** Only finished downloads are announced, and a browser shows those itself. */
export async function announce(_title: string, _body: string, _data: Record<string, string>) {}

export async function getPushToken(): Promise<string> {
  return '';
}
