import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

import type { Given, StoredValue } from '../data/stored';
import { useStore } from '../store/Store';
import { useAppInFront } from './useAppInFront';
import { useLatest } from './useLatest';
import { useTask } from './useTask';

/**
 * Reads a `storedValue` for a screen, and returns what `Loaded` and `PullToRefresh` need. The value stays
 * visible while a newer one loads, and also when another screen loads the value of other ids.
 */
export function useStored<Ids extends Given, Value>(source: StoredValue<Ids, Value>, ...ids: Ids) {
  const subject = ids.join();
  const latestIds = useLatest(ids);
  const stored = useStore(() => source.known(...ids), shallowEqual);
  const [state, setState] = useState({ subject, value: stored, failed: false });
  const hasNewIds = state.subject !== subject;
  const hasNewValue = stored !== null && stored !== state.value;
  // This render shows the new value already: it must never show the value of the former ids.
  const shown = hasNewIds || hasNewValue ? { subject, value: stored, failed: false } : state;
  if (shown !== state) setState(shown);

  const load = useCallback(
    async (read: (...asked: Ids) => Promise<Value | null>) => {
      const update = (news: Partial<typeof state>) =>
        setState((now) => (now.subject === subject ? { ...now, ...news } : now));
      update({ failed: false });
      const value = await read(...latestIds.current);
      update(value === null ? { failed: true } : { value, failed: false });
    },
    [latestIds, subject],
  );

  const { onFocus, freshFor } = source;
  // A value that is fresh for a limited time is checked again when the member returns from another app.
  const isSeen = useAppInFront() || freshFor === 0;
  const openedWith = useRef<string>(null);
  useFocusEffect(
    useCallback(() => {
      if (!isSeen) return;
      const isOpening = openedWith.current !== subject;
      openedWith.current = subject;
      const isDue = isOpening || onFocus;
      if (!isDue || source.isFresh(...latestIds.current)) return;
      // A screen that opens can share a request that is running already. Later on, such a request may be
      // older than a change that the member has just made.
      void load(isOpening ? source.join : source);
    }, [isSeen, onFocus, latestIds, subject, load, source]),
  );

  const { busy: refreshing, run } = useTask();
  const reload = useCallback(() => run(() => load(source)), [run, load, source]);
  return { value: shown.value, failed: shown.failed, refreshing, reload };
}
