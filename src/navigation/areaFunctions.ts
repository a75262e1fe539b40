/**
 * What areas can be told to load by others, such as the Explore menu, and the data files that export it
 * under these names.
 */
export const sources = {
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

type Sources = typeof sources;
type Area<Name extends keyof Sources> = Awaited<ReturnType<Sources[Name]>>;

/** What each function is given. */
export type Given = {
  [Name in keyof Sources]: Area<Name> extends Record<Name, (...given: infer Values) => unknown>
    ? Values
    : never;
};

/** The functions that can be called without anything. */
export type PlainCall = {
  [Name in keyof Given]: [] extends Given[Name] ? Name : never;
}[keyof Given];
