import type { Count, FeedPost } from '@/core/data/records';

export type WebPageName =
  'Terms' | 'Cookies' | 'About' | 'Privacy' | 'HelpSupport' | 'SettingPrivacy';

/** The parameters of the routes that take any. An area adds its own when it is built. */
export interface RouteParams {
  // The shell
  CmsPage: { page: WebPageName };

  // The tabs
  Dashboard: { backToTop?: 'yes' } | undefined;
  Friends: { showTab?: 'request' | 'friends' } | undefined;
  TabFriends: { showTab?: 'request' | 'friends' } | undefined;

  // Accounts
  Register: { referCode?: string } | undefined;
  VerifyEmail: { email: string };

  // The feed
  /** `clickIndex` is the place of the file to begin with. */
  PostDetail: { post_id: Count; clickIndex?: number };
  WhoLikeList: { post_id: Count; totalLike: Count; type: Count };
  ReportPost: { post_id: Count };
  CollectionPosts: { collection_id: Count };
  /** Without a link, the post's text is sent. */
  SharePostInApp: { shareItem: FeedPost; shareLink?: string };
  FriendsProfileMain: { user_id: Count };

  // What notifications open
  MessageScreen: { route_chat_unique_code?: string };
  BookEvent: { ITEMDATA: Count };
  BookEventBeforeLogin: { ITEMDATA: Count };
  CompleteBooking: { ticket_id: Count } | undefined;
  EventDetailsScreen: {
    eventid: Count;
    yourevent: boolean;
    bottomvisible: boolean;
    bottomrejectvisible: boolean;
    navigateToInvites?: boolean;
  };
  QuizResult: { quiz_id: Count };
  MatrimonyProfilelDetail: { id: Count };

  // What shared links open
  ProductDetail: { productId: Count; productPriceId?: Count };
  TopStoryDetail: { newsId: Count };

  // Other areas
  EventMain: { showBackIcon?: boolean } | undefined;
}
