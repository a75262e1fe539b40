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
import { forCopy } from '../records/posts';
import { type Id, isAmong, isSame, list } from '../records/shape';
import { change, current } from '../store/Store';
import { copiesByMember, showCopy } from './copies';
import { latestWinsForEach } from './latestWins';
import { filterUserIdsData, knownAuthors } from './posts';
import { recordKind } from './recordKind';

const PROFILES = 'DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE';

const BATCH = 10;
/** How many profiles are kept on the device. */
const KEPT = 200;

const idOf = ({ profile }: UserProfileData) => profile.id;
const copy = onDevice('USERS_PROFILES_DATA', list(userProfileData));
const show = (profiles: UserProfileData[]) => change(PROFILES, profiles);

function keepCopy() {
  const known = current(PROFILES);
  if (known) void copy.write(known.map((member) => ({ ...member, post: forCopy(member.post) })));
}

/** The profiles of other members that were loaded ahead, so that they open at once. */
const profiles = recordKind<UserProfileData>(idOf, [PROFILES], keepCopy);

/** Shows the profiles that an earlier run of the app has stored. */
export const showStoredProfiles = () => showCopy(copy, () => current(PROFILES) === null, show);

const beginQuestion = latestWinsForEach();

/** Loads the profiles of the first ten given members. Resolves to true if an answer came. */
export async function getMultipleProfileData(ids: Id[]): Promise<boolean> {
  const isSameLogin = sameLogin();
  const batch = ids.slice(0, BATCH);
  const takeTurn = beginQuestion();
  const renew = profiles.reading();
  const answer = await ask({
    path: ApiList.GET_MULTIPLE_PROFILES_DATA,
    fields: { datatype: '1', request_user_id: batch.join(',') },
    reads: list(userProfileData),
    urlencoded: true,
    quiet: true,
  });
  const isDone = answer.kind === 'done';
  const came = renew(isDone ? answer.data : []);
  const overtaken = takeTurn(isDone ? batch : []);
  if (!isDone) return false;
  change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null);
  void knownAuthors.update((known) => {
    const others = (known ?? []).filter((author) => !isAmong(batch, author));
    return [...others, ...batch];
  });

  await showStoredProfiles();
  if (!isSameLogin()) return false;
  const fresh = came.filter((profile) => !isAmong(overtaken, idOf(profile)));
  // Members whom the answer leaves out are no longer available, so their old profiles are removed.
  const replaced = [...batch.filter((id) => !isAmong(overtaken, id)), ...fresh.map(idOf)];
  const others = (current(PROFILES) ?? []).filter((profile) => !isAmong(replaced, idOf(profile)));
  show([...others, ...fresh].slice(-KEPT));
  keepCopy();
  return true;
}

/** Loads the missing profiles of the people in a list, so that each profile opens at once. */
export async function prepareProfiles(people: { user_id: Id }[]) {
  const isSameLogin = sameLogin();
  let missing = await filterUserIdsData(people);
  while (missing.length > 0 && isSameLogin() && (await getMultipleProfileData(missing))) {
    missing = missing.slice(BATCH);
  }
}

/**
 * Called after the relation to another member has changed, such as a new friendship. Shows `changed` at once
 * and loads the profile again, since the viewer may now see more or less of it. Resolves to the new profile.
 */
export async function renewProfile(
  member: Id,
  changed: Partial<UserProfileData> = {},
): Promise<UserProfileData | undefined> {
  profiles.change(member, (known) => ({ ...known, ...changed }));
  const isRead = await getMultipleProfileData([member]);
  return isRead ? current(PROFILES)?.find((known) => isSame(idOf(known), member)) : undefined;
}

/** For how many of the last visited members the newest posts are stored. */
const KEPT_POSTS = 20;

const postsCopyOf = copiesByMember<MemberPosts>(
  'USERS_RECENT_POSTS_DATA',
  'post_data',
  memberPosts,
  KEPT_POSTS,
);

/** Stores the first page of a member's posts for the next visit. */
export function recentPostsOf(member: Id) {
  const { read, write } = postsCopyOf(member);
  return { read, write: (page: MemberPosts) => write({ ...page, post: forCopy(page.post) }) };
}
