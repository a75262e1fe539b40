/*
 * Puts the areas of the feed into one list and handles what members do with a single post: saving,
 * liking, sharing, reporting and hiding. A request names the post and a code; postFor finds the
 * post, or nothing if the member may not see it, and the code picks an entry of `actions`. That
 * entry changes the post or the member's saves directly, and the reply carries the new counts
 * unless the entry returns its own.
 */
import { type Area, done, forMember, refused, type Reply } from '../frame.ts';
import { areFriends } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { collections } from './collections.ts';
import { commentNews, commentRecord, comments, shownOf } from './comments.ts';
import { managing } from './managing.ts';
import {
  byline,
  feedOf,
  likersOf,
  type Post,
  POST_GONE,
  postFor,
  postsOf,
  toggle,
} from './posts.ts';
import { countsOf, postPage, postRecord } from './records.ts';
import { collectionOf, isSaved, save, unsave } from './saves.ts';
import { seedFeed } from './seed.ts';
import { reportReasons } from './texts.ts';
import { shareNews, writing } from './writing.ts';

/**
 * The keys are the values of a post's `type`, so a new type needs a text here too. A like on a
 * post of type 2 reads as the member's name followed by "will help you."
 */
const REACTIONS = {
  1: 'says Amen to your prayer request',
  2: 'will help you',
  3: 'likes your testimony',
  4: 'likes your post',
};

const likeNews = (post: Post, from: Member): News => ({
  from,
  type: '4',
  subject: 'New reaction',
  message: `${from.full_name} ${REACTIONS[post.type]}.`,
  other: post.id,
});

/** Something that a member can do with a post. Returns a reply only for a refusal or for data. */
type Action = (post: Post, member: Member, fields: Record<string, string>) => Reply | void;

/**
 * The keys are the codes that the app sends as `action`. The one-line entries use `void` so that
 * they return undefined, which makes api/actionPost answer with the counts.
 */
const actions: Record<string, Action> = {
  '1': (post, member, { collection_id }) => {
    const collection = collectionOf(member, collection_id);
    if (collection_id && !collection) return refused('This collection is no longer there.');
    // Without a collection this is a switch: a saved post is unsaved, another one is saved. With a
    // collection the post is saved even if it was saved before, so choosing a collection never
    // removes it.
    if (isSaved(post, member) && !collection) unsave(post, member);
    else save(post, member, collection);
  },

  '2': (post, member) => {
    // The toggle has to come first: the check after it then tells a new like from one just taken
    // back, and the author hears only of the new one.
    toggle(post.likes, member.id);
    if (!post.likes.has(member.id)) return;
    notify(post.author, likeNews(post, member));
  },

  '4': (post) => void (post.shares += 1),

  '5': (post, member, { report_comment_id }) => {
    // Form fields are text, so the number is converted before comparing.
    const reason = reportReasons.find(({ id }) => String(id) === report_comment_id);
    if (!reason) return refused('Please select problem.');
    if (post.author === member.id) return refused('This is your own post.');
    if (post.reports.has(member.id)) return refused('You have already reported this post.');
    post.reports.set(member.id, reason.id);
    return done(countsOf(post, member), { message: 'Thank you. We will look at this post.' });
  },

  '6': (post, member) => void post.hiddenBy.add(member.id),
};

const posts: Area = {
  seed: seedFeed,

  /** Notifications about the member's own posts and about posts of friends. */
  news: (member, round) => {
    // Round 0 takes the newest own post that has comments, round 1 the one before it. When the
    // rounds outnumber the posts, this is undefined and the entries that depend on it drop out.
    const own = postsOf(member.id, member).filter((post) => post.comments.length > 0)[round];
    const comment = own?.comments.find(({ author }) => author !== member.id);
    // A Set keeps the order of insertion, so this is the earliest like by somebody else, whereas
    // the comment above is the latest.
    const liker = own && memberById([...own.likes].find((id) => id !== member.id));
    const shared = feedOf(member).filter(({ author }) => areFriends(author, member.id))[round];
    return [
      ...(comment ? [commentNews(own, comment)] : []),
      ...(liker ? [likeNews(own, liker)] : []),
      ...(shared ? [shareNews(shared)] : []),
    ];
  },

  paths: {
    'api/dashboard': forMember(({ member, fields }) => {
      const { data, page_no } = postPage(feedOf(member), member, fields.page);
      return done(data, { page_no });
    }),

    'api/getSingleUserPost': forMember(({ member, fields }) => {
      const list = postsOf(Number(fields.request_user_id), member);
      const { data, page_no } = postPage(list, member, fields.page);
      // The total counts all posts that this member may see, not just those on the page.
      return done({ post: data, totalpost: list.length }, { page_no });
    }),

    'api/getSinglepost': forMember(({ member, fields }) => {
      const post = postFor(member, fields.post_id);
      return done(post ? [postRecord(post, member)] : []);
    }),

    'api/actionPost': forMember(({ member, fields }) => {
      const post = postFor(member, fields.post_id);
      // The own-key check keeps inherited names such as "constructor" from being taken for an
      // action.
      const action = Object.hasOwn(actions, fields.action) && actions[fields.action];
      if (!post || !action) return refused(post ? 'This is not possible.' : POST_GONE);
      return action(post, member, fields) ?? done(countsOf(post, member));
    }),

    'api/getLikeCommentSharecountlist': forMember(({ member, fields }) => {
      const post = postFor(member, fields.post_id);
      if (!post) return refused(POST_GONE);
      if (fields.action === '3') {
        return done(
          shownOf(post.comments, member).map((comment) => commentRecord(comment, member)),
        );
      }
      // likersOf returns a new array, so reversing it leaves the stored likes alone. The latest
      // like comes first; someone who unlikes and likes again moves to the top.
      const likers = likersOf(post, member).reverse();
      return done(likers.map((id) => ({ ...byline(id), type: String(post.type) })));
    }),

    'api/getReportQuestion': forMember(() => done(reportReasons)),
  },
};

export const feed: Area[] = [posts, writing, comments, collections, managing];
