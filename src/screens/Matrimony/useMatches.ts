import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type MatchEntry, matchEntry } from '@/core/records/matrimony';
import { list } from '@/core/records/shape';

import { matches } from './matches';

export const matchTabs = [
  { title: 'New', path: ApiList.GET_MATRI_NEW_MATCHES },
  { title: 'Daily', path: ApiList.GET_MATRI_DAILY_MATCHES },
  { title: 'My Matches', path: ApiList.GET_MATRI_MY_MATCHES },
  { title: 'Near me', path: ApiList.GET_MATRI_NEAR_MATCHES },
];
type MatchTab = (typeof matchTabs)[number];

const rows = list<MatchEntry>(matchEntry);

/** The matches of a tab, one page at a time. */
export function useMatches() {
  const [tab, setTab] = useState(matchTabs[0]);
  const [page, setPage] = useState(1);
  const [items, setItems] = useState<MatchEntry[] | null>(null);
  const question = { path: tab.path, fields: { page }, reads: rows, urlencoded: true };
  const { data, reply, loading, failed, reload } = useLoad(question, { kind: matches });

  // The previous page stays on screen until the next one is loaded.
  useEffect(() => {
    if (data) setItems(data);
  }, [data]);
  useEffect(() => matches.follow((next) => setItems((now) => now && next(now))), []);

  const showTab = (next: MatchTab) => {
    if (next === tab && page === 1) return;
    setTab(next);
    setPage(1);
    setItems(null);
  };
  const showNextPage = () => {
    if (loading) return;
    if (failed) void reload();
    else if (page < Number(reply?.total_page)) setPage(page + 1);
  };
  return { tab, showTab, items, page, showNextPage, failed, reload };
}
