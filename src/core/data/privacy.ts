import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { type Privacy, type PrivacyRecord, privacyRecord } from '../records/privacy';
import { change, current } from '../store/Store';
import { changeOwnProfile } from './ownProfile';
import { soleRecord } from './recordKind';
import { storedValue } from './stored';
import type { Switch } from './switches';

const PRIVACY = 'PROFILE_PRIVACY_DETAILS_STATE_CHANGE';
const known = () => current(PRIVACY);

const ownRecord = soleRecord<PrivacyRecord>(
  [{ get: known, put: (record) => change(PRIVACY, record) }],
  () => getPrivacy.keepCopy(),
);

const question = { path: ApiList.USER_PRIVACY, reads: privacyRecord };

const read = (quiet: boolean) =>
  storedValue({
    ...question,
    into: PRIVACY,
    copy: 'privacydetails',
    kind: ownRecord,
    quiet,
    onFocus: true,
  });

/** Loads the member's settings for notifications and privacy. A failure shows no toast. */
export const getPrivacy = read(true);

/** Like `getPrivacy`, but a toast tells if it fails. For screens that show the settings. */
export const getPrivacyAloud = read(false);

/** The settings that the member's own profile contains as well. */
const inProfile: (keyof Privacy)[] = ['birthday_visible', 'relationship_visible'];

async function send(field: keyof Privacy, value: number) {
  const answer = await ask({ path: ApiList.UPDATE_PRIVACY, fields: { [field]: value } });
  if (answer.kind === 'done' && inProfile.includes(field)) {
    changeOwnProfile((own) => ({ ...own, [field]: value }));
  }
  return answer;
}

const withSetting = (field: keyof Privacy, value: number) => (now: PrivacyRecord) => ({
  ...now,
  privacy: { ...now.privacy, [field]: value },
});

/** Saves a setting, and shows it once the server has saved it. Without an answer, all settings load again. */
export async function savePrivacy(field: keyof Privacy, value: number) {
  const answer = await send(field, value);
  if (answer.kind === 'done') ownRecord.change(withSetting(field, value));
  if (answer.kind === 'noAnswer') void getPrivacy();
  return answer;
}

/**
 * Saves a setting as an optimistic update: it shows at once, and goes back after a toast if the server
 * refuses it or doesn't answer. Resolves to true if the server has saved it.
 */
export async function setPrivacy(field: keyof Privacy, value: number): Promise<boolean> {
  const record = known();
  if (!record) return false;
  const setting: Switch<PrivacyRecord, number> = {
    name: field,
    valueIn: ({ privacy }) => privacy[field],
    turned: (to) => withSetting(field, to),
    look: async () => {
      const answer = await ask({ ...question, quiet: 'refusals' });
      return answer.kind === 'done' ? answer.data.privacy[field] : null;
    },
  };
  return ownRecord.turn(record, setting, value, () => send(field, value));
}

/** The settings that are either on or off. The others say who may see something. */
export type Flag = Extract<
  keyof Privacy,
  `${string}_alert` | 'video' | 'events' | 'article' | 'other' | 'profile_lock' | 'active_status'
>;

/** Unless the member has chosen, `active_status` is on and all other flags are off. */
export const isOn = (privacy: Privacy, flag: Flag) =>
  flag === 'active_status' ? privacy[flag] !== 2 : privacy[flag] === 1;

export const turnFlag = (flag: Flag, on: boolean) => setPrivacy(flag, on ? 1 : 2);

/** Whether others may see that the member is online. False if the setting can't be loaded. */
export async function showsActivity(): Promise<boolean> {
  if (!known()) await getPrivacy();
  const record = known();
  return record !== null && isOn(record.privacy, 'active_status');
}
