/*
 * Opens the listed screens as a visitor, as a member and as a member with a matrimony profile, and
 * checks their layout in the real browser. The loop at the end makes two tests from each list: one
 * for the size of buttons, one for texts at twice their size. A test first prepares its user; then
 * walk opens one screen after the other and hands its name to a callback, which measures the page
 * once it is at rest. The measuring functions return plain texts that name the faults, and soft
 * expectations collect them, so that a fault on one screen doesn't keep the next ones from being
 * checked.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import type { RouteName } from '../src/navigation/routes';
import { atRest, button, expect, openRoute, sendElsewhere, signedIn, tab, test } from './app';
import { ANSWER, CHURCH, DANCE, EPISODE, PLAN, QUIZ, SUMS } from './subjects';

// By default, Playwright runs the tests of one file one after the other in a single worker. Each
// test here walks through a whole list, so they are spread over several workers. For this, no test
// may rely on what another one has done.
test.describe.configure({ mode: 'parallel' });

/** Some screens have further pages. The button with this name opens one of them. */
type Screens = [name: RouteName, params?: object, button?: string][];

/** The screens that these tests open. Add a line for each new screen. */
const visitors: Screens = [
  ['OnBoardingMain'],
  ['Login'],
  ['ForgotPassword'],
  ['VerifyEmail', { email: 'anna@vellora.test' }],
  ['ResetPassword'],
  ['GetIdentity'],
  ['Register'],
  ['BibleQuestion'],
  ['ChristianIdentity'],
  ['ICommit'],
  ['VerifyPhone'],
  ['SetPrayerTime'],
  ['AboutChristanity'],
  ['GuestRegister', { formData: {} }],
  ['GuestOtpVerify', { data: { request: {} }, formData: {} }],
  ['HomeScreenNonChr'],
  ['PrayerRequest'],
  ['HelpRequest'],
  ['VerifyEmailAddress', { helpData: { email: 'edith@example.com' } }],
];
const PICTURE = { uri: '/media/drawn/scenes/kite.jpg', name: 'kite.jpg', type: 'image/jpeg' };
/**
 * The sentence has 25 characters, so the review is 200 characters long and needs several lines.
 * The list of reviews gets it twice, which puts one long text directly above another.
 */
const REVIEW = {
  author_name: 'Ruth Keller',
  rating: 5,
  text: 'We felt at home at once. '.repeat(8),
};
/**
 * The 24 characters are repeated 60 times. This gives a text of 1440 characters, so the screen is
 * also checked with far more lines than a short description would have.
 */
const VERSE = { name: 'Two hills', description: 'Two camps and a valley. '.repeat(60) };
const ADDRESS = {
  name: 'Anna Berg',
  mobile: '9000000000',
  address: '12 Mill Lane',
  town: 'Old Town',
  city: 'Larkmere',
  state: 'Greenvale',
  pin: '560014',
  landmark: 'Blue door',
};
const ORDER = {
  order_date: '2027-01-01',
  total_payable: '260',
  cancel_reason: ['I ordered it by mistake', 'I have found it elsewhere'],
};
const ORDERED = {
  product_name: 'The Thank-You Notebook',
  description: 'Three lines a day',
  size: 'A5',
  image_1: 'notebook-1.jpg',
  delivery_date: '2027-01-05',
  cart_qty: 2,
  order_status: 1,
};
const DOWNLOAD = {
  link: { type: 'local', myVideos: '/watch/2/stream.mp4' },
  localName: EPISODE.episode_title,
};
const NGO = {
  id: 5,
  user_id: 29,
  name: 'Harbour Watch',
  about: 'When the weather turns, we go out.',
  address1: 'Boathouse 2, North Quay',
  file_path: 'media/drawn/help/',
  is_approved: '1',
  filename: 'lifeboat.jpg',
};
/**
 * The keys after the spread are added to those of NGO, so the screen finds the details of the
 * organisation and those of the payment in one flat object.
 */
