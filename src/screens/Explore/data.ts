import { ApiList } from '@/core/ApiList';
import { checkinternet } from '@/core/AppUtils';
import { getProfileData } from '@/core/data/DashboardActions';
import { setProfileDataAction } from '@/core/data/GlobalActions';
import { submitForm } from '@/core/request';
import { endLogin, forThisLogin, isSignedIn } from '@/core/session';
import { StorageHelpers } from '@/core/storage';
import { change, type State, type Thunk } from '@/core/store/Store';
import { showToast } from '@/core/toast';
import { callArea } from '@/navigation/areaFunctions';

/**
 * Logs the member out here at once; the server hears of it on the way. What it answers is told to
 * nobody who has signed in meanwhile.
 */
export async function CallLogoutApi() {
  if (!isSignedIn()) return;
  // Asked first: the request carries the token that ends with the login.
  const request = submitForm({ path: ApiList.LOGOUT, outlivesLogin: true, quiet: true });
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
const preloads: [shown: (state: State) => unknown, fetch: (token: string) => void][] = [
  [
    (state) => state.createeventReducer.CreateYourEventListData,
    (token) => void callArea('getCreateEventDashboardData', token),
  ],
  [
    (state) => state.orvomusicReducer.LatestReleaseData,
    (token) => {
      void callArea('getMusicDashboardData', token);
      void callArea('getLikesSongsList', token, 1);
    },
  ],
  [(state) => state.nearbyChurchReducer.currentLocation, () => void callArea('GetCurrentLocation')],
  [(state) => state.referralReducer.referredUsers, () => void callArea('GetReferralList')],
  [(state) => state.quizReducer.quizData, (token) => void callArea('getQuizListing', token)],
  [
    (state) => state.newsReducer.newsCategories,
    (token) => void callArea('GetNewsCategories', token),
  ],
];

/** Fills the mini-apps before they are opened, and brings up the member's own profiles. */
export function prepareMiniApps(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const token = getState().dashboardReducer.loginAccessToken;
    if (!token) return;
    preloads.forEach(([shown, fetch]) => shown(getState()) === null && fetch(token));

    void dispatch(showStoredMatrimonyProfile());
    await dispatch(setProfileDataAction());
    if (!getState().globalReducer.myProfileData) await dispatch(getProfileData(token));
    const id = getState().globalReducer.myProfileData?.profile.id;
    if (id) void callArea('getMatriProfileDetails', token, id);
  };
}

/** The matrimony profile as it was stored last, unless a newer one is shown. */
function showStoredMatrimonyProfile(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const stored = await forThisLogin(StorageHelpers.getObjectFromStorage('MaritalProfileDetails'));
    if (stored && !getState().MatrimonyReducer.matrimonyProfileDetails) {
      dispatch(change('GET_MATRI_USER_DETAILS', stored));
    }
  };
}
