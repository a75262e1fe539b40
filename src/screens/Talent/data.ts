import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';

import { ApiList } from '@/core/connection/ApiList';
import { ask, type FormFields } from '@/core/connection/request';
import { useTask } from '@/core/hooks/useTask';
import { codeTable } from '@/core/records/codeTable';
import type { Id } from '@/core/records/shape';
import { type Talent, talents } from '@/core/records/talent';
import { current } from '@/core/store/Store';
import { fromLocal } from '@/core/text/time';
import { open } from '@/navigation/open';

/** The server counts views with the same request as scores, under this code. */
const VIEW = 4;

export const SINGER = '1';
/** The kinds of talents, by their codes on the server. */
export const talentTypes: Record<string, string> = codeTable({
  [SINGER]: 'Singer',
  '2': 'Song Writer',
  '3': 'Dancer',
  '4': 'Script Writer',
  '5': 'Other',
});

/** A talent's picture, as `Picture` takes it. */
export const pictureOf = ({ thumnail_path, thumnail }: Talent) =>
  thumnail && thumnail_path + thumnail;

export const performanceOf = ({ file_path, filename }: Talent) =>
  ApiList.BASE_URL + file_path + filename;

const ages = [
  ['day', 'days'],
  ['hour', 'hours'],
  ['minute', 'minutes'],
] as const;

/** How long ago something was uploaded, for example "3 days ago". */
export function ageOf(time: string, now = dayjs()): string {
  const created = fromLocal(time);
  if (!created.isValid()) return '';
  for (const [unit, units] of ages) {
    const passed = now.diff(created, unit);
    if (passed > 0) return `${passed} ${units} ago`;
  }
  // If a clock is wrong, the time can be in the future.
  return `${Math.max(0, now.diff(created, 'second'))} seconds ago`;
}

export const tellView = ({ media_id }: Talent) =>
  ask({
    path: ApiList.TALENTFEEDBACK,
    fields: { type: 1, media_id: Number(media_id), feadback_type: VIEW },
    quiet: true,
  });

/** In milliseconds. After this time a talent opens even if the view hasn't been counted. */
const PATIENCE = 2000;

/**
 * Returns a function that counts a view of a talent and then opens it. It resolves with true if the talent
 * was opened, and not if the member has left the screen meanwhile.
 */
export function useTalentOpening() {
  const screen = useNavigation();
  const { run } = useTask();
  return (link: Talent) =>
    run(async (isOpen) => {
      await Promise.race([tellView(link), new Promise((end) => setTimeout(end, PATIENCE))]);
      if (!isOpen() || !screen.isFocused()) return false;
      open(link.talent_type === SINGER ? 'TalentAudioScreenNew' : 'TalentPlayListNew', { link });
      return true;
    });
}

/** Searches for talents. Returns null if the search failed. */
export async function findTalents(search: string): Promise<Talent[] | null> {
  const answer = await ask({
    path: ApiList.TALENTSEARCH,
    fields: { search },
    reads: talents,
    quiet: 'refusals',
  });
  return answer.kind === 'done' ? answer.data : null;
}

/** The ids of the member's own talents of the type in a form. Resolves to null if no answer came. */
export async function ownTalentsLike({ talent_type }: FormFields): Promise<Id[] | null> {
  const answer = await ask({
    path: ApiList.TALENTSOFTYPE,
    fields: { talent_type },
    reads: talents,
    quiet: true,
  });
  // The server may refuse the request if there are none.
  if (answer.kind === 'refused') return [];
  if (answer.kind !== 'done') return null;
  const ownName = current('MY_PROFILE_DATA_STATE_CHANGE')?.profile.full_name;
  return answer.data
    .filter(({ full_name }) => full_name === ownName)
    .map(({ media_id }) => media_id);
}