const DONATION = { ...NGO, ngo_type: 'rescue', amount: '20', money: '20', payment_status: '1' };
const NEW_NGO = {
  input: { ngoName: 'Soup Sisters', aboutNgo: 'We cook.', addressLineOne: '12 Mill Lane' },
  memberData: [{ name: 'Edith' }],
  ngoType: { id: 2, name: 'Food' },
  typeSelected: '91',
};
/**
 * The keys after the spread win, so this is the entry DANCE with the type, folder and file of a
 * song. Everything else, such as its id, stays the same.
 */
const SONG = { ...DANCE, talent_type: '1', file_path: 'talent/2/', filename: 'song.mp3' };

/**
 * The ids follow from the position in the list: the first title gets 100 and the last one 103.
 */
const RELIGIONS = ['Assyrian Church of the East', 'Baptist', 'Catholic', 'Coptic Orthodox'].map(
  (title, index) => ({ id: index + 100, title }),
);
/**
 * These entries are opened in this order, in one page and by one member, so data that a screen
 * changes on the server is still changed for the next ones. A name may occur several times, with
 * other parameters or with a button. An entry that has a button but no parameters needs undefined
 * in between, because the button is read from the third place.
 */
const members: Screens = [
  ['Dashboard'],
  ['TabFriends'],
  ['TabFriends', { showTab: 'request' }],
  ['SearchFriends'],
  ['MyFriendsList'],
  ['FriendsList', { user_id: 2 }],
  ['TabNotification'],
  ['TabMore'],
  ['PostDetail', { post_id: 1 }],
  ['SavedPost'],
  ['AllRecentSavedPost'],
  ['CollectionPosts', { collection_id: 1 }],
  ['WhoLikeList', { post_id: 1, totalLike: 3, type: 1 }],
  ['ReportPost', { post_id: 1 }],
  ['CreatePost'],
  ['EditPost', { post_id: 1 }],
  ['CmsPage', { page: 'Terms' }],
  ['Referrals'],
  ['ProfileAbout'],
  ['ProfileEdit'],
  ['EditBasicInfo'],
  ['EditRelationShip'],
  ['EditWork'],
  ['EditprofileLanguage'],
  ['ManagePosts'],
  ['AccountSetting'],
  ['PersonalInfo'],
  ['ContactInfo'],
  ['VerifyEmailAddressToUpdate', { updateData: { email: 'anna@vellora.test', phone: '98' } }],
  ['DeactivateAcc'],
  ['Passwordsecurity'],
  ['ChangePassword'],
  ['VerifyEmailAfterLogin'],
  ['ResetPassAfterLogin'],
  ['ProfileMain'],
  ['FriendsProfileMain', { user_id: 2 }],
  ['FriendsProfileMain', { user_id: 73 }],
  ['ProfileNotification'],
  ['ControlAlert'],
  ['ActiveStatus'],
  ['ProfileLocking'],
  ['PostProfileSetting'],
  ['PostProfileDetail', { question: 'my_posts' }],
  ['Blocking'],
  ['Event'],
  ['EventMain'],
  ['BookEvent', { ITEMDATA: 12 }],
  ['FilterWiseEvent', { start_date: '2020-01-01', end_date: '2100-01-01' }],
  ['SearchEvent'],
  ['BookingHistory'],
  ['BookingNotification'],
  ['CompleteBooking', { ticket_id: 'ANNA-1' }],
  ['EventDetailsScreen', { eventid: 1, yourevent: true }],
  ['InviteAllList'],
  ['InvitedpeopleList', { id: 1 }],
  ['SentInvitepeopleList', { id: 1 }],
  ['CreateEventMain'],
  ['YourEventAllList'],
  ['CreateEvent'],
  ['EditEvent', { eventid: 1 }],
  ['MusicMain'],
  ['MusicMain', undefined, 'Search'],
  ['MusicMain', undefined, 'Your Library'],
  ['MusicMain', undefined, 'English'],
  ['MusicMain', undefined, 'View all: New Releases'],
  ['MusicMain', undefined, 'View All: Albums'],
  // The player.
  ['MusicMain', undefined, 'Lanterns Up the Lane, and Somebody at Every Window Josiah Wrenfield'],
  ['ArtistAllTrack'],
  ['TrendingSongsList', { componentname: 'Trending of the Week' }],
  ['LatestSongsList', { componentname: 'New Releases' }],
  ['LikesSongList', { componentname: 'Liked Songs' }],
  ['RecentSongScreen'],
  ['LanguageSongsList', { languagegename: 'English' }],
  ['SearchSong'],
  ['PlayListLibraryScreen'],
  ['PlayListSongList', { componentname: 'Choir practice', playlist_id: 1 }],
  ['AddSongPlayListScreen', { track_id: 1 }],
  ['SongPlayerScreen'],
  ['SongPlayer2Screen'],
  ['QuizDetails', { id: 49 }],
  ['TrackReading', PLAN],
  ['QuizReferences', PLAN],
  ['Lecture', { data: VERSE, index: 0, quiz_id: 49 }],
  ['ReadReference'],
  ['PreviousQuizListing'],
  ['QuizViewAnswers', { quiz_id: 47 }],
  ['QuizLeaderboard', { quiz_id: 46 }],
  ['MyTestimony'],
  ['NearbyChurchMain'],
  ['NearbyChurchDetail', { data: CHURCH, distance: 1.5606 }],
  ['NearbyChurchReviewList', { reviews: [REVIEW, REVIEW], locationName: '7 Mill Street' }],
  ['NearbyChurchPhotoList', { photos: [{ photo_reference: 'choir' }] }],
  ['StoryUploadScreen', { selectedImagesVideo: [PICTURE] }],
  ['ChatMain'],
  ['MessageScreen', { route_chat_unique_code: 'chat-1-2' }],
  // With a voice message.
  ['MessageScreen', { route_chat_unique_code: 'chat-1-10' }],
  ['QuizMain'],
  ['QuizMain', { openTab: 'upcoming' }],
  ['QuizMain', { openTab: 'past' }],
  ['ReviewAnswers', { data: QUIZ, QuizToSubmit: [ANSWER, { ...ANSWER, question_id: 2 }] }],
  ['QuizResult', { quiz_id: QUIZ.id }],
  ['MessageMediaScreen', { user_id: 2 }],
  ['ContactShareScreen'],
  ['SelectFriend'],
  ['SharePostInApp', { shareItem: { id: 1 } }],
  ['StoreMain'],
  ['ProductDetail', { productId: 20 }],
  ['WishList'],
  ['AllProductsSearch'],
  ['StoreViewAll', { cat_type: 'ebook', cat_name: 'Books to Live With' }],
  ['TrackOrder'],
  ['Cart'],
  ['SelectAddress', { defaultAddressId: 1 }],
  ['AddEditAddress'],
  ['Payment', { selectedAddressId: 1, paymentDetails: SUMS, deliverTo: ADDRESS }],
  ['OrderSuccess'],
  ['YourOrders'],
  ['OrderDetails', { order_id: 20415, cart_id: 8 }],
  ['CancelOrder', { order_id: 20415, cart_id: 8, productAllData: ORDER, productInfo: ORDERED }],
  ['NgoMain'],
  ['NgoViewAll', { data: '' }],
  ['NgoSearch', { data: '' }],
  ['NgoDetails', { ngoDetails: NGO }],
  ['NgoRegisterByMe', { data: [NGO, { ...NGO, id: 6 }] }],
  ['NgoEditMyDetails', { data: 5 }],
  ['NgoRegistration'],
  ['NgoResgistationSubmit', { data: NEW_NGO }],
  ['NgoDonateMoney', { data: NGO }],
  ['NgoMyDonations'],
  ['NgoDonationStatus', { donation: DONATION }],
  ['Step1_GetStarted'],
  ['Step2_UploadProfile'],
  ['Step3_UserDetails1'],
  ['Step4_UserDetails2'],
  ['Step5_UserDetails3'],
  ['Step6_StudyWorkExp'],
  ['Step7_UserDescription'],
  ['Step7_FamilyDetails'],
  ['Step8_FamilyDetails2'],
  ['Step9_Hobbies'],
  ['Step10_AddPartnerPreference'],
  ['MatrimonySettings'],
  ['MatrimonyUserPreference'],
  ['MatrimonyAgePreference'],
  ['MatrimonyHeightPreference'],
  ['MatrimonyIncomePreference'],
  ['MatrimonyMaritalStatusPreference'],
  ['MatrimonyReligionPreference', { alreadySelect: RELIGIONS }],
  ['MatrimonyCommunityPreference'],
  ['MatrimonyMotherTonguePreference'],
  ['MatrimonyCountryPreference'],
  ['MatrimonyQualificationPreference'],
  ['MatrimonyWorkingWithPreference'],
  ['MatrimonyDietPreference'],
  ['WatchMain'],
  ['WatchSearch'],
  ['WatchVideo', { link: EPISODE }],
  ['WatchDescription', { content: EPISODE }],
  ['WatchMyDownloads'],
  ['WatchLocalVideo', DOWNLOAD],
  ['WatchMyUploadedVideos'],
  ['WatchSelectTestmonial'],
  ['WatchUploadMovie', { title: 'Morning' }],
  ['WatchUploadEpisodeNew', { episodeApiRes: { content_id: 1 } }],
  ['WatchMyTestimony'],
  ['TalentMain'],
  ['TalentStarViewAll'],
  ['TalentSearch'],
  ['TalentContentUpload'],
  ['TalentPlayListNew', { link: DANCE }],
  ['TalentAudioScreenNew', { link: SONG }],
  ['TalentPlayList', { link: DANCE }],
  ['TalentAudioScreen', { link: SONG }],
  ['NewsMain'],
  ['NewsSearch'],
  ['SavedNews'],
  ['TopStoryLisitng', { categoryId: 1 }],
  ['TopStoryDetail', { newsId: 21 }],
];
/** Screens that only members with a matrimony profile can open. */
const singles: Screens = [
  ['MatrimonyMain'],
  ['MatrimonyViewAll', { viewType: 0 }],
  ['MatrimonyProfilelDetail', { id: 3 }],
  ['MatrimonyRequests'],
  ['MatrimonyNewMatches'],
  ['MatrimonyMyProfile'],
];

