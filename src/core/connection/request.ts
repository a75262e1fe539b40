import { isConnected } from '@/platform/network';

import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { type Shape, text } from '../records/shape';
import { ConstantData } from '../text/ConstantData';
import { ApiList } from './ApiList';
import {
  CHECK_CONNECTION,
  type FormFields,
  type Multipart,
  multipartBody,
  readChat,
  RequestFailure,
  sendMultipart,
  sendUrlencoded,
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
  /** How the reply's `data` is read. A success without such data counts as no answer. */
  reads?: Shape<Data>;
  /** Reads the whole reply in this way, for paths that don't put everything into `data`. */
  whole?: boolean;
  /** A field that a success must have beside its data, such as the token of a new login. */
  brings?:
    'access_token' | 'guest_access_token' | 'temp_access_Token' | 'verify_type' | 'ticket_id';
  /** Takes a 404 for an empty answer. */
  mayBeNone?: boolean;
}

/** How it is sent. */
interface Sent extends Multipart {
  /**
   * Sends the fields as a URL-encoded form, as the server expects it for most of what is loaded. Otherwise they
   * are sent as a multipart form, which can also contain files.
   */
  urlencoded?: boolean;
  /** Whose token goes along: the member's unless told otherwise. */
  token?: Token;
  /** Has a browser finish sending a URL-encoded form also when the page is closed meanwhile. */
  outlivesPage?: boolean;
  /** Reads a path of the chat server, with the fields as its query. */
  chat?: boolean;
  /** Tries once more after a second if no answer came. */
  retry?: boolean;
}

/** Who hears of the answer. */
interface Heard {
  /** Says nothing where the question fails; with 'refusals', only missing answers are said. */
  quiet?: boolean | 'refusals';
  /** Called when the answer comes, which is dropped if this says false: the screen may have been closed. */
  isWanted?: () => boolean;
  /**
   * The answer counts also after the login has ended, and can't end one. The question is sent only once.
   */
  outlivesLogin?: boolean;
}

export interface Question<Data = unknown> extends Asked<Data>, Sent, Heard {}

export type Answer<Data = unknown> =
  | { kind: 'done'; data: Data; reply: ApiReply }
  | { kind: 'refused'; reply: ApiReply }
  | { kind: 'loginOver'; reply: ApiReply }
  | { kind: 'noAnswer' }
  /** Nobody waits for the answer any more: the login has changed, or the screen is closed. */
  | { kind: 'dropped' };

export const DROPPED: Answer<never> = { kind: 'dropped' };

const isDone = ({ status }: ApiReply) => Number(status) === 200 || Number(status) === 1;

/** These paths answer false when the login has ended, unlike others that are asked in the same way. */
const SAY_FALSE: string[] = [
  ApiList.GET_STORE_DASHBOARD,
  ApiList.STATUS_UPLOAD,
  ApiList.SUBMIT_QUIZ_QUESTIONS,
  ApiList.CREATE_MATRI_PROFILE,
  ApiList.ADD_MATRI_USER_HOBBIES,
];

/**
 * Whether the server no longer accepts the login: 603 always means that. False means it for URL-encoded
 * forms, but refuses multipart forms and everything in the shop.
 */
function isOver({ path, urlencoded, chat }: Question, { status }: ApiReply): boolean {
  if (status !== false) return Number(status) === 603;
  return SAY_FALSE.includes(path) || (urlencoded ? !path.startsWith('shop/') : chat === true);
}

/** Sends a question to the API server. By the time this ends, the member has been told what went wrong. */
export async function ask<Data = unknown>(question: Question<Data>): Promise<Answer<Data>> {
  const { path, urlencoded, token: kind = 'member', retry, quiet, outlivesLogin } = question;
  const isSameLogin = sameLogin();
  const isWanted = () => {
    if (!outlivesLogin && !isSameLogin()) return false;
    return question.isWanted?.() ?? true;
  };

  const send = senderOf(question);
  const attempt = async () => {
    const token = tokenOf(kind);
    const reply = await send(headersOf(kind, token));
    return { token, reply, ...contentOf(question, reply) };
  };
  /** A question must not be repeated in the name of the next member. */
  const attemptAgain = async (failure: RequestFailure) => {
    if (!retry || failure.answered || outlivesLogin) throw failure;
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    if (!isSameLogin()) throw failure;
    return attempt();
  };

  try {
    const { token, reply, data, isNone } = await attempt().catch(attemptAgain);
    // This matters to the whole app, even if nobody waits for the answer any more.
    const isLoginOver = isOver(question, reply);
    if (isLoginOver && isHeld(kind, token) && isSameLogin() && !outlivesLogin) {
      giveUp(kind, token, reply);
      // Visitors may load the same without a token.
      if (kind === 'guest' && question.reads) return ask(question);
      return { kind: 'loginOver', reply };
    }
    if (!isWanted()) return DROPPED;
    if (isDone(reply) || isNone) return { kind: 'done', data, reply };
    if (isLoginOver && outlivesLogin) return { kind: 'loginOver', reply };
    reply.message ||= UNEXPLAINED;
    if (quiet) console.log(`${path} was refused: ${reply.message}`);
    else showToast(reply.message);
    return { kind: 'refused', reply };
  } catch (failure) {
    if (!isWanted()) return DROPPED;
    if (quiet !== true) await sayWhatFailed(failure, urlencoded);
    return { kind: 'noAnswer' };
  }
}

/** Gives a function that sends the question, and can be called again to repeat it. */
function senderOf({ path, fields = {}, urlencoded, chat, outlivesPage, ...sent }: Question) {
  /** Made only once, since the screen may have released its files before the question is repeated. */
  let body: ReturnType<typeof multipartBody> | undefined;
  return async (token: Record<string, string>): Promise<ApiReply> => {
    if (chat) return readChat(path, token, fields);
    if (urlencoded) return sendUrlencoded(path, token, fields, outlivesPage);
    return sendMultipart(path, token, await (body ??= multipartBody(fields)), sent);
  };
}

/** Reads what a reply holds. Throws for a success that lacks what was asked for. */
function contentOf<Data>(
  { reads, whole, brings, mayBeNone }: Question<Data>,
  reply: ApiReply,
): { data: Data; isNone: boolean } {
  const isNone = !!mayBeNone && Number(reply.status) === 404;
  // The data of a 404 is no record, and reads as an empty one.
  const content = isNone ? {} : reply.data;
  const given = whole ? reply : content;
  const data = reads ? (reads.read(given) ?? reads.empty) : given;
  const isRead = !reads || data !== undefined || 'empty' in reads;
  const isBrought = !brings || text.read(reply[brings]);
  if (isDone(reply) && !(isRead && isBrought)) throw new RequestFailure(true);
  return { data: data as Data, isNone };
}

/** For URL-encoded forms the text is the same whether or not the phone is offline. */
async function sayWhatFailed(failure: unknown, urlencoded = false) {
  const offline = !urlencoded && (await isConnected()) === false;
  if (offline) showToast(ConstantData.MESSAGE_NO_INTERNET);
  else showToast(failure instanceof RequestFailure ? failure.message : CHECK_CONNECTION);
}
