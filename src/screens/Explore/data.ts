import { ApiList } from '@/core/ApiList';
import { checkinternet } from '@/core/AppUtils';
import { getProfileData } from '@/core/data/people';
import { ask } from '@/core/request';
import { endLogin, isSignedIn } from '@/core/session';
import { current, type State, Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';
import { callArea } from '@/navigation/callArea';

/**
 * Logs the member out here at once; the server hears of it on the way. What it answers is told to
 * nobody who has signed in meanwhile.
 */
export async function CallLogoutApi() {
  if (!isSignedIn()) return;
  // Asked first: the request carries the token that ends with the login.
  const request = ask({ path: ApiList.LOGOUT, outlivesLogin: true, quiet: true });
  void endLogin();
  const outcome = await request;
  if (isSignedIn()) return;
  if (outcome.kind === 'refused') showToast(outcome.reply.message);
  if (outcome.kind === 'noAnswer') {
    void checkinternet((connected) => {
      if (connected !== false) showToast("You are logged out here, but the server didn't answer.");
    });
  }
}

/** What mini-apps show first, and how it is fetched while there is none. */
const preloads: [shown: (state: State) => unknown, fetch: () => void][] = [
  [
    (state) => state.createeventReducer.CreateYourEventListData,
    () => void callArea('getCreateEventDashboardData'),
  ],
  [
    (state) => state.orvomusicReducer.LatestReleaseData,
    () => {
      void callArea('getMusicDashboardData');
      void callArea('getLikesSongsList');
    },
  ],
  [(state) => state.nearbyChurchReducer.currentLocation, () => void callArea('GetCurrentLocation')],
  [(state) => state.referralReducer.referredUsers, () => void callArea('GetReferralList')],
  [(state) => state.quizReducer.quizData, () => void callArea('getQuizListing')],
  [(state) => state.newsReducer.newsCategories, () => void callArea('GetNewsCategories')],
];

/** Fills the mini-apps before they are opened, and brings up the member's own profiles. */
export async function prepareMiniApps() {
  if (!isSignedIn()) return;
  preloads.forEach(([shown, fetch]) => shown(Store.getState()) === null && fetch());

  if (!current('MY_PROFILE_DATA_STATE_CHANGE')) await getProfileData();
  const id = current('MY_PROFILE_DATA_STATE_CHANGE')?.profile.id;
  if (id !== undefined) void callArea('getMatriProfileDetails', id);
}
