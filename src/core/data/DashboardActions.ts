/*
 * Loads the home feed, the member's own profile and friends, and other members' profiles and
 * posts, and puts them into the store. The thunks send a request and dispatch what came; several
 * also show a stored copy until the server has answered. A loaded feed page leads to
 * collectAuthors, which dispatches the ids of unknown authors; getMultipleProfileData takes ids,
 * fetches a batch, records it under POST_USER_DATA and merges the profiles into
 * USERS_PROFILES_DATA. Requests for another member's posts share the variable visit, which a first
 * page replaces, so that page has to be asked for before later ones.
 */
import type { PushData } from '@/platform/push';

import { ApiList } from '../ApiList';
import { ManageData } from '../ManageData';
import type { ApiReply } from '../reply';
import { forThisLogin } from '../session';
import { KeyValueStore, parsed, Storeddata } from '../storage';
import { change, type Dispatch, type Thunk } from '../store/Store';
import {
  changeCachedList,
  followedBy,
  isFirst,
  load,
  type Page,
  pagedLoad,
  saveCache,
  withCache,
} from './load';
import type { Count, FeedPost, FriendSummary, MemberPosts, UserProfileData } from './records';

const BATCH = 10;
/**
 * Compares ids as text, so that 7 and "7" count as the same member.
 */
const same = (a: Count, b: Count) => String(a) === String(b);

/** The home feed, page by page. */
export const getDashboardPostData = pagedLoad<FeedPost>({
  path: ApiList.GET_DASHBOARD,
  cacheKey: 'postStoredData',
  itemsOf: (data) => data,
  // The number of the last page is read from the first post, so an empty page gives undefined.
  lastPageOf: (reply) => reply.data?.[0]?.last_page,
  shown: (state) => state.dashboardReducer.dashboardPostData,
  show: (posts) => change('DASHBOARD_POST_DATA_STATE_CHANGE', posts),
  pages: (pageNo, lastPage) => [
    change('DASHBOARD_POST_TO_LAST_PAGE_STATE_CHANGE', lastPage),
    change('DASHBOARD_POST_TO_PAGE_NO_STATE_CHANGE', pageNo),
  ],
  // Not awaited, so the feed doesn't wait for the stored ids to be read.
  onPage: (posts, dispatch) => void collectAuthors(posts, dispatch),
});

/** Names the authors whose profiles were never fetched; the home feed then fetches them. */
async function collectAuthors(posts: FeedPost[], dispatch: Dispatch) {
  const text = await forThisLogin(KeyValueStore.get('POST_USER_DATA'));
  const known = new Set((parsed<Count[]>(text) ?? []).map(String));
  // The map drops repeated authors but keeps each id as the server sent it. Posts by 7, 7 and 9
  // give 7 and 9; if 9 is known, only 7 is missing.
  const authors = new Map(posts.map(({ user_id }) => [String(user_id), user_id]));
  const missing = [...authors.values()].filter((id) => !known.has(String(id)));
  if (missing.length > 0) dispatch(change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', missing));
}

/**
 * Creating this action already changes LoginUserID, so call it only when the result is dispatched
 * at once.
 */
function showProfile(reply: ApiReply<UserProfileData>) {
  ManageData.LoginUserID = reply.data?.profile.id ?? '';
  return change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', reply);
}

/** The feed and the profile of last time, for the first moment of a run. */
export const showStoredFeed: Thunk<Promise<void>> = async (dispatch, getState) => {
  const [feed, profile] = await Promise.all([
    KeyValueStore.get('postStoredData'),
    KeyValueStore.get('profileData'),
  ]);
  const posts = parsed<FeedPost[]>(feed);
  const reply = parsed<ApiReply<UserProfileData>>(profile);
  // Read after the stored copies have arrived, so that anything the server has delivered meanwhile
  // isn't replaced by an older copy.
  const shown = getState().dashboardReducer;
  if (reply?.data && !shown.profileData) dispatch(showProfile(reply));
  if (Array.isArray(posts) && posts.length > 0 && !shown.dashboardPostData) {
    dispatch(change('DASHBOARD_POST_DATA_STATE_CHANGE', posts));
  }
};

/** The member's own profile. */
export function getProfileData(token: string | null, page: Page = '1'): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const showCopy = (copy: ApiReply<UserProfileData>) => {
      if (!getState().dashboardReducer.profileData) dispatch(showProfile(copy));
    };
    const request = load<UserProfileData>(dispatch, {
      path: ApiList.GET_PROFILE,
      token,
      fields: { page, datatype: '1' },
    });
    const reply = await withCache('profileData', showCopy, request);
    // A reply without data leaves both the shown profile and the stored copies as they are.
    if (!reply?.data) return;
    dispatch(showProfile(reply));
    // The whole reply is stored here, because showStoredFeed and showCopy read it back as a reply.
    // The entry "logindetails" holds only its data.
    void saveCache('profileData', reply);
    void saveCache('postlist', reply.data.post ?? []);
    void saveCache('logindetails', reply.data);
    dispatch(change('MY_PROFILE_DATA_STATE_CHANGE', reply.data));
  };
}