/** Counts the buttons and links on the screen, and returns those that take up less than 44 by 44 points. */
function measureTargets(page: Page) {
  // This function runs in the browser, where it can't reach variables of the test. What it returns
  // must survive being copied to the test, so it builds texts instead of returning elements.
  return page.evaluate(() => {
    // A target of 44 points reaches 22 from its centre. The probes stay one pixel inside of that,
    // so that rounding doesn't count as a miss. For example, a button 40 wide ends 20 from its
    // centre, and the probes at -21 and 21 both miss it, unless a child of it reaches further out.
    const edges = [
      [-21, 0],
      [21, 0],
      [0, -21],
      [0, 21],
    ];
    const wrong: string[] = [];
    let count = 0;
    const targets = 'button:not([aria-disabled=true]), a, input, [tabindex="0"]';
    for (const target of document.querySelectorAll(targets)) {
      // The position is read right after this, so the scrolling must be instant: a smooth one
      // would still be under way. It is also needed because elementFromPoint finds nothing outside
      // the window.
      target.scrollIntoView({ block: 'center', behavior: 'instant' });
      const { x, y, width, height } = target.getBoundingClientRect();
      // Returns the topmost element at a distance from the centre of the target, or null if the
      // point is outside the window.
      const at = (dx: number, dy: number) =>
        document.elementFromPoint(x + width / 2 + dx, y + height / 2 + dy);
      // Leaves out buttons of covered screens, and links in a text, which are only as high as their line.
      const isInText = getComputedStyle(target).display === 'inline';
      // A hit on a child, such as an icon, counts as a hit on the target. If the centre is outside
      // the window, the hit is null, which contains() answers with false, so such a target is left
      // out too.
      if (!target.contains(at(0, 0)) || isInText) continue;
      count += 1;
      // A probe outside the window returns null and isn't counted as a miss. A button at the very
      // edge of the screen is therefore judged only by the sides that can be touched.
      const missed = edges.filter(([dx, dy]) => {
        const hit = at(dx, dy);
        return hit && !target.contains(hit);
      });
      // An icon button has no text of its own, so its label comes first. An array turns into text
      // with a comma, so a finding reads like "Close (30 x 44) misses -21,0 and 21,0".
      const name = target.getAttribute('aria-label') ?? target.textContent;
      if (missed.length)
        wrong.push(`${name} (${width} x ${height}) misses ${missed.join(' and ')}`);
    }
    return { wrong, count };
  });
}

