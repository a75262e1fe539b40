/*
 * Describes the slices of the Redux store as tables of rows. Each row is made by `key` from the
 * action type or types that set a value, the value it starts with and, for a few, the name of the
 * action field that carries it. Such a table serves twice: at run time for the reducer, and at
 * compile time for `change` and `current`, whose types come from the literal action types and from
 * the casts on the start values. Lookups go by action type, so an action type must be unique over
 * all tables, while row names may repeat, as `postPageNo` does in three of them.
 */
import type { Socket } from 'socket.io-client';
import type { PushData } from '@/platform/push';

import type {
  Count,
  CountryRow,
  FeedPost,
  FriendSummary,
  MemberPosts,
  NotificationEntry,
  ReferralList,
  UnsentComment,
  UserProfileData,
} from '../data/records';
import type { Entry } from '../outbox';
import type { ApiReply } from '../reply';
import { key } from './slice';

// The keys of the store's slices. A value still typed `unknown` gets its type with its area's screens.

export const dashboardKeys = {
  socketState: key('SET_SOCKET_OBJECT_STATE_CHANGE', null as Socket | null),
  loginAccessToken: key('ACCESS_TOKEN_STATE_CHANGE', null as string | null),
  dashboardPostData: key('DASHBOARD_POST_DATA_STATE_CHANGE', null as FeedPost[] | null),
  postToLastPage: key('DASHBOARD_POST_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  postPageNo: key('DASHBOARD_POST_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  profileData: key('DASHBOARD_PROFILE_DATA_STATE_CHANGE', null as ApiReply<UserProfileData> | null),
  friendList: key('DASHBOARD_FRIEND_LIST_STATE_CHANGE', null as FriendSummary[] | null),
  totalFriend: key('DASHBOARD_TOTAL_FRIEND_STATE_CHANGE', null as Count | null),
  totalFriendRequest: key('DASHBOARD_TOTAL_FRIEND_REQUEST_STATE_CHANGE', null as Count | null),
  friendRequestData: key('DASHBOARD_FRIEND_REQUEST_DATA_LIST_STATE_CHANGE', null as unknown),
  postProfilesIds: key('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null as Count[] | null),
  usersProfilesInfo: key(
    'DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE',
    null as UserProfileData[] | null,
  ),
  usersPostsInfo: key('DASHBOARD_USER_POSTS_INFORMATION_STATE_CHANGE', null as MemberPosts | null),
  usersTotalPostsInfo: key('DASHBOARD_USER_TOTAL_POSTS_STATE_CHANGE', null as Count | null),
  profilePrivacyDetails: key('PROFILE_PRIVACY_DETAILS_STATE_CHANGE', null as unknown),
  notificationRouteData: key('NOTIFICATION_ROUTE_STATE_CHANGE', null as PushData | null),
  storyAddedByMe: key('DASHBOARD_STORY_ADDED_STATE_CHANGE', null as unknown),
  unsentComments: key('UNSENT_COMMENTS_STATE_CHANGE', [] as UnsentComment[]),
};

/**
 * Own posts and a friend's posts have separate page numbers, so paging through one list leaves the
 * other where it was. `myProfileData` holds the bare record, whereas `profileData` of the
 * dashboard holds it inside an `ApiReply`; a reader can't swap one for the other. `outbox` starts
 * as an empty list and needs no null check, but it must be replaced by a new array on each change:
 * `useSelector` compares by reference and misses an entry pushed into the old one.
 */
export const globalKeys = {
  ProfilePostData: key('PROFILE_POST_DATA_STATE_CHANGE', null as FeedPost[] | null),
  myProfileData: key('MY_PROFILE_DATA_STATE_CHANGE', null as UserProfileData | null),
  FriendPostData: key('FRIEND_PROFILE_POST_DATA_STATE_CHANGE', null as FeedPost[] | null),
  FriendProfileData: key('FRIEND_PROFILE_DATA_STATE_CHANGE', null as UserProfileData | null),
  postToLastPage: key('PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  postPageNo: key('PROFILE_POST_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  friendpostToLastPage: key('FRIEND_PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  friendpostPageNo: key('FRIENDS_PROFILE_POST_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  isUserLogout: key('USER_LOGOUT_PROFILE_STATE_CHANGE', false as boolean),
  socketConnection: key('SOCKET_CONNECTION_STATE_CHANGE', null as Socket | null),
  outbox: key('OUTBOX_STATE_CHANGE', [] as Entry[]),
  getCountryCode: key('COUNTRY_CODE_LISTING', null as ApiReply<CountryRow[]> | null),
};

/**
 * `postToLastPage` and `postPageNo` belong to the booking history here, although the dashboard and
 * the profiles use the same row names; the `HISTORY_` action types keep them apart. Both start at
 * 1, so the first page counts as the current and the last one until a reply says otherwise.
 * `NotificationCount` starts at 0 rather than null, which means that a reader can't tell "not
 * loaded yet" from "nothing new".
 */
export const eventKeys = {
  EventDetailData: key('EVENT_DETAIL_DATA_STATE_CHANGE', null as unknown),
  EventCurrentData: key('EVENT_CURRENT_DATA_STATE_CHANGE', null as unknown),
  EventPastData: key('EVENT_PAST_DATA_STATE_CHANGE', null as unknown),
  EventUpcomingData: key('EVENT_UPCOMING_DATA_STATE_CHANGE', null as unknown),
  TrendingEventData: key('TRENDING_EVENT_DATA_STATE_CHANGE', null as unknown),
  EventHisData: key('EVENT_HISTORY_DATA_STATE_CHANGE', null as unknown),
  postToLastPage: key('HISTORY_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  postPageNo: key('HISTORY_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  EventHisDetailsData: key('EVENT_BOOKING_DETAIL_DATA_STATE_CHANGE', null as unknown),
  EventWeekData: key('EVENT_WEEK_DATA_STATE_CHANGE', null as unknown),
  FilterEventData: key('EVENT_FILTER_DATA_STATE_CHANGE', null as unknown),
  EventNotificationData: key(
    'EVENT_NOTIFICATION_DATA_STATE_CHANGE',
    null as NotificationEntry[] | null,
  ),
  NotipostToLastPage: key('EVENT_NOTIFICATION_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  NotipostPageNo: key('EVENT_NOTIFICATION_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  NotificationCount: key('EVENT_NEW_NOTIFICATION_COUNT_STATE_CHANGE', 0 as Count),
};

/**
 * The invite lists each come with two page numbers: `EventInviteList...` for friends who can be
 * invited, `EventInvitedList...` for those who have been. Their action types differ by a single
 * letter, INVITE against INVITED, and since the values have the same types, the compiler doesn't
 * notice when one is used for the other.
 */
export const createEventKeys = {
  SingleEventDetailData: key('EVENT_SINGLE_DETAIL_DATA_STATE_CHANGE', null as unknown),
  CreateYourEventListData: key('CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE', null as unknown),
  CreateUpComingEventListData: key(
    'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
    null as unknown,
  ),
  CreateInviteListData: key('CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE', null as unknown),
  CreatePastEventListData: key('CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE', null as unknown),
  CreateYourAllEventListData: key('CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE', null as unknown),
  EventInviteListData: key('CREATE_EVENT_INVITE_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInviteListToLastPage: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInviteListPageNo: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListData: key('CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInvitedListToLastPage: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListPageNo: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  CreateYourAllInvitesListData: key('CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE', null as unknown),
};

/**
 * `msgUnreadCount` is a single number for the whole slice, with 0 as its start, so a badge can
 * read it before anything has loaded.
 */
export const chatKeys = {
  ChatUserData: key('CHAT_USER_DATA_STATE_CHANGE', null as unknown),
  msgUnreadCount: key('UNREAD_COUNT_OF_MSG', 0 as Count),
};

/**
 * Most rows are `unknown`, so `change` takes whatever it is given and a reader has to narrow the
 * value itself. `newDeviceSync` is the exception: it is a plain boolean that starts as false. The
 * cast to `boolean` states that true is allowed too, where the bare literal could be taken for the
 * type `false`.
 */
export const manageChatKeys = {
  chatListItems: key('CHAT_LIST_ITEMS_STATE_CHANGE', null as unknown),
  newDeviceSync: key('CHAT_SYNC_FROM_SERVER_DONE', false as boolean),
  eventReceivedMsgUpdate: key('EVENT_RECEIVED_MSG_UPDATE_STATE_CHANGE', null as unknown),
  isReadStatusUpdated: key('EVENT_MARK_ALL_MSG_READ_STATE_CHANGE', null as unknown),
  eventUpdateChatList: key('EVENT_RECEIVED_CHAT_LIST_UPDATE_STATE_CHANGE', null as unknown),
  Isblock: key('CHAT_IS_BLOCK_STATE_CHANGE', null as unknown),
  Isyoublock: key('CHAT_IS_YOU_BLOCK_STATE_CHANGE', null as unknown),
  Isunfriend: key('CHAT_IS_UNFRIEND_STATE_CHANGE', null as unknown),
  Isyouunfriend: key('CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', null as unknown),
  MatriIsunfriend: key('MATRI_CHAT_IS_UNFRIEND_STATE_CHANGE', null as unknown),
  MatriIsyouunfriend: key('MATRI_CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', null as unknown),
  isMsgDeleteRequest: key('EVENT_DELETE_MESSAGE_STATE_CHANGE', null as unknown),
  ConnectedOnMatriOrMain: key('IS_CONNECTED_ON_MATRI_WALL', null as unknown),
};

/**
 * Lists that load page by page have a row for the data, one for the last page and one for the
 * current page; the three are set by separate actions, so a reader may see a new list beside an
 * old page number for a moment. The album's page numbers start as null instead of 1 and need a
 * check before any comparison. `YouLikeData` has an empty list of action types and the type
 * `never` for them, so it adds nothing to `ActionType` and `change` can't set it.
 */
export const musicKeys = {
  LatestReleaseData: key('ORVO_MUSIC_LATEST_DATA_STATE_CHANGE', null as unknown),
  TrendingData: key('ORVO_MUSIC_TRENDING_DATA_STATE_CHANGE', null as unknown),
  ArtistData: key('ORVO_MUSIC_PREMIUM_ARTIST_DATA_STATE_CHANGE', null as unknown),
  BannerData: key('ORVO_MUSIC_BANNER_DATA_STATE_CHANGE', null as unknown),
  LanguageData: key('ORVO_MUSIC_LANGUAGE_STATE_CHANGE', null as unknown),
  YouLikeData: key<never, unknown>([], null),
  Component1Data: key('ORVO_MUSIC_COMPONENT1_STATE_CHANGE', null as unknown),
  Component2Data: key('ORVO_MUSIC_COMPONENT2_STATE_CHANGE', null as unknown),
  TrendingMusicData: key('ORVO_MUSIC_TRENDING_ALL_DATA_STATE_CHANGE', null as unknown),
  ToLastPage: key('ORVO_MUSIC_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  PageNo: key('ORVO_MUSIC_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  PlayListData: key('ORVO_MUSIC_PLAYLIST_DATA_STATE_CHANGE', null as unknown),
  LikesCount: key('ORVO_MUSIC_PLAYLIST_LIKES_DATA_STATE_CHANGE', 0 as Count),
  PlayListByTrackData: key('ORVO_MUSIC_PLAYLIST_BY_TRACK_DATA_STATE_CHANGE', null as unknown),
  LatestMusicData: key('ORVO_MUSIC_LATEST_ALL_DATA_STATE_CHANGE', null as unknown),
  LatestToLastPage: key('ORVO_MUSIC_LATEST_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  LatestPageNo: key('ORVO_MUSIC_LATEST_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  PlayListSongData: key('ORVO_MUSIC_PLAYLIST_SONG_ALL_DATA_STATE_CHANGE', null as unknown),
  PlayListSongToLastPage: key('ORVO_MUSIC_PLAYLIST_SONG_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  PlayListSongPageNo: key('ORVO_MUSIC_PLAYLIST_SONG_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  LikesSongListData: key('ORVO_MUSIC_LIKES_SONG_ALL_DATA_STATE_CHANGE', null as unknown),
  LikesSongToLastPage: key('ORVO_MUSIC_LIKES_SONG_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  LikesSongPageNo: key('ORVO_MUSIC_LIKES_SONG_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  RecentSongData: key('ORVO_MUSIC_RECENT_SONG_ALL_DATA_STATE_CHANGE', null as unknown),
  RecentToLastPage: key('ORVO_MUSIC_RECENT_SONG_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  RecentPageNo: key('ORVO_MUSIC_RECENT_SONG_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  LanguageSongData: key('ORVO_MUSIC_LANGUAGE_SONG_ALL_DATA_STATE_CHANGE', null as unknown),
  LanguageToLastPage: key('ORVO_MUSIC_LANGUAGE_SONG_TO_LAST_PAGE_STATE_CHANGE', 1 as number),
  LanguagePageNo: key('ORVO_MUSIC_LANGUAGE_SONG_TO_PAGE_NO_STATE_CHANGE', 1 as number),
  BottomSongsData: key('ORVO_MUSIC_MODAL_SONGS_DATA_STATE_CHANGE', null as unknown),
  BottomSongViewDisplay: key('ORVO_MUSIC_MODAL_VISIBLE_HIDE_STATE_CHANGE', false as boolean),
  BottomSongIndex: key('ORVO_MUSIC_MODAL_SONGS_DATA_CURRENT_INDEX_STATE_CHANGE', 0 as Count),
  BottomSongComponentName: key('ORVO_MUSIC_MODAL_SONGS_DATA_COMPONENT_NAME_STATE_CHANGE', ''),
  MusicNaviagtion: key('ORVO_MUSIC_MODAL_NAVIGATION_STATE_CHANGE', null as unknown),
  isShuffle: key('ORVO_MUSIC_MODAL_ISHUFFLE_STATE_CHANGE', false as boolean),
  AllArtistsData: key('GET_ALL_ARTISTS_LIST', null as unknown),
  GetTrackByArtist: key('GET_ORVO_TRACK_LIST_BY_ARTIST', null as unknown),
  GetAlbumForDashboard: key('GET_ORVO_ALBUM_LIST_FOR_DASHBOARD', null as unknown),
  GetAlbumAllTrack: key('ORVO_MUSIC_ALL_TRACKS_BY_ALBUM', null as unknown),
  AlbumSongLastPage: key('ORVO_MUSIC_ALBUM_TRACK_LAST_PAGE_STATE_CHANGE', null as number | null),
  AlbumSongPageNo: key('ORVO_MUSIC_ALBUM_TRACK_PAGE_NO_STATE_CHANGE', null as number | null),
  addExtraSongsInQueue: key('ADD_EXTRA_SONGS_IN_QUEUE', [] as unknown[]),
};

/**
 * `locationNearByChurch` names `payload` as the field of its action, while its two neighbours
 * leave the field to the default of `key`. `change` looks the name up in the row, so its callers
 * needn't know the difference; code that dispatches an action by hand does.
 */
export const nearbyChurchKeys = {
  currentLocation: key('USER_CURRENT_LOCATION_IN_LAT_LONG', null as unknown),
  currentLocationDetailsFromLatLong: key('LOCATION_DETAILS_FROM_LAT_LONG', null as unknown),
  locationNearByChurch: key('LOCATION_NEARBY_CHURCH', null as unknown, 'payload'),
};

/**
 * Null stands for a list that hasn't been loaded, which lets a screen tell waiting apart from a
 * member who has referred nobody.
 */
export const referralKeys = {
  referredUsers: key('REFERRED_USERS_LIST', null as ReferralList | null),
};

/**
 * Two action types lead to this one row. In the types they become two members of the union with
 * the same value type, so `change` asks for a value with `GUEST_LOGIN_REMOVE` as well, and null is
 * the one that leaves no guest login behind. The Store lists this slice as outlasting: its value
 * stays when a login ends.
 */
export const guestLoginKeys = {
  guestLoginInfo: key(['GUEST_LOGIN_DETAILS_SAVE', 'GUEST_LOGIN_REMOVE'], null as string | null),
};

/**
 * `previousQuizData` can't be set, since it has no action type; `previousQuiz` is the row that
 * `GET_PREVIOUS_QUIZ` leads to. The similar names make it easy to read the wrong one, which would
 * stay at null. As for the others, an action type that begins with GET only stores a value that
 * has already been fetched: `change` dispatches a plain object and sends no request.
 */
export const quizKeys = {
  quizData: key('GET_QUIZ_LISTING', null as unknown),
  previousQuizData: key<never, unknown>([], null),
  quizDetails: key('GET_QUIZ_DETAILS', null as unknown),
  previousQuiz: key('GET_PREVIOUS_QUIZ', null as unknown),
  readHistory: key('GET_READ_HISTORY', null as unknown),
  verses: key('GET_VERSES', null as unknown),
  versesDetails: key('GET_VERSES_DETAILS', null as unknown),
  quizQuestions: key('GET_QUIZ_QUESTIONS', null as unknown),
  quizResult: key('GET_QUIZ_RESULT', null as unknown),
  quizLeaderBoard: key('GET_QUIZ_LEADERBOARD', null as unknown),
  quizSubmittedAnswers: key('GET_SUBMITTED_ANSWERS', null as unknown),
  books: key('GET_BOOKS', null as unknown),
  chapters: key('GET_CHAPTERS', null as unknown),
};

/**
 * Every value here is `unknown`, which has an effect on `TypesFor`: each type extends `unknown`,
 * so these action types are offered for any value at all, a number as well as a list. Giving a row
 * a narrower type also narrows what its callers may pass.
 */
export const newsKeys = {
  newsCategories: key('GET_NEWS_CATEGORIES', null as unknown),
  newsDashboard: key('GET_NEWS_DASHBOARD', null as unknown),
  newsTopStories: key('GET_NEWS_TOP_STORIES', null as unknown),
  newsDetails: key('GET_NEWS_DETAILS', null as unknown),
  newsSaved: key('GET_SAVED_NEWS', null as unknown),
};

/**
 * The rows with `payload` carry their value under that name: a cart count of 3 goes out as `{
 * type: 'SET_CART_ITEM_COUNT', payload: 3 }`. `color_Size` starts as an empty list and can be
 * looped over at once, whereas `allProducts` starts as null and needs a check first.
 */
export const storeKeys = {
  storeDashboard: key('GET_STORE_DASHBOARD', null as unknown),
  storeProductDetail: key('GET_STORE_PRODUCT_DETAILS', null as unknown),
  cartItemCount: key('SET_CART_ITEM_COUNT', 0 as Count, 'payload'),
  color_Size: key('SET_ALL_COLOR_SIZE', [] as unknown[], 'payload'),
  allProducts: key('SET_ALL_PRODUCTS', null as unknown, 'payload'),
};

/**
 * `editedUserPreference` starts as an empty object, so a single field can be read or spread into a
 * copy without a null check. Edits must go into a new object, because a change in place keeps the
 * reference and no component that selects it would render again. `matriConnectionIds` may be a
 * text or a list; `Array.isArray` has to decide before list methods such as `map` are called.
 */
export const matrimonyKeys = {
  matrimonyQualificationOptions: key('GET_MATRI_QUALIFICATION_OPTION', null as unknown),
  matrimonyReligions: key('GET_MATRI_RELIGIONS', null as unknown),
  matrimonyCommunity: key('GET_MATRI_COMMUNITY', null as unknown),
  matrimonyCountry: key('GET_MATRI_COUNTRY', null as unknown),
  matrimonyLangForMothertTongue: key('GET_MATRI_LANGUAGE_FOR_MOTHER_TONGUE', null as unknown),
  matrimonyState: key('GET_MATRI_STATE', null as unknown),
  matrimonyCity: key('GET_MATRI_CITY', null as unknown),
  matrimonyHeight: key('GET_MATRI_HEIGHT', null as unknown),
  matrimonyHobbies: key('GET_MATRI_HOBBIES', null as unknown),
  matrimonyIncomeOptions: key('GET_MATRI_INCOME_LIST', null as unknown),
  matrimonyProfileDetails: key('GET_MATRI_USER_DETAILS', null as unknown),
  matrimonyDashboard: key('GET_MATRI_DASHBOARD', null as unknown),
  matrimonyPartnerPreference: key('GET_MATRI_PARTNER_PREFERENCE', null as unknown),
  editedUserPreference: key('STORE_USER_PREFERENCE', {} as Record<string, unknown>),
  matriConnectionIds: key('GET_MATRI_ACCEPTED_CONNECTIONS_IDS', '' as string | string[]),
};
