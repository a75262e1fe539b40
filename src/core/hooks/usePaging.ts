import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useSyncExternalStore } from 'react';

import type { PagedSource } from '../data/pagedSource';
import type { Paging } from '../data/paging';

interface ReadList extends Paging, Pick<PagedSource<unknown>, 'onFocus'> {
  isMissing: () => boolean;
}

/**
 * Loads a list when its screen opens, or each time the screen is shown if the list has `onFocus`. Returns its
 * progress and the functions that `PagedList` needs.
 */
export function usePaging(list: ReadList) {
  const { renew, join, isMissing, onFocus, subscribe, progress, refresh, grow } = list;
  /** The `renew` of the list that was loaded last. Another one means another list, such as a new search. */
  const openedWith = useRef<Paging['renew']>(null);
  useFocusEffect(
    useCallback(() => {
      const isOpening = openedWith.current !== renew;
      openedWith.current = renew;
      if (onFocus) void renew(onFocus === 'news' ? { news: true } : { all: true });
      // After a failure, or when another list has taken its place in the store.
      else if (isOpening || isMissing()) join();
    }, [onFocus, renew, join, isMissing]),
  );
  return { ...useSyncExternalStore(subscribe, progress), refresh, loadMore: grow };
}