/** Returns pairs of texts that overlap. */
function overlappingTexts(page: Page) {
  return page.evaluate(() => {
    // Holds one entry for each visible line, not for each text. The node is kept with it, so that
    // lines of the same text can be told apart from those of another one.
    const lines: { text: Node; box: DOMRect }[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const text = walker.currentNode;
      const parent = text.parentElement;
      // A text node has no box that could be asked for. A range around it has one, and returns a
      // separate rectangle for each line.
      const range = document.createRange();
      range.selectNodeContents(text);
      // If a box cuts its content or scrolls, only the part of the text inside the box is visible.
      const edge = { left: 0, top: 0, right: innerWidth, bottom: innerHeight };
      // The first limit at the bottom is the text's own parent instead of the window, so the part
      // of a line that hangs out below its element isn't counted. Lines below the window are
      // dropped later, as no element is found at their centre.
      edge.bottom = parent?.getBoundingClientRect().bottom ?? 0;
      for (let box = parent; box; box = box.parentElement) {
        // Only boxes that cut or scroll their content make the visible area smaller. For example,
        // if such a box ends at 500, a line from 490 to 510 keeps a height of 10.
        if (getComputedStyle(box).overflowY === 'visible') continue;
        const { left, top, right, bottom } = box.getBoundingClientRect();
        edge.left = Math.max(edge.left, left);
        edge.top = Math.max(edge.top, top);
        edge.right = Math.min(edge.right, right);
        edge.bottom = Math.min(edge.bottom, bottom);
      }
      for (const line of range.getClientRects()) {
        const x = Math.max(line.left, edge.left);
        const y = Math.max(line.top, edge.top);
        const width = Math.min(line.right, edge.right) - x;
        // For a line that lies completely outside the visible area, the width or height becomes
        // negative or zero. The check below then leaves it out.
        const box = new DOMRect(x, y, width, Math.min(line.bottom, edge.bottom) - y);
        const top = document.elementFromPoint(x + width / 2, y + box.height / 2);
        // If another element is at this point, the text is scrolled away or belongs to a covered screen.
        const seen = top && (top.contains(parent) || parent?.contains(top));
        // The element at this point may be the parent, something inside it or something around it.
        // All three mean that nothing foreign covers the line.
        if (seen && width > 0 && box.height > 0) lines.push({ text, box });
      }
    }
    // Boxes of neighbouring lines are often a little higher than their letters, so a small overlap
    // is allowed: up to 2 pixels across and 6 down. Lines from 0 to 20 and from 15 to 35 share 5
    // pixels and pass, but if the second one starts at 13, they share 7 and are reported.
    const meet = (one: DOMRect, other: DOMRect) =>
      Math.min(one.right, other.right) - Math.max(one.left, other.left) > 2 &&
      Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 6;
    // Each line is compared only with those after it, so a pair is reported once. Lines of one
    // text may touch each other, as this depends only on its line height.
    return lines.flatMap((one, index) =>
      lines
        .slice(index + 1)
        .filter((other) => other.text !== one.text && meet(one.box, other.box))
        .map((other) => `${one.text.textContent} / ${other.text.textContent}`),
    );
  });
}

