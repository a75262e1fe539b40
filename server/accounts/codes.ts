import { refused, type Reply } from '../frame.ts';
import { untilReset } from '../table.ts';
import { MINUTE } from '../times.ts';

/** What a code is for. It can't be used for another purpose. */
type Purpose = 'guestLogin' | 'guestBooking' | 'registration' | 'passwordReset' | 'contact';

/** A member, or anybody's email address or phone number. */
interface Holder {
  id: number | string;
}

interface Code {
  until: number;
  triesLeft: number;
  /** The answer to the request that has used the code. */
  answer?: Reply;
}

const LIFETIME = 10 * MINUTE;
const TRIES = 5;

const sent = untilReset(new Map<string, Code>());
const keyOf = (purpose: Purpose, { id }: Holder) => `${purpose} ${id}`;

/** Nothing is mailed here: every code is 123456. */
export function sendCode(purpose: Purpose, holder: Holder) {
  sent.set(keyOf(purpose, holder), { until: Date.now() + LIFETIME, triesLeft: TRIES });
}

/** Whether a code was sent that is still valid. */
export const isOpen = (purpose: Purpose, holder: Holder) =>
  (sent.get(keyOf(purpose, holder))?.until ?? 0) > Date.now();

/** Checks a code. It can be checked again until it is used, since an answer may get lost. */
export function isCode(purpose: Purpose, holder: Holder, text: string | undefined): boolean {
  const code = sent.get(keyOf(purpose, holder));
  if (!code || code.until < Date.now() || code.triesLeft === 0) return false;
  if (text === '123456') return true;
  code.triesLeft -= 1;
  return false;
}

/** Checks a code and calls `work` once. If the app repeats the request, it gets the same answer again. */
export function redeem(
  purpose: Purpose,
  holder: Holder,
  text: string | undefined,
  work: () => Reply,
): Reply {
  if (!isCode(purpose, holder, text)) return refused(WRONG_CODE);
  const code = sent.get(keyOf(purpose, holder))!;
  return (code.answer ??= work());
}

export const endCode = (purpose: Purpose, holder: Holder) => sent.delete(keyOf(purpose, holder));

export const WRONG_CODE = 'This code is incorrect. Please check it or ask for a new one.';
export const CODE_SENT = 'We have sent you a 6 digit code.';
