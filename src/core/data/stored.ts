import { type Answer, ask, type FormFields } from '../connection/request';
import { stored } from '../device/storage';
import type { ApiReply } from '../records/reply';
import type { Id, Shape } from '../records/shape';
import { list as listOf } from '../records/shape';
import { type ActionType, change, current, Store, type TypesFor } from '../store/Store';
import { inTurn, showCopy } from './answers';
import { paging } from './paging';

/** Of a list that is read page by page, only what a start shows first: writing more is felt. */
const KEPT_ROWS = 40;

const put = <Value>(type: TypesFor<Value>, value: Value) =>
  void Store.dispatch(change(type as ActionType, value as never));
const held = <Value>(type: TypesFor<Value>) => current(type as ActionType) as Value | null;

const isMissing = <Value>(type: TypesFor<Value>) => held<Value>(type) === null;

interface StoredValue<Value> {
  path: string;
  fields?: FormFields;
  reads: Shape<Value>;
  /** The key of the store that shows it, by its action type. */
  into: TypesFor<Value>;
  /** The key of the storage that keeps a copy, which a start shows until the answer comes. */
  copy?: string;
  /** An answer without content says that there is nothing new. */
  isEmpty?: (value: Value) => boolean;
  /** False where the server wants it as a multipart form. */
  plain?: boolean;
}

/** A function that loads one value into the store. Of several answers the one to the latest question stays. */
export function storedValue<Value>(value: StoredValue<Value>) {
  const { path, reads, into, isEmpty, plain = true, ...more } = value;
  const copy = more.copy === undefined ? null : stored(more.copy, reads);
  const turns = inTurn();

  return async (fields: FormFields = {}): Promise<Answer<Value>> => {
    const counts = turns.ask();
    const show = (data: Value) => put(into, data);
    if (copy && isMissing(into)) void showCopy(copy, () => isMissing(into), show);
    const question = { path, fields: { ...more.fields, ...fields }, reads, plain };
    const answer = await ask({ ...question, quiet: 'refusals' });
    if (answer.kind !== 'done' || isEmpty?.(answer.data) || !counts()) return answer;
    show(answer.data);
    void copy?.write(answer.data);
    return answer;
  };
}

interface StoredList<Item, Data> {
  path: string;
  fields?: FormFields;
  reads: Shape<Item>;
  idOf: (item: Item) => Id;
  /** Where the reply has its rows elsewhere than in `data`, and how `data` is read then. */
  rows?: { reads: Shape<Data>; of: (data: Data) => Item[] };
  /** The number of the last page, where the reply has it elsewhere than beside its data. */
  lastPageOf?: (items: Item[], reply: ApiReply) => number | undefined;
  /** What members change in these records, which no older answer may undo. */
  kind?: { reading: () => (items: Item[], reply?: ApiReply) => Item[] };
  /** The keys of the store that hold the rows and the numbers of the page and of the last page. */
  into: [rows: TypesFor<Item[]>, page: TypesFor<number>, lastPage: TypesFor<number>];
  copy?: string;
  onPage?: (items: Item[]) => void;
}

/** A list of the store that grows page by page. `usePages` gives it to a screen. */
export function storedList<Item, Data = Item[]>(list: StoredList<Item, Data>) {
  const { path, kind, into, idOf, lastPageOf = (_items, reply) => Number(reply.last_page) } = list;
  const [rows, pageNo, lastPageNo] = into;
  const rowsKind = listOf(list.reads);
  const copy = list.copy === undefined ? null : stored(list.copy, rowsKind);
  const reads = (list.rows?.reads ?? rowsKind) as Shape<Data>;
  const itemsOf = list.rows?.of ?? ((data) => data as unknown as Item[]);

  const keepCopy = () => {
    const items = held<Item[]>(rows);
    if (items) void copy?.write(items.slice(0, KEPT_ROWS));
  };

  const pages = paging<Item>({
    idOf,
    get: () => ({
      items: held<Item[]>(rows),
      page: held<number>(pageNo) ?? 1,
      lastPage: held<number>(lastPageNo) ?? 1,
    }),
    set: ({ items, page, lastPage }) => {
      const isStart = page === 1 || (held<Item[]>(rows)?.length ?? 0) < KEPT_ROWS;
      put(rows, items ?? []);
      put(pageNo, page);
      put(lastPageNo, lastPage);
      if (isStart) keepCopy();
    },
    ask: async (page) => {
      const renew = kind?.reading() ?? ((items) => items);
      const answer = await ask({ path, fields: { page, ...list.fields }, reads, plain: true });
      const found = answer.kind === 'done' ? itemsOf(answer.data) : [];
      const items = renew(found, answer.kind === 'done' ? answer.reply : undefined);
      if (answer.kind === 'dropped') return 'dropped';
      if (answer.kind !== 'done') return 'failed';
      list.onPage?.(items);
      return { items, lastPage: Number(lastPageOf(found, answer.reply)) || 1 };
    },
  });

  return {
    ...pages,
    rows: () => held<Item[]>(rows),
    hasMore: () => (held<number>(pageNo) ?? 1) < (held<number>(lastPageNo) ?? 1),
    /** For the first moment of a run. */
    showCopy: async () =>
      copy &&
      showCopy(
        copy,
        () => isMissing<Item[]>(rows),
        (items) => put<Item[]>(rows, items),
      ),
    keepCopy,
  };
}
