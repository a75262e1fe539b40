/**
 * Functions that load the data of an area and can be called from other areas with `callArea`, for example
 * by the Explore menu. The file behind each name exports a function with that name.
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

/** The arguments of each function. */
export type Given = {
  [Name in keyof Sources]: Area<Name> extends Record<Name, (...given: infer Values) => unknown>
    ? Values
    : never;
};

/** The names of the functions that need no arguments. */
export type PlainCall = {
  [Name in keyof Given]: [] extends Given[Name] ? Name : never;
}[keyof Given];
