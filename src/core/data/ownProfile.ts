import { ApiList } from '../connection/ApiList';
import { ManageData } from '../connection/ManageData';
import { type Answer, ask, DROPPED, type FormFields, type Question } from '../connection/request';
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import {
  type OwnProfile,
  ownProfile,
  type UserProfile,
  type UserProfileData,
  userProfileData,
} from '../records/people';
import { feedPost, forCopy } from '../records/posts';
import { list } from '../records/shape';
import { change, current } from '../store/Store';
import { showCopy } from './copies';
import { latestWins } from './latestWins';
import { soleRecord } from './recordKind';
import type { Switch } from './switches';

const copies = {
  reply: onDevice('profileData', ownProfile),
  profile: onDevice('logindetails', userProfileData),
  posts: onDevice('postlist', list(feedPost)),
};

function showOwnProfile(reply: OwnProfile) {
  ManageData.LoginUserID = reply.data.profile.id;
  change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', reply);
  change('MY_PROFILE_DATA_STATE_CHANGE', reply.data);
}

/** Shows the stored profile of the member until the server has sent it. */
export const showStoredProfile = () =>
  showCopy(
    copies.reply,
    () => current('DASHBOARD_PROFILE_DATA_STATE_CHANGE') === null,
    showOwnProfile,
  );

/** The member's own profile. The store holds it under two keys. */
const ownRecord = soleRecord<UserProfileData>(
  [
    {
      get: () => current('MY_PROFILE_DATA_STATE_CHANGE'),
      put: (own) => change('MY_PROFILE_DATA_STATE_CHANGE', own),
    },
    {
      get: () => current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')?.data,
      put: (data) => change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', { status: 200, data }),
    },
  ],
  keepCopies,
);

function keepCopies() {
  const own = current('MY_PROFILE_DATA_STATE_CHANGE');
  if (!own) return;
  const data = { ...own, post: forCopy(own.post) };
  void copies.reply.write({ status: 200, data });
  void copies.profile.write(data);
  void copies.posts.write(data.post);
}

/** Changes the member's own profile in the app, such as the number of friends. Sends nothing. */
export const changeOwnProfile = ownRecord.change;

const loads = latestWins();

/**
 * Called before a request whose answer contains the member's own profile. The returned function must be
 * called with that profile, or with undefined if none came. It shows the profile and stores it.
 */
export function readingOwnProfile() {
  const { counts } = loads.ask();
  const renew = ownRecord.reading();
  return (came: UserProfileData | undefined) => {
    const data = renew(came);
    if (!data || !counts()) return;
    showOwnProfile({ status: 200, data });
    keepCopies();
  };
}

const question = {
  path: ApiList.GET_PROFILE,
  fields: { page: 1, datatype: '1' },
  reads: userProfileData,
  urlencoded: true,
};

/** Loads the member's own profile. Resolves to true if it came. */
export async function getProfileData(): Promise<boolean> {
  const take = readingOwnProfile();
  const answer = await ask({ ...question, quiet: 'refusals', retry: 'early' });
  take(answer.kind === 'done' ? answer.data : undefined);
  return answer.kind === 'done';
}

type Form = Omit<Question<UserProfileData>, 'reads' | 'isWanted'>;

/** The saves of `saveProfileFields` that are still running, by the names of their fields. */
const onTheWay = new Map<string, Promise<unknown>>();

/**
 * Saves a form of the member's own profile. The server answers with the whole profile, which the app then
 * shows, even if the screen of the form has been closed.
 */
export async function saveOwnProfile(form: Form): Promise<Answer<UserProfileData>> {
  const isSameLogin = sameLogin();
  const before = Object.keys(form.fields ?? {}).flatMap((name) => onTheWay.get(name) ?? []);
  // An earlier save of the same field must not arrive after this one.
  if (before.length > 0) await Promise.all(before);
  return isSameLogin() ? send(form) : DROPPED;
}

const saves = latestWins();

async function send(form: Form): Promise<Answer<UserProfileData>> {
  const { counts } = saves.ask();
  const answer = await ask({ ...form, reads: userProfileData });
  if (answer.kind !== 'done') return answer;
  // If two answers came in the wrong order, perhaps neither includes both saves.
  if (counts()) changeOwnProfile(() => answer.data);
  else void getProfileData();
  return answer;
}

/**
 * Saves fields of the member's own profile as an optimistic update: they show at once, and go back after a
 * toast if the server refuses them or doesn't answer. Resolves to true if the server has saved them.
 */
export async function saveProfileFields(
  path: string,
  fields: FormFields,
  wanted: Partial<UserProfile>,
): Promise<boolean> {
  const record = current('MY_PROFILE_DATA_STATE_CHANGE');
  if (!record) return false;
  const names = Object.keys(wanted) as (keyof UserProfile)[];
  // Always a new record, so that a value that looks unchanged is sent too: another phone may have changed it.
  const valueIn = ({ profile }: UserProfileData): Partial<UserProfile> =>
    Object.fromEntries(names.map((name) => [name, profile[name]]));
  const save: Switch<UserProfileData, Partial<UserProfile>> = {
    name: path,
    valueIn,
    turned: (to) => (now) => ({ ...now, profile: { ...now.profile, ...to } }),
    look: async () => {
      const answer = await ask({ ...question, quiet: true });
      if (answer.kind !== 'done') return null;
      const has = valueIn(answer.data);
      return names.every((name) => has[name] === wanted[name]) ? wanted : has;
    },
  };
  const saved = ownRecord.turn(record, save, wanted, () => send({ path, fields }));
  names.forEach((name) => onTheWay.set(name, saved));
  const isSaved = await saved;
  for (const name of names) {
    // Another save of the same field may be on its way by now.
    if (onTheWay.get(name) === saved) onTheWay.delete(name);
  }
  return isSaved;
}
