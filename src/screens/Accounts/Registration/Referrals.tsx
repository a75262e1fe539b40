/*
 * Keeps the search text and the open tab, and requests the first page of referrals when the screen
 * opens and after each change of the text. The list tab gets the same load function for
 * refreshing, so a refresh repeats the current search.
 */
import { useCallback, useEffect, useState } from 'react';

import { TopTabs } from '@/components/list/TopTabs';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';

import { GetReferralList } from '../data';
import { HowItWorksSection } from './components/HowItWorksSection';
import { MyReferralsTab } from './components/MyReferralsTab';

/** The referral programme: the member's code to hand on, and who has registered with it. */
export function Referrals() {
  const [tab, setTab] = useState(0);
  const [search, setSearch] = useState('');

  // Changes only with the search text, which makes the effect below run once per new text. An
  // empty text is sent as undefined.
  const load = useCallback(
    () => GetReferralList({ page: 1, search: search || undefined }),
    [search],
  );
  useEffect(() => void load(), [load]);

  const searchFor = (text: string) => {
    setSearch(text);
    if (text) setTab(1);
  };

  return (
    <Page header={<SearchHeader title="Referrals" search={search} onSearch={searchFor} />}>
      <TopTabs
        tabs={[
          { title: 'How It Works', page: <HowItWorksSection /> },
          { title: 'My Referrals', page: <MyReferralsTab onRefresh={load} /> },
        ]}
        current={tab}
        onChange={setTab}
      />
    </Page>
  );
}
