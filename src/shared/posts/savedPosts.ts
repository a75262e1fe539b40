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
  /** Its name. */
  collection: text,
  /** How many posts are in it. */
  count: number,
  /** 1 on the one that the save sheet shows as chosen. */
  select: number,
  /** The path of its picture, or a list of records that begins with it. */
  image: {
    read: (given) => text.read(Array.isArray(given) ? given[0]?.image : given),
    empty: '',
  },
});
export type Collection = Of<typeof collection>;

/** Stands for saving a post without a collection. */
const FOR_LATER = 'For Later';

const SAVED = 'Post saved successfully.';

export function savePost(post: FeedPost, collectionId: Id) {
  if (String(collectionId).trim() === '') {
    return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_ENTER_COLLECTION_NAME);
  }
  const fields = collectionId === FOR_LATER ? {} : { collection_id: collectionId };
  void keep(post, true, postAction(post.id, 'save', fields), SAVED);
}

export function savePostInNew(post: FeedPost, name: string) {
  const { id: post_id, type, ref_id } = post;
  const question = {
    path: ApiList.ADD_POST_NEW_COLLECTION,
    fields: { post_id, type, ref_id, collection: name },
    reads: counters,
  };
  void keep(post, true, question, 'Post saved successfully');
}

/** `success` is shown once it is done. A list of saved posts needs no such message. */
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
