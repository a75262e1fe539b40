import { ask, type Question } from '../connection/request';
import type { ApiReply } from '../records/reply';
import { type Id, list, type Shape } from '../records/shape';
import type { Page } from './paging';
import type { Renewal } from './recordKind';

/** Describes a list that the server sends page by page, for `usePagedList` or `storedList`. */
export interface PagedSource<Item, Data = Item[]> extends Pick<
  Question,
  'path' | 'urlencoded' | 'fields' | 'token'
> {
  /** By default 'refusals', because the page shows that the list is missing. */
  quiet?: Question['quiet'];
  reads: Shape<Item>;
  idOf: (item: Item) => Id;
  /** Needed if `data` isn't the list itself: how to read `data`, and where the rows are in it. */
  rows?: { reads: Shape<Data>; of: (data: Data) => Item[] };
  /** The number of the last page, if the reply doesn't have it as `last_page`. */
  lastPageOf?: (reply: ApiReply, data: Data) => number | undefined;
  /** The number of rows on all pages, if the reply contains it. */
  totalOf?: (reply: ApiReply, data: Data) => number;
  /** Keeps the rows up to date with what members change in these records, see `recordKind`. */
  kind?: Renewal<Item[]>;
  /** The server refuses the first page if there are no rows. This then counts as an empty list. */
  refusedWhenEmpty?: boolean;
  /**
   * True loads all shown pages again each time the screen is shown; 'news' loads only until a known row
   * comes. Otherwise the list is loaded when the screen opens.
   */
  onFocus?: boolean | 'news';
}

/** Reads a page from a reply, or from the stored copy of its data. */
export function pageOf<Item, Data>(
  { rows, lastPageOf = ({ last_page }) => last_page, totalOf }: PagedSource<Item, Data>,
  data: Data,
  reply: ApiReply = { status: 200 },
): Page<Item> {
  return {
    items: rows ? rows.of(data) : (data as unknown as Item[]),
    lastPage: Number(lastPageOf(reply, data)) || 1,
    total: totalOf?.(reply, data),
  };
}

/** Requests one page. `onData` is called with the data that the page is read from. */
export async function readPage<Item, Data>(
  source: PagedSource<Item, Data>,
  page: number,
  { isWanted, onData }: { isWanted?: () => boolean; onData?: (data: Data) => void } = {},
): Promise<Page<Item> | 'failed' | 'dropped'> {
  const { path, urlencoded, fields, token, quiet = 'refusals', refusedWhenEmpty } = source;
  const reads = (source.rows?.reads ?? list(source.reads)) as Shape<Data>;
  const renew = source.kind?.reading() ?? ((items?: Item[]) => items);
  const question = { path, urlencoded, token, quiet, reads, isWanted };
  const answer = await ask({ ...question, fields: { ...fields, page }, retry: 'early' });
  if (answer.kind === 'done') {
    onData?.(answer.data);
    const came = pageOf(source, answer.data, answer.reply);
    return { ...came, items: renew(came.items, answer.reply) ?? [] };
  }
  renew();
  const isEmpty = refusedWhenEmpty && answer.kind === 'refused' && page === 1;
  if (isEmpty) return { items: [], lastPage: 1 };
  return answer.kind === 'dropped' ? 'dropped' : 'failed';
}
