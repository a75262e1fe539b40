/** Pagination: lists that are loaded page by page. */
import { sameLogin } from '../connection/session';
import { type Id, isSame } from '../records/shape';
import { latestWins } from './latestWins';

export interface Page<Item> {
  items: Item[];
  lastPage: number;
  /** The number of rows on all pages, if the server tells it. */
  total?: number;
}

/** The pages of a list that have been loaded so far. */
export interface Pages<Item> extends Omit<Page<Item>, 'items'> {
  /** null until the first page has come. */
  items: Item[] | null;
  page: number;
}

/** The state of a list before its first page has come. */
export const UNREAD = { items: null, page: 1, lastPage: 1 };

interface Source<Item> {
  get: () => Pages<Item>;
  set: (pages: Pages<Item>) => void;
  /** Requests a page. "failed": it didn't come. "dropped": it is no longer needed. */
  ask: (page: number) => Promise<Page<Item> | 'failed' | 'dropped'>;
  idOf: (item: Item) => Id;
}

interface Progress {
  /** The member has pulled the list down, and it loads again. */
  refreshing: boolean;
  /** The next page is loading. */
  growing: boolean;
  /** The last request failed. */
  failed: boolean;
}

/** How many pages `renew` loads. Without an option it loads only the first one. */
interface Extent {
  /** As many pages as are shown. */
  all?: boolean;
  /** Until a page ends with a row that is shown already. The shown rows after it stay, if the total agrees. */
  news?: boolean;
}

export type Paging = ReturnType<typeof paging>;

/** How long the next page waits for a first page that is being loaded again, in ms. */
const PATIENCE = 1000;

/**
 * Loads a list page by page: `renew` loads it again from the first page on, and `grow` loads the next page.
 * Once a new first page is shown, answers for the old list are dropped.
 */
