/*
 * Opens the app's screens in a browser and feeds them wrong data: replies to requests, texts in
 * the storage, events of the chat server and push messages. The good values come from the local
 * server or from constants here, and `oddly` turns them into pairs of a place and a wrong value.
 * These are delivered through `standIn`, the storage, `overhear` or `tapPush`, and `checkPage`
 * then reports a blank page or collected errors under the name of the place. `testScreen` makes
 * tests from the two tables of screens. A good reply has to be read before `standIn` takes over
 * its path, because the local server isn't asked from then on.
 */
import type { Page } from '@playwright/test';

import { questions } from '../server/accounts/questions.ts';
import type { RouteName } from '../src/navigation/routes';
import type { PushData } from '../src/platform/system/pushTaps';
import {
  atRest,
  button,
  expect,
  fill,
  openRoute,
  radio,
  samples,
  signedIn,
  tapPush,
  test,
} from './app';
import { oddly } from './oddly';
import { ANSWER, CHURCH, DANCE, EPISODE, PLAN, QUIZ, SUMS } from './subjects';

// Parallel mode lets the tests of one file run in several workers. One test opens or loads the
// page again for many wrong values in a row, so Playwright's usual 30 seconds wouldn't be enough.
test.describe.configure({ mode: 'parallel', timeout: 300_000 });
// A failure already names the wrong field, and recording a trace would double the time.
test.use({
  trace: 'off',
  permissions: ['geolocation'],
  geolocation: { latitude: 50.1, longitude: 8.7 },
});

/**
 * One line of the tables below. `testScreen` opens `route` with `params`, runs `then`, and expects
 * the requests in `asks`.
 */
interface Screen {
  route: RouteName;
  params?: object;
  /** What the member has to do on the screen before the app sends the requests. */
  then?: (page: Page) => Promise<void>;
  asks: string[];
  /** The app loads this only once, so it has to be started again for each answer. */
  once?: boolean;
  /** A good answer, if the local server doesn't give one to the sample member. */
  good?: object;
}

/** Presses a button at once, even if something covers it. */
const press = (name: string | RegExp) => (page: Page) =>
  page
    .getByRole('button', { name })
    .first()
    .evaluate((button: HTMLElement) => button.click());

/**
 * Fills the fields first and then presses the button. Without a button, the typing itself has to
 * cause the request, as in NgoSearch.
 */
const submit = (fields: Record<string, string>, button?: string) => async (page: Page) => {
  await fill(page, fields);
  if (button) await press(button)(page);
};

/**
 * The post that the comments test opens too. `UNSENT` contains the same id, so the stored comment
 * belongs to this post.
 */
const POST = { post_id: 30 };
const OWN_POST = { post_id: 1 };
const EMAIL = { 'Email Address': 'anna@vellora.test' };
/**
 * The screen that verifies a new address gets these as its params. The request for the code and
 * the request with the code both start from them.
 */
const CONTACTS = { updateData: { email: 'anna@vellora.test', phone: '9000000000' } };
const LOGIN = { status: 200, access_token: 'odd' };
/**
 * Stands in a list of one as the good answer, so that the wrong answers also reach the fields of a
 * post and of its file.
 */
const HIDDEN_POST = {
  id: 7,
  created_date: '2025-01-05 10:00:00',
  type: '1',
  subject: 'For my mother',
  description: 'Please pray.',
  files: [{ file_type: 'jpg', image: 'media/drawn/scenes/choir.jpg' }],
  last_page: 1,
};
const PROMISE = {
  title: 'Our promise',
  description: 'We pray.',
  audio: 'media/audio/commitment.mp3',
};

/** An event in the future. */
const EVENT = { ITEMDATA: 12 };
/** An invitation that the member hasn't answered yet. */
const INVITATION = { eventid: 6, bottomvisible: true };
/**
 * The range is this wide so that the result doesn't depend on the day on which the test runs.
 */
const ALL_DAYS = { start_date: '2020-01-01', end_date: '2100-01-01' };
const GUEST = {
  data: { temp_access_Token: 'odd', request: { email: 'edith@vellora.test' } },
  formData: { event_id: 22, no_seat: 1, total_seat: 150, event_name: 'Kites and Questions' },
};

const THERE = { city: 'Larkmere', state: 'Lakeshire', country: 'Ghana' };
/**
 * Shared by the work and the education entry in `ABOUT`, which add their own ids, dates and
 * visibility.
 */
const WORK = { degree_designation: 'Baker', collage_office: 'Five Loaves', now: '1', ...THERE };
/**
 * The data of the good answer to `api/updateUserBasicInfo`. Each list has one entry, which is
 * enough for `oddly` to reach the fields inside.
 */
const ABOUT = {
  profile: { id: 1, faith: 'Lutheran', dob: '1968-01-05', gender: 2, relationship: 3 },
  profile_emits: {
    work: [{ id: 1, start_date: '2019-01-01', work_visible: 3, ...WORK }],
    education: [{ id: 2, school_college: '1', year: '2001', education_visible: 3, ...WORK }],
    lives: [{ id: 3, lived_visible: 0, ...THERE }],
    language: [{ language: 'English', language_visible: 3 }],
  },
  birthday_visible: 2,
};

/**
 * Is merged with `CHURCH` into the good details. The fields here win if both have one of the same
 * name, because they are spread last.
 */
const ABOUT_CHURCH = {
  vicinity: '7 Mill Street',
  website: 'https://grace.example/',
  opening_hours: { weekday_text: ['Sunday: 10:00 AM', 'Monday: Closed'] },
  reviews: [{ author_name: 'Ruth Keller', rating: 5, text: 'We felt at home at once.' }],
};

const VERSE = { data: { name: 'Two hills', description: 'A valley.' }, index: 0, quiz_id: 49 };

/** A product with sizes and colours, and one without them. */
const SHIRT = { productId: 20 };
/**
 * The tests that press a button on the product page use this one, so they don't have to choose a
 * size or colour before.
 */
const LAMP = { productId: 10 };

