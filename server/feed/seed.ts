import { friendsOf } from '../friends/relations.ts';
import { scenes } from '../media/index.ts';
import { type Member, memberById, sampleNamed } from '../members.ts';
import { MINUTE, utcText } from '../times.ts';
import { addComment, addReply } from './comments.ts';
import { addPost, canSee, fileOf, type Post, posts } from './posts.ts';
import { addCollection, save } from './saves.ts';
import {
  commentTexts,
  type Medium,
  type PostText,
  postTexts,
  replyTexts,
  type Talk,
} from './texts.ts';

/** A post with many comments. */
const MUCH_DISCUSSED = 2;
const MANY_COMMENTS = 40;

/** The posts that Anna has saved in each collection, by the first names of their authors. */
const SAVED = {
  Music: ['Sofia', 'Joel', 'Nathan', 'Jonas'],
  'Good ideas': ['Peter', 'Clara', 'Ingrid'],
};

const firstName = ({ full_name }: Member) => full_name.split(' ')[0];

/** Returns how old each post is. The first posts are minutes old, and the last ones months. */
function ageOf(index: number): number {
  const last = postTexts.length - 1;
  return (4 + Math.min(index, last) ** 3 + 300 * Math.max(0, index - last)) * MINUTE;
}

/** Repeats the texts with other authors and pictures, until there are `count` posts. */
function repeats(count: number, authors: Member[]): PostText[] {
  return Array.from({ length: Math.max(0, count - postTexts.length) }, (_, index) => ({
    ...postTexts[index % postTexts.length],
    by: firstName(authors[index % authors.length]),
    comments: undefined,
    media: scenes.slice(index % 30, (index % 30) + 1 + (index % 5)).map(({ name }) => name),
    audience: 3,
  }));
}

function fileFor(medium: Medium) {
  const scene = scenes.find(({ name }) => name === medium);
  return scene ? fileOf(scene.image, scene.thumbnail) : fileOf(`media/${medium}`);
}

/** Returns a function that returns the texts one after the other, and then starts again. */
function inTurns(texts: string[]) {
  let next = 0;
  return () => texts[next++ % texts.length];
}

/** Chooses the comments for posts that have none of their own. */
function smallTalk() {
  const comment = {
    1: inTurns(commentTexts[1]),
    2: inTurns(commentTexts[2]),
    3: inTurns(commentTexts[3]),
    4: inTurns(commentTexts[4]),
  };
  const reply = inTurns(replyTexts);
  return (type: Post['type'], replies: number): Talk => [
    comment[type](),
    ...Array.from({ length: replies }, reply),
  ];
}

/** Adds comments and replies by members who may see the post, at times between the post and now. */
function discuss(post: Post, posted: number, readers: Member[], talks: Talk[]) {
  const step = (Date.now() - posted) / (talks.length + 1);
  talks.forEach((talk, i) => {
    const time = posted + step * (i + 1);
    const author = readers[(post.id * 11 + i * 3) % readers.length].id;
    const [text, ...answers] = typeof talk === 'string' ? [talk] : talk;
    const comment = addComment(post, { author, text, created_date: utcText(time) });
    readers.slice(i, i + ((post.id + i) % 4)).forEach(({ id }) => comment.likes.add(id));
    answers.forEach((answer, j) =>
      addReply(comment, {
        author: j % 2 ? author : post.author,
        text: answer,
        created_date: utcText(time + (step * (j + 1)) / (answers.length + 1)),
      }),
    );
  });
}

/** The environment variable `FEED_POSTS` sets the number of posts, to measure long lists. */
export function seedFeed() {
  const anna = sampleNamed('anna');
  const friends = friendsOf(anna.id);
  const all = [...postTexts, ...repeats(Number(process.env.FEED_POSTS ?? 0), friends)];

  const say = smallTalk();

  for (let index = all.length - 1; index >= 0; index--) {
    const { by, text, link = '', media = [], audience = 3, comments = [], ...more } = all[index];
    const posted = Date.now() - ageOf(index);
    const author = by ? sampleNamed(by) : undefined;
    const post = addPost({
      ...more,
      author: author?.id ?? 0,
      description: text,
      video_url: link,
      share_with: audience,
      files: media.map(fileFor),
      created_date: utcText(posted),
      shares: (index * 3) % 7,
    });
    if (audience === 4) continue;
    const readers = friends.filter((member) => member !== author && canSee(post, member));
    const likers = 4 + ((index * 5) % 19);
    readers.slice(index % 30, (index % 30) + likers).forEach(({ id }) => post.likes.add(id));
    if (index % 4 === 3 && author !== anna) post.likes.add(anna.id);

    const count = index === MUCH_DISCUSSED ? MANY_COMMENTS : (index * 3) % 5;
    const others = Array.from({ length: Math.max(0, count - comments.length) }, (_, i) =>
      say(post.type, author && i % 3 === 0 ? 1 + (i % 2) : 0),
    );
    discuss(post, posted, readers, [...others, ...comments]);
  }

  const byAuthor = (name: string) =>
    posts.newestFirst.find((post) => post.author && firstName(memberById(post.author)!) === name)!;
  save(byAuthor('Naomi'), anna);
  for (const [name, authors] of Object.entries(SAVED)) {
    const collection = addCollection(anna, name);
    authors.forEach((author) => save(byAuthor(author), anna, collection));
  }
}
