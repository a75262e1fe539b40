import {
  type Area,
  type Call,
  done,
  forMember,
  type MemberCall,
  refused,
  type Upload,
} from '../frame.ts';
import { friendsOf } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { forgetLastForm, writeOnce } from '../writeOnce.ts';
import { addPost, audienceOf, canSee, fileOf, type Post, POST_GONE, posts } from './posts.ts';
import { postRecord, refOf } from './records.ts';

export const shareNews = (post: Post): News => {
  const from = memberById(post.author)!;
  return {
    from,
    type: '9',
    subject: 'New post',
    message: `${from.full_name} has shared something new.`,
    other: post.id,
  };
};

/** Notifies the author's friends of a new post, if they may see it. */
export const tellFriends = (post: Post) =>
  friendsOf(post.author)
    .filter((friend) => canSee(post, friend))
    .forEach(({ id }) => notify(id, shareNews(post)));

/** Makes a handler that creates or changes a post. `write` returns the post, or the reason for a refusal. */
const writes = (write: (call: MemberCall) => Post | string) =>
  forMember((call) => writeOnce(call, call.member.id, posts, () => write(call)));

/** The app recognises sounds and videos only by these types. */
function postFile({ path, type }: Upload) {
  const [kind] = type.split('/');
  const file = fileOf(path);
  return { ...file, file_type: { audio: 'mp3', video: 'mp4' }[kind] ?? file.file_type };
}

/** Reads a post from a form. Returns a text if something is wrong. */
function contentOf({ fields, files }: Call, before: Post['files'] = []) {
  const description = (fields.description ?? '').trim();
  if (!files.every(({ type }) => /^(image|video|audio)\//.test(type))) {
    return 'A post can hold pictures, videos and sounds.';
  }
  const all = [...before, ...files.map(postFile)];
  if (!description && all.length === 0) return 'Please enter description.';
  const isAudience = /^[1-4]$/.test(fields.share_with);
  const audience = isAudience && { share_with: Number(fields.share_with) as Post['share_with'] };
  return { description, files: all, ...audience };
}

/** Finds a post that the member may change. Only the author may change it. */
const ownPost = (member: Member, id: unknown) => {
  const post = posts.get(id);
  return post?.author === member.id ? post : undefined;
};

const postOf = ({ ref_id }: Record<string, string>) =>
  posts.rows.find((post) => String(refOf(post)) === ref_id);

export const writing: Area = {
  paths: {
    'api/submitUserPost': writes((call) => {
      const content = contentOf(call);
      if (typeof content === 'string') return content;
      const post = addPost({ author: call.member.id, ...content });
      tellFriends(post);
      return post;
    }),

    'api/updateUserPost': writes((call) => {
      const post = ownPost(call.member, call.fields.post_id);
      if (!post) return POST_GONE;
      const content = contentOf(call, post.files);
      if (typeof content === 'string') return content;
      const { share_with = audienceOf(post), ...rest } = content;
      // If the author hasn't changed the audience in the form, `limit` still applies.
      const isChosen = share_with !== audienceOf(post);
      return Object.assign(post, rest, isChosen && { share_with, limit: undefined });
    }),

    'api/getMySinglepost': forMember(({ member, fields }) => {
      const post = ownPost(member, fields.post_id);
      return post ? done(postRecord(post, member)) : refused(POST_GONE);
    }),

    /** If the file is missing already, the request was repeated after a lost answer. */
    'api/removePostImage': forMember(({ member, fields }) => {
      const found = postOf(fields);
      const post = found && ownPost(member, found.id);
      if (!post) return refused(POST_GONE);
      post.files = post.files.filter(({ id }) => String(id) !== fields.id);
      // The same picture can now be added again.
      forgetLastForm(member.id);
      return done();
    }),

    /** If the post is missing already, the request was repeated after a lost answer. */
    'api/deletePosts': forMember(({ member, fields }) => {
      const post = postOf(fields);
      if (post && post.author !== member.id) return refused('This is not your post.');
      if (post) posts.remove(post);
      return done();
    }),
  },
};