/** An order of today. */
const ORDERED = { order_id: 20415, cart_id: 8 };
/**
 * The one line of the cart in the good answer to `shop/api/viewCart`, next to the totals from
 * `SUMS`.
 */
const CANDLE = {
  cart_id: 9,
  product_id: 9,
  pp_id: 509,
  vendor_id: 4,
  qty: 1,
  allqty: 9,
  size: 'No size',
  color: 'Ivory',
  image_1: 'candle-1.jpg',
  product_name: 'A candle',
  total_mrp: '299',
  total_sale_price: '249.50',
  percentage: 17,
};

/**
 * Used as the chosen religion in `PREFERENCE`.
 */
const CHOSEN = [{ id: 1, title: 'One', open_all: '0' }];
/**
 * The good partner preferences. Each group has one filled entry, so that wrong values are also
 * tried within the nested lists.
 */
const PREFERENCE = {
  basic: [{ id: 1, age_from: 25, cm_from: 152 }],
  marital_status: [{ status: 1, open_all: '0' }],
  communityformatted: { religion: CHOSEN },
  educationformatted: { annual_income: [{ id: 1, annual_income_from: 5, annual_income_upto: 7 }] },
};
/**
 * A refusal that serves as the good answer where a press would change saved things: the wishlist,
 * a saved news item, or the whole list with Clear All. As `good` is given, `testScreen` doesn't
 * send the first request to the local server, so these stay as they are.
 */
const NOT_NOW = { status: 400, message: 'Not now, please.' };

/**
 * The good details of a single for `api/getUserDetails`. It includes nested lists and an object,
 * so that wrong values are tried at these levels too.
 */
const SINGLE = {
  user_id: 2,
  first_name: 'Daniel',
  last_name: 'Osei',
  username: 'VM10002',
  dob: '1988-06-21',
  feet: 5,
  inch: 9,
  marital_status: 4,
  children_status: 'No',
  file_names: ['media/drawn/scenes/kite.jpg'],
  hobby: [{ id: 1, title: 'Baking' }],
  my_self_desc: 'I bake.',
  phone: '9000000001',
  annual_income_from: 1,
  annual_income_to: 3,
  family_details: { father_name: 'Paul', total_sisters: 2 },
  is_approved: 1,
  connected: 1,
};

