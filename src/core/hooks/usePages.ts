import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';

import { type Pages, paging, type Paging } from '../data/paging';
import type { storedList } from '../data/stored';
import { type Id, list as listOf, type Shape } from '../records/shape';
import { ask, type Question } from '../request';
import { useStore } from '../store/Store';

/** How a list is doing, and the ways to read on, as `PagedList` takes them. */
function useProgress({ subscribe, progress, renew, grow }: Paging) {
  const { renewing, growing, failed } = useSyncExternalStore(subscribe, progress);
  const refresh = useCallback(() => renew(), [renew]);
  return { refreshing: renewing, growing, failed, refresh, loadMore: grow };
}

/** A list of the store, for `PagedList`. The screen says when it is read anew. */
export function usePages<Item>(list: ReturnType<typeof storedList<Item>>) {
  const items = useStore(list.rows);
  const hasMore = useStore(list.hasMore);
  return { items, hasMore, ...useProgress(list) };
}

interface ScreenList<Item> extends Pick<Question, 'path' | 'fields' | 'token' | 'quiet'> {
  reads: Shape<Item>;
  idOf: (item: Item) => Id;
  /** A server that refuses the first page means that there is nothing. */
  refusedWhenEmpty?: boolean;
}

const EMPTY = { items: null, page: 1, lastPage: 1 };

/**
 * A list that one screen reads, for `PagedList`. Other fields, such as another search text, begin it
 * anew, and what was asked before then is dropped.
 */
export function usePagedList<Item>(options: ScreenList<Item>) {
  const latest = useRef(options);
  latest.current = options;
  const [pages, setPages] = useState<Pages<Item>>(EMPTY);
  const shown = useRef<Pages<Item>>(EMPTY);
  const wanted = JSON.stringify([options.path, options.fields]);

  const show = useCallback((next: Pages<Item>) => {
    shown.current = next;
    setPages(next);
  }, []);

  const { close, ...list } = useMemo(() => {
    const { path, fields, token, quiet, reads, refusedWhenEmpty } = latest.current;
    let open = true;
    const question = { path, token, quiet, reads: listOf(reads), isWanted: () => open };
    return {
      close: () => void (open = false),
      ...paging<Item>({
        idOf: (item) => latest.current.idOf(item),
        get: () => shown.current,
        set: show,
        ask: async (page) => {
          const answer = await ask({ ...question, fields: { ...fields, page } });
          if (answer.kind === 'done') {
            return { items: answer.data, lastPage: Number(answer.reply.last_page) || 1 };
          }
          const isEmpty = refusedWhenEmpty && answer.kind === 'refused' && page === 1;
          if (isEmpty) return { items: [], lastPage: 1 };
          return answer.kind === 'dropped' ? 'dropped' : 'failed';
        },
      }),
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [wanted, show]);

  useEffect(() => {
    show(EMPTY);
    void list.renew();
    return close;
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [close, show]);

  const changeItems = useCallback(
    (next: (items: Item[]) => Item[]) =>
      show({ ...shown.current, items: shown.current.items && next(shown.current.items) }),
    [show],
  );

  const { items, page, lastPage } = pages;
  return { items, hasMore: page < lastPage, changeItems, ...useProgress(list) };
}
