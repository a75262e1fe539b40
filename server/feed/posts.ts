import { isFor, meets } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { isOpenTo, privacyOf } from '../profiles/privacy.ts';
import { Table } from '../table.ts';
import { utcText } from '../times.ts';
import type { Comment } from './comments.ts';

export const POST_GONE = 'This post is no longer available.';

export interface PostFile {
  id: number;
  /** The file's ending, such as "jpg". */
  file_type: string;
  image: string;
  thumbnail: string;
}

export interface Post {
  id: number;
  /** 0 for a guest. */
  author: number;
  /** The name of a guest. */
  guest?: string;
  /** UTC */
  created_date: string;
  /** 1 a prayer request, 2 a call for help, 3 a testimony, 4 anything else. */
  type: 1 | 2 | 3 | 4;
  subject: string;
  description: string;
  video_url: string;
  /** 1 friends of friends, 2 friends, 3 everyone, 4 the author alone. */
  share_with: 1 | 2 | 3 | 4;
  /** Set when the author limits the audience of all existing posts. */
  limit?: number;
  files: PostFile[];
  likes: Set<number>;
  /** Newest first. */
  comments: Comment[];
  shares: number;
  hiddenBy: Set<number>;
  /** Hidden by its author from everybody. */
  hidden: boolean;
  /** The reasons of the members who have reported it, by member id. */
  reports: Map<number, number>;
}

export const posts = new Table<Post>();

let lastFile = 0;

export const fileOf = (image: string, thumbnail = ''): PostFile => ({
  id: ++lastFile,
  file_type: image.split('.').at(-1)!,
  image,
  thumbnail,
});

/** Adds a post. By default it has the audience that its author has chosen in the settings. */
export const addPost = (given: Partial<Post> & Pick<Post, 'author' | 'description'>): Post =>
  posts.add({
    created_date: utcText(),
    type: 4,
    subject: '',
    video_url: '',
    share_with: privacyOf(given.author).my_posts as Post['share_with'],
    files: [],
    likes: new Set(),
    comments: [],
    shares: 0,
    hiddenBy: new Set(),
    hidden: false,
    reports: new Map(),
    ...given,
  });

const narrowestFirst = [4, 2, 1, 3] as const;

/** The audience of a post: the narrower one of `share_with` and `limit`. */
export const audienceOf = ({ share_with, limit = 3 }: Post) =>
  narrowestFirst.find((audience) => audience === share_with || audience === limit)!;

export const canSee = (post: Post, viewer: Member) =>
  !post.hidden &&
  isFor(audienceOf(post), post.author, viewer.id) &&
  isOpenTo(post.author, viewer.id);

/** Limits the audience of all existing posts of a member to the one in the settings. */
export const limitPosts = (member: Member) =>
  posts.rows
    .filter(({ author }) => author === member.id)
    .forEach((post) => (post.limit = privacyOf(member.id).my_posts));

/** Finds a post. Returns undefined if the viewer must not see it. */
export function postFor(viewer: Member, id: unknown): Post | undefined {
  const post = posts.get(id);
  return post && canSee(post, viewer) ? post : undefined;
}

/** The posts of an author that the viewer may see, the newest first. */
export const postsOf = (author: number, viewer: Member) =>
  posts.newestFirst.filter((post) => post.author === author && canSee(post, viewer));

export const feedOf = (viewer: Member) =>
  posts.newestFirst.filter((post) => canSee(post, viewer) && !post.hiddenBy.has(viewer.id));

/** A name and a picture, as posts, comments and lists of likers show them. */
export function byline(id: number) {
  const person = memberById(id);
  return {
    user_id: id,
    full_name: person?.full_name ?? 'Guest',
    profile_image: person?.profile_image ?? '',
  };
}

/** The members who like something, without those whom the viewer can't see. */
export const likersOf = ({ likes }: { likes: Set<number> }, viewer: Member) =>
  [...likes].filter((id) => meets(viewer.id, id));

/** Adds the like of a member, or removes it if there is one. */
export function toggle(likes: Set<number>, member: number) {
  if (!likes.delete(member)) likes.add(member);
}
