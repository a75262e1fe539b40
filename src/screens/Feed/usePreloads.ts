import { useEffect } from 'react';

import {
  getFriendList,
  getProfileData,
  setMultipleProfileData,
} from '@/core/data/DashboardActions';
import { setProfileDataAction } from '@/core/data/GlobalActions';
import { Store, useStore, useStoreDispatch } from '@/core/store/Store';
import { callArea } from '@/navigation/areaFunctions';

/** The feed itself goes first. */
const AFTER_FEED = 1000;

/** Loads who the member is, and a little later what the other tabs are going to show. */
export function usePreloads() {
  const dispatch = useStoreDispatch();
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  const memberId = useStore((state) => state.dashboardReducer.profileData?.data?.profile.id);

  useEffect(() => {
    if (!token) return undefined;
    void dispatch(getProfileData(token));
    if (!Store.getState().globalReducer.myProfileData) void dispatch(setProfileDataAction());

    const timer = setTimeout(() => {
      const { friendList, usersProfilesInfo } = Store.getState().dashboardReducer;
      if (!friendList) void dispatch(getFriendList(token));
      if (!usersProfilesInfo) void dispatch(setMultipleProfileData());
      void callArea('getTrendingEventData', token);
      void callArea('getEventListData', token);
      void callArea('getEventNotification', token, 1);
    }, AFTER_FEED);
    return () => clearTimeout(timer);
  }, [dispatch, token]);

  useEffect(() => {
    if (memberId === undefined) return undefined;
    const timer = setTimeout(() => void callArea('getChatList', memberId), AFTER_FEED);
    return () => clearTimeout(timer);
  }, [memberId]);
}
