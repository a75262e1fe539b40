import { ApiList } from '@/core/ApiList';
import { ConstantData } from '@/core/ConstantData';
import { changePost } from '@/core/data/posts';
import type { Count, FeedPost } from '@/core/data/records';
import { type Outcome, submitForm } from '@/core/request';
import { Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';

import { actOnPost, isSaved, type PostCounters, withCounters } from './postActions';

/** A member's own group of saved posts. */
export interface Collection {
  id: Count;
  /** Its name. */
  collection: string;
  /** How many posts are in it. */
  count?: Count;
  /** 1 on the one that the save sheet shows as chosen. */
  select?: Count;
  /** The path of its picture, or a list of records that begins with it. */
  image?: string | { image?: string }[];
}

export const pictureOf = ({ image }: Pick<Collection, 'image'>) =>
  (Array.isArray(image) ? image[0]?.image : image) ?? '';

/** Saved this way, a post goes into no collection. */
const FOR_LATER = 'For Later';

export function savePost({ id }: FeedPost, collection: Count) {
  if (String(collection).trim() === '') {
    return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_ENTER_COLLECTION_NAME);
  }
  const fields = collection === FOR_LATER ? {} : { collection_id: collection };
  void keep(id, true, actOnPost(id, 'save', fields));
}

export function savePostInNew({ id, type, ref_id }: FeedPost, collection: string) {
  const fields = { post_id: id, type, ref_id, collection };
  const answer = submitForm<PostCounters>({ path: ApiList.ADD_POST_NEW_COLLECTION, fields });
  void keep(id, true, answer, 'Post saved successfully');
}

export const unsavePost = (id: Count) => keep(id, false, actOnPost(id, 'save'));

/**
 * Marks a post at once as saved or not, and takes the mark back when the server refuses or gives no
 * answer. Resolves with true when it is done.
 */
async function keep(
  id: Count,
  saved: boolean,
  answer: Promise<Outcome<PostCounters>>,
  savedText = 'Post saved successfully.',
) {
  const mark = (value: boolean) =>
    Store.dispatch(changePost(id, (post) => ({ ...post, saved: value ? '1' : '0' })));
  mark(saved);
  const outcome = await answer;
  if (outcome.kind !== 'done') {
    mark(!saved);
    return false;
  }
  const counters = outcome.reply.data;
  Store.dispatch(changePost(id, withCounters(counters)));
  // One code saves and unsaves, so the reply says best what has happened.
  const isNowSaved = counters ? isSaved(counters) : saved;
  showToast(isNowSaved ? savedText : 'Post unsaved successfully.');
  return true;
}
