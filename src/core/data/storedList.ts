import { type Id, list as listOf } from '../records/shape';
import type { TypesFor } from '../store/Store';
import { copyOf, showCopy } from './copies';
import { type PagedSource, readPage } from './pagedSource';
import { type Pages, paging, UNREAD } from './paging';
import { accessTo } from './slots';

/** Of a list that is read page by page, only what a start shows first: writing more is felt. */
const KEPT_ROWS = 40;

interface StoredListRow<Item, Data> extends PagedSource<Item, Data> {
  /**
   * The keys of the store that hold the rows and the numbers of the page and of the last page. The latter
   * two are left out where the server gives all at once.
   */
  into: [rows: TypesFor<Item[]>, page?: TypesFor<number>, lastPage?: TypesFor<number>];
  /** The key of the storage that keeps a copy, which a start shows until the answer comes. */
  copy?: string;
  onPage?: (items: Item[]) => void;
}

interface Shown<Item> {
  items: Item[];
  page: number;
  lastPage: number;
}

export type StoredList<Item> = ReturnType<typeof storedList<Item>>;

/** A list of the store that grows page by page. `useStoredList` gives it to a screen. */
export function storedList<Item, Data = Item[]>(row: StoredListRow<Item, Data>, subject = '') {
  const { idOf, onFocus, onPage } = row;
  const [items, page, lastPage] = row.into;
  const { slot, get, set } =
    page && lastPage
      ? accessTo<Shown<Item>>({ items, page, lastPage })
      : accessTo<Pick<Shown<Item>, 'items'>>({ items });
  const copy = row.copy && copyOf(row.copy, listOf(row.reads), subject);

  const shown = (): Pages<Item> => (slot.subject === subject ? { ...UNREAD, ...get() } : UNREAD);
  const rows = () => shown().items;
  const isMissing = () => rows() === null;
  function show(pages: Shown<Item>) {
    if ((slot.claimed ?? subject) !== subject) return;
    slot.subject = subject;
    set(pages);
  }

  const keepCopy = () => {
    const known = rows();
    if (copy && known) void copy.write(known.slice(0, KEPT_ROWS));
  };
  /** For the first moment of a run. */
  const showKept = async () =>
    copy && showCopy(copy, isMissing, (items) => show({ ...UNREAD, items }));

  const pages = paging<Item>({
    idOf,
    get: shown,
    set: (next) => {
      const isStart = next.page === 1 || (rows()?.length ?? 0) < KEPT_ROWS;
      show({ ...next, items: next.items ?? [] });
      if (isStart) keepCopy();
    },
    ask: async (number) => {
      const answer = await readPage(row, number);
      if (typeof answer !== 'string') onPage?.(answer.items);
      return answer;
    },
  });

  return {
    ...pages,
    renew: (how?: Parameters<typeof pages.renew>[0]) => {
      void showKept();
      return pages.renew(how);
    },
    onFocus,
    rows,
    isMissing,
    /** Keeps the place for this list until the function that it gives is called. */
    claim: () => {
      slot.claimed = subject;
      return () => {
        if (slot.claimed === subject) slot.claimed = undefined;
      };
    },
    hasMore: () => shown().page < shown().lastPage,
    showCopy: showKept,
    keepCopy,
  };
}

/**
 * Lists of which the store holds one at a time, such as the songs of an album: the row of a list follows
 * from its id. What one of them has brought never shows in another.
 */
export function storedLists<Item, Data = Item[]>(rowOf: (id: Id) => StoredListRow<Item, Data>) {
  const lists = new Map<string, StoredList<Item>>();
  return (id: Id): StoredList<Item> => {
    const subject = String(id);
    const list = lists.get(subject) ?? storedList(rowOf(id), subject);
    lists.set(subject, list);
    return list;
  };
}
