import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { pageOf, type PagedSource, readPage } from '../data/pagedSource';
import { type Pages, paging, UNREAD } from '../data/paging';
import { useLatest } from './useLatest';
import { usePaging } from './usePaging';

interface ScreenList<Item, Data> extends PagedSource<Item, Data> {
  /** Stores the first page. The next visit shows it until the answer comes. */
  lastVisit?: { read: () => Promise<Data | null>; write: (data: Data) => unknown };
}

/**
 * Loads a list page by page for one screen, and returns what `PagedList` needs. The list begins again when
 * the fields of the request change, such as the text of a search.
 */
export function usePagedList<Item, Data = Item[]>(source: ScreenList<Item, Data>) {
  const latest = useLatest(source);
  const [pages, setPages] = useState<Pages<Item>>(UNREAD);
  /** The same pages, for functions that run between two renders. */
  const shown = useRef<Pages<Item>>(UNREAD);
  const show = useCallback((next: Pages<Item>) => {
    shown.current = next;
    setPages(next);
  }, []);

  const subject = JSON.stringify([source.path, source.fields, source.token]);
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const list = useMemo(() => listFrom(latest.current, shown, show), [subject, show]);
  useEffect(() => {
    show(UNREAD);
    void list.showLastVisit();
    return list.close;
  }, [list, show]);
  const reading = usePaging({ ...list, onFocus: source.onFocus });

  /** Changes the loaded rows, for example after the member has deleted one. */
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

/** The list for one question. Answers that come after `close` are dropped. */
function listFrom<Item, Data>(
  source: ScreenList<Item, Data>,
  shown: RefObject<Pages<Item>>,
  show: (pages: Pages<Item>) => void,
) {
  const { idOf, lastVisit } = source;
  const isMissing = () => !shown.current.items;
  let isOpen = true;
  return {
    ...paging<Item>({
      idOf,
      get: () => shown.current,
      set: show,
      ask: (page) =>
        readPage(source, page, {
          isWanted: () => isOpen,
          onData: (data) => page === 1 && lastVisit?.write(data),
        }),
    }),
    isMissing,
    showLastVisit: async () => {
      const data = await lastVisit?.read();
      if (data && isOpen && isMissing()) show({ ...pageOf(source, data), page: 1 });
    },
    close: () => void (isOpen = false),
  };
}
