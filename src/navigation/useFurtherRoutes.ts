import type { NavigationAction } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { CHECK_CONNECTION } from '@/core/connection/sending';
import { showToast } from '@/core/device/toast';

import { navigationRef } from './open';

type Route = (typeof import('./areas'))['furtherRoutes'][number];

/** Time in ms for the first screen to appear, before the other routes are downloaded. */
const FIRST_SCREEN_COMES = 500;

/**
 * The routes that aren't part of the app's start. They are downloaded after the first screen has appeared.
 * If one of them is opened earlier, pass that action to `keepForLater`, which repeats it after the
 * download.
 */
export function useFurtherRoutes() {
  const [routes, setRoutes] = useState<Route[]>([]);
  const early = useRef<NavigationAction>(undefined);

  const fetchRoutes = useCallback(async () => {
    const { furtherRoutes } = await import('./areas');
    setRoutes(furtherRoutes);
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => fetchRoutes().catch(() => undefined), FIRST_SCREEN_COMES);
    return () => clearTimeout(timer);
  }, [fetchRoutes]);

  useEffect(() => {
    if (routes.length && early.current) navigationRef.dispatch(early.current);
    early.current = undefined;
  }, [routes]);

  const keepForLater = (action: NavigationAction) => {
    if (routes.length) return;
    early.current = action;
    fetchRoutes().catch(() => showToast(CHECK_CONNECTION));
  };
  return { routes, keepForLater };
}
