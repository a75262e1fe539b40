import { ApiList } from '@/core/connection/ApiList';
import { posts } from '@/core/data/posts';
import { showToast } from '@/core/device/toast';
import { type FeedPost } from '@/core/records/posts';
import { type Id, id, number, type Of, record, text } from '@/core/records/shape';
import { ConstantData } from '@/core/text/ConstantData';

import { actOnPost, counters, postAction, save } from './postActions';

/** A member's own group of saved posts. */
export const collection = record({
  id,
  /** The name of the collection. */
  collection: text,
  /** How many posts are in the collection. */
  count: number,
  /** 1 for the collection that is selected in the sheet. */
  select: number,
  /** The path of the picture, or a list of records of which the first contains it. */
  image: {
    read: (given) => text.read(Array.isArray(given) ? given[0]?.image : given),
    empty: '',
  },
});
export type Collection = Of<typeof collection>;

/** Used instead of an id if a post is saved without a collection. */
const FOR_LATER = 'For Later';

const SAVED = 'Post saved successfully.';

export function savePost(post: FeedPost, collectionId: Id) {
  if (String(collectionId).trim() === '') {
    return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_ENTER_COLLECTION_NAME);
  }
  const fields = collectionId === FOR_LATER ? {} : { collection_id: collectionId };
  void keep(post, true, postAction(post.id, 'save', fields), SAVED);
}

/** Resolves with true when the server has done it. */
export function savePostInNew(post: FeedPost, name: string) {
  const { id: post_id, type, ref_id } = post;
  const question = {
    path: ApiList.ADD_POST_NEW_COLLECTION,
    fields: { post_id, type, ref_id, collection: name },
    reads: counters,
  };
  return keep(post, true, question, 'Post saved successfully');
}

/** `success` is the toast after it is done. Lists of saved posts need none. */
export const unsavePost = (post: FeedPost, success?: string) =>
  keep(post, false, postAction(post.id, 'save'), success);

/** Saves or unsaves a post. Shows `success` and resolves to true once the server has done it. */
async function keep(
  post: FeedPost,
  on: boolean,
  question: Parameters<typeof actOnPost>[1],
  success?: string,
) {
  const isDone = await posts.turn(post, save, on, () => actOnPost(post.id, question));
  if (isDone) showToast(success);
  return isDone;
}
