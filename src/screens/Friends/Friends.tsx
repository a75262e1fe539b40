import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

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

/** The selected tab. A notification selects the tab that it is about, and shows its latest data. */
function useShownTab(params: ScreenProps<'Friends'>['route']['params']) {
  const [tab, showTab] = useState(params?.showTab === 'request' ? 1 : 0);
  const isOpen = useRef(false);
  useEffect(() => {
    if (!params?.showTab) return;
    const isRequest = params.showTab === 'request';
    showTab(isRequest ? 1 : 0);
    // If the notification has opened the screen, both tabs load by themselves.
    if (isOpen.current) void (isRequest ? getFriendRequestList() : friends.renew({ all: true }));
  }, [params]);
  // After the effect above, which has to see whether the screen was open before.
  useFocusEffect(
    useCallback(() => {
      isOpen.current = true;
      return () => void (isOpen.current = false);
    }, []),
  );
  return [tab, showTab] as const;
}
