import { createHash } from 'node:crypto';

import { type Call, done, refused, type Reply } from './frame.ts';
import { type Table, untilReset } from './table.ts';
import { MINUTE } from './times.ts';
import { uploadAt } from './uploads.ts';

/** How long a form counts as repeated. The app waits a minute for an answer before it tries again. */
const REPEATED_WITHIN = 1.5 * MINUTE;

/** The id of a member, or the name of a visitor. */
type Author = number | string;

/** The last form of each author. If its answer was lost, the app sends the same form again. */
const lastForms = untilReset(new Map<Author, { print: string; time: number; id: number }>());

const printOf = ({ path, fields, files }: Call) =>
  JSON.stringify([
    path,
    fields,
    files.map((file) => createHash('sha256').update(uploadAt(file.path)!.data).digest('base64')),
  ]);

/**
 * Creates a row from a form with `write`, which returns the row or a reason for a refusal. If the same author
 * sends the same form again soon after, there is no second row, but the same answer.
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
    // This answer may be lost too.
    last.time = Date.now();
    return done('', { id: last.id, message });
  }
  const row = write();
  if (typeof row === 'string') return refused(row);
  lastForms.set(author, { print, time: Date.now(), id: row.id });
  return done('', { id: row.id, message });
}

/** Makes the next form of this author count as new, even if it equals the last one. */
export const forgetLastForm = (author: Author) => void lastForms.delete(author);
