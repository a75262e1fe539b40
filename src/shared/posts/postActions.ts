import { ApiList } from '@/core/connection/ApiList';
import { ask, type FormFields, type Question } from '@/core/connection/request';
import { changeOwnProfile } from '@/core/data/ownProfile';
import { feed, posts } from '@/core/data/posts';
import type { Renewal } from '@/core/data/recordKind';
import type { Switch } from '@/core/data/switches';
import { type FeedPost, feedPost, postCounters } from '@/core/records/posts';
import { type Id, isAmong, list, type Of, someOf } from '@/core/records/shape';

/** The server's codes for what a member does with a post. A second `save` or `like` takes back the first. */
const codes = { save: '1', like: '2', countShare: '4', report: '5', hide: '6' };

/** The values of a post that the server returns after an action. */
export const counters = someOf(postCounters);
type PostCounters = Of<typeof counters>;

/** The request for an action. Some screens send it themselves. */
export const postAction = (id: Id, action: keyof typeof codes, fields: FormFields = {}) => ({
  path: ApiList.ACTION_POST,
  fields: { post_id: id, action: codes[action], ...fields },
  reads: counters,
});

/** Does something with a post, and updates its counters from the reply. */
export async function actOnPost(id: Id, question: Question<PostCounters>) {
  const answer = await ask(question);
  if (answer.kind === 'done') posts.change(id, (post) => ({ ...post, ...answer.data }));
  return answer;
}

/** The question for the current state of a post. The answer is an empty list if the post is gone. */
export const postQuestion = (post_id: Id) => ({
  path: ApiList.SINGLE_POST,
  fields: { post_id },
  reads: list(feedPost),
});

/** The `kind` of its answer, which also updates the post everywhere else. */
export const postAnswer: Renewal<FeedPost[]> = {
  reading: () => {
    const renew = posts.reading();
    return (came) => {
      const renewed = renew(came);
      renewed.forEach((fresh) => posts.change(fresh.id, () => fresh, renew.age));
      return renewed;
    };
  },
  follow: posts.follow,
};

/** The current state of a post on the server; null without an answer. */
async function lookAt(id: Id): Promise<FeedPost | null> {
  const answer = await ask({ ...postQuestion(id), quiet: true });
  return answer.kind === 'done' ? (answer.data[0] ?? null) : null;
}

/** Updates a post everywhere to its current state on the server. */
export async function renewPost(id: Id) {
  const take = postAnswer.reading();
  const post = await lookAt(id);
  take(post ? [post] : []);
}

export const isLiked = (post: Pick<FeedPost, 'you_like'>) => post.you_like === 1;
export const isSaved = (post: Pick<FeedPost, 'saved'>) => !['', '0'].includes(post.saved);

/** The member's own like of a post. */
const like: Switch<FeedPost> = {
  name: 'like',
  valueIn: isLiked,
  turned: (on) => (post) =>
    on === isLiked(post)
      ? post
      : { ...post, you_like: on ? 1 : 0, like: post.like + (on ? 1 : -1) },
  saidIn: (data) => {
    const said = counters.read(data)?.you_like;
    return said === undefined ? undefined : said === 1;
  },
  look: async (id) => {
    const post = await lookAt(id);
    return post && isLiked(post);
  },
};

export const toggleLike = (post: FeedPost) =>
  void posts.turn(post, like, !isLiked(post), () =>
    actOnPost(post.id, postAction(post.id, 'like')),
  );

/** Whether the member has saved a post. */
export const save: Switch<FeedPost> = {
  name: 'save',
  valueIn: isSaved,
  turned: (on) => (post) => (on === isSaved(post) ? post : { ...post, saved: on ? '1' : '0' }),
  saidIn: (data) => {
    const said = counters.read(data)?.saved;
    return said ? isSaved({ saved: said }) : undefined;
  },
  look: async (id) => {
    const post = await lookAt(id);
    return post && isSaved(post);
  },
};

/** Hides a post from the member's feed. */
export async function hidePost({ id }: FeedPost) {
  const { kind } = await ask(postAction(id, 'hide'));
  if (kind !== 'done') return;
  posts.change(id, () => null);
  void feed.renew();
}

/** Deletes one of the member's own posts. */
export async function deletePost({ id, ref_id, type }: FeedPost) {
  const { kind } = await ask({ path: ApiList.DELETE_POST, fields: { ref_id, type } });
  if (kind === 'done') forgetOwnPosts([id]);
}

/** Removes own posts everywhere, once the server has deleted or hidden them. */
export function forgetOwnPosts(ids: Id[]) {
  ids.forEach((id) => posts.change(id, () => null));
  changeOwnProfile((own) => ({
    ...own,
    post: own.post.filter((post) => !isAmong(ids, post.id)),
    total_posts: own.total_posts - ids.length,
  }));
}
