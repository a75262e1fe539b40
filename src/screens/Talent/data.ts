import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { useTask } from '@/core/hooks/useTask';
import { type Talent, talents } from '@/core/records/talent';
import { fromLocal } from '@/core/text/time';
import { open } from '@/navigation/open';

/** The code of a view among those of the scores. */
const VIEW = 4;

export const SINGER = '1';
/** The kinds of talents, by their codes on the server. */
export const talentTypes: Record<string, string> = {
  [SINGER]: 'Singer',
  '2': 'Song Writer',
  '3': 'Dancer',
  '4': 'Script Writer',
  '5': 'Other',
};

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

/** How long ago something was uploaded, in the largest unit of which at least one has passed. */
export function ageOf(time: string, now = dayjs()): string {
  const created = fromLocal(time);
  if (!created.isValid()) return '';
  for (const [unit, units] of ages) {
    const passed = now.diff(created, unit);
    if (passed > 0) return `${passed} ${units} ago`;
  }
  // A time that lies ahead comes from a clock that is wrong.
  return `${Math.max(0, now.diff(created, 'second'))} seconds ago`;
}

export const tellView = ({ media_id }: Talent) =>
  ask({
    path: ApiList.TALENTFEEDBACK,
    fields: { type: 1, media_id: Number(media_id), feadback_type: VIEW },
    quiet: true,
  });

/** The ms after which a talent opens even if its view hasn't been counted. */
const PATIENCE = 2000;

/**
 * Gives a function that counts a view of a talent, then opens it, and resolves to whether it has. A second
 * press meanwhile does nothing, and whoever has left the list stays where they are.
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

/** Finds talents by a text; null without an answer. */
export async function findTalents(search: string): Promise<Talent[] | null> {
  const answer = await ask({
    path: ApiList.TALENTSEARCH,
    fields: { search },
    reads: talents,
    quiet: 'refusals',
  });
  return answer.kind === 'done' ? answer.data : null;
}
