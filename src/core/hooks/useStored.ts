import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

import type { Given, StoredValue } from '../data/stored';
import { useStore } from '../store/Store';
import { useAppInFront } from './useAppInFront';
import { useLatest } from './useLatest';
import { useTask } from './useTask';

/**
 * What a screen shows of a value that the store keeps, for `Loaded` and `PullToRefresh`. It stays while a
 * newer one is on its way, and doesn't change when another screen asks for other ids.
 */
export function useStored<Ids extends Given, Value>(source: StoredValue<Ids, Value>, ...ids: Ids) {
  const wanted = ids.join();
  const latest = useLatest(ids);
  const known = useStore(() => source.known(...ids), shallowEqual);
  const [before, setShown] = useState({ wanted, value: known, failed: false });
  let shown = before;
  if (before.wanted !== wanted || (known !== null && known !== before.value)) {
    // Also what is drawn right now is never about the ids of before.
    shown = { wanted, value: known, failed: false };
    setShown(shown);
  }

  const load = useCallback(
    async (read: (...asked: Ids) => Promise<Value | null>) => {
      const change = (next: (value: Value | null) => Partial<typeof shown>) =>
        setShown((now) => (now.wanted === wanted ? { ...now, ...next(now.value) } : now));
      change(() => ({ failed: false }));
      const came = await read(...latest.current);
      change((value) => ({ value: came ?? value, failed: came === null }));
    },
    [latest, wanted],
  );

  const { onFocus, freshFor } = source;
  // What grows old does so also beneath another app.
  const isSeen = useAppInFront() || freshFor === 0;
  const opened = useRef<string>(null);
  useFocusEffect(
    useCallback(() => {
      if (!isSeen) return;
      const isOpening = opened.current !== wanted;
      opened.current = wanted;
      if (!(isOpening || onFocus) || source.isFresh(...latest.current)) return;
      // Later on, what is on its way may be older than what the member has done.
      void load(isOpening ? source.join : source);
    }, [isSeen, onFocus, latest, wanted, load, source]),
  );

  const { busy: refreshing, run } = useTask();
  const reload = useCallback(() => run(() => load(source)), [run, load, source]);
  return { value: shown.value, failed: shown.failed, refreshing, reload };
}
