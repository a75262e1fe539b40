import { useEffect } from 'react';

import { friends } from '@/core/data/friends';
import { showStoredProfiles } from '@/core/data/members';
import { getProfileData } from '@/core/data/ownProfile';
import { getPrivacy } from '@/core/data/privacy';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { useTask } from '@/core/hooks/useTask';
import { Store, useStore } from '@/core/store/Store';
import { callArea } from '@/navigation/callArea';

/** The feed itself goes first. */
const AFTER_FEED = 1000;

/** Loads who the member is, and a little later what the other tabs are going to show. */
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

  // Without it no chats show, and nothing that the member writes goes out.
  useSocketEvent('back', () => {
    if (token && memberId === undefined) void run(getProfileData);
  });

  useEffect(() => {
    if (memberId === undefined) return undefined;
    const timer = setTimeout(() => {
      void callArea('getChatList');
      void callArea('storeChatList');
      // Comments, and answers to a quiz, that an earlier run didn't get sent go out now.
      import('@/shared/posts/comments/commentRoom').catch(() => undefined);
      import('@/core/data/quizAnswers').catch(() => undefined);
      // A story then starts as soon as it is pressed.
      import('@/shared/stories/StoriesViewer').catch(() => undefined);
    }, AFTER_FEED);
    return () => clearTimeout(timer);
  }, [memberId]);
}
