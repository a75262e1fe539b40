import type { BibleBook, BibleChapter, BibleVerse } from '@/core/records/bible';
import type { ChatParams, ChatPartner } from '@/core/records/chat';
import type {
  Booking,
  BookingForm,
  EventWeekRange,
  GuestRegistration,
  HostedEvent,
} from '@/core/records/events';
import type { BasicPreference, PreferenceEntry } from '@/core/records/matrimony';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';
import type { NewsCategory } from '@/core/records/news';
import type { NgoDonation, NgoProfile, NgoRegistrationForm } from '@/core/records/ngo';
import type { UserProfileData } from '@/core/records/people';
import type { Place, PlaceReview } from '@/core/records/places';
import type { FeedPost } from '@/core/records/posts';
import type { LocalQuizSave, QuizAnswerEntry, QuizRecord } from '@/core/records/quiz';
import type { SentRequest } from '@/core/records/requests';
import type { Id } from '@/core/records/shape';
import type {
  CheckoutSums,
  DeliveryAddress,
  StoreOrder,
  StoreOrderItem,
} from '@/core/records/shop';
import type { Talent } from '@/core/records/talent';
import type { LocalVideo, NewSeries, WatchContent } from '@/core/records/watch';
import type { FilePart } from '@/platform/files/files';

export type WebPageName =
  'Terms' | 'Cookies' | 'About' | 'Privacy' | 'HelpSupport' | 'SettingPrivacy';

/** The event's record if the app has it, otherwise only the id. */
interface Event {
  ITEMDATA: Id | { id: Id };
}

/** The booking's id. A record that the app has already is shown until the answer comes. */
interface Ticket {
  ticket_id: Id;
  ITEMDATA_BOOK?: Booking;
}

/** The options that are selected when the screen opens. */
type Preferred<Entry> = { alreadySelect?: Entry[] } | undefined;

/** The parameters of the routes that take any, area by area. */
export interface RouteParams {
  // The tabs
  Dashboard: { backToTop?: 'yes' } | undefined;
  Friends: { showTab?: 'request' | 'friends' } | undefined;
  TabFriends: { showTab?: 'request' | 'friends' } | undefined;

  // The shell
  CmsPage: { page: WebPageName };

  // Accounts
  Register: { referCode?: string } | undefined;
  VerifyEmail: { email: string };

  // The feed
  /** `clickIndex` is the index of the file that is shown first. */
  PostDetail: { post_id: Id; clickIndex?: number };
  WhoLikeList: { post_id: Id; totalLike: Id; type: Id };
  ReportPost: { post_id: Id };
  CollectionPosts: { collection_id: Id };

  // Writing posts and stories
  EditPost: { post_id: Id };
  StoryUploadScreen: { selectedImagesVideo: FilePart[] };

  // Friends
  /** The member whose friends are listed. */
  FriendsList: { user_id: Id };

  // Chat
  /** If there is no link, the post's text is sent. */
  SharePostInApp: { shareItem: FeedPost; shareLink?: string };
  /** The member whose conversation the pictures belong to. */
  MessageMediaScreen: Pick<ChatPartner, 'user_id'>;
  MessageScreen: ChatParams;

  // Profiles
  /** The name and the picture are optional. They are shown until the profile has loaded. */
  FriendsProfileMain: Pick<ChatPartner, 'user_id'> & Partial<ChatPartner>;
  FriendsProfileAbout: { userInitialInfo: UserProfileData };

  // Settings
  VerifyEmailAddressToUpdate: { updateData: { email: string; phone: string } };
  PostProfileDetail: { question: 'my_posts' | 'profile' | 'friend_list' | 'friend_request' };

  // Events and booking
  BookEvent: Event;
  BookEventBeforeLogin: Event;
  CompleteBooking: Ticket;
  CompleteBookingBeforeLogin: Ticket;
  /** The booking that is sent after the guest has registered. */
  GuestRegister: { formData: BookingForm };
  /** `data` is the server's answer to the registration. */
  GuestOtpVerify: { data: GuestRegistration; formData: BookingForm };
  FilterWiseEvent: EventWeekRange;
  FilterWiseEventBeforeLogin: EventWeekRange;
  EventMain: { showBackIcon?: boolean } | undefined;

  // Own events and invitations
  /** `ITEMDATA` is the event's row from a list. It is shown until the whole event has loaded. */
  EventDetailsScreen: {
    eventid: Id;
    evantname?: string;
    ITEMDATA?: HostedEvent;
    yourevent: boolean;
    bottomvisible: boolean;
    bottomrejectvisible: boolean;
    navigateToInvites?: boolean;
  };
  EditEvent: { eventid: Id };
  /** The id of the event. */
  InvitedpeopleList: { id: Id };
  SentInvitepeopleList: { id: Id };

  // The Bible quiz
  QuizMain: { openTab?: 'joined' | 'upcoming' | 'past' } | undefined;
  QuizDetails: { id: Id };
  /** Opened with an interrupted attempt, or with the answers that the member wants to check again. */
  QuizQuestion: {
    data: QuizRecord;
    inBetweenQuiz?: LocalQuizSave;
    quizToEdit?: QuizAnswerEntry[];
  };
  /** `secondsLeft` is the time left to change answers. With `autoSubmit` they are sent without a press. */
  ReviewAnswers: {
    QuizToSubmit: QuizAnswerEntry[];
    data: QuizRecord;
    secondsLeft: number;
    autoSubmit?: boolean;
  };
  SubmitQuiz: { data: QuizRecord };
  QuizResult: { quiz_id: Id };
  QuizViewAnswers: { quiz_id: Id };
  QuizLeaderboard: { quiz_id: Id };
  TrackReading: { data: QuizRecord };
  QuizReferences: { data: QuizRecord };
  ReadReferenceChapters: { data: BibleBook };
  ReadReferenceVerses: { data: BibleChapter };
  /** Reading for a quiz is timed, and needs the passage's index in the list. Free reading needs neither. */
  Lecture:
    | { data: BibleVerse; index: number; quiz_id: Id; onlyReading?: undefined }
    | { data: BibleVerse; onlyReading: true; index?: undefined; quiz_id?: undefined };

