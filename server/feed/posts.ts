import { areApart, areFriends, friendsOf, type Member, memberById, utcText } from '../members.ts';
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
  /** UTC */
  created_date: string;
  /** 1 a prayer request, 2 a call for help, 3 a testimony, 4 anything else. */
  type: 1 | 2 | 3 | 4;
  subject: string;
  description: string;
  video_url: string;
  /** 1 friends of friends, 2 friends, 3 everyone, 4 the author alone. */
  share_with: 1 | 2 | 3 | 4;
  files: PostFile[];
  ref_id: number;
  likes: Set<number>;
  /** Newest first. */
  comments: Comment[];
  shares: number;
  hiddenBy: Set<number>;
  /** The reason that each reporting member gave. */
  reports: Map<number, number>;
}

/** Newest first. */
export let posts: Post[] = [];
let lastId = 0;

export function forgetPosts() {
  posts = [];
  lastId = 0;
}

export function addPost(given: Partial<Post> & Pick<Post, 'author' | 'description'>): Post {
  const id = ++lastId;
  const post: Post = {
    id,
    created_date: utcText(),
    type: 4,
    subject: '',
    video_url: '',
    share_with: 3,
    files: [],
    ref_id: 1000 + id,
    likes: new Set(),
    comments: [],
    shares: 0,
    hiddenBy: new Set(),
    reports: new Map(),
    ...given,
  };
  posts.unshift(post);
  return post;
}

export function canSee({ author, share_with }: Post, viewer: Member): boolean {
  if (author === viewer.id) return true;
  if (areApart(author, viewer.id) || share_with === 4) return false;
  if (share_with === 3 || areFriends(author, viewer.id)) return true;
  return share_with === 1 && friendsOf(author).some(({ id }) => areFriends(id, viewer.id));
}

export const postById = (id: unknown) => posts.find((post) => String(post.id) === String(id));

/** The post if the viewer may see it. */
export function postFor(viewer: Member, id: unknown): Post | undefined {
  const post = postById(id);
  return post && canSee(post, viewer) ? post : undefined;
}

/** What a viewer sees of an author's posts. */
export const postsOf = (author: number, viewer: Member) =>
  posts.filter((post) => post.author === author && canSee(post, viewer));

export const feedOf = (viewer: Member) =>
  posts.filter((post) => canSee(post, viewer) && !post.hiddenBy.has(viewer.id));

/** A name and a picture, as posts, comments and lists of likers show them. */
export function byline(id: number) {
  const person = memberById(id);
  return {
    user_id: id,
    full_name: person?.full_name ?? 'Guest',
    profile_image: person?.profile_image ?? '',
  };
}

/** Gives or takes back a like. */
export function toggle(likes: Set<number>, member: number) {
  if (!likes.delete(member)) likes.add(member);
}