/** The screens of members, with the requests that each sends. Add a line for each new screen. */
const membersScreens: Screen[] = [
  { route: 'TabFriends', asks: ['api/getFriendList', 'api/getFriendRequestList'] },
  { route: 'SearchFriends', asks: ['api/getFriendRequestList'] },
  { route: 'FriendsList', params: { user_id: 2 }, asks: ['api/getFriendList'] },
  { route: 'TabNotification', asks: ['api/EventNotification'] },
  {
    route: 'MessageScreen',
    params: { openNewChat: samples.daniel },
    asks: ['api/getBlockUnfriend'],
  },
  {
    route: 'MessageScreen',
    params: { openNewChat: samples.daniel },
    // The wait for the file chooser has to begin before the press. Otherwise the event could come
    // before anything listens, and the test would wait until its timeout.
    then: async (page) => {
      const chooser = page.waitForEvent('filechooser');
      await press('Gallery')(page);
      // The path is relative to the folder in which the tests are started.
      await (await chooser).setFiles('server/media/drawn/scenes/kite.jpg');
      // The sheet of the last picture may still be closing, and then can't be pressed.
      await button(page, 'Send').click();
    },
    asks: ['api/chatImage'],
  },
  { route: 'SelectFriend', asks: ['api/getFriendList'] },
  { route: 'PostDetail', params: POST, asks: ['api/getSinglepost'] },
  {
    route: 'PostDetail',
    params: POST,
    then: press(/ Comments?$/),
    asks: ['api/getLikeCommentSharecountlist'],
  },
  {
    route: 'PostDetail',
    params: POST,
    then: press(/^(Amen|I Will|Liked?)$/),
    asks: ['api/actionPost'],
  },
  { route: 'SavedPost', asks: ['api/getcollections', 'api/getsavedlatest3Posts'] },
  { route: 'AllRecentSavedPost', asks: ['api/getsavedallPosts'] },
  { route: 'CollectionPosts', params: { collection_id: 1 }, asks: ['api/getCollectionPosts'] },
  {
    route: 'WhoLikeList',
    params: { ...POST, totalLike: 3, type: 1 },
    asks: ['api/getLikeCommentSharecountlist'],
  },
  { route: 'ReportPost', params: POST, asks: ['api/getReportQuestion'] },
  {
    route: 'ReportPost',
    params: POST,
    // Chooses a reason before the report is sent. Any reason will do, so it takes the first.
    then: async (page) => {
      await page.getByRole('radio').first().click();
      await press('Submit Report')(page);
    },
    asks: ['api/actionPost'],
  },
  { route: 'Referrals', asks: ['api/getReferralList'] },
  {
    route: 'ProfileAbout',
    // The form opens only after the first press, so the field can be filled only then. The save
    // sends the request whose answer is tested.
    then: async (page) => {
      await press('Edit About')(page);
      await submit({ 'Enter Faith': 'Lutheran' }, 'Save')(page);
    },
    asks: ['api/updateUserBasicInfo'],
    good: { status: 200, data: ABOUT },
  },
  { route: 'EditprofileLanguage', asks: ['api/language_list'] },
  {
    route: 'ManagePosts',
    then: press('Hidden posts'),
    asks: ['api/getHidePost'],
    good: { status: 200, data: [HIDDEN_POST] },
  },
  { route: 'ProfileMain', asks: ['api/getProfile'] },
  {
    route: 'FriendsProfileMain',
    params: { user_id: 2 },
    asks: ['api/getmultipleProfile', 'api/getSingleUserPost'],
  },
  { route: 'CreatePost', asks: ['api/getUserPrivacy'] },
  {
    route: 'CreatePost',
    then: submit({ 'Your post': 'Hello' }, 'Publish'),
    asks: ['api/submitUserPost'],
  },
  { route: 'EditPost', params: OWN_POST, asks: ['api/getMySinglepost'] },
  { route: 'EditPost', params: OWN_POST, then: press('Save'), asks: ['api/updateUserPost'] },
  {
    route: 'EditPost',
    params: OWN_POST,
    then: press('Remove picture'),
    asks: ['api/removePostImage'],
    good: { status: 200 },
  },
  { route: 'Passwordsecurity', asks: ['api/getUserPrivacy'] },
  { route: 'VerifyEmailAddressToUpdate', params: CONTACTS, asks: ['api/sendRandomOtp'] },
  {
    route: 'VerifyEmailAddressToUpdate',
    params: CONTACTS,
    then: submit({ '6 digit code': '123456' }, 'Verify'),
    asks: ['api/updateUserEmailPhone'],
  },
  { route: 'PostProfileSetting', asks: ['api/getUserPrivacy'] },
  {
    route: 'ActiveStatus',
    // Playwright's click fails if several elements match, so this relies on the screen having a
    // single switch.
    then: (page) => page.getByRole('switch').click(),
    asks: ['api/privacySetting'],
  },
  { route: 'ControlAlert', asks: ['api/whereYouLogedIn'] },
  { route: 'Blocking', asks: ['api/getBlockFriendList'] },
  {
    route: 'BlockUser',
    // There is no button to press here. Filling in the name sends the request.
    then: (page) => page.getByRole('textbox', { name: 'Type a name' }).fill('mar'),
    asks: ['api/getUserList'],
  },
  {
    route: 'TabMore',
    then: press('Book Live Events'),
    asks: ['api/trendevent', 'api/eventlist'],
  },
  { route: 'FilterWiseEvent', params: ALL_DAYS, asks: ['api/getEventListByWeekDay'] },
  { route: 'BookEvent', params: EVENT, asks: ['api/event'] },
  {
    route: 'BookEvent',
    params: EVENT,
    // A seat has to be added before the booking. The good answer is given above the server's, so
    // repeated turns don't book seats there.
    then: async (page) => {
      await press('One seat more')(page);
      await press('Book')(page);
    },
    asks: ['api/eventorder'],
    good: { status: 200, ticket_id: 'ANNA-1', booked_seat: 75, user_booked_seat: 1 },
  },
  { route: 'EventDetailsScreen', params: INVITATION, asks: ['api/getSingleEvent'] },
  {
    route: 'EventDetailsScreen',
    params: INVITATION,
    then: press(/^Confirm /),
    asks: ['api/acceptRejectInvite'],
    good: { status: 200 },
  },
  { route: 'InviteAllList', asks: ['api/inviteEvent'] },
  { route: 'InvitedpeopleList', params: { id: 1 }, asks: ['api/invitedEvent'] },
  { route: 'SentInvitepeopleList', params: { id: 1 }, asks: ['api/getEventFriendList'] },
  { route: 'BookingHistory', asks: ['api/OrderHistory'] },
  { route: 'CompleteBooking', params: { ticket_id: 'ANNA-1' }, asks: ['api/OrderHistory'] },
  { route: 'CreateEventMain', asks: ['api/eventGDashboard'] },
  { route: 'YourEventAllList', asks: ['api/myEvent'] },
  { route: 'EditEvent', params: { eventid: 1 }, asks: ['api/getSingleEvent'] },
  {
    route: 'EditEvent',
    params: { eventid: 2 },
    then: press('Update'),
    asks: ['api/updateEvent'],
  },
  {
    route: 'MusicMain',
    then: press('Refresh'),
    asks: ['api/orvoDashboard', 'api/getAlbum', 'api/getlikedTrack'],
  },
  { route: 'MusicMain', then: press('English'), asks: ['api/getAllTrack'] },
  { route: 'MusicMain', then: press('Your Library'), asks: ['api/getPlaylist'] },
  {
    route: 'MusicMain',
    // The artists are on a tab of the library, so the library has to be open before the tab can be
    // clicked.
    then: async (page) => {
      await press('Your Library')(page);
      await page.getByRole('tab', { name: 'Artists' }).click();
    },
    asks: ['api/getArtist'],
  },
  {
    route: 'MusicMain',
    // Goes from the list of tracks to the options of a track and from there to the playlists.
    // `press` takes the first match, so it is the first track in the list.
    then: async (page) => {
      await press('English')(page);
      await press(/^Options for/)(page);
      await press('Add to Playlist')(page);
    },
    asks: ['api/getPlaylistByTrackId'],
  },
  { route: 'QuizDetails', params: { id: 49 }, asks: ['api/getQuizDetails'] },
  { route: 'TrackReading', params: PLAN, asks: ['api/getBookReadHistory'] },
  { route: 'QuizReferences', params: PLAN, asks: ['api/getVerses'] },
  {
    route: 'Lecture',
    params: VERSE,
    then: press('Start reading'),
    asks: ['api/addBookReadHistory'],
  },
  { route: 'ReadReference', asks: ['api/getBook'] },
  { route: 'ReadReferenceChapters', params: { data: { id: 3 } }, asks: ['api/getChapter'] },
  { route: 'PreviousQuizListing', asks: ['api/getpreviousquiz'] },
  { route: 'QuizViewAnswers', params: { quiz_id: 47 }, asks: ['api/getSubmittedQuestion'] },
  { route: 'QuizLeaderboard', params: { quiz_id: 47 }, asks: ['api/getLeaderBoad'] },
  {
    route: 'PrayerRequest',
    then: submit({ 'Subject *': 'My mother', 'Description *': 'She is ill.' }, 'Submit'),
    asks: ['api/prayer_request'],
  },
  {
    route: 'NearbyChurchMain',
    asks: ['maps/api/geocode/json*', 'maps/api/place/nearbysearch/json*'],
  },
  {
    route: 'NearbyChurchDetail',
    params: { data: CHURCH, distance: 1 },
    asks: ['maps/api/place/details/json*'],
    good: { result: { ...CHURCH, ...ABOUT_CHURCH } },
  },
  { route: 'QuizMain', asks: ['api/getQuiz'] },
  { route: 'QuizMain', then: press(/^Start now/), asks: ['api/startQuiz'] },
  {
    route: 'ReviewAnswers',
    params: { data: QUIZ, QuizToSubmit: [ANSWER] },
    then: press('Submit'),
    asks: ['api/submitQuiz'],
    good: { status: 200 },
  },
  { route: 'QuizResult', params: { quiz_id: QUIZ.id }, asks: ['api/getResult'] },
  { route: 'StoreMain', asks: ['shop/api/dashboard'] },
  { route: 'ProductDetail', params: SHIRT, asks: ['shop/api/singleProductDetails'] },
  {
    route: 'ProductDetail',
    params: LAMP,
    then: press('Add to Cart'),
    asks: ['shop/api/addToCartBulk'],
    good: { status: 200, message: 'Your cart is up to date.' },
  },
  {
    route: 'ProductDetail',
    params: LAMP,
    then: press('Add to wishlist'),
    asks: ['shop/api/addTowishlist'],
    good: NOT_NOW,
  },
  { route: 'WishList', asks: ['shop/api/user_wishlist'] },
  { route: 'AllProductsSearch', asks: ['shop/api/allProducts'] },
  {
    route: 'StoreViewAll',
    params: { cat_type: 'ebook', cat_name: 'Books to Live With' },
    asks: ['shop/api/allCategoryProduct'],
  },
  {
    route: 'Cart',
    asks: ['shop/api/viewCart'],
    good: { status: 200, data: { cartlst: [CANDLE], ...SUMS } },
  },
  { route: 'SelectAddress', asks: ['shop/api/allAddress'] },
  {
    route: 'SelectAddress',
    params: { defaultAddressId: 1 },
    then: press('Deliver to this Address'),
    asks: ['shop/api/chooseAddress'],
  },
  {
    route: 'Payment',
    params: { selectedAddressId: 1, paymentDetails: SUMS },
    // The way to pay has to be chosen before the order is placed. The click relies on there being
    // one radio button on the screen.
    then: async (page) => {
      await page.getByRole('radio').click();
      await press('Place Order')(page);
    },
    asks: ['shop/api/payment_checkout'],
    good: { status: 200, data: SUMS },
  },
  { route: 'YourOrders', asks: ['shop/api/all_orders'] },
  { route: 'OrderDetails', params: ORDERED, asks: ['shop/api/user_order_details'] },
  { route: 'WatchMain', asks: ['api/ottDashboard'] },
  {
    route: 'WatchSearch',
    then: submit({ Search: 'the' }, 'Clear search'),
    asks: ['api/getOttSearch'],
  },
  { route: 'WatchVideo', params: { link: EPISODE }, asks: ['api/getOttEpisode'] },
  { route: 'WatchDescription', params: { content: EPISODE }, asks: ['api/getOttVideoDetails'] },
  { route: 'WatchMyUploadedVideos', asks: ['api/getUploadedVideo'] },
  { route: 'NgoMain', asks: ['api/getDashboard', 'api/getMyNgo'] },
  { route: 'NgoViewAll', params: { data: '' }, asks: ['api/getAllNgo'] },
  {
    route: 'NgoSearch',
    params: { data: '' },
    then: submit({ Search: 'ab' }),
    asks: ['api/getAllNgo'],
  },
  { route: 'NgoDetails', params: { ngoDetails: { id: 5 } }, asks: ['api/getNgoDetails'] },
  {
    route: 'NgoEditMyDetails',
    params: { data: 12 },
    asks: ['api/getNgoDetails'],
  },
  {
    route: 'NgoEditMyDetails',
    params: { data: 12 },
    asks: ['api/country_list'],
    once: true,
  },
  { route: 'NgoRegistration', asks: ['api/getNgoType'] },
  { route: 'NgoMyDonations', asks: ['api/getPaymentHistory'] },
  { route: 'TalentMain', asks: ['api/talentDashboard'] },
  { route: 'TalentStarViewAll', asks: ['api/getStar'] },
  {
    route: 'TalentSearch',
    then: submit({ Search: 'the' }, 'Clear search'),
    asks: ['api/getSearchData'],
  },
  { route: 'TalentPlayListNew', params: { link: DANCE }, asks: ['api/getTalentTypeData'] },
  {
    route: 'TalentPlayListNew',
    params: { link: DANCE },
    then: press('Good'),
    asks: ['api/AddFeadback'],
  },
  {
    route: 'TalentContentUpload',
    // Fills in the form in the order that it needs: the talent, the file, and then the title with
    // the press that submits it.
    then: async (page) => {
      await radio(page, 'Singer').click();
      const chooser = page.waitForEvent('filechooser');
      await press('Upload Music')(page);
      // The file exists only in memory. Its name and type say that it is music, but its content is
      // plain text, which is enough to send the form.
      const song = { name: 'a.mp3', mimeType: 'audio/mpeg', buffer: Buffer.from('no song') };
      await (await chooser).setFiles(song);
      // The form doesn't have the song before it shows its name.
      await expect(button(page, 'Remove music')).toBeVisible();
      // `submit` returns a function of the page, so it has to be called a second time here.
      // Without that call, nothing would be filled in.
      await submit({ 'Title *': 'Dawn' }, 'Submit')(page);
    },
    asks: ['api/AddTalent'],
  },
  { route: 'Step4_UserDetails2', asks: ['api/getReligion', 'api/getCountry'], once: true },
  { route: 'Step5_UserDetails3', asks: ['api/getHeightList'], once: true },
  {
    route: 'Step6_StudyWorkExp',
    // The screen asks for the list of incomes only after this choice.
    then: (page) => radio(page, 'Employed').click(),
    asks: ['api/getIncomeList'],
    once: true,
  },
  {
    route: 'Step7_UserDescription',
    then: submit({ 'Enter Description...': 'I like long walks.' }, 'Continue'),
    asks: ['api/AddUserMatrimonyDetails'],
    good: { status: 200 },
  },
  {
    route: 'Step7_FamilyDetails',
    then: press('Skip'),
    asks: ['api/AddUserFamilyDetails'],
    good: { status: 200 },
  },
  { route: 'Step9_Hobbies', asks: ['api/getHobby'], once: true },
  {
    route: 'Step9_Hobbies',
    then: press('Skip'),
    asks: ['api/AddUserHobby'],
    good: { status: 200 },
  },
  {
    route: 'MatrimonyUserPreference',
    asks: ['api/getPartnerpreference'],
    once: true,
    good: { status: 200, data: PREFERENCE },
  },
  {
    route: 'MatrimonyDietPreference',
    params: { alreadySelect: [{ id: 1 }] },
    then: press('Apply'),
    asks: ['api/UpdatePartnerPrefrences'],
    good: { status: 200, message: 'Saved.' },
  },
  { route: 'MatrimonyHeightPreference', asks: ['api/getHeightList'], once: true },
  { route: 'MatrimonyIncomePreference', asks: ['api/getIncomeList'], once: true },
  { route: 'MatrimonyReligionPreference', asks: ['api/getReligion'], once: true },
  { route: 'MatrimonyMotherTonguePreference', asks: ['api/language_list'], once: true },
  { route: 'NewsMain', asks: ['api/newsDashboard'] },
  { route: 'NewsMain', then: press(/^Save: /), asks: ['api/newsSaveComment'], good: NOT_NOW },
  {
    route: 'NewsSearch',
    // Two letters are enough to send the request, as the good reply also comes from this search.
    then: (page) => page.getByRole('textbox').fill('ch'),
    asks: ['api/newsCategory'],
  },
  { route: 'SavedNews', asks: ['api/getNewsSaveComment'] },
  { route: 'SavedNews', then: press('Clear All'), asks: ['api/deleteSavedNews'], good: NOT_NOW },
  { route: 'TopStoryLisitng', params: { categoryId: 1 }, asks: ['api/newsTopStories'] },
  { route: 'TopStoryDetail', params: { newsId: 21 }, asks: ['api/newsDetails'] },
  {
    route: 'WatchSelectTestmonial',
    // The kind has to be chosen first, because the request of this line belongs to episodes.
    then: async (page) => {
      await page.getByRole('radio', { name: 'Episodes' }).click();
      await submit({ 'Main Title*': 'Stations' }, 'Next')(page);
    },
    asks: ['api/AddEpisodeMainContent'],
  },
  {
    route: 'WatchUploadMovie',
    params: { title: 'Morning' },
    // As with pictures, the test listens for the file chooser before it presses the button.
    then: async (page) => {
      const chooser = page.waitForEvent('filechooser');
      await press('Upload')(page);
      // A few bytes of text in place of a real video, so the upload stays short.
      const video = { name: 'a.mp4', mimeType: 'video/mp4', buffer: Buffer.from('no video') };
      await (await chooser).setFiles(video);
      // A real click waits until the button can be pressed, which `press` wouldn't do. The form
      // may still be taking in the chosen file.
      await button(page, 'Upload Video').click();
    },
    asks: ['api/chunkUploadApi'],
    good: { status: 200, data: { media_id: 7 } },
  },
  { route: 'MatrimonyViewAll', params: { viewType: 0 }, asks: ['api/getNewMatches'] },
  {
    route: 'MatrimonyProfilelDetail',
    params: { id: 2 },
    asks: ['api/getUserDetails'],
    good: { status: 200, data: SINGLE },
  },
  {
    route: 'MatrimonyRequests',
    asks: ['api/getConnectionRequest'],
    good: { status: 200, data: [{ user_id: 2, full_name: 'Daniel Osei', username: 'VM10002' }] },
  },
];

