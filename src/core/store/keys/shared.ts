/*
 * Declares two tables of store values, one for the member's home and one for profiles and app-wide
 * state such as the socket and the outbox. `slice` can turn such a table into a reducer: an
 * action's type selects the row, and its `playload` replaces the old value whole. Nothing is
 * merged, so whoever adds to a list has to send the complete new list.
 */
import type { Socket } from 'socket.io-client';

import type { PushData } from '@/platform/system/push';

import type { CountryList } from '../../records/countries';
import type { Entry } from '../../records/outbox';
import type {
  FriendRequests,
  FriendSummary,
  OwnProfile,
  UserProfileData,
} from '../../records/people';
import type { FeedPost } from '../../records/posts';
import type { PrivacyRecord } from '../../records/privacy';
import type { Id } from '../../records/shape';
import type { PostedStory, StoryGroup } from '../../records/stories';
import { key } from './slice';

/**
 * The page numbers start at 1, while most other rows start as null until something has been set.
 * `AreaLoading` takes a non-empty `loginAccessToken` as the sign of a member.
 * `notificationRouteData` holds a tapped push message until the tabs are open; `RootDuties` sets
 * it back to null before it opens the screen, so one tap isn't handled twice.
 */
export const dashboardKeys = {
  socketState: key('SET_SOCKET_OBJECT_STATE_CHANGE', null as unknown),
  loginAccessToken: key('ACCESS_TOKEN_STATE_CHANGE', null as string | null),
  dashboardPostData: key('DASHBOARD_POST_DATA_STATE_CHANGE', null as FeedPost[] | null),
  postToLastPage: key('DASHBOARD_POST_TO_LAST_PAGE_STATE_CHANGE', 1),
  postPageNo: key('DASHBOARD_POST_TO_PAGE_NO_STATE_CHANGE', 1),
  profileData: key('DASHBOARD_PROFILE_DATA_STATE_CHANGE', null as OwnProfile | null),
  friendList: key('DASHBOARD_FRIEND_LIST_STATE_CHANGE', null as FriendSummary[] | null),
  friendPage: key('FRIEND_PAGE_STATE_CHANGE', 1),
  friendLastPage: key('FRIEND_LAST_PAGE_STATE_CHANGE', 1),
  /** The ids of people whom the member is removing from a list, until the server has answered. */
  peopleLeaving: key('PEOPLE_LEAVING_STATE_CHANGE', [] as Id[]),
  totalFriend: key('DASHBOARD_TOTAL_FRIEND_STATE_CHANGE', null as Id | null),
  totalFriendRequest: key('DASHBOARD_TOTAL_FRIEND_REQUEST_STATE_CHANGE', null as Id | null),
  friendRequestData: key(
    'DASHBOARD_FRIEND_REQUEST_DATA_LIST_STATE_CHANGE',
    null as FriendRequests | null,
  ),
  postProfilesIds: key('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null as Id[] | null),
  usersProfilesInfo: key(
    'DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE',
    null as UserProfileData[] | null,
  ),
  usersPostsInfo: key('DASHBOARD_USER_POSTS_INFORMATION_STATE_CHANGE', null as unknown),
  usersTotalPostsInfo: key('DASHBOARD_USER_TOTAL_POSTS_STATE_CHANGE', null as unknown),
  profilePrivacyDetails: key('PROFILE_PRIVACY_DETAILS_STATE_CHANGE', null as PrivacyRecord | null),
  notificationRouteData: key('NOTIFICATION_ROUTE_STATE_CHANGE', null as PushData | null),
  stories: key('STORIES_STATE_CHANGE', null as StoryGroup[] | null),
  /** The member's own new story, until the feed has added it to the other stories. */
  storyAddedByMe: key('DASHBOARD_STORY_ADDED_STATE_CHANGE', null as PostedStory | null),
};

/**
 * `postToLastPage` and `postPageNo` also exist in `dashboardKeys`, but with other action types.
 * PROFILE_POST_TO_PAGE_NO_STATE_CHANGE with a `playload` of 2 sets the page here to 2 and matches
 * no row there. `socketConnection` holds the live socket object, not plain data.
 */
export const globalKeys = {
  ProfilePostData: key('PROFILE_POST_DATA_STATE_CHANGE', null as FeedPost[] | null),
  myProfileData: key('MY_PROFILE_DATA_STATE_CHANGE', null as UserProfileData | null),
  FriendPostData: key('FRIEND_PROFILE_POST_DATA_STATE_CHANGE', null as unknown),
  FriendProfileData: key('FRIEND_PROFILE_DATA_STATE_CHANGE', null as unknown),
  postToLastPage: key('PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE', 1),
  postPageNo: key('PROFILE_POST_TO_PAGE_NO_STATE_CHANGE', 1),
  friendpostToLastPage: key('FRIEND_PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE', 1 as unknown),
  friendpostPageNo: key('FRIENDS_PROFILE_POST_TO_PAGE_NO_STATE_CHANGE', 1 as unknown),
  isUserLogout: key('USER_LOGOUT_PROFILE_STATE_CHANGE', false as unknown),
  socketConnection: key('SOCKET_CONNECTION_STATE_CHANGE', null as Socket | null),
  outbox: key('OUTBOX_STATE_CHANGE', [] as Entry[]),
  getCountryCode: key('COUNTRY_CODE_LISTING', null as CountryList | null),
};
