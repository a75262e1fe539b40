import { friendsOf } from '../friends/relations.ts';
import { scenes } from '../media/index.ts';
import { type Member, memberById, sampleNamed } from '../members.ts';
import { MINUTE, utcText } from '../times.ts';
import { addComment, addReply } from './comments.ts';
import { addPost, canSee, fileOf, type Post, posts } from './posts.ts';
import { addCollection, save } from './saves.ts';
import { commentTexts, type Medium, type PostText, postTexts, replyTexts } from './texts.ts';

/** The post that everybody has something to say about. */
const MUCH_DISCUSSED = 2;
const MANY_COMMENTS = 40;

/** What Anna has saved, by the authors' first names. */
const SAVED = {
  Music: ['Sofia', 'Joel', 'Martin', 'Jonas'],
  'Good ideas': ['Peter', 'Clara', 'Ingrid'],
};

const firstName = ({ full_name }: Member) => full_name.split(' ')[0];

/** Posts of the last minutes, hours, days and months; the repeated ones follow every few hours. */
function ageOf(index: number): number {
  const last = postTexts.length - 1;
  return (4 + Math.min(index, last) ** 3 + 300 * Math.max(0, index - last)) * MINUTE;
}

/** The texts once more, with other authors and pictures, until there are `count` of them. */
function repeats(count: number, authors: Member[]): PostText[] {
  return Array.from({ length: Math.max(0, count - postTexts.length) }, (_, index) => ({
    ...postTexts[index % postTexts.length],
    by: firstName(authors[index % authors.length]),
    media: scenes.slice(index % 30, (index % 30) + 1 + (index % 5)).map(({ name }) => name),
    audience: 3,
  }));
}

function fileFor(medium: Medium) {
  const scene = scenes.find(({ name }) => name === medium);
  return scene ? fileOf(scene.image, scene.thumbnail) : fileOf(`media/${medium}`);
}

/** Comments from after the post until now, by those who may see it, and answers to some. */
function discuss(post: Post, posted: number, readers: Member[], count: number) {
  const texts = commentTexts[post.type];
  const step = (Date.now() - posted) / (count + 1);
  for (let i = 0; i < count; i++) {
    const time = posted + step * (i + 1);
    const author = readers[(post.id * 11 + i * 3) % readers.length].id;
    const text = texts[(post.id + i) % texts.length];
    const comment = addComment(post, { author, text, created_date: utcText(time) });
    readers.slice(i, i + ((post.id + i) % 4)).forEach(({ id }) => comment.likes.add(id));

    const isLongest = i === MANY_COMMENTS - 1;
    const replies = isLongest ? replyTexts.length : i % 3 ? 0 : 1 + (i % 2);
    for (let j = 0; j < replies && post.author; j++) {
      const from = j % 2 ? author : post.author;
      const created_date = utcText(time + (step * (j + 1)) / (replies + 1));
      addReply(comment, {
        author: from,
        text: replyTexts[(i + j) % replyTexts.length],
        created_date,
      });
    }
  }
}

/** `FEED_POSTS` asks for more posts than the texts give, to measure long lists. */
export function seedFeed() {
  const anna = sampleNamed('anna');
  const friends = friendsOf(anna.id);
  const all = [...postTexts, ...repeats(Number(process.env.FEED_POSTS ?? 0), friends)];

  for (let index = all.length - 1; index >= 0; index--) {
    const { by, text, link = '', media = [], audience = 3, ...more } = all[index];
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
    discuss(post, posted, readers, index === MUCH_DISCUSSED ? MANY_COMMENTS : (index * 3) % 5);
  }

  const byAuthor = (name: string) =>
    posts.newestFirst.find((post) => post.author && firstName(memberById(post.author)!) === name)!;
  save(byAuthor('Naomi'), anna);
  for (const [name, authors] of Object.entries(SAVED)) {
    const collection = addCollection(anna, name);
    authors.forEach((author) => save(byAuthor(author), anna, collection));
  }
}