/**
 * The same kind of table for people who haven't signed in. These tests begin with `asVisitor` and
 * return to OnBoardingMain between the answers.
 */
const visitorsScreens: Screen[] = [
  { route: 'Login', asks: ['api/banner'] },
  { route: 'Login', then: submit(EMAIL, 'Continue'), asks: ['api/usserTypecheck'] },
  {
    route: 'Login',
    // Signing in has two steps. The request of the first one still goes to the local server,
    // because only `api/user_login` is replaced in this test. The password field comes after its
    // reply.
    then: async (page) => {
      await submit(EMAIL, 'Continue')(page);
      await submit({ Password: 'blessed1' }, 'Sign In')(page);
    },
    asks: ['api/user_login'],
    good: LOGIN,
  },
  { route: 'ForgotPassword', then: submit(EMAIL, 'Send OTP'), asks: ['api/forgot_password'] },
  { route: 'Register', asks: ['api/country_list'], once: true },
  {
    route: 'Register',
    then: submit({ 'Enter referral code': 'ANNA2024' }, 'Apply referral code'),
    asks: ['api/checkReferralCode'],
  },
  { route: 'SetPrayerTime', then: press('Save'), asks: ['api/set_prayer_time'], good: LOGIN },
  { route: 'BibleQuestion', asks: ['api/get_question'], good: { status: 200, data: questions } },
  { route: 'ICommit', asks: ['api/get_audio'], good: { status: 200, data: PROMISE } },
  { route: 'AboutChristanity', asks: ['api/get_faqs'] },
  {
    route: 'GuestOtpVerify',
    params: GUEST,
    then: submit({ '6 digit code': '123456' }, 'Verify'),
    asks: ['api/guestotpVerify'],
    good: { status: 200, guest_access_token: 'odd' },
  },
];

