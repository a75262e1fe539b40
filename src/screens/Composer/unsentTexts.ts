import type { Answer } from '@/core/connection/request';
import { onLoginEnd } from '@/core/connection/session';
import type { Id } from '@/core/records/shape';

/** By the ids of their posts; that of a new one is "". */
const texts = new Map<string, string>();
onLoginEnd(() => texts.clear());

/** What a form begins with that opens after its text could not go out. */
export const unsentText = (post: Id = '') => texts.get(String(post));

/** From here on it is the form's own. */
export const forgetText = (post: Id = '') => void texts.delete(String(post));

/** Keeps the text of a form that has closed by the time it turns out that it can't go out. */
export function keepText({ kind }: Answer, text: string, post: Id = '') {
  // What an ended login leaves behind is no business of the next member.
  if (kind === 'refused' || kind === 'noAnswer') texts.set(String(post), text);
}
