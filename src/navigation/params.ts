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
import type { NgoDonation, NgoProfile, NgoRegistrationForm } from '@/core/records/ngo';
import type { UserProfileData } from '@/core/records/people';
import type { NewsCategory } from '@/core/records/news';
import type { Place, PlaceReview } from '@/core/records/places';
import type { FeedPost } from '@/core/records/posts';
import type { LocalQuizSave, QuizAnswerEntry, QuizRecord } from '@/core/records/quiz';
import type { SentRequest } from '@/core/records/requests';
import type { Id } from '@/core/records/shape';
import type {
  CheckoutSums,
  DeliveryAddress,
  StoreOrder,
  StoreOrderLine,
} from '@/core/records/shop';
import type { Talent } from '@/core/records/talent';
import type { LocalVideo, NewSeries, WatchContent } from '@/core/records/watch';
import type { FilePart } from '@/platform/files';

export type WebPageName =
  'Terms' | 'Cookies' | 'About' | 'Privacy' | 'HelpSupport' | 'SettingPrivacy';

/** The event's record where it is known, else its id. */
interface Event {
  ITEMDATA: Id | { id: Id };
}

/** The booking shows at once where it is known. */
interface Ticket {
  ticket_id: Id;
  ITEMDATA_BOOK?: Booking;
}

/** What is chosen already, where anything is known. */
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
  /** `clickIndex` is the place of the file to begin with. */
  PostDetail: { post_id: Id; clickIndex?: number };
  WhoLikeList: { post_id: Id; totalLike: Id; type: Id };
  ReportPost: { post_id: Id };
  CollectionPosts: { collection_id: Id };

  // Writing posts and stories
  EditPost: { post_id: Id };
  StoryUploadScreen: { selectedImagesVideo: FilePart[] };

  // Friends
  /** The friends of this member. */
  FriendsList: { user_id: Id };

  // Chat
  /** Without a link, the post's text is sent. */
  SharePostInApp: { shareItem: FeedPost; shareLink?: string };
  /** The pictures of the conversation with this member. */
  MessageMediaScreen: Pick<ChatPartner, 'user_id'>;
  MessageScreen: ChatParams;

  // Profiles
  /** What is known of the member shows at once. */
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
  /** The guest's details are asked for, then this is booked. */
  GuestRegister: { formData: BookingForm };
  /** `data` is what the registration was answered with. */
  GuestOtpVerify: { data: GuestRegistration; formData: BookingForm };
  FilterWiseEvent: EventWeekRange;
  FilterWiseEventBeforeLogin: EventWeekRange;
  EventMain: { showBackIcon?: boolean } | undefined;

  // Own events and invitations
  /** A row of a list shows at once as `ITEMDATA`. */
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
  /** The id of the event whose guests they are. */
  InvitedpeopleList: { id: Id };
  SentInvitepeopleList: { id: Id };

  // The Bible quiz
  QuizMain: { openTab?: 'joined' | 'upcoming' | 'past' } | undefined;
  QuizDetails: { id: Id };
  /** With the attempt that was interrupted, or with the answers to go through once more. */
  QuizQuestion: {
    data: QuizRecord;
    inBetweenQuiz?: LocalQuizSave;
    quizToEdit?: QuizAnswerEntry[];
  };
  /** The answers can be changed for `secondsLeft`. `autoSubmit`: they go by themselves. */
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
  /** A quiz's reading is timed and knows its place in the list; free reading has neither. */
  Lecture:
    | { data: BibleVerse; index: number; quiz_id: Id; onlyReading?: undefined }
    | { data: BibleVerse; onlyReading: true; index?: undefined; quiz_id?: undefined };

  // Churches and requests
  /** Sent once both contacts in it are shown to be the person's own. */
  VerifyEmailAddress: { helpData: SentRequest };
  VerifyPhoneNumber: { helpData: SentRequest };
  /** `distance` in kilometres from where the person looks. */
  NearbyChurchDetail: { data: Place; distance: number };
  NearbyChurchReviewList: { reviews: PlaceReview[]; locationName: string };
  NearbyChurchPhotoList: { photos: { photo_reference: string }[] };

  // The shop
  ProductDetail: { productId: Id; productPriceId?: Id };
  /** The code of a section, and its title. */
  StoreViewAll: { cat_type: string; cat_name: string };
  SelectAddress: { defaultAddressId?: Id } | undefined;
  /** What is known of the address that is changed. */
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
  /** `deliverTo` is the address with that id, to be seen once more. */
  Payment: { selectedAddressId: Id; paymentDetails: CheckoutSums; deliverTo?: DeliveryAddress };
  OrderSuccess: { type?: 'cancel' } | undefined;
  OrderPlacedSuccessfully: { heading: string; content: string; button: string; fromPath: string };
  OrderDetails: { order_id: Id; cart_id: Id };
  CancelOrder: {
    order_id: Id;
    cart_id: Id;
    productAllData: StoreOrder;
    productInfo: StoreOrderLine;
  };

  // Matrimony
  MatrimonyProfilelDetail: { id: Id };
  /** Which matches are shown first: 0 for all tabs, 1 to 4 for theirs, 5 for the featured ones. */
  MatrimonyViewAll: { viewType: number };
  MatrimonyAgePreference: Preferred<BasicPreference>;
  MatrimonyHeightPreference: Preferred<BasicPreference>;
  /** The id of what is known of the income. */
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
  /** With the name that the lists show. */
  WatchLocalVideo: { link: LocalVideo; localName: string };
  WatchUploadMovie: { title: string };
  /** The series that the episodes belong to. */
  WatchUploadEpisodeNew: { episodeApiRes: NewSeries };

  // Talent
  TalentPlayListNew: { link: Talent };
  TalentAudioScreenNew: { link: Talent };
  TalentPlayList: { link: Talent };
  TalentAudioScreen: { link: Talent };

  // NGOs
  /** With `type` 0 the member can change it. */
  NgoDetails: { ngoDetails: NgoProfile; type?: 0 };
  /** Who has registered the member's own NGOs; "" without any. */
  NgoViewAll: { data: Id };
  NgoSearch: { data: Id };
  NgoRegisterByMe: { data: NgoProfile[] };
  NgoResgistationSubmit: { data: NgoRegistrationForm };
  NgoEditMyDetails: { data: Id };
  NgoDonateMoney: { data: NgoProfile };
  NgoDonationStatus: { donation: NgoDonation };

  // News
  TopStoryDetail: { newsId: Id };
  /** The category that a search has found. */
  NewsMain: { selectedCategory?: NewsCategory } | undefined;
  TopStoryLisitng: { categoryId: Id };

  // Music as screens of their own
  /** `componentname` is the title of the list. */
  TrendingSongsList: { componentname: string };
  LatestSongsList: { componentname: string };
  LikesSongList: { componentname: string };
  PlayListSongList: { componentname: string; playlist_id: Id };
  LanguageSongsList: { languagegename: string };
  /** With a playlist, songs are found for it. */
  SearchSong: { playlist: MusicPlaylist } | undefined;
  AddSongPlayListScreen: { track_id: Id };
  SongPlayerScreen:
    { albumsongdata?: MusicTrack[]; currentindex?: number; componentname?: string } | undefined;
}
