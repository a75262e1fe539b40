/*
 * Joins the referral tabs under one search field. The list is loaded for the current search text,
 * but its rows are not passed down: the list tab gets only the refresh state and the reload
 * function.
 */
import { useState } from 'react';

import { TopTabs } from '@/components/list/TopTabs';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { useSearch } from '@/core/hooks/useSearch';
import { useStored } from '@/core/hooks/useStored';

import { GetReferralList } from '../data';
import { HowItWorksSection } from './components/HowItWorksSection';
import { MyReferralsTab } from './components/MyReferralsTab';

/** The referral programme: the member's code to share, and who has registered with it. */
export function Referrals() {
  const [tab, setTab] = useState(0);
  const { search, type } = useSearch({ pause: 0, asTyped: true });
  const { refreshing, reload } = useStored(GetReferralList, search);

  // Typing brings the list forward, since the results show only there. Clearing the field leaves
  // the current tab open.
  const searchFor = (text: string) => {
    type(text);
    if (text) setTab(1);
  };

  return (
    <Page header={<SearchHeader title="Referrals" text={search} onType={searchFor} />}>
      <TopTabs
        tabs={[
          { title: 'How It Works', page: <HowItWorksSection /> },
          {
            title: 'My Referrals',
            page: <MyReferralsTab refreshing={refreshing} onRefresh={reload} />,
          },
        ]}
        current={tab}
        onChange={setTab}
      />
    </Page>
  );
}
