import { isSignedIn } from '@/core/connection/session';
import { getProfileData } from '@/core/data/ownProfile';
import { current, type State, Store } from '@/core/store/Store';
import { callArea } from '@/navigation/callArea';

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
