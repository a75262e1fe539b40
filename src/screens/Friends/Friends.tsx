import { useEffect, useState } from 'react';

import { TopTabs } from '@/components/list/TopTabs';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { friends, getFriendRequestList } from '@/core/data/friends';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { TabFriendsRequest } from './components/TabFriendsRequest';
import { TabYourFriends } from './components/TabYourFriends';

/** The member's friends and friend requests. */
export function Friends({ route }: ScreenProps<'Friends'>) {
  const [tab, showTab] = useShownTab(route.params);
  const requests = Number(useStore((state) => state.dashboardReducer.totalFriendRequest));

  return (
    <Page
      header={
        <Header title="Friends" hideArrow>
          <HeaderIcon
            picture={ImageAssets.search}
            label="Search"
            onPress={() => open('SearchFriends')}
          />
        </Header>
      }
    >
      <TopTabs
        current={tab}
        onChange={showTab}
        tabs={[
          { title: 'Your Friends', page: <TabYourFriends /> },
          {
            title: requests > 0 ? `Friend Requests (${requests})` : 'Friend Requests',
            page: <TabFriendsRequest />,
          },
        ]}
      />
    </Page>
  );
}

/** The selected tab. A notification selects the tab that it is about, and this tab is loaded again. */
function useShownTab(params: ScreenProps<'Friends'>['route']['params']) {
  const [tab, showTab] = useState(0);
  useEffect(() => {
    if (!params?.showTab) return;
    const isRequest = params.showTab === 'request';
    showTab(isRequest ? 1 : 0);
    void (isRequest ? getFriendRequestList() : friends.renew({ all: true }));
  }, [params]);
  return [tab, showTab] as const;
}
