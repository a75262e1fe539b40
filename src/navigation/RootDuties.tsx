import { useEffect, useSyncExternalStore } from 'react';

import { useKeptCursor } from '@/components/form/useKeptCursor';
import { useKeptFocus } from '@/components/press/useKeptFocus';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { CHECK_CONNECTION } from '@/core/connection/sending';
import { isSignedIn, onLoginEnd } from '@/core/connection/session';
import { endOldToast, showToast } from '@/core/device/toast';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { change, useStore } from '@/core/store/Store';
import { setBackFallback } from '@/platform/screen/back';

import { offerConsoleTools } from './consoleTools';
import { areTabsOpen, goBack, navigationRef, resetTo } from './open';

/** Everything that has to work on all screens, such as opening a push message. It draws nothing. */
export function RootDuties() {
  useLoginEnd();
  useTappedPush();
  useToastsEnd();
  useKeptFocus();
  useKeptCursor();
  useEffect(() => {
    setBackFallback(goBack);
    offerConsoleTools();
  }, []);
  return null;
}

/** Opens the login screen when a login ends. */
function useLoginEnd() {
  // The chat server refuses a login that was ended on another phone. Any request then ends it here too.
  useSocketEvent('refused', () => void ask({ path: ApiList.USER_PRIVACY, quiet: true }));
  const isReady = useSyncExternalStore(onNavigation, () => navigationRef.isReady());
  useEffect(() => {
    // The login can end before there are screens, as the feed is requested earlier.
    if (isReady && areTabsOpen() && !isSignedIn()) resetTo('Login');
    return onLoginEnd(() => resetTo('Login'));
  }, [isReady]);
}

function onNavigation(listener: () => void) {
  const subscriptions = [
    navigationRef.addListener('ready', listener),
    navigationRef.addListener('state', listener),
  ];
  return () => subscriptions.forEach((unsubscribe) => unsubscribe());
}

/** Hides the toast of a screen when another one opens. */
function useToastsEnd() {
  const screen = useSyncExternalStore(onNavigation, () =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined,
  );
  useEffect(endOldToast, [screen]);
}

/** Opens the screen for a tapped push message, as soon as the tabs are open. */
function useTappedPush() {
  const tap = useStore((state) => state.dashboardReducer.notificationRouteData);
  const atHome = useSyncExternalStore(onNavigation, areTabsOpen);
  useEffect(() => {
    if (!tap || !atHome) return;
    change('NOTIFICATION_ROUTE_STATE_CHANGE', null);
    import('./notificationRoutes').then(
      ({ openPush }) => openPush(tap),
      () => showToast(CHECK_CONNECTION),
    );
  }, [tap, atHome]);
}