/** The body of a reply: a text as it is, for example an error page, and any other value as JSON. */
const textOf = (value: unknown) =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? '');

/** The addresses that pictures have when their name or folder is wrong. There are no such files. */
const ODD_PICTURES =
  /\/(An%20%3Cb%3Eodd%3C\/b%3E%20text|__proto__|12|odd\.jpg)$|:\d+\/(An%20%3Cb%3Eodd%3C\/b%3E%20text)?[\w-]+\.jpg$/;
// These pictures get an empty reply with the status 204 rather than an error for a missing file.
// Otherwise such a failed load could count as a fault of the screen.
test.beforeEach(({ page }) => page.route(ODD_PICTURES, (route) => route.fulfill({ status: 204 })));

/** Answers a path in place of the server. Call the returned function to set the next answers. */
async function standIn(page: Page, path: string) {
  // The route below reads this variable when a request comes, so a new answer needs no new route.
  // Until the first answer is set, the body is empty, because `textOf` turns undefined into an
  // empty text.
  let answer: unknown;
  await page.route(`**/${path}`, (route) => route.fulfill({ body: textOf(answer) }));
  // `void` drops the value of the assignment, so the function returns nothing.
  return (next: unknown) => void (answer = next);
}

/** Matches a text that isn't a toast, or a dialog, which may show only a picture. */
const WORDS = { parts: '[dir]:not([role=status]), [role=dialog]', frames: 1 };

