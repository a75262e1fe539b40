import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useSyncExternalStore } from 'react';

import type { PagedSource } from '../data/pagedSource';
import type { Paging } from '../data/paging';

interface ReadList extends Paging, Pick<PagedSource<unknown>, 'onFocus'> {
  isMissing: () => boolean;
}

/**
 * Reads a list when the screen opens, or as its source says, and where the screen comes back to one that
 * isn't there. Tells how it is doing, and gives the ways to read on, as `PagedList` takes them.
 */
export function usePaging(list: ReadList) {
  const { renew, isMissing, onFocus, subscribe, progress, refresh, grow } = list;
  /** Of the list that was read when the screen opened: another search text, for one, makes another list. */
  const openedWith = useRef<Paging['renew']>(null);
  useFocusEffect(
    useCallback(() => {
      const isOpening = openedWith.current !== renew;
      openedWith.current = renew;
      if (onFocus) void renew(onFocus === 'news' ? { news: true } : { all: true });
      else if (isOpening || isMissing()) void renew();
    }, [onFocus, renew, isMissing]),
  );
  return { ...useSyncExternalStore(subscribe, progress), refresh, loadMore: grow };
}
