import { createHash } from 'node:crypto';

import { type Call, done, refused, type Reply } from './frame.ts';
import { type Table, untilReset } from './table.ts';
import { MINUTE } from './times.ts';
import { uploadAt } from './uploads.ts';

/** The app waits a minute for an answer before it sends a form once more. */
const REPEATED_WITHIN = 1.5 * MINUTE;

/** A member's id, or the name that a visitor gives. */
type Author = number | string;

/** What each of them wrote last. Its answer may have been lost. */
const lastForms = untilReset(new Map<Author, { print: string; time: number; id: number }>());

const printOf = ({ path, fields, files }: Call) =>
  JSON.stringify([
    path,
    fields,
    files.map((file) => createHash('sha256').update(uploadAt(file.path)!.data).digest('base64')),
  ]);

/**
 * Writes a row of a table by a form and answers with its id and a message, or says why not. The same form
 * again within a moment is a repeated one, and writes no second row.
 */
export function writeOnce<Row extends { id: number }>(
  call: Call,
  author: Author,
  table: Table<Row>,
  write: () => Row | string,
  message = 'Success',
): Reply {
  const print = printOf(call);
  const last = lastForms.get(author);
  const isRecent = last && Date.now() - last.time < REPEATED_WITHIN;
  if (isRecent && last.print === print && table.get(last.id)) {
    // Its answer may be lost too.
    last.time = Date.now();
    return done('', { id: last.id, message });
  }
  const row = write();
  if (typeof row === 'string') return refused(row);
  lastForms.set(author, { print, time: Date.now(), id: row.id });
  return done('', { id: row.id, message });
}

/** The next form counts as a new one, even if it says the same. */
export const forgetLastForm = (author: Author) => void lastForms.delete(author);
