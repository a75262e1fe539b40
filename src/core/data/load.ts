import type { UnknownAction } from 'redux';

import type { ApiReply } from '../reply';
import { fetchurl, type Fields } from '../request';
import { forThisLogin, isSignedIn } from '../session';
import { KeyValueStore, parsed, storage } from '../storage';
import { change, type Dispatch, type State, type Thunk } from '../store/Store';
import type { Count } from './records';

/** Pages count from 1; callers write them as numbers or texts. */
export type Page = number | string;
export const isFirst = (page: Page) => Number(page) === 1;

/** How many records a cached list keeps at the most. */
const CACHE_LIMIT = 200;
/** Of a list that is read page by page, only what a start shows first: writing more is felt. */
const KEPT_ROWS = 40;

interface Load {
  path: string;
  token: string | null;
  fields?: Fields;
  onRefused?: (reply: ApiReply) => void;
}

/**
 * The request of a data thunk: the reply when it is a success, else null. An ended login raises the
 * logout flag; a failure has been shown.
 */
export async function load<Data>(
  dispatch: Dispatch,
  { path, token, fields = {}, onRefused }: Load,
): Promise<ApiReply<Data> | null> {
  const reply = await fetchurl<Data>(fields, token, path).catch(() => null);
  if (!reply) return null;
  if (reply.status === 200) return reply;
  if (reply.status === 603 || reply.status === false) {
    if (isSignedIn()) dispatch(change('USER_LOGOUT_PROFILE_STATE_CHANGE', true));
  } else if (reply.status === 400) {
    console.log(`${path} was refused: ${reply.message ?? ''}`);
    onRefused?.(reply);
  }
  return null;
}

/** Shows the copy of last time while the server answers. A copy never replaces an answer. */
export async function withCache<Cached, Reply>(
  cacheKey: string,
  show: (cached: Cached) => void,
  request: Promise<Reply | null>,
): Promise<Reply | null> {
  let answered = false;
  void forThisLogin(KeyValueStore.get(cacheKey)).then((text) => {
    const cached = parsed<Cached>(text);
    if (cached && !answered) show(cached);
  });
  const reply = await request;
  answered = reply !== null;
  return reply;
}

export function saveCache(cacheKey: string, value: unknown) {
  const kept = Array.isArray(value) ? value.slice(0, KEPT_ROWS) : value;
  return KeyValueStore.save(cacheKey, JSON.stringify(kept));
}

/** Changes a cached list with no other change in between; the newest records stand last and stay. */
export async function changeCachedList<Item>(
  cacheKey: string,
  next: (items: Item[]) => Item[],
): Promise<Item[]> {
  let items: Item[] | undefined;
  const update = storage.update(cacheKey, (text) => {
    const stored = parsed<Item[]>(text);
    items = next(Array.isArray(stored) ? stored : []).slice(-CACHE_LIMIT);
    return JSON.stringify(items);
  });
  await forThisLogin(update.catch(() => undefined));
  return items ?? next([]);
}

/** An empty list can come as an empty record or text. */
export const listIn = <Item>(data: Item[] | null | undefined): Item[] =>
  Array.isArray(data) ? data : [];

/** A list followed by those records of its next page that it doesn't hold yet. */
export function followedBy<Item extends { id: Count }>(items: Item[], more: Item[]): Item[] {
  const known = new Set(items.map(({ id }) => String(id)));
  return [...items, ...more.filter(({ id }) => !known.has(String(id)))];
}

interface PagedList<Item, Data> {
  path: string;
  fields?: Fields;
  cacheKey?: string;
  /** False where the caller decides whether the cached copy is shown. */
  cacheFirst?: boolean;
  itemsOf: (data: Data) => Item[];
  /** The number of the last page, where the reply has it elsewhere than beside its data. */
  lastPageOf?: (reply: ApiReply<Data>) => number | undefined;
  shown: (state: State) => Item[] | null;
  show: (items: Item[]) => UnknownAction;
  pages: (pageNo: number, lastPage: number) => UnknownAction[];
  onPage?: (items: Item[], dispatch: Dispatch) => void;
  onRefused?: (dispatch: Dispatch) => void;
}

/**
 * The thunk of a list that grows page by page. The first page replaces the list, and while nothing is
 * shown yet the cached copy comes before it. A later page is put behind the list that it was asked
 * for, and dropped when another first page has begun the list anew. Resolves whether an answer came.
 */
export function pagedLoad<Item extends { id: Count }, Data = Item[]>(list: PagedList<Item, Data>) {
  const { cacheKey, cacheFirst = true, itemsOf } = list;
  const lastPageOf = list.lastPageOf ?? ((reply) => reply.last_page);
  let firstPages = 0;
  /** Which of the first pages the shown list begins with. */
  let begun = 0;

  return (token: string | null, page: Page = 1, fields: Fields = {}): Thunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const beginning = isFirst(page) ? ++firstPages : begun;
      const request = load<Data>(dispatch, {
        path: list.path,
        token,
        fields: { page, ...list.fields, ...fields },
        onRefused: () => list.onRefused?.(dispatch),
      });
      const showCopy = (items: Item[]) => {
        if (Array.isArray(items) && !list.shown(getState())) dispatch(list.show(items));
      };
      const reply = await (cacheKey && cacheFirst && isFirst(page)
        ? withCache(cacheKey, showCopy, request)
        : request);
      if (!reply) return false;
      if (beginning < begun) return true;

      begun = beginning;
      const items = reply.data ? listIn(itemsOf(reply.data)) : [];
      const before = isFirst(page) ? [] : (list.shown(getState()) ?? []);
      const all = followedBy(before, items);
      dispatch(list.show(all));
      if (cacheKey && before.length < KEPT_ROWS) void saveCache(cacheKey, all);
      if (items.length > 0) {
        list.pages(Number(reply.page_no ?? page), Number(lastPageOf(reply) ?? 1)).forEach(dispatch);
      }
      list.onPage?.(items, dispatch);
      return true;
    };
}
