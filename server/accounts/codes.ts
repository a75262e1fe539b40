import type { Member } from '../members.ts';

/** What a mailed or texted code proves; it proves nothing else. */
type Purpose = 'guestLogin' | 'registration' | 'passwordReset';

const LIFETIME = 10 * 60_000;
const TRIES = 5;

const sent = new Map<string, { until: number; triesLeft: number }>();
const keyOf = (purpose: Purpose, { id }: Member) => `${purpose} ${id}`;

/** Nothing is mailed here: every code is 123456. */
export function sendCode(purpose: Purpose, member: Member) {
  sent.set(keyOf(purpose, member), { until: Date.now() + LIFETIME, triesLeft: TRIES });
}

/** A right code holds until its purpose is fulfilled, so that a lost answer can be asked for again. */
export function isCode(purpose: Purpose, member: Member, text: string | undefined): boolean {
  const code = sent.get(keyOf(purpose, member));
  if (!code || code.until < Date.now() || code.triesLeft === 0) return false;
  if (text === '123456') return true;
  code.triesLeft -= 1;
  return false;
}

export const endCode = (purpose: Purpose, member: Member) => sent.delete(keyOf(purpose, member));
export const forgetCodes = () => sent.clear();

export const WRONG_CODE = 'This code is not right. Please check it or ask for a new one.';
export const CODE_SENT = 'We have sent you a 6 digit code.';
