import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useTask } from './useTask';

/**
 * Reads what the store keeps each time the screen is shown, and when somebody wants it anew. `read` says
 * whether it came, and is the same function each time. For `Loaded` and `PagedList`.
 */
export function useRenewal(read: () => Promise<boolean>) {
  const [failed, setFailed] = useState(false);
  const { busy: refreshing, run } = useTask();
  const load = useCallback(async () => {
    setFailed(false);
    setFailed(!(await read()));
  }, [read]);
  useFocusEffect(useCallback(() => void load(), [load]));
  return { failed, refreshing, refresh: useCallback(() => run(load), [run, load]) };
}
