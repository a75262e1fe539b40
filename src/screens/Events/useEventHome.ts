import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { tokenOf } from '@/core/connection/tokens';
import { useAppInFront } from '@/core/hooks/useAppInFront';
import { useStored } from '@/core/hooks/useStored';
import { useStore } from '@/core/store/Store';

import type { Booker } from './booker';
import { eventLists, eventNotificationCount } from './data';

/** Loads all events. Each time they are shown, the number of new notifications is loaded too. */
export function useEventLists({ token }: Booker) {
  const isAppInFront = useAppInFront();
  useFocusEffect(
    useCallback(() => {
      if (isAppInFront && tokenOf(token)) void eventNotificationCount[token]();
    }, [token, isAppInFront]),
  );
  return useStored(eventLists[token]);
}

const POPUP_AFTER = 400;

/** Whether the popup has been shown since the app was started. */
let wasShown = false;

/**
 * The trending event for the popup. The popup is shown once while the app runs, and never over another
 * screen.
 */
export function useTrendingEvent() {
  const event = useStore(({ eventReducer }) => eventReducer.TrendingEventData);
  const screen = useNavigation();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!event || !screen.isFocused()) return undefined;
    const timer = setTimeout(() => {
      if (wasShown) return;
      wasShown = true;
      setShown(true);
    }, POPUP_AFTER);
    return () => clearTimeout(timer);
  }, [event, screen]);
  return { trending: isShown ? event : null, closeTrending: () => setShown(false) };
}
