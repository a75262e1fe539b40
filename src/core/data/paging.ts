/** Pagination: lists that are read page by page. */
import { type Id, isSame } from '../records/shape';
import { latestWins } from './latestWins';

export interface Page<Item> {
  items: Item[];
  lastPage: number;
  /** How many rows there are on all pages, where the server says so. */
  total?: number;
}

/** What has been read of a list. */
export interface Pages<Item> extends Omit<Page<Item>, 'items'> {
  /** null until the first page has come. */
  items: Item[] | null;
  page: number;
}

/** Nothing has been read yet. */
export const UNREAD = { items: null, page: 1, lastPage: 1 };

interface Source<Item> {
  get: () => Pages<Item>;
  set: (pages: Pages<Item>) => void;
  /** "failed": there is no such page now. "dropped": nobody waits for it any more. */
  ask: (page: number) => Promise<Page<Item> | 'failed' | 'dropped'>;
  idOf: (item: Item) => Id;
}

interface Progress {
  /** Somebody has asked for the list anew, and waits. */
  refreshing: boolean;
  /** A further page is on its way. */
  growing: boolean;
  /** The last try brought nothing. */
  failed: boolean;
}

/** How far a list is read anew: its first page, as many as are shown, or until they meet what is shown. */
interface Extent {
  all?: boolean;
  news?: boolean;
}

export type Paging = ReturnType<typeof paging>;

const PATIENCE = 1000;

/** Reads a list. The first page begins it anew, and what was asked for the former one is dropped. */
export function paging<Item>({ get, set, ask, idOf }: Source<Item>) {
  const answers = latestWins();
  const { progress, subscribe, tell } = progressOf();
  let pageSize = 0;
  /** How long the list was when its last page came. */
  let length = 0;
  /** How many pages have come since that brought anything new. */
  let idle = 0;
  /** The latest reading from the first page on, while it lasts. */
  let renewal: Promise<boolean> | undefined;

  function show(pages: Pages<Item>) {
    length = pages.items?.length ?? 0;
    set(pages);
  }

  /** Reads the list anew from its first page on; says whether that came. */
  function renew(extent: Extent = {}): Promise<boolean> {
    const mine = readAnew(extent).finally(() => {
      if (renewal === mine) renewal = undefined;
    });
    renewal = mine;
    return mine;
  }

  async function readAnew(extent: Extent): Promise<boolean> {
    const { isLatest, counts } = answers.ask();
    tell({ failed: false });
    const came = await readFromFirst(extent, isLatest);
    const isRead = typeof came !== 'string';
    // An answer to an older question still counts until a newer one has come.
    if (isRead && counts()) {
      idle = 0;
      show(came);
      tell({ growing: false });
    }
    if (isLatest()) tell({ failed: came === 'failed' });
    return isRead;
  }

  /** Reads as many pages as are wanted, unless the list is asked for anew meanwhile. */
  async function readFromFirst({ all, news }: Extent, isLatest: () => boolean) {
    let items: Item[] = [];
    for (let page = 1; page === 1 || isLatest(); page++) {
      const answer = await ask(page);
      if (typeof answer === 'string') return answer;
      if (page === 1) pageSize = answer.items.length;
      items = followedBy(items, answer.items, idOf);

      const rest = news ? shownAfter(answer.items.at(-1)) : [];
      if (rest.length > 0) {
        items = followedBy(items, rest, idOf);
        return { ...answer, items, page: Math.max(page, Math.floor(items.length / pageSize)) };
      }
      const last = all || news ? Math.min(get().page, answer.lastPage) : 1;
      if (page >= last) return { ...answer, items, page };
    }
    return 'dropped';
  }

  /** What is shown after a row; nothing where that isn't shown. */
  function shownAfter(row: Item | undefined): Item[] {
    const items = get().items ?? [];
    const at = row === undefined ? -1 : items.findIndex((item) => isSame(idOf(item), idOf(row)));
    return at < 0 ? [] : items.slice(at + 1);
  }

  /** As a person who pulls the list down wants it: with a sign until it has come. */
  async function refresh() {
    tell({ refreshing: true });
    await renew();
    tell({ refreshing: false });
  }

  /** Reads the next page. A list that is longer or shorter by then asks again where its end is still near. */
  async function grow() {
    const { items, page, lastPage } = get();
    if (progress().growing || !items || page >= lastPage) return;
    const isSameList = answers.sameAnswer();
    tell({ growing: true, failed: false });
    // The first page, if it comes, begins another list, and this one's next page would be dropped.
    if (renewal) await renewalsEnd();
    if (!isSameList()) return;
    const next = nextPage(get());
    const answer = await ask(next);
    if (!isSameList()) return;
    const known = get().items;
    if (typeof answer !== 'string' && known) add(known, answer, next);
    tell({ growing: false, failed: answer === 'failed' });
  }

  /** Waits until the first page has come or failed. One that is slow keeps nobody from reading on. */
  async function renewalsEnd() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise((over) => (timer = setTimeout(over, PATIENCE)));
    const wait = async () => {
      while (renewal) await renewal;
    };
    await Promise.race([wait(), patience]);
    clearTimeout(timer);
  }

  /** Where rows have left the list, others have moved up into pages that were read before. */
  function nextPage({ items, page }: Pages<Item>): number {
    const left = items?.length ?? 0;
    return left < length && pageSize > 0 ? Math.floor(left / pageSize) + 1 : page + 1;
  }

  function add(known: Item[], answer: Page<Item>, page: number) {
    const items = followedBy(known, answer.items, idOf);
    idle = items.length > known.length ? 0 : idle + 1;
    // Whatever the server says. One page without anything new may have been pushed down by new rows.
    const isEnd = answer.items.length === 0 || idle > 1;
    show({ ...answer, items, page, lastPage: isEnd ? page : answer.lastPage });
  }

  return { renew, refresh, grow, progress, subscribe };
}

/** A list followed by those records of its next page that it doesn't hold yet; each stands there once. */
export function followedBy<Item>(items: Item[], more: Item[], idOf: (item: Item) => Id): Item[] {
  const known = new Map<string, Item>();
  for (const item of [...items, ...more]) {
    const key = String(idOf(item));
    if (!known.has(key)) known.set(key, item);
  }
  return [...known.values()];
}

/** How a list is doing, for the screens that show it. */
function progressOf() {
  const listeners = new Set<() => void>();
  let progress: Progress = { refreshing: false, growing: false, failed: false };
  return {
    progress: () => progress,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell: (news: Partial<Progress>) => {
      const names = Object.keys(news) as (keyof Progress)[];
      if (names.every((name) => news[name] === progress[name])) return;
      progress = { ...progress, ...news };
      listeners.forEach((listener) => listener());
    },
  };
}
