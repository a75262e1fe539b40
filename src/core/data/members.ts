import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import {
  type MemberPosts,
  memberPosts,
  type UserProfileData,
  userProfileData,
} from '../records/people';
import { type Id, isAmong, isSame, list } from '../records/shape';
import { change, current, Store } from '../store/Store';
import { copiesByMember, showCopy } from './copies';
import { latestWinsForEach } from './latestWins';
import { filterUserIdsData, knownAuthors } from './posts';
import { recordKind } from './recordKind';

const { dispatch } = Store;
const PROFILES = 'DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE';

const BATCH = 10;
/** How many ids and profiles are kept, the latest ones. */
const KEPT = 200;

const idOf = ({ profile }: UserProfileData) => profile.id;
const copy = onDevice('USERS_PROFILES_DATA', list(userProfileData));
const show = (profiles: UserProfileData[]) => void dispatch(change(PROFILES, profiles));

function keepCopy() {
  const profiles = current(PROFILES);
  if (profiles) void copy.write(profiles);
}

/** The profiles of other members, as they were read last. */
const profiles = recordKind<UserProfileData>(idOf, [PROFILES], keepCopy);

/** Those that an earlier run left. */
export const showStoredProfiles = () => showCopy(copy, () => current(PROFILES) === null, show);

const beginQuestion = latestWinsForEach();

/** Fetches the profiles of the first ten of the given members; says whether an answer came. */
export async function getMultipleProfileData(ids: Id[]): Promise<boolean> {
  const isSameLogin = sameLogin();
  const batch = ids.slice(0, BATCH);
  const takeTurn = beginQuestion();
  const renew = profiles.reading();
  const answer = await ask({
    path: ApiList.GET_MULTIPLE_PROFILES_DATA,
    fields: { datatype: '1', request_user_id: batch.join(',') },
    reads: list(userProfileData),
    plain: true,
    quiet: true,
  });
  const isDone = answer.kind === 'done';
  const came = renew(isDone ? answer.data : []);
  const overtaken = takeTurn(isDone ? batch : []);
  if (!isDone) return false;
  dispatch(change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null));
  void knownAuthors.update((known) => {
    const others = (known ?? []).filter((author) => !isAmong(batch, author));
    return [...others, ...batch].slice(-KEPT);
  });

  await showStoredProfiles();
  if (!isSameLogin()) return false;
  const fresh = came.filter((profile) => !isAmong(overtaken, idOf(profile)));
  // Whoever was asked for and didn't come can't be met any more.
  const told = [...batch.filter((id) => !isAmong(overtaken, id)), ...fresh.map(idOf)];
  const others = (current(PROFILES) ?? []).filter((profile) => !isAmong(told, idOf(profile)));
  show([...others, ...fresh].slice(-KEPT));
  keepCopy();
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

/**
 * Has a profile say at once what has just changed between its member and the viewer, and reads it anew:
 * what one may see changes with it. Gives what came, if anything did.
 */
export async function renewProfile(
  member: Id,
  changed: Partial<UserProfileData> = {},
): Promise<UserProfileData | undefined> {
  profiles.change(member, (known) => ({ ...known, ...changed }));
  const isRead = await getMultipleProfileData([member]);
  return isRead ? current(PROFILES)?.find((known) => isSame(idOf(known), member)) : undefined;
}

/** Of how many members the newest posts are kept, the latest visited ones. */
const KEPT_POSTS = 20;

/** The first page of a member's posts as the last visit left it. */
export const recentPostsOf = copiesByMember<MemberPosts>(
  'USERS_RECENT_POSTS_DATA',
  'post_data',
  memberPosts,
  KEPT_POSTS,
);
