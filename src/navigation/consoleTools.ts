import { settings } from '@/core/connection/settings';
import { deliverPush } from '@/platform/system/push';

import { navigationRef, open } from './open';

/**
 * Adds `vellora` to the console of a browser, in development and on pages of the local server: `open` opens
 * any route, `push` acts like a tap on a push message, and `route` tells which route is open.
 */
export function offerConsoleTools() {
  if (!settings.local) return;
  const route = () => navigationRef.getCurrentRoute()?.name;
  Object.assign(globalThis, { vellora: { open, push: deliverPush, route } });
}
