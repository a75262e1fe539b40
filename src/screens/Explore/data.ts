import { isSignedIn } from '@/core/connection/session';
import { getProfileData } from '@/core/data/ownProfile';
import { current, type State, Store } from '@/core/store/Store';
import type { PlainCall } from '@/navigation/areaFunctions';
import { callArea } from '@/navigation/callArea';

/**
 * Functions that load data for the mini-apps, each with a value that its mini-app shows. The function is only
 * called while this value is missing.
 */
const preloads: [fetch: PlainCall, shown: (state: State) => unknown][] = [
  ['getCreateEventDashboardData', (state) => state.createeventReducer.CreateYourEventListData],
  ['getMusicDashboardData', (state) => state.orvomusicReducer.LatestReleaseData],
  ['getLikesSongsList', (state) => state.orvomusicReducer.LatestReleaseData],
  ['GetCurrentLocation', (state) => state.nearbyChurchReducer.currentLocation],
  ['GetReferralList', (state) => state.referralReducer.referredUsers],
  ['getQuizListing', (state) => state.quizReducer.quizData],
  ['GetNewsCategories', (state) => state.newsReducer.newsCategories],
];

/** Loads data for the mini-apps before they are opened, and the member's own profiles. */
export async function prepareMiniApps() {
  if (!isSignedIn()) return;
  const state = Store.getState();
  for (const [fetch, shown] of preloads) {
    if (shown(state) === null) void callArea(fetch);
  }

  if (!current('MY_PROFILE_DATA_STATE_CHANGE')) await getProfileData();
  const id = current('MY_PROFILE_DATA_STATE_CHANGE')?.profile.id;
  if (id !== undefined) void callArea('getMatriProfileDetails', id);
}