/** Returns the words of a page's title that are broken into two lines. */
function brokenWords(page: Page) {
  return page.evaluate(() => {
    const titles = [...document.querySelectorAll('header h1')];
    // Only the first child of the title is read, which must be its text. A title without any
    // content gives an empty string and so no words, which is why the text can't be null further
    // down.
    return titles.flatMap(({ firstChild: text }) =>
      [...(text?.textContent ?? '').matchAll(/\S+/g)]
        .filter(({ 0: word, index }) => {
          // A word that moves to the next line as a whole still has one rectangle. Only a break
          // inside it gives two. In "My Testimony", the second word starts at 3 and is 9 long, so
          // the range goes from 3 to 12.
          const range = document.createRange();
          range.setStart(text!, index);
          range.setEnd(text!, index + word.length);
          return range.getClientRects().length > 1;
        })
        .map(([word]) => word),
    );
  });
}

/**
 * Opens the screens one by one in the same page and calls look for each of them when it has come
 * to rest. The name that look receives includes the button, so that the pages of one screen can be
 * told apart in a report. The time limit grows with the list: 6 screens have 90 seconds. The user
 * must be prepared before this is called.
 */
async function walk(page: Page, screens: Screens, look: (name: string) => Promise<void>) {
  // More screens need more time.
  test.setTimeout(60_000 + 5000 * screens.length);
  for (const [name, params, further] of screens) {
    // Otherwise, the further page that was opened before would still be open.
    if (further) await openRoute(page, 'TabMore');
    await openRoute(page, name, params);
    if (further) await button(page, further).click();
    await atRest(page);
    await look(`${name} ${further ?? ''}`);
  }
}

