import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { type ChatParams, partnerFrom } from '@/core/records/chat';
import { current } from '@/core/store/Store';

import type { AreaName, RootRoute, RouteName } from './routes';

/** Only the animation of a modal: a real one would cover sheets, dialogs and toasts on an iPhone. */
const fromBelow: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };
const noSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };

const ofArea: Partial<Record<AreaName, NativeStackNavigationOptions>> = {
  Watch: noSwipeBack,
  OlderMusic: fromBelow,
};

const ofRoute: Partial<Record<RootRoute, NativeStackNavigationOptions>> = {
  ArtistAllTrack: fromBelow,
  SentInvitepeopleList: noSwipeBack,
  TalentSuccess: noSwipeBack,
  QuizQuestion: noSwipeBack,
  Step7_FamilyDetails: noSwipeBack,
  Step9_Hobbies: noSwipeBack,
  ReviewAnswers: noSwipeBack,
  SubmitQuiz: noSwipeBack,
  OrderSuccess: noSwipeBack,
  OrderPlacedSuccessfully: noSwipeBack,
  NgoFormSuccess: noSwipeBack,
};

export const optionsOf = (area: AreaName, name: RootRoute) => ({
  ...ofArea[area],
  ...ofRoute[name],
});

const blackAreas: AreaName[] = ['Music', 'OlderMusic', 'Watch'];
/** Forms that can be opened from the home. */
const redForms: RouteName[] = ['PrayerRequest', 'MyTestimony', 'HelpRequest'];

/** The background that a page shows while its area is downloaded: that of the page to come. */
export function groundOf(area: AreaName, name: RouteName): 'white' | 'black' | 'red' {
  if (blackAreas.includes(area) || name === 'StoryUploadScreen') return 'black';
  return redForms.includes(name) ? 'red' : 'white';
}

/**
 * The parameter that identifies the content of a route. `open` returns to an open screen only if this
 * parameter is the same: for another post it opens a second screen.
 */
const subjects: Partial<Record<RootRoute, string>> = {
  PostDetail: 'post_id',
  WhoLikeList: 'post_id',
  ReportPost: 'post_id',
  EditPost: 'post_id',
  FriendsProfileMain: 'user_id',
  FriendsList: 'user_id',
  CmsPage: 'page',
  BookEvent: 'ITEMDATA',
  BookEventBeforeLogin: 'ITEMDATA',
  CompleteBooking: 'ticket_id',
  CompleteBookingBeforeLogin: 'ticket_id',
  EventDetailsScreen: 'eventid',
  EditEvent: 'eventid',
  InvitedpeopleList: 'id',
  SentInvitepeopleList: 'id',
  QuizResult: 'quiz_id',
  MatrimonyProfilelDetail: 'id',
  WatchUploadMovie: 'title',
  ProductDetail: 'productId',
  AddEditAddress: 'addressId',
  OrderDetails: 'cart_id',
  CancelOrder: 'cart_id',
  TopStoryDetail: 'newsId',
  PlayListSongList: 'playlist_id',
  LanguageSongsList: 'languagegename',
  AddSongPlayListScreen: 'track_id',
  NgoDetails: 'ngoDetails',
  NgoEditMyDetails: 'data',
};

type Subject = (route: { params?: object }) => string;

export function subjectOf(name: RootRoute): Subject | undefined {
  if (name === 'MessageScreen') return conversation;
  const field = subjects[name];
  if (!field) return undefined;
  return ({ params }) => {
    const subject = (params as Record<string, unknown> | undefined)?.[field];
    // The parameter can be a whole record, which is identified by its id.
    return String((subject as { id?: unknown } | undefined)?.id ?? subject);
  };
}

/**
 * A conversation is identified by its chat, whichever parameters it was opened with, and before the first
 * message by the partner.
 */
function conversation({ params = {} }: { params?: ChatParams }) {
  const partner = partnerFrom(params, current('CHAT_LIST_ITEMS_STATE_CHANGE'));
  return String(partner?.chat_unique_code ?? partner?.user_id ?? params.route_chat_unique_code);
}
