import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { tokenOf } from '@/core/connection/request';
import { useAppInFront } from '@/core/hooks/useAppInFront';
import { useTask } from '@/core/hooks/useTask';
import { useStore } from '@/core/store/Store';

import type { Booker } from './booker';
import { areEventsFresh, getEventListData, getEventNotificationCount } from './data';

/** All events, read again when they are shown after a while. For `Loaded`. */
export function useEventLists({ token }: Booker) {
  const upcoming = useStore(({ eventReducer }) => eventReducer.EventUpcomingData);
  const current = useStore(({ eventReducer }) => eventReducer.EventCurrentData) ?? [];
  const past = useStore(({ eventReducer }) => eventReducer.EventPastData) ?? [];
  const weeks = useStore(({ eventReducer }) => eventReducer.EventWeekData) ?? [];
  const [failed, setFailed] = useState(false);
  const { busy: refreshing, run } = useTask();
  const load = useCallback(async () => {
    setFailed(false);
    setFailed(!(await getEventListData(token)));
  }, [token]);

  const isAppInFront = useAppInFront();
  useFocusEffect(
    useCallback(() => {
      if (!isAppInFront) return;
      if (!areEventsFresh()) void load();
      if (tokenOf(token)) void getEventNotificationCount(token);
    }, [load, token, isAppInFront]),
  );
  return {
    lists: upcoming && { upcoming, current, past, weeks },
    failed,
    refreshing,
    refresh: () => void run(load),
  };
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
