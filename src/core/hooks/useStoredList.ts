import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { StoredList } from '../data/storedList';
import { useStore } from '../store/Store';
import { usePaging } from './usePaging';

/** Reads a `storedList` for a screen, and returns what `PagedList` needs. */
export function useStoredList<Item>(list: StoredList<Item>) {
  const items = useStore(list.rows);
  const hasMore = useStore(list.hasMore);
  useFocusEffect(useCallback(() => list.claim(), [list]));
  return { items, hasMore, ...usePaging(list) };
}
