import { randomBytes } from 'node:crypto';

import type { Reply } from './frame.ts';
import { type Member, memberById } from './members.ts';
import { signals } from './signals.ts';

/**
 * A member's token signs requests. A guest's books events. A temporary one belongs to a single
 * purpose, such as a registration, and opens nothing else.
 */
type Kind = 'member' | 'guest' | 'registration' | 'passwordReset';

export interface Token {
  kind: Kind;
  memberId: number;
  /** The name of the phone that signed in, where it gave one. */
  device: string;
  /** What the holder has proved so far, such as the code that was sent to them. */
  proved: Set<string>;
  /** What the last step was answered with, for those whom the answer didn't reach. */
  lastAnswer?: Reply;
}

const tokens = new Map<string, Token>();

/** A text that nobody guesses. */
export const newToken = () => randomBytes(24).toString('hex');

export function issueToken(kind: Kind, memberId: number, device = ''): string {
  const text = newToken();
  tokens.set(text, { kind, memberId, device, proved: new Set() });
  return text;
}

export function tokenOf(text: string | undefined, kind: Kind): Token | undefined {
  const token = text ? tokens.get(text) : undefined;
  return token?.kind === kind ? token : undefined;
}

export function holderOf(text: string | undefined, kind: Kind): Member | undefined {
  const token = tokenOf(text, kind);
  return token && memberById(token.memberId);
}

/** Where a member is signed in, the latest login first. */
export const devicesOf = (memberId: number) =>
  [...tokens.values()]
    .filter((token) => token.kind === 'member' && token.memberId === memberId)
    .map(({ device }) => device)
    .reverse();

/** Where a member is signed in, by the tokens of the logins. */
export const loginsOf = (memberId: number) =>
  [...tokens].flatMap(([text, token]) =>
    token.kind === 'member' && token.memberId === memberId ? [text] : [],
  );

export function endToken(text: string | undefined) {
  if (text && tokens.delete(text)) signals.emit('tokenEnd', text);
}

/** Ends every token of a member, or those of one kind; a changed password spares the own login. */
export function endTokensOf(
  memberId: number,
  { kind, except }: { kind?: Kind; except?: string } = {},
) {
  for (const [text, token] of tokens) {
    const meant = token.memberId === memberId && (!kind || token.kind === kind);
    if (meant && text !== except) endToken(text);
  }
}

export function forgetTokens() {
  [...tokens.keys()].forEach(endToken);
}
