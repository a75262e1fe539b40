import { settings } from '@/core/connection/settings';
import { deliverPush } from '@/platform/push';

import { navigationRef, open } from './open';

/**
 * In a page that the local server served, the browser's console can open any route by its name, also
 * those that no control reaches, tap a push notification, and tell which route is open.
 */
export function offerConsoleTools() {
  if (!settings.local) return;
  const route = () => navigationRef.getCurrentRoute()?.name;
  Object.assign(globalThis, { vellora: { open, push: deliverPush, route } });
}