/** The first page of the member's friends, with the counts of friends and of open requests. */
export function getFriendList(token: string | null, page: Page = '1'): Thunk<Promise<void>> {
  return async (dispatch) => {
    const reply = await load<FriendSummary[]>(dispatch, {
      path: ApiList.GET_FRIENDLIST,
      token,
      fields: { page },
    });
    // The answer for a later page changes neither the list nor the counts.
    if (!reply || !isFirst(page)) return;
    dispatch(setNewFriendList(reply.data ?? [], reply.friend as Count));
    const requests = reply.friend_request as Count;
    dispatch(change('DASHBOARD_TOTAL_FRIEND_REQUEST_STATE_CHANGE', requests));
  };
}

/**
 * The total is passed separately, since the list may be only the first page of all friends.
 */
export function setNewFriendList(friends: FriendSummary[], total: Count): Thunk {
  return (dispatch) => {
    dispatch(change('DASHBOARD_FRIEND_LIST_STATE_CHANGE', friends));
    dispatch(change('DASHBOARD_TOTAL_FRIEND_STATE_CHANGE', total));
  };
}

export function getFriendRequestList(token: string | null): Thunk<Promise<void>> {
  return async (dispatch) => {
    const reply = await load(dispatch, { path: ApiList.GET_FRIEND_REQUESTAPI, token });
    // Without a reply, the requests in the store stay as they are.
    if (reply) dispatch(setFriendRequestList(reply.data));
  };
}

export const setFriendRequestList = (requests: unknown) =>
  change('DASHBOARD_FRIEND_REQUEST_DATA_LIST_STATE_CHANGE', requests);

/**
 * Fresh profiles replace known ones with the same id and move to the end: known 3, 5, 8 and fresh
 * 5, 9 give 3, 8, 5, 9.
 */
function withProfiles(known: UserProfileData[], fresh: UserProfileData[]) {
  const isFresh = ({ profile }: UserProfileData) =>
    fresh.some((entry) => same(entry.profile.id, profile.id));
  return [...known.filter((entry) => !isFresh(entry)), ...fresh];
}

const requestProfiles = (dispatch: Dispatch, token: string | null, ids: Count[]) =>
  load<UserProfileData[]>(dispatch, {
    path: ApiList.GET_MULTIPLE_PROFILES_DATA,
    token,
    fields: { datatype: '1', request_user_id: ids.join(',') },
  });

/** Fetches the profiles of the first ten of the given members. */
export function getMultipleProfileData(token: string | null, ids: Count[]): Thunk<Promise<void>> {
  return async (dispatch) => {
    // Of 12 ids, the last two are neither fetched nor recorded as known, so collectAuthors names
    // them again when it next meets their posts.
    const batch = ids.slice(0, BATCH);
    const reply = await requestProfiles(dispatch, token, batch);
    if (!reply) return;
    // Done only after a reply, so that the ids stay in the store if the request fails.
    dispatch(change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null));
    // The whole batch is recorded, even ids for which no profile came, so that collectAuthors
    // doesn't name them again. Filtering them out first prevents duplicates.
    void changeCachedList<Count>('POST_USER_DATA', (known) => [
      ...known.filter((id) => !batch.some((fetched) => same(fetched, id))),
      ...batch,
    ]);
    const profiles = await changeCachedList<UserProfileData>('USERS_PROFILES_DATA', (known) =>
      withProfiles(known, reply.data ?? []),
    );
    dispatch(setSingleUserProfileData(profiles));
  };
}

/** Refreshes one member's entry among the profiles seen so far. */
export function getSingleUserProfileData(token: string | null, id: Count): Thunk<Promise<void>> {
  return async (dispatch) => {
    const reply = await requestProfiles(dispatch, token, [id]);
    const fresh = reply?.data?.[0];
    if (!fresh) return;
    // Only an existing entry is replaced, in its place. A member who isn't in the list yet isn't
    // added.
    const profiles = await changeCachedList<UserProfileData>('USERS_PROFILES_DATA', (known) =>
      known.map((entry) => (same(entry.profile.id, id) ? fresh : entry)),
    );
    if (profiles.length > 0) dispatch(setSingleUserProfileData(profiles));
  };
}

