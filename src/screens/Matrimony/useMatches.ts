import { useState } from 'react';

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
  // The previous page stays on screen until the next one is loaded.
  const [previous, setPrevious] = useState<MatchEntry[]>();
  const question = { path: tab.path, fields: { page }, reads: rows, urlencoded: true };
  const { data, reply, loading, failed, reload } = useLoad(question, {
    known: previous,
    kind: matches,
  });

  const showTab = (next: MatchTab) => {
    if (next === tab && page === 1) return;
    setTab(next);
    setPage(1);
    setPrevious(undefined);
  };
  const showNextPage = () => {
    // If the first page is missing, a button loads it again.
    if (loading || !data) return;
    if (failed) void reload();
    else if (page < Number(reply?.total_page)) {
      setPrevious(data);
      setPage(page + 1);
    }
  };
  return { tab, showTab, items: data, page, showNextPage, failed, reload };
}
