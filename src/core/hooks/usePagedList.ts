import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';

import { ask, type Question } from '../connection/request';
import { type Pages, paging, type Paging } from '../data/paging';
import type { recordKind } from '../data/recordKind';
import type { storedList } from '../data/stored';
import type { ApiReply } from '../records/reply';
import { type Id, list as listOf, type Shape } from '../records/shape';
import { useStore } from '../store/Store';

/** How a list is doing, and the ways to read on, as `PagedList` takes them. */
function useProgress({ subscribe, progress, refresh, grow }: Paging) {
  return { ...useSyncExternalStore(subscribe, progress), refresh, loadMore: grow };
}

/** A list of the store, for `PagedList`. The screen says when it is read anew. */
export function usePages<Item>(list: ReturnType<typeof storedList<Item>>) {
  const items = useStore(list.rows);
  const hasMore = useStore(list.hasMore);
  return { items, hasMore, ...useProgress(list) };
}

type ListQuestion = Pick<Question, 'path' | 'fields' | 'token' | 'quiet' | 'plain'>;

interface ScreenList<Item, Data> extends ListQuestion {
  reads: Shape<Item>;
  idOf: (item: Item) => Id;
  /** Where the reply has its rows elsewhere than in `data`, and how `data` is read then. */
  rows?: { reads: Shape<Data>; of: (data: Data) => Item[] };
  /** The number of the last page, where the reply has it elsewhere than beside its data. */
  lastPageOf?: (reply: ApiReply, data: Data) => number | undefined;
  /** How many rows there are in all, where the reply says so. */
  totalOf?: (reply: ApiReply, data: Data) => number;
  /** What members change in these records, wherever they do it; no older answer undoes it. */
  kind?: Pick<ReturnType<typeof recordKind<Item>>, 'reading' | 'follow'>;
  /** Keeps the first page, which the next visit shows until the answer comes. */
  copy?: { read: () => Promise<Data | null>; write: (data: Data) => unknown };
  /** Reads it anew each time the screen gains focus, as far as it was read or only what is new. */
  onFocus?: boolean | 'news';
  /** A server that refuses the first page means that there is nothing. */
  refusedWhenEmpty?: boolean;
}

const EMPTY = { items: null, page: 1, lastPage: 1 };

/**
 * A list that one screen reads, for `PagedList`. Other fields, such as another search text, begin it
 * anew, and what was asked before then is dropped.
 */
export function usePagedList<Item, Data = Item[]>(options: ScreenList<Item, Data>) {
  const latest = useRef(options);
  latest.current = options;
  const [pages, setPages] = useState<Pages<Item>>(EMPTY);
  const shown = useRef<Pages<Item>>(EMPTY);
  const [total, setTotal] = useState(0);
  const wanted = JSON.stringify([options.path, options.fields, options.token]);

  const show = useCallback((next: Pages<Item>) => {
    shown.current = next;
    setPages(next);
  }, []);

  const { close, showCopy, ...list } = useMemo(() => {
    const { path, fields, token, quiet, plain, refusedWhenEmpty, ...list } = latest.current;
    const { lastPageOf = ({ last_page }) => last_page, totalOf = () => 0, kind, copy } = list;
    const reads = (list.rows?.reads ?? listOf(list.reads)) as Shape<Data>;
    const itemsOf = list.rows?.of ?? ((data) => data as unknown as Item[]);
    let open = true;
    const question = { path, token, quiet, plain, reads, isWanted: () => open };
    const pageOf = (reply: ApiReply, data: Data) => {
      setTotal(totalOf(reply, data));
      return { items: itemsOf(data), lastPage: Number(lastPageOf(reply, data)) || 1 };
    };
    return {
      close: () => void (open = false),
      showCopy: async () => {
        const data = await copy?.read();
        if (data && open && !shown.current.items)
          show({ ...pageOf({ status: 200 }, data), page: 1 });
      },
      ...paging<Item>({
        idOf: (item) => latest.current.idOf(item),
        get: () => shown.current,
        set: show,
        ask: async (page) => {
          const renew = kind?.reading() ?? ((items: Item[]) => items);
          const answer = await ask({ ...question, fields: { ...fields, page } });
          const came = answer.kind === 'done' ? pageOf(answer.reply, answer.data) : null;
          const items = renew(came?.items ?? []);
          if (answer.kind === 'done' && page === 1) copy?.write(answer.data);
          if (came) return { ...came, items };
          const isEmpty = refusedWhenEmpty && answer.kind === 'refused' && page === 1;
          if (isEmpty) return { items: [], lastPage: 1 };
          return answer.kind === 'dropped' ? 'dropped' : 'failed';
        },
      }),
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [wanted, show]);

  const { kind, onFocus = false } = options;
  useEffect(() => {
    show(EMPTY);
    void showCopy();
    if (!onFocus) void list.renew();
    return close;
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [close, show]);
  const { renew } = list;
  useFocusEffect(
    useCallback(() => {
      if (onFocus) void renew(onFocus === 'news' ? { news: true } : { all: true });
    }, [onFocus, renew]),
  );

  const changeItems = useCallback(
    (next: (items: Item[]) => Item[]) => {
      const before = shown.current.items;
      if (!before) return;
      const after = next(before);
      if (after === before) return;
      show({ ...shown.current, items: after });
      setTotal((now) => now + after.length - before.length);
    },
    [show, setTotal],
  );
  useEffect(() => kind?.follow(changeItems), [kind, changeItems]);

  const { items, page, lastPage } = pages;
  return { items, total, hasMore: page < lastPage, changeItems, ...useProgress(list) };
}
