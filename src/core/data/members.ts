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
import { type Id, id, isSame, list, record } from '../records/shape';
import { change, current, Store } from '../store/Store';
import { latestWinsForEach } from './latestWins';
import { showCopy } from './copies';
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
const profiles = recordKind<UserProfileData>(
  idOf,
  [
    {
      items: (state) => state.dashboardReducer.usersProfilesInfo,
      put: (items) => change(PROFILES, items),
    },
  ],
  keepCopy,
);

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
  const came = renew(answer.kind === 'done' ? answer.data : []);
  const overtaken = takeTurn(answer.kind === 'done' ? batch : []);
  if (answer.kind !== 'done') return false;
  dispatch(change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', null));
  const without = <Item>(items: Item[] | null, gone: Id[], idIn: (item: Item) => Id) =>
    (items ?? []).filter((item) => !gone.some((other) => isSame(other, idIn(item))));
  void knownAuthors.update((known) =>
    [...without(known, batch, (author) => author), ...batch].slice(-KEPT),
  );

  await showStoredProfiles();
  if (!isSameLogin()) return false;
  const fresh = without(came, overtaken, idOf);
  // Whoever was asked for and didn't come can't be met any more.
  const told = without(batch, overtaken, (id) => id);
  const others = without(current(PROFILES), [...told, ...fresh.map(idOf)], idOf);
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

const recentPosts = onDevice(
  'USERS_RECENT_POSTS_DATA',
  list(record({ user_id: id, post_data: memberPosts })),
);

/** The first page of a member's posts as the last visit left it. */
export const recentPostsOf = (member: Id) => ({
  read: async () =>
    (await recentPosts.read())?.find(({ user_id }) => isSame(user_id, member))?.post_data ?? null,
  write: (post_data: MemberPosts) =>
    void recentPosts.update((known) =>
      [
        ...(known ?? []).filter(({ user_id }) => !isSame(user_id, member)),
        { user_id: member, post_data },
      ].slice(-KEPT_POSTS),
    ),
});
