import type { Id } from '@/core/records/shape';

/** What the Explore menu, the feed and signing in have other areas load ahead, and with what. */
export interface Calls {
  // Accounts
  GetReferralList: [];

  // Notifications
  getEventNotification: [];

  // Events and booking
  getTrendingEventData: [];
  getEventListData: [];

  // Own events and invitations
  getCreateEventDashboardData: [];

  // Chat
  /** Keeps the chats up to date from now on. */
  storeChatList: [];
  getChatList: [];

  // Music
  getMusicDashboardData: [];
  getLikesSongsList: [];

  // Quiz
  getQuizListing: [];
  getQuizResult: [quizId: Id];

  // Churches
  GetCurrentLocation: [];

  // Shop
  getStoreDashboard: [];

  // Matrimony
  getMatrimonyDashboard: [];
  getMatriProfileDetails: [memberId: Id];
  getMatriConnectionsIds: [];

  // News
  GetNewsCategories: [];
}

/** What is called without anything. */
export type PlainCall = {
  [Name in keyof Calls]: Calls[Name] extends [] ? Name : never;
}[keyof Calls];

/** Fetches the data file of an area, which exports the function under the name of its row. */
export type Source<Name extends keyof Calls> = () => Promise<{
  [Key in Name]: (...given: Calls[Key]) => Promise<unknown>;
}>;

/** Where each function lies. */
export const sources: { [Name in keyof Calls]: Source<Name> } = {
  GetReferralList: () => import('@/screens/Accounts/data'),
  getEventNotification: () => import('@/core/data/notifications'),
  getTrendingEventData: () => import('@/screens/Events/data'),
  getEventListData: () => import('@/screens/Events/data'),
  getCreateEventDashboardData: () => import('@/screens/OwnEvents/data'),
  storeChatList: () => import('@/core/chat/sync'),
  getChatList: () => import('@/core/chat/list'),
  getMusicDashboardData: () => import('@/screens/Music/data'),
  getLikesSongsList: () => import('@/screens/Music/data'),
  getQuizListing: () => import('@/screens/Quiz/data'),
  getQuizResult: () => import('@/screens/Quiz/data'),
  GetCurrentLocation: () => import('@/core/data/location'),
  getStoreDashboard: () => import('@/screens/Shop/data'),
  getMatrimonyDashboard: () => import('@/screens/Matrimony/data'),
  getMatriProfileDetails: () => import('@/screens/Matrimony/data'),
  getMatriConnectionsIds: () => import('@/screens/Matrimony/data'),
  GetNewsCategories: () => import('@/screens/News/data'),
};
