import { type Id, isSame, list as listOf } from '../records/shape';
import type { TypesFor } from '../store/Store';
import { copyOf, showCopy } from './copies';
import { type PagedSource, readPage } from './pagedSource';
import { type Pages, paging, UNREAD } from './paging';
import { accessTo } from './slots';

/** How many rows the copy on the device holds. The app shows it as it starts, and writing more takes long. */
const KEPT_ROWS = 40;

interface StoredListRow<Item, Data> extends PagedSource<Item, Data> {
  /**
   * The keys of the store that hold the rows, the number of the last loaded page, and the number of pages.
   * The last two are left out if the server sends the whole list at once.
   */
  into: [rows: TypesFor<Item[]>, page?: TypesFor<number>, lastPage?: TypesFor<number>];
  /** The storage key of a copy. The app shows the copy after its start until the answer comes. */
  copy?: string;
  /** Returns the rows as the copy holds them, if not whole. */
  forCopy?: (items: Item[]) => Item[];
  onPage?: (items: Item[]) => void;
}

interface Shown<Item> {
  items: Item[];
  page: number;
  lastPage: number;
}

export type StoredList<Item> = ReturnType<typeof storedList<Item>>;

/**
 * A list that is loaded page by page into the store. Screens read it with `useStoredList`. The `subject` is
 * only needed for `storedLists`.
 */
export function storedList<Item, Data = Item[]>(row: StoredListRow<Item, Data>, subject = '') {
  const { idOf, onFocus, onPage, forCopy = (all: Item[]) => all } = row;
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
    if (copy && known) void copy.write(forCopy(known.slice(0, KEPT_ROWS)));
  };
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
    join: () => {
      void showKept();
      return pages.join();
    },
    onFocus,
    rows,
    isMissing,
    /** Removes a row from this list, but not from others. */
    takeOut: (id: Id) => {
      const items = rows()?.filter((item) => !isSame(idOf(item), id));
      if (items) show({ ...shown(), items });
      keepCopy();
    },
    /** Keeps other lists out of these keys of the store until the returned function is called. */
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
 * Lists of the same kind that share their keys in the store, such as the songs of each album. The store holds
 * one of them at a time. `rowOf` describes the list with the given id.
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
