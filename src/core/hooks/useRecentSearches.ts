import { useEffect, useMemo, useState } from 'react';

import { onDevice } from '../device/storage';
import { list, type Of, record, text } from '../records/shape';

const KEPT = 5;

const recentSearch = record({
  /** The picture of what was found; empty for a text that was typed. */
  image: text,
  title: text,
});
export type RecentSearch = Of<typeof recentSearch>;

/** What the member searched for last, the newest first. Each kind of search has a `key` in the storage. */
export function useRecentSearches(key: string) {
  const searches = useMemo(() => onDevice(key, list(recentSearch)), [key]);
  const [recent, setRecent] = useState<RecentSearch[]>([]);
  useEffect(() => void searches.read().then((known) => setRecent(known ?? [])), [searches]);

  const change = async (next: (known: RecentSearch[]) => RecentSearch[]) =>
    setRecent(await searches.update((known) => next(known ?? [])));
  const without = (title: string) => (known: RecentSearch[]) =>
    known.filter((search) => search.title !== title);

  return {
    recent,
    remember: (search: RecentSearch) =>
      void change((known) => [search, ...without(search.title)(known)].slice(0, KEPT)),
    forget: ({ title }: RecentSearch) => void change(without(title)),
  };
}
