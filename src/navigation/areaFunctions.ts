import type { Count } from '@/core/data/records';
import { forThisLogin } from '@/core/session';
import { Store, type Thunk } from '@/core/store/Store';

type Token = string | null;

/** What notifications, the Explore menu and signing in have other areas load, and with what. */
interface Calls {
  // Accounts
  GetReferralList: [];

  // Notifications
  getEventNotification: [token: Token, page: Count];

  // Events and booking
  getTrendingEventData: [token: Token];
  getEventListData: [token: Token];
  getEventDetailData: [token: Token, eventId: Count];
  getDetailFromTicketId: [token: Token, ticketId: Count];

  // Own events and invitations
  getCreateEventDashboardData: [token: Token];
  getEventDetailFromId: [token: Token, eventId: Count];

  // Chat
  storeChatList: [memberId: Count, token: Token];
  getChatList: [memberId: Count];

  // Music
  getMusicDashboardData: [token: Token];
  getLikesSongsList: [token: Token, page: Count];

  // Quiz
  getQuizListing: [token: Token];
  getQuizResult: [token: Token, quizId: Count];

  // Churches
  GetCurrentLocation: [];

  // Shop
  getStoreDashboard: [token: Token];

  // Matrimony
  getMatrimonyDashboard: [token: Token];
  getMatriProfileDetails: [token: Token, memberId: Count];

  // News
  GetNewsCategories: [token: Token];
  GetNewsDetails: [token: Token, newsId: Count];
}

type AreaFunction<Name extends keyof Calls> = (
  ...given: Calls[Name]
) => Thunk<unknown> | Promise<unknown>;

/** Fetches the data file of an area, which exports the function under the name of its row. */
type Source<Name extends keyof Calls> = () => Promise<{ [Key in Name]: AreaFunction<Key> }>;

/** Where each function lies. null: the app doesn't have that area yet, and a call does nothing. */
const sources: { [Name in keyof Calls]: Source<Name> | null } = {
  GetReferralList: () => import('@/screens/Accounts/data'),

  getEventNotification: () => import('@/screens/Notification/data'),

  getTrendingEventData: null,
  getEventListData: null,
  getEventDetailData: null,
  getDetailFromTicketId: null,

  getCreateEventDashboardData: null,
  getEventDetailFromId: null,

  storeChatList: null,
  getChatList: null,

  getMusicDashboardData: null,
  getLikesSongsList: null,

  getQuizListing: null,
  getQuizResult: null,

  GetCurrentLocation: null,

  getStoreDashboard: null,

  getMatrimonyDashboard: null,
  getMatriProfileDetails: null,

  GetNewsCategories: null,
  GetNewsDetails: null,
};

/** Calls a function of another area; ends when its work has ended, and never fails. */
export async function callArea<Name extends keyof Calls>(name: Name, ...given: Calls[Name]) {
  const source: Source<Name> | null = sources[name];
  if (!source) return;
  try {
    const area = await forThisLogin(source());
    const work = area[name](...given);
    await (typeof work === 'function' ? Store.dispatch(work) : work);
  } catch {
    // An area that can't be fetched says so on its own screens.
  }
}
