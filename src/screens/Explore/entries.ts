/*
 * Holds the content of the menu as data, together with the one function that acts on it. Each
 * entry names a route, the parameters for it and, if needed, functions that load data for the
 * screen. The menu renders the lists in the order in which they stand here and passes the pressed
 * entry to openEntry. The types tie parameters to routes, so a wrong pair fails when the code is
 * compiled.
 */
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import type { PlainCall } from '@/navigation/areaFunctions';
import { callArea } from '@/navigation/callArea';
import { open } from '@/navigation/open';
import type { ParamsOf, RootRoute } from '@/navigation/routes';

/** A route with its parameters. */
type Way = {
  /**
   * Builds one object type for each route and then joins them into a union by indexing with
   * RootRoute. Where a route's parameters may be undefined, params can be left out, as for
   * CreatePost. Otherwise the entry doesn't compile without them.
   */
  [Name in RootRoute]: undefined extends ParamsOf<Name>
    ? { route: Name; params?: ParamsOf<Name> }
    : { route: Name; params: ParamsOf<Name> };
}[RootRoute];

/** An entry of the menu. */
type Entry = Way & {
  label: string;
  picture: PictureSource;
  /** Functions of the area that load data while the screen opens. */
  fetches?: PlainCall[];
};

/**
 * Starts the fetches first and then opens the screen without waiting for them, so the screen must
 * cope with data that is still missing. For "Book Live Events", two calls start and then EventMain
 * opens with showBackIcon set. An entry without fetches goes straight to its route.
 */
export function openEntry({ route, params, fetches = [] }: Entry) {
  // These calls are made at each press, even if the data is already in the store. This differs
  // from prepareMiniApps, which skips a call when its value is present.
  fetches.forEach((name) => void callArea(name));
  open(route, params);
}

/** Links to forms with which members write to the community. Each label has two lines. */
export const quickLinks: (Entry & { color: string })[] = [
  {
    label: 'Create\nPost',
    picture: Pictures.float_post,
    color: '#E5C600',
    route: 'CreatePost',
  },
  {
    label: 'Write\nTestimony',
    picture: Pictures.float_testimony,
    color: '#E89411',
    route: 'MyTestimony',
  },
  {
    label: 'Help\nRequest',
    picture: Pictures.float_help,
    color: '#EB6414',
    route: 'HelpRequest',
  },
  {
    label: 'Prayer\nRequest',
    picture: Pictures.float_prayer,
    color: '#E8380B',
    route: 'PrayerRequest',
  },
];

/**
 * The order here is the order on the screen. The route also serves as the key of the row, so no
 * two entries may share one.
 */
export const miniApps: Entry[] = [
  {
    label: 'Book Live Events',
    picture: Pictures.exploreeventbooking,
    route: 'EventMain',
    params: { showBackIcon: true },
    fetches: ['getTrendingEventData', 'getEventListData'],
  },
  { label: 'Orvo Music', picture: Pictures.exploremusic, route: 'MusicMain' },
  { label: 'Events', picture: Pictures.exploreevent, route: 'CreateEventMain' },
  {
    label: 'Quiz',
    picture: Pictures.explorequiz,
    route: 'QuizMain',
    fetches: ['getQuizListing'],
  },
  { label: 'Nearby Church', picture: Pictures.explorenearbychurch, route: 'NearbyChurchMain' },
  {
    label: 'Store',
    picture: Pictures.explorestore,
    route: 'StoreMain',
    fetches: ['getStoreDashboard'],
  },
  {
    label: 'News',
    picture: Pictures.explorenews,
    route: 'NewsMain',
    fetches: ['GetNewsCategories'],
  },
  { label: "Ngo's", picture: Pictures.explorengo, route: 'NgoMain' },
  { label: 'Watch', picture: Pictures.explorewatch, route: 'WatchMain' },
  { label: 'Explore Talent', picture: Pictures.exploretalent, route: 'TalentMain' },
  {
    label: 'Matrimony',
    picture: ImageAssets.explorematrimony,
    route: 'MatrimonyMain',
    fetches: ['getMatrimonyDashboard'],
  },
];

/** Entries about the app and the account. The menu adds "Logout" below them. */
export const appRows: Entry[] = [
  { label: 'Referrals', picture: ImageAssets.yourFriends, route: 'Referrals' },
  {
    label: 'Help & Support',
    picture: Pictures.explorehelp,
    route: 'CmsPage',
    params: { page: 'HelpSupport' },
  },
  {
    label: 'Settings & Privacy',
    picture: Pictures.exploresetting,
    route: 'CmsPage',
    params: { page: 'SettingPrivacy' },
  },
];
