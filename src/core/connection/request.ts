/** Requests to the API server, with a retry where no answer came. */
import { isConnected } from '@/platform/network';

import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { type Shape, text } from '../records/shape';
import { ConstantData } from '../text/ConstantData';
import {
  CHECK_CONNECTION,
  type FormFields,
  multipartBody,
  readChat,
  RequestFailure,
  sendMultipart,
  sendPlain,
} from './sending';
import { sameLogin } from './session';
import { giveUp, headersOf, isHeld, type Token, tokenOf } from './tokens';

export type { FormFields } from './sending';

const RETRY_AFTER = 1000;
const UNEXPLAINED = 'Something went wrong. Please try again.';

/** What is asked, and what its answer must hold. */
interface Asked<Data> {
  path: string;
  fields?: FormFields;
  /** What the reply's `data` is read as. A success without it counts as no answer. */
  reads?: Shape<Data>;
  /** It is the whole reply that is read so: some paths answer beside their `data`. */
  whole?: boolean;
  /** The reply's field without which a success is none, such as the token of a new login. */
  brings?:
    'access_token' | 'guest_access_token' | 'temp_access_Token' | 'verify_type' | 'ticket_id';
  /** A 404 says that there is none, which is an answer too. */
  mayBeNone?: boolean;
}

/** How it goes out: as a form that may hold files, unless told otherwise. */
interface Sent {
  /** Whose token goes along: the member's unless told otherwise. */
  token?: Token;
  /**
   * Sent as a plain form, as whatever loads data is. It holds no files, its refusals are said only with
   * `quiet: false`, and a guest whose token has ended asks again without one.
   */
  plain?: boolean;
  /** Of a plain form: sent to the end also when the browser's page is closed meanwhile. */
  outlivesPage?: boolean;
  /** A path of the chat server, which is read with its fields as a query. */
  chat?: boolean;
  /** One more try after a second when no answer came. */
  retry?: boolean;
  /** Hears how much of an upload is done, from 0 to 1. */
  onProgress?: (done: number) => void;
}

/** Who hears of the answer. */
interface Heard {
  /** No toast for a refusal or a missing answer, or for refusals only. */
  quiet?: boolean | 'refusals';
  /** Asked when the answer comes, such as whether the screen is still open. Unwanted, it is dropped. */
  isWanted?: () => boolean;
  /** Sent once; the answer counts also when the login has ended meanwhile, and can't end one itself. */
  outlivesLogin?: boolean;
}

export interface Question<Data = unknown> extends Asked<Data>, Sent, Heard {}

export type Answer<Data = unknown> =
  | { kind: 'done'; data: Data; reply: ApiReply }
  | { kind: 'refused'; reply: ApiReply }
  | { kind: 'loginOver'; reply: ApiReply }
  | { kind: 'noAnswer' }
  /** Nobody waits for it any more: the login has changed, or the screen is closed. */
  | { kind: 'dropped' };

export const DROPPED: Answer<never> = { kind: 'dropped' };

const isDone = ({ status }: ApiReply) => Number(status) === 200 || Number(status) === 1;
const isOver = ({ status }: ApiReply) => Number(status) === 603 || status === false;

/** Sends a question to the API server. What went wrong has been said when the answer arrives. */
export async function ask<Data = unknown>(question: Question<Data>): Promise<Answer<Data>> {
  const { path, token: kind = 'member', plain, retry, outlivesLogin } = question;
  const { quiet = plain ? 'refusals' : false } = question;
  const isSameLogin = sameLogin();
  const isWanted = () =>
    (outlivesLogin || isSameLogin()) && (!question.isWanted || question.isWanted());

  const send = senderOf(question);
  const attempt = async () => {
    const token = tokenOf(kind);
    const reply = await send(headersOf(kind, token));
    return { token, reply, ...contentOf(question, reply) };
  };
  /** What was asked in one login is never asked again in the name of the next. */
  const attemptAgain = async (failure: RequestFailure) => {
    if (!retry || failure.answered || outlivesLogin) throw failure;
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    if (!isSameLogin()) throw failure;
    return attempt();
  };

  try {
    const { token, reply, data, isNone } = await attempt().catch(attemptAgain);
    // An ended login is news for the whole app, whoever has asked.
    if (isOver(reply) && isHeld(kind, token) && isSameLogin() && !outlivesLogin) {
      giveUp(kind, token, reply);
      // What a guest only looks at, any visitor may see.
      if (kind === 'guest' && plain) return ask(question);
      return { kind: 'loginOver', reply };
    }
    if (!isWanted()) return DROPPED;
    if (isDone(reply) || isNone) return { kind: 'done', data, reply };
    if (isOver(reply) && outlivesLogin) return { kind: 'loginOver', reply };
    reply.message ||= UNEXPLAINED;
    if (plain) console.log(`${path} was refused: ${reply.message}`);
    if (!quiet) showToast(reply.message);
    return { kind: 'refused', reply };
  } catch (failure) {
    if (!isWanted()) return DROPPED;
    if (quiet !== true) await sayWhatFailed(failure, !plain);
    return { kind: 'noAnswer' };
  }
}

/** Gives what sends a question, each time that it is called. */
function senderOf({ path, fields = {}, plain, chat, outlivesPage, onProgress }: Question) {
  /** Put together once: the screen may have let go of its files by the time they have to be sent again. */
  let body: ReturnType<typeof multipartBody> | undefined;
  return async (token: Record<string, string>): Promise<ApiReply> => {
    if (chat) return readChat(path, token, fields);
    if (plain) return sendPlain(path, token, fields, outlivesPage);
    return sendMultipart(path, token, await (body ??= multipartBody(fields)), onProgress);
  };
}

/** What a reply holds. A success without what was asked for is none. */
function contentOf<Data>(
  { reads, whole, brings, mayBeNone }: Question<Data>,
  reply: ApiReply,
): { data: Data; isNone: boolean } {
  const isNone = !!mayBeNone && Number(reply.status) === 404;
  // What it says instead of data is no record; an empty one stands for what isn't there.
  const given = whole ? reply : isNone ? {} : reply.data;
  const data = reads ? (reads.read(given) ?? reads.empty) : given;
  const isRead = !reads || data !== undefined || 'empty' in reads;
  const isBrought = !brings || text.read(reply[brings]);
  if (isDone(reply) && !(isRead && isBrought)) throw new RequestFailure(true);
  return { data: data as Data, isNone };
}

async function sayWhatFailed(failure: unknown, asksPhone: boolean) {
  const offline = asksPhone && (await isConnected().catch(() => null)) === false;
  if (offline) showToast(ConstantData.MESSAGE_NO_INTERNET);
  else showToast(failure instanceof RequestFailure ? failure.message : CHECK_CONNECTION);
}
