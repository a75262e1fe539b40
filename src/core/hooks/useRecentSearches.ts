import { useEffect, useMemo, useState } from 'react';

import { onDevice } from '../device/storage';
import { list, type Of, record, text } from '../records/shape';

const KEPT = 5;

const recentSearch = record({
  /** The picture of the result that was opened; empty if the member only typed a text. */
  image: text,
  title: text,
});
export type RecentSearch = Of<typeof recentSearch>;

/** The member's latest searches, the newest first. They are stored on the device under the `key`. */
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
