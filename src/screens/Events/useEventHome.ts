import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { tokenOf } from '@/core/connection/tokens';
import { useAppInFront } from '@/core/hooks/useAppInFront';
import { useStored } from '@/core/hooks/useStored';
import { useStore } from '@/core/store/Store';

import type { Booker } from './booker';
import { eventLists, eventNotificationCount } from './data';

/** All events, read again when they are shown after a while. For `Loaded`. */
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

/** Whether this run of the app has shown it. */
let wasShown = false;

/** The trending event, once a run, if it is known while the screen is in front. */
export function useTrendingEvent() {
  const event = useStore(({ eventReducer }) => eventReducer.TrendingEventData);
  const screen = useNavigation();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!event || wasShown || !screen.isFocused()) return undefined;
    const timer = setTimeout(() => {
      setShown(!wasShown);
      wasShown = true;
    }, POPUP_AFTER);
    return () => clearTimeout(timer);
  }, [event, screen]);
  return { trending: isShown ? event : null, closeTrending: () => setShown(false) };
}
