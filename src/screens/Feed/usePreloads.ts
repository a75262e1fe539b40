import { useEffect } from 'react';

import { friends } from '@/core/data/friends';
import { showStoredProfiles } from '@/core/data/members';
import { getProfileData } from '@/core/data/ownProfile';
import { getPrivacy } from '@/core/data/privacy';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { useTask } from '@/core/hooks/useTask';
import { Store, useStore } from '@/core/store/Store';
import { callArea } from '@/navigation/callArea';

/** How long to wait, in ms, so that the feed can load first. */
const AFTER_FEED = 1000;

/** Loads the member's own profile, and a little later the data of the other tabs. */
export function usePreloads() {
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  const memberId = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);
  const { run } = useTask();

  useEffect(() => {
    if (!token) return undefined;
    void run(getProfileData);

    const timer = setTimeout(() => {
      void getPrivacy();
      const { friendList, usersProfilesInfo } = Store.getState().dashboardReducer;
      if (!friendList) void friends.renew();
      if (!usersProfilesInfo) void showStoredProfiles();
      void callArea('getTrendingEventData');
      void callArea('getEventListData');
      void callArea('getEventNotification');
    }, AFTER_FEED);
    return () => clearTimeout(timer);
  }, [token, run]);

  // Without the profile, the app can't show any chats or send what the member writes.
  useSocketEvent('back', () => {
    if (token && memberId === undefined) void run(getProfileData);
  });

  useEffect(() => {
    if (memberId === undefined) return undefined;
    const timer = setTimeout(() => {
      void callArea('getChatList');
      void callArea('storeChatList');
      // These modules send the comments and quiz answers that were written before the last start.
      import('@/shared/posts/comments/commentRoom').catch(() => undefined);
      import('@/core/data/quizAnswers').catch(() => undefined);
      // Downloaded ahead, so that a story opens at once.
      import('@/shared/stories/StoriesViewer').catch(() => undefined);
    }, AFTER_FEED);
    return () => clearTimeout(timer);
  }, [memberId]);
}