/** Checks that the page isn't blank and has reported no errors. After a fault, it is loaded again. */
async function checkPage(page: Page, place: string, errors: string[]) {
  // Both outcomes become a list: an empty one if the page comes to rest with words on it, and one
  // message if `atRest` fails. A blank page therefore doesn't end the test here.
  const faults = await atRest(page, WORDS).then(
    (): string[] => [],
    () => ['The page is blank or waits for ever.'],
  );
  // Empties the shared list while reading it, so an error is reported for one place and not again
  // for the next.
  faults.push(...errors.splice(0));
  // A soft check lets the test go on after a failure, so one run names all the wrong places and
  // not just the first.
  expect.soft(faults, place).toEqual([]);
  // A broken page would also spoil the checks of the next places.
  if (faults.length > 0) await page.reload();
  // Tells the caller whether the page was whole. If not, it has been reloaded, and the caller may
  // have to open its screen again.
  return faults.length === 0;
}

/**
 * Declares one test for each path in `asks`. `start` brings the page into the app, and `home` is
 * the screen to which the test returns before each answer.
 */
function testScreen(screen: Screen, home: RouteName, start: (page: Page) => Promise<unknown>) {
  const { route, params, then, asks } = screen;
  for (const path of asks) {
    test(`${route} can handle wrong answers to ${path}`, async ({ page, errors }) => {
      await start(page);
      const ask = async () => {
        // Leaving the screen isn't enough for data that is loaded once, so the whole app starts
        // again.
        if (screen.once) await page.reload();
        // Leaves the tested screen, so that opening it below is a fresh start that sends its
        // requests again.
        await openRoute(page, home);
        // The wait begins before the screen opens, because the request may be sent at once. It is
        // awaited only at the end, after `then`, which may be what causes the request.
        const answered = page.waitForResponse(`**/${path}`);
        await openRoute(page, route, params);
        await then?.(page);
        return answered;
      };
      // Without `good`, the first round gets the real reply of the local server. With it, this
      // round is left out, and the server doesn't receive the request at all. This has to come
      // before `standIn`, which would give an empty body here.
      const good: unknown = screen.good ?? (await (await ask()).json());
      const answer = await standIn(page, path);
      for (const [place, odd] of oddly(good, path)) {
        answer(odd);
        await ask();
        await checkPage(page, place, errors);
      }
      // The app may have stored parts of the wrong answers. A new start shows whether it can still
      // read them. The last wrong answer stays in place meanwhile.
      await page.reload();
      await checkPage(page, 'the next start', errors);
    });
  }
}

/**
 * The banner is refused before the first page is loaded, so the start doesn't depend on it. The
 * refusal is in the body, while the HTTP status is 200.
 */
async function asVisitor(page: Page) {
  const banner = await standIn(page, 'api/banner');
  banner({ status: 400 });
  await page.goto('/');
}

// Each test signs in for itself, because parallel tests don't share a page.
membersScreens.forEach((screen) => testScreen(screen, 'TabMore', (page) => signedIn(page, 'anna')));
visitorsScreens.forEach((screen) => testScreen(screen, 'OnBoardingMain', asVisitor));

/** The requests that the app sends when it starts. */
const START = ['api/dashboard', 'api/getProfile', 'api/getmultipleProfile'];

/** Combines the lists item by item. Shorter lists are repeated. */
function sideBySide<Item>(all: Item[][]): Item[][] {
  // The longest list sets the number of turns, so no item is left out.
  const longest = Math.max(...all.map(({ length }) => length));
  // For example, [a, b, c] and [x, y] become [a, x], [b, y] and [c, x], because 2 % 2 is 0 again.
  // The order of the lists is kept in each result. A list needs at least one item, since a
  // remainder by 0 is NaN and finds nothing.
  return Array.from({ length: longest }, (_none, turn) =>
    all.map((series) => series[turn % series.length]),
  );
}

/**
 * The number of tests among which the wrong starts are divided, so that they can run side by side.
 */
const SHARES = 3;

/** Each start also reads what the app has stored of the wrong answers before. */
for (let share = 0; share < SHARES; share++) {
  // A part takes every third turn: the first has 0, 3, 6 and so on. With 7 turns, the parts would
  // get 3, 2 and 2 of them.
  test(`the app starts with wrong answers, part ${share + 1} of ${SHARES}`, async ({
    page,
    errors,
  }) => {
    // Listens before the sign-in, because the app sends these requests during it.
    const replies = START.map((path) => page.waitForResponse(`**/${path}`));
    await signedIn(page, 'anna');
    const good = await Promise.all(replies.map(async (reply) => (await reply).json()));
    const answers = await Promise.all(START.map((path) => standIn(page, path)));

    // The member's own posts are left out, because they are read in the same way as those of the feed.
    const isNews = ([place]: [string, unknown]) => !place.includes('.post.');
    // A place such as `api/getProfile.post.x` contains `.post.` and is dropped, while
    // `api/getProfile.x` stays.
    const series = START.map((path, index) => oddly(good[index], path).filter(isNews));
    // `odd` has one pair of a place and a value for each path in `START`, so one start tests three
    // wrong answers at once.
    for (const odd of sideBySide(series).filter((_odd, turn) => turn % SHARES === share)) {
      // Item 1 of the pair is the wrong value. Item 0 is the place, which is used below to name a
      // failure.
      answers.forEach((answer, index) => answer(odd[index][1]));
      // Without this entry, the app loads the profiles of the authors again.
      await page.evaluate(() => localStorage.removeItem('vellora:POST_USER_DATA'));
      // Waits for the reply as well as for the page. Otherwise the check could pass on a page that
      // shows stored data and hasn't read the wrong answer yet.
      const answered = page.waitForResponse('**/api/getProfile');
      await page.reload();
      await answered;
      // A failure names all the places of this turn, since any of the answers may have caused it.
      await checkPage(page, odd.map(([place]) => place).join(', '), errors);
    }
  });
}

