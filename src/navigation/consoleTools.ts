import { settings } from '@/core/connection/settings';
import { deliverPush } from '@/platform/push';

import { navigationRef, open } from './open';

/**
 * Adds `vellora` to the browser's console, if the page comes from the local server: `open` opens any route,
 * `push` acts like a tap on a push message, and `route` tells which route is open.
 */
export function offerConsoleTools() {
  if (!settings.local) return;
  const route = () => navigationRef.getCurrentRoute()?.name;
  Object.assign(globalThis, { vellora: { open, push: deliverPush, route } });
}
