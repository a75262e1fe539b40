import { fromLocal, written } from '@/core/text/time';
import { readHtml } from '@/platform/views/readHtml';

/** The plain text of HTML, such as for a label. */
export const wordsOf = (html: string) =>
  readHtml(html)
    .map(({ text }) => text)
    .join('');

/** "Last updated: 07:05, 3 March, 2025" */
export const updatedAt = (time: string) =>
  `Last updated: ${written(fromLocal(time), 'HH:mm, D MMMM, YYYY')}`;
