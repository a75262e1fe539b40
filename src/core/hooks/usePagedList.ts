import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { pageOf, type PagedSource, readPage } from '../data/pagedSource';
import { type Pages, paging, UNREAD } from '../data/paging';
import { useLatest } from './useLatest';
import { usePaging } from './usePaging';

interface ScreenList<Item, Data> extends PagedSource<Item, Data> {
  /** Keeps the first page, which the next visit shows until the answer comes. */
  lastVisit?: { read: () => Promise<Data | null>; write: (data: Data) => unknown };
}

/**
 * A list that one screen reads, for `PagedList`. Other fields, such as another search text, begin it
 * anew, and what was asked before then is dropped.
 */
export function usePagedList<Item, Data = Item[]>(source: ScreenList<Item, Data>) {
  const latest = useLatest(source);
  const [pages, setPages] = useState<Pages<Item>>(UNREAD);
  const shown = useRef<Pages<Item>>(UNREAD);
  const wanted = JSON.stringify([source.path, source.fields, source.token]);

  const show = useCallback((next: Pages<Item>) => {
    shown.current = next;
    setPages(next);
  }, []);

  const { close, showLastVisit, ...list } = useMemo(() => {
    const asked = latest.current;
    const { lastVisit } = asked;
    let open = true;
    return {
      close: () => void (open = false),
      showLastVisit: async () => {
        const data = await lastVisit?.read();
        if (data && open && !shown.current.items) show({ ...pageOf(asked, data), page: 1 });
      },
      isMissing: () => !shown.current.items,
      ...paging<Item>({
        idOf: (item) => latest.current.idOf(item),
        get: () => shown.current,
        set: show,
        ask: (page) =>
          readPage(asked, page, {
            isWanted: () => open,
            onData: (data) => page === 1 && lastVisit?.write(data),
          }),
      }),
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [wanted, show]);

  useEffect(() => {
    show(UNREAD);
    void showLastVisit();
    return close;
  }, [close, show, showLastVisit]);
  const reading = usePaging({ ...list, onFocus: source.onFocus });

  const changeItems = useCallback(
    (next: (items: Item[]) => Item[]) => {
      const { items: before, total = 0 } = shown.current;
      if (!before) return;
      const after = next(before);
      if (after === before) return;
      show({ ...shown.current, items: after, total: total + after.length - before.length });
    },
    [show],
  );
  const { kind } = source;
  useEffect(() => kind?.follow?.(changeItems), [kind, changeItems]);

  const { items, total = 0, page, lastPage } = pages;
  return { items, total, hasMore: page < lastPage, changeItems, ...reading };
}
