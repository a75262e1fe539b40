import { useCallback, useEffect, useRef, useState } from 'react';

import { followedBy, listIn } from '../data/load';
import type { Count } from '../data/records';
import { type FormFields, type Submission, submitForm } from '../request';
import type { ApiReply } from '../reply';

interface Options<Item, Data> {
  path: string;
  fields?: FormFields;
  token?: Submission['token'];
  itemsOf?: (reply: ApiReply<Data>) => Item[];
  lastPageOf?: (reply: ApiReply<Data>) => number | undefined;
  /** Toasts of refusals; lists that are merely empty are often refused. */
  quiet?: boolean;
}

interface Pages<Item> {
  /** null until the first page has come. */
  items: Item[] | null;
  page: number;
  lastPage: number;
  failed: boolean;
}

const EMPTY = { items: null, page: 0, lastPage: 1, failed: false };

/**
 * A list that one screen pages through. Other fields, such as another search text, start it anew, and
 * what was asked before then is dropped.
 */
export function usePagedList<Item extends { id: Count }, Data = Item[]>(
  options: Options<Item, Data>,
) {
  const [pages, setPages] = useState<Pages<Item>>(EMPTY);
  const [refreshing, setRefreshing] = useState(false);
  const turn = useRef(0);
  const loading = useRef(false);
  /** A list asks for more only once, which may be while its first page is being renewed. */
  const wantsMore = useRef(false);
  const latest = useRef(options);
  latest.current = options;
  const wanted = JSON.stringify([options.path, options.fields]);

  const ask = useCallback(async (page: number) => {
    const { path, fields, token, quiet } = latest.current;
    const mine = page === 1 ? ++turn.current : turn.current;
    loading.current = true;
    wantsMore.current = false;
    const outcome = await submitForm<Data>({ path, fields: { ...fields, page }, token, quiet });
    if (mine !== turn.current) return;
    loading.current = false;
    if (outcome.kind !== 'done') {
      const isEmpty = outcome.kind === 'refused' && page === 1;
      setPages((now) => (isEmpty ? { ...EMPTY, items: [], page: 1 } : { ...now, failed: true }));
      return;
    }
    const { itemsOf = (reply) => reply.data as Item[], lastPageOf } = latest.current;
    const more = listIn(itemsOf(outcome.reply));
    const lastPage = Number(lastPageOf?.(outcome.reply) ?? outcome.reply.last_page ?? 1);
    setPages((now) => ({
      items: page === 1 ? more : followedBy(now.items ?? [], more),
      page,
      lastPage,
      failed: false,
    }));
    if (page === 1 && lastPage > 1 && wantsMore.current) void ask(2);
  }, []);

  const dropAnswers = useCallback(() => void turn.current++, []);

  useEffect(() => {
    setPages(EMPTY);
    void ask(1);
    return dropAnswers;
  }, [ask, dropAnswers, wanted]);

  const refresh = useCallback(async () => {
    setRefreshing(true);
    await ask(1);
    setRefreshing(false);
  }, [ask]);

  const hasMore = pages.page < pages.lastPage;
  const loadMore = useCallback(() => {
    if (!hasMore || pages.page === 0) return;
    if (loading.current) wantsMore.current = true;
    else void ask(pages.page + 1);
  }, [ask, hasMore, pages.page]);

  const changeItems = useCallback((next: (items: Item[]) => Item[]) => {
    setPages((now) => ({ ...now, items: now.items && next(now.items) }));
  }, []);

  return { ...pages, hasMore, refreshing, refresh, loadMore, changeItems };
}
