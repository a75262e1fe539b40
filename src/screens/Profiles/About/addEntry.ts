import type { Answer } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { getProfileData, saveOwnProfile } from '@/core/data/ownProfile';
import type { UserProfileData } from '@/core/records/people';
import { current } from '@/core/store/Store';

type Form = Parameters<typeof saveOwnProfile>[0];

const ownProfile = () => current('MY_PROFILE_DATA_STATE_CHANGE');

function entries(): string[] {
  const { work = [], education = [], lives = [] } = ownProfile()?.profile_emits ?? {};
  return Object.entries({ work, education, lives }).flatMap(([list, rows]) =>
    rows.map(({ id }) => `${list} ${id}`),
  );
}

/** An entry that was sent without getting an answer, and the entries that the profile had before. */
let doubt: { sent: string; before: string[]; isOurs: () => boolean } | undefined;

/**
 * Adds a job, a school or a place to the member's own profile. An entry can't be removed again, so a second
 * try after a lost answer first checks whether the entry was added.
 */
export async function addEntry(form: Form): Promise<Answer<UserProfileData>> {
  const sent = JSON.stringify(form.fields);
  if (doubt?.sent === sent && doubt.isOurs()) {
    if (!(await getProfileData())) return { kind: 'noAnswer' };
    const { before } = doubt;
    doubt = undefined;
    const isThere = entries().some((entry) => !before.includes(entry));
    if (isThere) return { kind: 'done', data: ownProfile()!, reply: { status: 200 } };
  }
  doubt = { sent, before: entries(), isOurs: sameLogin() };
  const answer = await saveOwnProfile(form);
  if (answer.kind !== 'noAnswer') doubt = undefined;
  return answer;
}