/**
 * A comment that waits to be sent. The storage test puts it into an outbox entry, so that the
 * start also has to read one.
 */
const UNSENT = { ...POST, comment: 'Hello', created_date: '2027-01-01', unique_ref_number: 1 };

// Takes the texts that the app itself has stored, replaces them with wrong ones, and starts the
// app again in each turn.
test('the app starts with wrong texts in the storage', async ({ page, errors }) => {
  await signedIn(page, 'anna');
  // `in` asks only whether the key exists, whatever its text is.
  const isFull = () => page.evaluate(() => 'vellora:USERS_PROFILES_DATA' in localStorage);
  // The app stores the profiles some time after the sign-in. A copy made too early would lack this
  // entry, and its wrong values would go untested.
  await expect.poll(isFull).toBe(true);
  // The function runs in the page, so the entries come back as plain pairs of a key and a text.
  const good = await page.evaluate((): [string, string][] => Object.entries(localStorage));
  // No new answers replace the stored texts.
  for (const path of START) (await standIn(page, path))({ status: 400 });

  // The login flag and the tokens keep their values. With wrong ones, the app would show the login
  // form, and the other entries would hardly be tested. The next test covers them.
  const copies = good.filter(([key]) => !/is_login|_Token/.test(key));
  // The sample member has sent everything, so a waiting comment is added by hand.
  copies.push(['vellora:outbox 1 1', JSON.stringify({ kind: 'comment', content: UNSENT })]);
  // Deeper values are left out, because they are read in the same way as those in an answer.
  const isShallow = (place: string) => place.split('.').length < 3;
  // Each text is read as JSON first, so that `oddly` can change single fields. A place counts as
  // shallow with fewer than three parts: `key.name` stays, and `key.name.first` is dropped.
  const series = copies.map(([key, text]) =>
    oddly(JSON.parse(text), key).filter(([place]) => isShallow(place)),
  );
  for (const odd of sideBySide(series)) {
    // `sideBySide` keeps the order of the lists, so the index leads back to the key. A wrong value
    // that is a string is stored without quotes, so the app also meets texts that aren't JSON.
    const texts = odd.map(([, value], index) => [copies[index][0], textOf(value)]);
    // The texts are passed as an argument, because a function that runs in the page can't see the
    // variables of the test. Each turn overwrites all the copied keys, so no wrong text of an
    // earlier turn remains in them.
    await page.evaluate(
      (all) => all.forEach(([key, text]) => localStorage.setItem(key, text)),
      texts,
    );
    // The app reads the storage anew when it starts.
    await page.reload();
    await checkPage(page, odd.map(([place]) => place).join(', '), errors);
  }
});

// Here the app is expected to do more than stay whole: it has to ask for a new sign-in.
test('the app opens the login form if the stored login is invalid', async ({ page, errors }) => {
  await page.goto('/');
  // The first text can't be parsed as JSON. The others can, but contain no usable token.
  for (const text of ['odd', '{}', 'null', 'true']) {
    await page.evaluate((odd) => {
      const names = ['access_Token', 'guestAccessToken'];
      for (const name of names) localStorage.setItem(`vellora-secret:${name}`, odd);
      // With `odd`, the flag still says that the member is signed in, so only the tokens are
      // wrong. With `{}` and `null`, the flag is wrong as well.
      localStorage.setItem('vellora:is_login', odd === 'odd' ? 'true' : odd);
    }, text);
    await page.reload();
    // Waits for the form before the general check, because any other page with words on it would
    // pass that check.
    await expect(page.getByText('Please sign in to continue.')).toBeVisible();
    await checkPage(page, text, errors);
  }
});

/** Collects the events that the chat server sends to the page. `say` sends an event in its place. */
async function overhear(page: Page) {
  // Keeps the latest payload under the name of its event. The tests use these as good examples.
  const heard = new Map<string, unknown>();
  // Does nothing until the page opens its socket.
  let say: (event: string, payload: unknown) => void = () => undefined;
  // Only sockets that are opened later are caught, so `overhear` has to be called before the
  // sign-in.
  await page.routeWebSocket(/socket\.io/, (socket) => {
    // Is set anew for each connection, so after a reload the events go to the new page. In the
    // Socket.IO protocol, 42 marks an event, followed by a list of its name and payload, such as
    // `42["sent",{"message_id":"odd"}]`.
    say = (event, payload) => socket.send(`42${JSON.stringify([event, payload])}`);
    // The messages of the page still reach the real server by themselves. Those of the server
    // don't reach the page once there is a handler for them, so the handler has to pass them on.
    socket.connectToServer().onMessage((message) => {
      socket.send(message);
      // Messages without this mark, such as those that keep the connection open, have no match and
      // give an undefined `event`.
      const [, event] = String(message).match(/^42(.*)/) ?? [];
      if (event) heard.set(...(JSON.parse(event) as [string, unknown]));
    });
  });
  // Calls the variable through a new function. If `say` itself were returned, the tests would keep
  // the one that does nothing.
  return { heard, say: (event: string, payload: unknown) => say(event, payload) };
}

