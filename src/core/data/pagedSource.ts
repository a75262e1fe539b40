import { ask, type Question } from '../connection/request';
import type { ApiReply } from '../records/reply';
import { type Id, list, type Shape } from '../records/shape';
import type { Page } from './paging';
import type { Renewal } from './recordKind';

/**
 * A list that the server gives page by page, be it for one screen (`usePagedList`) or for the store
 * (`storedList`).
 */
export interface PagedSource<Item, Data = Item[]> extends Pick<
  Question,
  'path' | 'fields' | 'token' | 'quiet'
> {
  reads: Shape<Item>;
  idOf: (item: Item) => Id;
  /** Where the reply has its rows elsewhere than in `data`, and how `data` is read then. */
  rows?: { reads: Shape<Data>; of: (data: Data) => Item[] };
  /** The number of the last page, where the reply has it elsewhere than beside its data. */
  lastPageOf?: (reply: ApiReply, data: Data) => number | undefined;
  /** How many rows there are on all pages, where the reply says so. */
  totalOf?: (reply: ApiReply, data: Data) => number;
  /** What members change in these records, wherever they do it. */
  kind?: Renewal<Item[]>;
  /** False where the server wants it as a multipart form. */
  plain?: boolean;
  /** A server that refuses the first page means that there is nothing. */
  refusedWhenEmpty?: boolean;
  /**
   * Reads it anew each time the screen is shown, as far as it was read or only what is new. Else it is
   * read when the screen opens.
   */
  onFocus?: boolean | 'news';
}

/** What came with a reply, or lies in a copy of one. */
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

/** Asks for one page. `onData` gets what it was made of. */
export async function readPage<Item, Data>(
  source: PagedSource<Item, Data>,
  page: number,
  { isWanted, onData }: { isWanted?: () => boolean; onData?: (data: Data) => void } = {},
): Promise<Page<Item> | 'failed' | 'dropped'> {
  const { path, fields, token, quiet, plain = true, refusedWhenEmpty } = source;
  const reads = (source.rows?.reads ?? list(source.reads)) as Shape<Data>;
  const renew = source.kind?.reading() ?? ((items?: Item[]) => items);
  const question = { path, token, quiet, plain, reads, isWanted };
  const answer = await ask({ ...question, fields: { ...fields, page } });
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
