import { createHash } from 'node:crypto';

import { type Call, done, refused, type Reply } from '../frame.ts';
import { untilReset } from '../table.ts';
import { MINUTE } from '../times.ts';
import { uploadAt } from '../uploads.ts';
import { type Post, posts } from './posts.ts';

/** The app waits a minute for an answer before it sends a form once more. */
const REPEATED_WITHIN = 1.5 * MINUTE;

/** A member's id, or the name that a visitor gives. */
type Author = number | string;

/** What each of them wrote last. Its answer may have been lost. */
const lastForms = untilReset(new Map<Author, { print: string; time: number; post: Post }>());

const printOf = ({ path, fields, files }: Call) =>
  JSON.stringify([
    path,
    fields,
    files.map((file) => createHash('sha256').update(uploadAt(file.path)!.data).digest('base64')),
  ]);

/**
 * Writes a post by a form, or says why not. The same form again within a moment is a repeated one, and
 * makes no second post.
 */
export function writeOnce(call: Call, author: Author, write: () => Post | string): Reply {
  const print = printOf(call);
  const last = lastForms.get(author);
  const isRecent = last && Date.now() - last.time < REPEATED_WITHIN;
  if (isRecent && last.print === print && posts.get(last.post.id)) {
    // Its answer may be lost too.
    last.time = Date.now();
    return done();
  }
  const post = write();
  if (typeof post === 'string') return refused(post);
  lastForms.set(author, { print, time: Date.now(), post });
  return done();
}

/** The next form counts as a new one, even if it says the same. */
export const forgetLastForm = (author: Author) => void lastForms.delete(author);
