import { awakeDuring } from '@/platform/screen/awake';
import { isConnected } from '@/platform/system/network';

import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { type Shape, text } from '../records/shape';
import { ConstantData } from '../text/ConstantData';
import { ApiList } from './ApiList';
import {
  CHECK_CONNECTION,
  type FormFields,
  hasFiles,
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
/** In milliseconds. */
const EARLY = 5000;
const UNEXPLAINED = 'Something went wrong. Please try again.';

/** The request, and what its answer has to contain. */
interface Asked<Data> {
  path: string;
  fields?: FormFields;
  /** Reads the `data` of the reply. A successful reply without such data counts as no answer. */
  reads?: Shape<Data>;
  /** Passes the whole reply to `reads`, for paths that send some fields outside of `data`. */
  whole?: boolean;
  /** A field that a successful reply must have beside `data`, such as the token of a new login. */
  brings?:
    'access_token' | 'guest_access_token' | 'temp_access_Token' | 'verify_type' | 'ticket_id';
  /** The status 404 means an empty answer. */
  mayBeNone?: boolean;
}

/** How the request is sent. */
interface Sent extends Multipart {
  /**
   * Sends the fields as a URL-encoded form, as the server expects it for most of what is loaded. Otherwise they
   * are sent as a multipart form, which can also contain files.
   */
  urlencoded?: boolean;
  /** The token that is sent. By default, this is the member's. */
  token?: Token;
  /** Lets a browser finish sending a URL-encoded form, even if the page is closed meanwhile. */
  outlivesPage?: boolean;
  /** Sends a GET request to the chat server, with the fields as its query. */
  chat?: boolean;
  /**
   * Tries once more after a second if no answer came. With 'early', only if the connection was lost within a few
   * seconds, as after unlocking an iPhone. Otherwise, a member would wait twice as long for a page.
   */
  retry?: boolean | 'early';
}

/** What is done with the answer. */
interface Heard {
  /** Shows no toast if the request fails. With 'refusals', a toast still says if no answer came. */
  quiet?: boolean | 'refusals';
  /** Called when the answer comes. Return false to drop the answer, for example after closing the screen. */
  isWanted?: () => boolean;
  /**
   * The answer counts even after the end of the login, and can't end a login. The request is never repeated.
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

/** These paths answer with the status false when the login has ended, unlike others of their kind. */
const SAY_FALSE: string[] = [
  ApiList.GET_STORE_DASHBOARD,
  ApiList.STATUS_UPLOAD,
  ApiList.SUBMIT_QUIZ_QUESTIONS,
  ApiList.CREATE_MATRI_PROFILE,
  ApiList.ADD_MATRI_USER_HOBBIES,
];

/**
 * Whether the login has ended. The status 603 always means this. The status false means it for URL-encoded
 * forms, but is an ordinary refusal for multipart forms and in the shop.
 */
function isOver({ path, urlencoded, chat }: Question, { status }: ApiReply): boolean {
  if (status !== false) return Number(status) === 603;
  return SAY_FALSE.includes(path) || (urlencoded ? !path.startsWith('shop/') : chat === true);
}

/** Sends a request to the API server. If it fails, a toast has already said so when this resolves. */
export async function ask<Data = unknown>(question: Question<Data>): Promise<Answer<Data>> {
  const { path, urlencoded, token: kind = 'member', retry, quiet, outlivesLogin } = question;
  const isSameLogin = sameLogin();
  const isWanted = () => {
    if (!outlivesLogin && !isSameLogin()) return false;
    return question.isWanted?.() ?? true;
  };

  const begun = performance.now();
  const send = senderOf(question);
  const attempt = async () => {
    const token = tokenOf(kind);
    const reply = await send(headersOf(kind, token));
    return { token, reply, ...contentOf(question, reply) };
  };
  /** A request must not be repeated in the name of the next member. */
  const attemptAgain = async (failure: RequestFailure) => {
    const isTooLate = retry === 'early' && performance.now() - begun > EARLY;
    if (!retry || isTooLate || failure.answered || outlivesLogin) throw failure;
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    if (!isSameLogin()) throw failure;
    return attempt();
  };

  try {
    const { token, reply, data, isNone } = await attempt().catch(attemptAgain);
    // The end of a login matters to the whole app, even if the answer is no longer wanted.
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

/** Returns a function that sends the request. To repeat the request, call it again. */
function senderOf({ path, fields = {}, urlencoded, chat, outlivesPage, ...sent }: Question) {
  /** Created only once, because the screen may have released the files before the request is repeated. */
  let body: ReturnType<typeof multipartBody> | undefined;
  return async (token: Record<string, string>): Promise<ApiReply> => {
    if (chat) return readChat(path, token, fields);
    if (urlencoded) return sendUrlencoded(path, token, fields, outlivesPage);
    const send = async () =>
      sendMultipart(path, token, await (body ??= multipartBody(fields)), sent);
    return hasFiles(fields) ? awakeDuring(send) : send();
  };
}

/** Reads the content of a reply. Throws if a successful reply lacks what was requested. */
function contentOf<Data>(
  { reads, whole, brings, mayBeNone }: Question<Data>,
  reply: ApiReply,
): { data: Data; isNone: boolean } {
  const isNone = !!mayBeNone && Number(reply.status) === 404;
  // A reply with the status 404 contains no record, so an empty one is read.
  const content = isNone ? {} : reply.data;
  const given = whole ? reply : content;
  const data = reads ? (reads.read(given) ?? reads.empty) : given;
  const isRead = !reads || data !== undefined || 'empty' in reads;
  const isBrought = !brings || text.read(reply[brings]);
  if (isDone(reply) && !(isRead && isBrought)) throw new RequestFailure(true);
  return { data: data as Data, isNone };
}

/** Shows why a request has failed. For URL-encoded forms, the text is the same if the phone is offline. */
async function sayWhatFailed(failure: unknown, urlencoded = false) {
  const offline = !urlencoded && (await isConnected()) === false;
  if (offline) showToast(ConstantData.MESSAGE_NO_INTERNET);
  else showToast(failure instanceof RequestFailure ? failure.message : CHECK_CONNECTION);
}
