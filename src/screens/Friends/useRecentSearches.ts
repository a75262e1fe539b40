import { useCallback, useEffect, useState } from 'react';

import { stored } from '@/core/device/storage';
import { list, type Of, record, text } from '@/core/records/shape';

const KEPT = 5;

const recentSearch = record({
  /** The picture of somebody who was found; empty for a text that was typed. */
  image: text,
  title: text,
});
export type RecentSearch = Of<typeof recentSearch>;

const searches = stored('recentSearches', list(recentSearch));

/** What the member searched for last, the newest first. */
export function useRecentSearches() {
  const [recent, setRecent] = useState<RecentSearch[]>([]);
  useEffect(() => void searches.read().then((known) => setRecent(known ?? [])), []);

  const change = useCallback(async (next: (known: RecentSearch[]) => RecentSearch[]) => {
    setRecent(await searches.update((known) => next(known ?? [])));
  }, []);
  const without = (title: string) => (known: RecentSearch[]) =>
    known.filter((search) => search.title !== title);

  return {
    recent,
    remember: (search: RecentSearch) =>
      void change((known) => [search, ...without(search.title)(known)].slice(0, KEPT)),
    forget: ({ title }: RecentSearch) => void change(without(title)),
  };
}