export function paging<Item>({ get, set, ask, idOf }: Source<Item>) {
  const answers = latestWins();
  const { progress, subscribe, tell } = progressOf();
  let pageSize = 0;
  /** The number of rows when the last page came. */
  let length = 0;
  /** The number of rows on all pages when the last one came, if the server tells it. */
  let total = NaN;
  /** How many pages in a row have brought no new rows. */
  let idle = 0;
  /** The latest `renew`, while it is running. */
  let renewal: Promise<boolean> | undefined;
  /** Whether the member who asked for it is still signed in. */
  let isSameLogin = () => true;
  /** The list was loaded before its screen opened. */
  let isAhead = false;

  function show(pages: Pages<Item>) {
    length = pages.items?.length ?? 0;
    total = pages.total ?? NaN;
    set(pages);
  }

  /** Loads the list again from its first page on. Resolves to true if that worked. */
  function renew(extent: Extent = {}): Promise<boolean> {
    const mine = readAnew(extent).finally(() => {
      if (renewal === mine) renewal = undefined;
    });
    renewal = mine;
    isSameLogin = sameLogin();
    return mine;
  }

  /** Loads the list before its screen opens, which then doesn't load it again. */
  async function loadAhead() {
    isAhead = true;
    if (!(await renew())) isAhead = false;
  }

  /** Called when the screen of the list opens. Loads the list, unless that has been done or begun already. */
  function join() {
    const isBegun = (isAhead || renewal) && isSameLogin();
    isAhead = false;
    if (!isBegun) void renew();
  }

  async function readAnew(extent: Extent): Promise<boolean> {
    const { isLatest, counts } = answers.ask();
    tell({ failed: false });
    const came = await readFromFirst(extent, isLatest);
    const isRead = typeof came !== 'string';
    // An older request still counts as long as no newer one has been answered.
    if (isRead && counts()) {
      idle = 0;
      show(came);
      tell({ growing: false });
    }
    if (isLatest()) tell({ failed: came === 'failed' });
    return isRead;
  }

  /** Loads as many pages as `renew` was asked for. Stops if `renew` is called again meanwhile. */
  async function readFromFirst({ all, news }: Extent, isLatest: () => boolean) {
    const { page: shownBefore } = get();
    let items: Item[] = [];
    for (let page = 1; page === 1 || isLatest(); page++) {
      const answer = await ask(page);
      if (typeof answer === 'string') return answer;
      if (page === 1) pageSize = answer.items.length;
      items = followedBy(items, answer.items, idOf);

      const rest = news ? shownAfter(answer.items.at(-1)) : [];
      const whole = followedBy(items, rest, idOf);
      if (rest.length > 0 && explainsTotal(whole, answer.total)) {
        const isAll = whole.length === answer.total;
        const full = Math.max(page, Math.floor(whole.length / pageSize));
        return { ...answer, items: whole, page: isAll ? answer.lastPage : full };
      }
      // If more pages were shown meanwhile, the member is reading them, and they must not disappear.
      const isLong = all || news || get().page > shownBefore;
      const shown = Math.max(get().page, Math.ceil(length / Math.max(1, pageSize)));
      const last = isLong ? Math.min(shown, answer.lastPage) : 1;
      if (page >= last) return { ...answer, items, page };
    }
    return 'dropped';
  }

  /**
   * Whether the new and the missing rows on the first pages explain how the total has changed. Otherwise, rows
   * on later pages were added or removed elsewhere.
   */
  function explainsTotal(items: Item[], now: number | undefined): boolean {
    return now === undefined || now - total === items.length - (get().items?.length ?? 0);
  }

  /** The shown rows after the given one; none if the given one isn't shown. */
  function shownAfter(row: Item | undefined): Item[] {
    const items = get().items ?? [];
    const at = row === undefined ? -1 : items.findIndex((item) => isSame(idOf(item), idOf(row)));
    return at < 0 ? [] : items.slice(at + 1);
  }

  /** Called when the member pulls the list down. `refreshing` is true until the first page has come. */
  async function refresh() {
    tell({ refreshing: true });
    await renew();
    tell({ refreshing: false });
  }

  /** Loads the next page. Does nothing if one is loading already, or if there are no more. */
  async function grow() {
    const { items, page, lastPage } = get();
    if (progress().growing || !items || page >= lastPage) return;
    const isSameList = answers.sameAnswer();
    tell({ growing: true, failed: false });
    // A new first page would replace the list, and the answer for the old list would be dropped.
    if (renewal) await renewalsEnd();
    if (!isSameList()) return;
    const next = nextPage(get());
    const answer = await ask(next);
    if (!isSameList()) return;
    const known = get().items;
    if (typeof answer !== 'string' && known) add(known, answer, next);
    tell({ growing: false, failed: answer === 'failed' });
  }

  /** Waits for a running `renew`, but not long: the member wants to read on. */
  async function renewalsEnd() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise((over) => (timer = setTimeout(over, PATIENCE)));
    const wait = async () => {
      while (renewal) await renewal;
    };
    await Promise.race([wait(), patience]);
    clearTimeout(timer);
  }

  /**
   * The page to load next. If rows were removed, the rows after them have moved up, perhaps into a page that
   * was loaded before. That page has to be loaded again.
   */
  function nextPage({ items, page }: Pages<Item>): number {
    const left = items?.length ?? 0;
    return left < length && pageSize > 0 ? Math.floor(left / pageSize) + 1 : page + 1;
  }

  function add(known: Item[], answer: Page<Item>, page: number) {
    const items = followedBy(known, answer.items, idOf);
    idle = items.length > known.length ? 0 : idle + 1;
    // The end is reached even if the server tells of more pages. A single page without new rows isn't the end
    // yet: rows that were added at the top may have pushed known rows down into it.
    const isEnd = answer.items.length === 0 || idle > 1;
    show({ ...answer, items, page, lastPage: isEnd ? page : answer.lastPage });
  }

  return { renew, loadAhead, join, refresh, grow, progress, subscribe };
}

/** Adds the rows of the next page to a list, without duplicates. */
export function followedBy<Item>(items: Item[], more: Item[], idOf: (item: Item) => Id): Item[] {
  const known = new Map<string, Item>();
  for (const item of [...items, ...more]) {
    const key = String(idOf(item));
    if (!known.has(key)) known.set(key, item);
  }
  return [...known.values()];
}

/** Holds the progress of a list, and tells the screens that show it when it changes. */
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
