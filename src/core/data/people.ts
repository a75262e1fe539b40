import { ApiList } from '../ApiList';
import { ManageData } from '../ManageData';
import {
  type OwnProfile,
  ownProfile,
  type UserProfileData,
  userProfileData,
} from '../records/people';
import { feedPost } from '../records/posts';
import { type Id, isSame, list } from '../records/shape';
import { ask } from '../request';
import { sameLogin } from '../session';
import { stored } from '../storage';
import { change, current, Store } from '../store/Store';
import { inTurn, showCopy } from './answers';
import { filterUserIdsData, knownAuthors } from './posts';

const { dispatch } = Store;

const copies = {
  reply: stored('profileData', ownProfile),
  profile: stored('logindetails', userProfileData),
  posts: stored('postlist', list(feedPost)),
};

function showOwnProfile(reply: OwnProfile) {
  ManageData.LoginUserID = reply.data.profile.id;
  dispatch(change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', reply));
  dispatch(change('MY_PROFILE_DATA_STATE_CHANGE', reply.data));
}

/** The own profile of last time, until the server's has come. */
export const showStoredProfile = () =>
  showCopy(
    copies.reply,
    () => current('DASHBOARD_PROFILE_DATA_STATE_CHANGE') === null,
    showOwnProfile,
  );

const turns = inTurn();

/** Takes the own profile as it is now, such as after it was edited, wherever the app keeps it. */
export function keepOwnProfile(data: UserProfileData) {
  turns.overtake();
  keep(data);
}

function keep(data: UserProfileData) {
  const reply = { status: 200, data };
  showOwnProfile(reply);
  void copies.reply.write(reply);
  void copies.profile.write(data);
  void copies.posts.write(data.post);
}

/** Loads the member's own profile. */
export async function getProfileData() {
  const counts = turns.ask();
  const answer = await ask({
    path: ApiList.GET_PROFILE,
    fields: { page: 1, datatype: '1' },
    reads: userProfileData,
    plain: true,
  });
  if (answer.kind === 'done' && counts()) keep(answer.data);
}

const BATCH = 10;
/** How many ids and profiles are kept, the latest ones. */
const KEPT = 200;

const profiles = stored('USERS_PROFILES_DATA', list(userProfileData));

const show = (known: UserProfileData[]) =>
  void dispatch(change('DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE', known));

/** The profiles of other members as an earlier run left them. */
export const showStoredProfiles = () =>
  showCopy(
    profiles,
    () => current('DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE') === null,
    show,
  );

/** Fetches the profiles of the first ten of the given members; says whether they came. */
export async function getMultipleProfileData(ids: Id[]): Promise<boolean> {
  const isSameLogin = sameLogin();
  const batch = ids.slice(0, BATCH);
  const answer = await ask({
    path: ApiList.GET_MULTIPLE_PROFILES_DATA,
    fields: { datatype: '1', request_user_id: batch.join(',') },
    reads: list(userProfileData),
    plain: true,
    quiet: true,
  });
  if (answer.kind !== 'done') return false;
  dispatch(change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null));
  void knownAuthors.update((known) =>
    [...(known ?? []).filter((id) => !batch.some((other) => isSame(id, other))), ...batch].slice(
      -KEPT,
    ),
  );
  const isOlder = (entry: UserProfileData) =>
    !answer.data.some(({ profile }) => isSame(profile.id, entry.profile.id));
  const known = await profiles.update((before) =>
    [...(before ?? []).filter(isOlder), ...answer.data].slice(-KEPT),
  );
  if (isSameLogin()) show(known);
  return true;
}

/** Fetches what is missing of the profiles of people in a list, so that each opens at once. */
export async function prepareProfiles(people: { user_id: Id }[]) {
  const isSameLogin = sameLogin();
  let missing = await filterUserIdsData(people);
  while (missing.length > 0 && isSameLogin() && (await getMultipleProfileData(missing))) {
    missing = missing.slice(BATCH);
  }
}
