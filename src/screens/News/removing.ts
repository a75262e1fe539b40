import { ApiList } from '@/core/connection/ApiList';
import { ask, type FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type { SavedNewsItem } from '@/core/records/news';
import { type Id, isSame } from '@/core/records/shape';
import { change, current, Store } from '@/core/store/Store';

import { GetNewsSaved } from './data';
import { unmark } from './saving';

/** Removes saved stories. The list is read anew whatever comes of it: an answer may have been lost. */
async function remove(fields: FormFields, isMeant: (story: SavedNewsItem) => boolean) {
  const answer = await ask({
    path: ApiList.DELETE_SAVED_NEWS,
    fields,
    plain: true,
    quiet: false,
  });
  if (answer.kind === 'done') {
    showToast(answer.reply.message);
    const saved = current('GET_SAVED_NEWS') ?? [];
    saved.filter(isMeant).forEach(unmark);
    const others = saved.filter((story) => !isMeant(story));
    Store.dispatch(change('GET_SAVED_NEWS', others));
  }
  await GetNewsSaved();
}

/** The server takes a form without an id for all of them, so that these two never share one. */
export const removeOne = (saved_id: Id) =>
  remove({ type: 2, saved_id }, (story) => isSame(story.saved_id, saved_id));
export const removeAll = () => remove({ type: 1 }, () => true);