// The key becomes part of the titles of the tests, so it must be different for each list. It also
// decides below how the user is prepared.
for (const [who, screens] of Object.entries({
  visitor: visitors,
  member: members,
  'single member': singles,
})) {
  // Brings the app to the state from which the walk starts. A visitor only loads the page, while
  // the two others sign in. Only anna gets something in her cart, because the screens of the shop
  // are in her list.
  const open = async (page: Page, server: LocalServer) => {
    if (who === 'visitor') return page.goto('/');
    if (who === 'single member') return signedIn(page, 'daniel');
    await signedIn(page, 'anna');
    // An empty cart would have no buttons to check.
    const request = JSON.stringify([{ id: 10, selectedQuantity: 1 }]);
    await sendElsewhere(page, server, 'shop/api/addToCartBulk', { request });
    // The numbers on the tabs are loaded a moment after the feed.
    return expect(tab(page, 'Friends, 3 requests')).toBeVisible();
  };

  test(`all buttons that a ${who} sees are large enough for a finger`, async ({ page, server }) => {
    await open(page, server);
    await walk(page, screens, async (name) => {
      // Each measurement overwrites this, so the findings that are checked belong to the
      // measurement that ended the waiting, and not to an earlier one that saw a spinner.
      let wrong: string[] = [];
      // While a spinner fades out, it still covers all buttons.
      const measure = async () => {
        const targets = await measureTargets(page);
        wrong = targets.wrong;
        return targets.count;
      };
      // Nothing found also means no faults, so without this a covered or empty screen would pass.
      // This expectation isn't soft: if no button appears, the test ends here.
      await expect.poll(measure, name).toBeGreaterThan(0);
      expect.soft(wrong, name).toEqual([]);
    });
  });

  test(`a ${who} can read all texts at twice their size`, async ({ page, server }) => {
    // Sets the size before the app reads it, as the browser's own setting does.
    await page.addInitScript(() => {
      // A percentage on the root element refers to the browser's default size, so 16 pixels become
      // 32, and sizes in rem grow with it.
      const enlarge = () => document.documentElement.style.setProperty('font-size', '200%');
      // The script may run before the page has its root element. The observer waits until that is
      // added to the document. Changing its style doesn't call the observer again, as only
      // children of the document are watched.
      new MutationObserver(enlarge).observe(document, { childList: true });
    });
    // Must come after the script is registered, because that acts only on pages that are loaded
    // later.
    await open(page, server);
    await walk(page, screens, async (name) => {
      expect.soft(await overlappingTexts(page), name).toEqual([]);
      expect.soft(await brokenWords(page), name).toEqual([]);
    });
  });
}
