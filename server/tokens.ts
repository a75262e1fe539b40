import { randomBytes } from 'node:crypto';

import type { Reply } from './frame.ts';
import { type Member, memberById } from './members.ts';
import { signals } from './signals.ts';

/**
 * What a token is for. A guest can only book events. The tokens for registrations and password resets are
 * temporary, and can't be used for anything else.
 */
type Kind = 'member' | 'guest' | 'registration' | 'passwordReset';

export interface Token {
  kind: Kind;
  memberId: number;
  /** The name of the phone that has signed in; "" if it isn't known. */
  device: string;
  /** What the person has proved so far, for example by entering a code. */
  proved: Set<string>;
  /** The answer to the last step. It is sent again if the app repeats the request. */
  lastAnswer?: Reply;
}

const tokens = new Map<string, Token>();

/** A random text that can't be guessed. */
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

/** The names of the devices on which a member is signed in, the latest login first. */
export const devicesOf = (memberId: number) =>
  [...tokens.values()]
    .filter((token) => token.kind === 'member' && token.memberId === memberId)
    .map(({ device }) => device)
    .reverse();

/** The tokens of all devices on which a member is signed in. */
export const loginsOf = (memberId: number) =>
  [...tokens].flatMap(([text, token]) =>
    token.kind === 'member' && token.memberId === memberId ? [text] : [],
  );

export function endToken(text: string | undefined) {
  if (text && tokens.delete(text)) signals.emit('tokenEnd', text);
}

/** Ends all tokens of a member, or only those of one kind. `except` is the token that stays valid. */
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
