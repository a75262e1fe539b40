import { postFile } from '@/core/records/posts';
import { id, list, number, type Of, record, text } from '@/core/records/shape';

/** One of the member's own posts, as it can be edited. */
export const ownPost = record({
  id,
  /** The number that a request to remove a file needs. */
  ref_id: id,
  description: text,
  share_with: number,
  files: list(postFile),
});
export interface OwnPost extends Of<typeof ownPost> {}
