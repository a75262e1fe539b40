import { ApiList } from '@/core/connection/ApiList';
import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type { SavedNewsItem } from '@/core/records/news';
import { type Id, isSame } from '@/core/records/shape';
import { change, current } from '@/core/store/Store';

import { GetNewsSaved } from './data';
import { unmark } from './saving';

/**
 * Removes saved stories and resolves with true if that worked. The list is loaded again in any case, because
 * a lost answer leaves open what was removed.
 */
async function remove(fields: FormFields, isMeant: (story: SavedNewsItem) => boolean) {
  const question = { path: ApiList.DELETE_SAVED_NEWS, fields, urlencoded: true };
  const answer = await ask(question);
  if (answer.kind === 'done') {
    showToast(answer.reply.message);
    const saved = current('GET_SAVED_NEWS') ?? [];
    saved.filter(isMeant).forEach(unmark);
    const others = saved.filter((story) => !isMeant(story));
    change('GET_SAVED_NEWS', others);
  }
  await GetNewsSaved();
  return answer.kind === 'done';
}

// If `saved_id` is missing, the server removes all saved stories. Two separate functions prevent this
// mistake.

export const removeOne = (saved_id: Id) =>
  remove({ type: 2, saved_id }, (story) => isSame(story.saved_id, saved_id));
export const removeAll = () => remove({ type: 1 }, () => true);
