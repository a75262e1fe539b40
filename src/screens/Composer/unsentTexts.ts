import type { Answer } from '@/core/connection/request';
import { onLoginEnd } from '@/core/connection/session';
import type { Id } from '@/core/records/shape';

/** The texts that could not be sent, by the id of the post, or "" for a new post. */
const texts = new Map<string, string>();
onLoginEnd(() => texts.clear());

/** The text that an earlier form for the post could not send. */
export const unsentText = (post: Id = '') => texts.get(String(post));

/** Called when the next form contains the text. */
export const forgetText = (post: Id = '') => void texts.delete(String(post));

/** Keeps the text of a form that was closed before its sending failed. */
export function keepText({ kind }: Answer, text: string, post: Id = '') {
  // After the end of the login, the next member must not see it.
  if (kind === 'refused' || kind === 'noAnswer') texts.set(String(post), text);
}
