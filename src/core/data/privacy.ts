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
    plain: false,
    quiet,
    onFocus: true,
  });

/** Reads what the member has decided about notifications and about who sees what. */
export const getPrivacy = read(true);

/** The same where somebody waits for it: what failed is said. */
export const getPrivacyAloud = read(false);

/** These stand in the own profile as well. */
const inProfile: (keyof Privacy)[] = ['birthday_visible', 'relationship_visible'];

async function send(field: keyof Privacy, value: number) {
  const answer = await ask({ path: ApiList.UPDATE_PRIVACY, fields: { [field]: value } });
  if (answer.kind === 'done' && inProfile.includes(field)) {
    changeOwnProfile((own) => ({ ...own, [field]: value }));
  }
  return answer;
}

const decided = (field: keyof Privacy, value: number) => (now: PrivacyRecord) => ({
  ...now,
  privacy: { ...now.privacy, [field]: value },
});

/** Changes one decision as soon as the server has taken it. Without an answer it is asked how it stands. */
export async function savePrivacy(field: keyof Privacy, value: number) {
  const answer = await send(field, value);
  if (answer.kind === 'done') ownRecord.change(decided(field, value));
  if (answer.kind === 'noAnswer') void getPrivacy();
  return answer;
}

/**
 * Changes one decision. It shows at once, and goes back when the server refuses it or gives no answer,
 * which has been said by then. Resolves with whether the server has it so.
 */
export async function setPrivacy(field: keyof Privacy, value: number): Promise<boolean> {
  const record = known();
  if (!record) return false;
  const decision: Switch<PrivacyRecord, number> = {
    name: field,
    valueIn: ({ privacy }) => privacy[field],
    turned: (to) => decided(field, to),
    look: async () => {
      const answer = await ask({ ...question, quiet: 'refusals' });
      return answer.kind === 'done' ? answer.data.privacy[field] : null;
    },
  };
  return ownRecord.turn(record, decision, value, () => send(field, value));
}

/** What is either on or off. */
export type Flag = Extract<
  keyof Privacy,
  `${string}_alert` | 'video' | 'events' | 'article' | 'other' | 'profile_lock' | 'active_status'
>;

/** Members are seen as active until they say otherwise; all else is off until it is turned on. */
export const isOn = (privacy: Privacy, flag: Flag) =>
  flag === 'active_status' ? privacy[flag] !== 2 : privacy[flag] === 1;

export const turnFlag = (flag: Flag, on: boolean) => setPrivacy(flag, on ? 1 : 2);

/** Whether others may see that the member is there. Until that is known, nobody is told. */
export async function showsActivity(): Promise<boolean> {
  if (!known()) await getPrivacy();
  const record = known();
  return record !== null && isOn(record.privacy, 'active_status');
}