  // Churches and requests
  /** The request is sent after the email address and the phone number have been confirmed with codes. */
  VerifyEmailAddress: { helpData: SentRequest };
  VerifyPhoneNumber: { helpData: SentRequest };
  /** `distance` is the distance from the searched place, in kilometres. */
  NearbyChurchDetail: { data: Place; distance: number };
  NearbyChurchReviewList: { reviews: PlaceReview[]; locationName: string };
  NearbyChurchPhotoList: { photos: { photo_reference: string }[] };

  // The shop
  ProductDetail: { productId: Id; productPriceId?: Id };
  /** The code and the title of a section. */
  StoreViewAll: { cat_type: string; cat_name: string };
  SelectAddress: { defaultAddressId?: Id } | undefined;
  /** The fields of the address that is edited. */
  AddEditAddress:
    | {
        fromPath?: 'CheckoutAddress';
        edit?: boolean;
        addressId?: Id;
        name?: string;
        mobile?: string;
        pincode?: string;
        flat?: string;
        area?: string;
        city?: string;
        state?: string;
        landmark?: string;
        type?: string;
      }
    | undefined;
  /** `deliverTo` is the address with the selected id, and `items` are the ids of the lines in the cart. */
  Payment: {
    selectedAddressId: Id;
    paymentDetails: CheckoutSums;
    deliverTo?: DeliveryAddress;
    items?: Id[];
  };
  OrderSuccess: { type?: 'cancel' } | undefined;
  OrderPlacedSuccessfully: { heading: string; content: string; button: string; fromPath: string };
  OrderDetails: { order_id: Id; cart_id: Id };
  CancelOrder: {
    order_id: Id;
    cart_id: Id;
    productAllData: StoreOrder;
    productInfo: StoreOrderItem;
  };

  // Matrimony
  MatrimonyProfilelDetail: { id: Id };
  /** The list of matches to show: 1 to 4 as on the tabs, 5 for featured matches. 0 shows tabs for all lists. */
  MatrimonyViewAll: { viewType: number };
  MatrimonyAgePreference: Preferred<BasicPreference>;
  MatrimonyHeightPreference: Preferred<BasicPreference>;
  /** The id of the stored income preference. */
  MatrimonyIncomePreference: { dataId?: Id } | undefined;
  MatrimonyMaritalStatusPreference: Preferred<PreferenceEntry>;
  MatrimonyReligionPreference: Preferred<PreferenceEntry>;
  MatrimonyCommunityPreference: Preferred<PreferenceEntry>;
  MatrimonyMotherTonguePreference: Preferred<PreferenceEntry>;
  MatrimonyCountryPreference: Preferred<PreferenceEntry>;
  MatrimonyQualificationPreference: Preferred<PreferenceEntry>;
  MatrimonyWorkingWithPreference: Preferred<PreferenceEntry>;
  MatrimonyDietPreference: Preferred<PreferenceEntry>;

  // Watch
  WatchVideo: { link: WatchContent | LocalVideo; localName?: string };
  WatchDescription: { content: WatchContent };
  /** `localName` is the name that the list of downloads shows. */
  WatchLocalVideo: { link: LocalVideo; localName: string };
  WatchUploadMovie: { title: string };
  /** The series to which episodes are added. */
  WatchUploadEpisodeNew: { episodeApiRes: NewSeries };

  // Talent
  TalentPlayListNew: { link: Talent };
  TalentAudioScreenNew: { link: Talent };
  TalentPlayList: { link: Talent };
  TalentAudioScreen: { link: Talent };

  // NGOs
  /** With `type` 0 the screen lets the member edit the NGO. */
  NgoDetails: { ngoDetails: NgoProfile; type?: 0 };
  /** The user id that the member's own NGOs have; "" if there are none. The member can edit those. */
  NgoViewAll: { data: Id };
  NgoSearch: { data: Id };
  NgoRegisterByMe: { data: NgoProfile[] };
  NgoResgistationSubmit: { data: NgoRegistrationForm };
  NgoEditMyDetails: { data: Id };
  NgoDonateMoney: { data: NgoProfile };
  NgoDonationStatus: { donation: NgoDonation };

  // News
  TopStoryDetail: { newsId: Id };
  /** The category that is open first, such as the result of a search. */
  NewsMain: { selectedCategory?: NewsCategory } | undefined;
  TopStoryLisitng: { categoryId: Id };

  // Music as screens of their own
  /** `componentname` is the title of the list. */
  TrendingSongsList: { componentname: string };
  LatestSongsList: { componentname: string };
  LikesSongList: { componentname: string };
  PlayListSongList: { componentname: string; playlist_id: Id };
  LanguageSongsList: { languagegename: string };
  /** If a playlist is given, the found songs can be added to it. */
  SearchSong: { playlist: MusicPlaylist } | undefined;
  AddSongPlayListScreen: { track_id: Id } | undefined;
  SongPlayerScreen:
    { albumsongdata?: MusicTrack[]; currentindex?: number; componentname?: string } | undefined;
}