/**
 * Takes the complete list, even when only one member's entry has changed.
 */
export const setSingleUserProfileData = (profiles: UserProfileData[]) =>
  change('DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE', profiles);

/** Shows the profiles that were stored by an earlier run. */
export const setMultipleProfileData = (): Thunk<Promise<void>> => async (dispatch) => {
  const text = await forThisLogin(KeyValueStore.get('USERS_PROFILES_DATA'));
  const profiles = parsed<UserProfileData[]>(text);
  if (profiles) dispatch(setSingleUserProfileData(profiles));
};

/**
 * One member's entry in USERS_RECENT_POSTS_DATA. It holds only the first page of posts.
 */
interface RecentPosts {
  user_id: Count;
  post_data: MemberPosts;
}

/** The visit to a member's posts that is on now: what was asked for during an earlier one is dropped. */
let visit: { id: Count } | null = null;

const showMemberPosts = (posts: MemberPosts | null) =>
  change('DASHBOARD_USER_POSTS_INFORMATION_STATE_CHANGE', posts);

/** Opens another member's posts: the first page of last time, then the server's. */
export function setSingleUserPostsData(
  id: Count,
  token: string | null,
  keepShown = false,
): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Otherwise the posts of the member visited before would stay on the screen until new ones
    // come.
    if (!keepShown) dispatch(showMemberPosts(null));
    const request = dispatch(getSingleUserPostsData(token, id, 1));
    // The request above has already set the visit, since that thunk runs up to its first await at
    // once. Read any earlier, this would be the previous visit, and the stored copy would never be
    // shown.
    const mine = visit;
    const text = await forThisLogin(KeyValueStore.get('USERS_RECENT_POSTS_DATA'));
    const recent = parsed<RecentPosts[]>(text)?.find((entry) => same(entry.user_id, id));
    // The copy is shown only if no other visit has begun and no posts are shown, be it from the
    // server's quicker answer or because of keepShown.
    const isWanted = mine === visit && !getState().dashboardReducer.usersPostsInfo;
    if (recent && isWanted) dispatch(showMemberPosts(recent.post_data));
    await request;
  };
}

/** One page of another member's posts. */
export function getSingleUserPostsData(
  token: string | null,
  id: Count,
  page: Page,
): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Visits are compared as objects, not by id. After opening 7, then 9, then 7 again, the answer
    // to the first request for 7 is still dropped.
    if (isFirst(page)) visit = { id };
    const mine = visit;
    const reply = await load<MemberPosts>(dispatch, {
      path: ApiList.GET_SINGLE_USER_POST_DATA,
      token,
      fields: { page, request_user_id: id },
    });
    const posts = reply?.data;
    // The last check drops a later page that was requested for a member other than the one being
    // visited.
    if (!posts || mine !== visit || !same(mine?.id ?? '', id)) return;

    // Read after the answer, so that a page added meanwhile isn't lost.
    const shown = getState().dashboardReducer.usersPostsInfo?.post ?? [];
    const post = isFirst(page) ? posts.post : followedBy(shown, posts.post);
    dispatch(showMemberPosts({ ...posts, post }));
    dispatch(change('DASHBOARD_USER_TOTAL_POSTS_STATE_CHANGE', posts.totalpost));
    // Only the first page is stored, for the start of the next visit. The member's older entry is
    // removed, so there is one per member.
    if (isFirst(page)) {
      void changeCachedList<RecentPosts>('USERS_RECENT_POSTS_DATA', (known) => [
        ...known.filter((entry) => !same(entry.user_id, id)),
        { user_id: id, post_data: posts },
      ]);
    }
  };
}

export const getPrivacyDetailsFromStorage = (): Thunk<Promise<void>> => async (dispatch) => {
  const details = await forThisLogin(Storeddata.retrievePrivacyData());
  // Dispatched even if nothing is stored; the details are then null.
  dispatch(change('PROFILE_PRIVACY_DETAILS_STATE_CHANGE', details ?? null));
};

/** The push notification that was tapped, until its screen has been opened. */
export const setNotificationRoute = (route: PushData | null) =>
  change('NOTIFICATION_ROUTE_STATE_CHANGE', route);

/** The story that the member has just posted, until the strip has taken it up. */
export const setDataOfUploadStory = (story: unknown) =>
  change('DASHBOARD_STORY_ADDED_STATE_CHANGE', story);