// Sends a real comment first, so that the server answers with real events, and then sends wrong
// copies of them to the page.
test('open comments can handle wrong events of the chat server', async ({ page, errors }) => {
  const { heard, say } = await overhear(page);
  // This is needed at the start and again after each fault, because `checkPage` then reloads the
  // page.
  const openComments = async () => {
    // Leaves the feed, which contains buttons with the same name.
    await openRoute(page, 'TabMore');
    await openRoute(page, 'PostDetail', POST);
    await press(/ Comments?$/)(page);
  };
  await signedIn(page, 'anna');
  await openComments();
  await page.getByRole('textbox', { name: 'Write a Comment' }).fill('Hello');
  await press('Send')(page);
  // The event has to be here before the loop below asks for its payload.
  await expect.poll(() => [...heard.keys()]).toContain('post_comment_listner');
  // This and the next event get a fixed payload, so the test doesn't have to bring the server to
  // send them.
  heard.set('unread_count_response', { totalUnread: 2 });
  heard.set('errorMsg', { message: 'Not now, please.', unique_ref_number: 1 });

  for (const event of [
    'post_comment_listner',
    'comment_post_success',
    'unread_count_response',
    'errorMsg',
  ]) {
    // In a list of two, all wrong values for one place come together. Each is then sent alone.
    const payload = heard.get(event);
    // The pair makes `oddly` return the wrong values of a place as one list, so the page is
    // checked once for each place rather than once for each value.
    for (const [place, odd] of oddly([payload, payload], event)) {
      // If the list as a whole was replaced by something else, that value is sent as a single
      // payload.
      (Array.isArray(odd) ? (odd as unknown[]) : [odd]).forEach((one) => say(event, one));
      // The reload after a fault closes the comments, and further events would then have no
      // listener to test.
      if (!(await checkPage(page, place, errors))) await openComments();
    }
  }
});

/**
 * A message from member 2 to member 1. Its chat is the one that the test opens, so the events
 * concern the chat on the screen.
 */
const LETTER = {
  chat_id: 'chat-1-2',
  message_id: 'odd',
  message_type: '1',
  message: 'Hello',
  timestamp: 1,
  sender_id: 2,
  receiver_id: 1,
  send_status: 1,
  Sharedmessage: [{ post_user_name: 'Ruth Keller', post_user_id: 3, post_id: 1 }],
};
/**
 * The name of the picture is one of `ODD_PICTURES`, so it gets an empty reply.
 */
const INFO = { sender_name: 'Daniel Osei', user_image: 'odd.jpg' };

/** The events that chats listen to, each with a good payload. */
const chatEvents = {
  messageAdded: LETTER,
  shrink_msgs_listner: [LETTER],
  sent: { chat_id: 'chat-1-2', message_id: 'odd' },
  delivered: { chat_id: 'chat-1-2' },
  read_all_msgs_listner: { chat_unique_code: 'chat-1-2', last_timestamp: 1 },
  user_info: INFO,
  msg_deleted: { msg_unique_id: ['odd'] },
  get_deleted_msgs_listner: { msg_deleted: [{ msg_unique_id: 'odd' }] },
  onlineStatusStart: { online_status: 'Online' },
  typingStarted: { sender_id: 2, receiver_id: 1 },
  chat_list_listner: [
    {
      chat_id: 'odd',
      sender_id: 1,
      receiver_id: 2,
      unreadCount: 1,
      createdAt: 1,
      lastMessage: { msg: 'Hello', msg_type: '1', timestamps: 1 },
      sender_info: INFO,
      receiver_info: INFO,
      messages: [LETTER],
    },
  ],
};

// Sends the wrong events to the list of chats and to an open chat, and then checks what remains of
// them after a new start.
test('chats can handle wrong events of the chat server, even after a restart', async ({
  page,
  errors,
}) => {
  // Has to come before the sign-in, during which the socket may be opened.
  const { say } = await overhear(page);
  const screens: [RouteName, object?][] = [
    ['ChatMain'],
    ['MessageScreen', { route_chat_unique_code: 'chat-1-2' }],
  ];
  await signedIn(page, 'anna');
  for (const [route, params] of screens) {
    await openRoute(page, route, params);
    await checkPage(page, route, errors);
    for (const [event, payload] of Object.entries(chatEvents)) {
      const odd = oddly(payload, event);
      // All wrong payloads of an event are sent in one go and checked together. This saves time,
      // but a failure names only the event and the screen.
      odd.forEach(([, one]) => say(event, one));
      const isWhole = await checkPage(page, `${event} in ${route}`, errors);
      // After a fault, the page has been reloaded, so the screen has to be opened again for the
      // next event.
      if (!isWhole) await openRoute(page, route, params);
    }
  }
  // Tries eight types with four contents each, which makes 32 messages. The open chat from the
  // loop above receives them.
  for (const type of ['1', '4', '5', '7', '8', '10', '99', 'odd']) {
    for (const message of ['null', '[]', '{"coords":{"latitude":"north"}}', '{"size":"big"}']) {
      // The id joins the type and the content, such as `4[]`, so it differs for each message. With
      // equal ids, one could replace another before it is shown.
      say('messageAdded', { ...LETTER, message_id: type + message, message_type: type, message });
    }
  }
  await checkPage(page, 'odd contents', errors);
  // The app may have stored the wrong messages, so both screens are opened again after a new
  // start.
  await page.reload();
  for (const [route, params] of screens) {
    await openRoute(page, route, params);
    await checkPage(page, `${route} after the next start`, errors);
  }
});

// The wrong data is handed over as the data of a tapped message, while the app is open and the
// member is signed in.
test('a tap on a push message with wrong data causes no errors', async ({ page, errors }) => {
  await signedIn(page, 'anna');
  for (const [place, odd] of oddly({ type: '4', postId: '30', chat_unique_code: 'a' }, 'push')) {
    // The cast is needed because the wrong values break the type on purpose.
    await tapPush(page, odd as PushData);
    await checkPage(page, place, errors);
  }
});
