import { appendFile, type FilePart } from '@/platform/files';
import { isConnected, unkept } from '@/platform/network';

import { showToast } from '../device/toast';
import type { ApiReply } from '../records/reply';
import { type Shape, text as textShape } from '../records/shape';
import { Store } from '../store/Store';
import { ConstantData } from '../text/ConstantData';
import { ApiList } from './ApiList';
import { removeGuestUser } from './GuestLoginActions';
import { ManageData } from './ManageData';
import { endLogin, isSignedIn, sameLogin } from './session';

const PATIENCE = 60_000;
const RETRY_AFTER = 1000;
const CHECK_CONNECTION = 'Please check your internet connection';
const UNEXPLAINED = 'Something went wrong. Please try again.';

type Value = string | number | boolean;

/** A list field's name ends in "[]", and the name goes out once for each element. */
export type FormFields = Record<string, Value | FilePart | (Value | FilePart)[] | undefined>;

export interface Question<Data = unknown> {
  path: string;
  fields?: FormFields;
  /** What the reply's `data` is read as. A success without it counts as no answer. */
  reads?: Shape<Data>;
  /** It is the whole reply that is read so: some paths answer beside their `data`. */
  whole?: boolean;
  /** Whose token goes along: the member's unless told otherwise. A screen may hold a temporary one itself. */
  token?: 'member' | 'guest' | 'temporary' | 'none' | { temporary: string };
  /** Sent as a plain form, as whatever loads data is. It holds no files, and its refusals aren't said. */
  plain?: boolean;
  /** A path of the chat server, which is read with its fields as a query. */
  chat?: boolean;
  /** A 404 says that there is none, which is an answer too. */
  mayBeNone?: boolean;
  /** One more try after a second when no answer came. */
  retry?: boolean;
  /** No toast for a refusal or a missing answer, or for refusals only. */
  quiet?: boolean | 'refusals';
  /** The reply's field without which a success is none, such as the token of a new login. */
  brings?:
    'access_token' | 'guest_access_token' | 'temp_access_Token' | 'verify_type' | 'ticket_id';
  /** Sent once; the answer counts also when the login has ended meanwhile, and can't end one itself. */
  outlivesLogin?: boolean;
  /** Of a plain form: sent to the end also when the browser's page is closed meanwhile. */
  outlivesPage?: boolean;
  /** Hears how much of an upload is done, from 0 to 1. */
  onProgress?: (done: number) => void;
  /** Asked when the answer comes, such as whether the screen is still open. Unwanted, it is dropped. */
  isWanted?: () => boolean;
}

export type Answer<Data = unknown> =
  | { kind: 'done'; data: Data; reply: ApiReply }
  | { kind: 'refused'; reply: ApiReply }
  | { kind: 'loginOver'; reply: ApiReply }
  | { kind: 'noAnswer' }
  /** Nobody waits for it any more: the login has changed, or the screen is closed. */
  | { kind: 'dropped' };

export const DROPPED: Answer<never> = { kind: 'dropped' };

/** The server gave no answer, or one that can't be read. */
class RequestFailure extends Error {
  readonly answered: boolean;

  constructor(answered: boolean) {
    super(answered ? "Server isn't responding" : CHECK_CONNECTION);
    this.answered = answered;
  }
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // An error page, for one.
    throw new RequestFailure(true);
  }
}

function readReply(text: string): ApiReply {
  const reply = readJson(text) as ApiReply | null;
  if (reply?.status === undefined) throw new RequestFailure(true);
  // A list of faults can't be shown as a text.
  if (typeof reply.message !== 'string') delete reply.message;
  return reply;
}

export function post_params(record: FormFields): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

async function fetchText(url: string, init?: RequestInit): Promise<string> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  return fetch(url, { ...unkept, ...init, signal: patience.signal })
    .then((response) => response.text())
    .catch(() => {
      throw new RequestFailure(false);
    })
    .finally(() => clearTimeout(timer));
}

/** Asks any server for a reply in the API's form; nothing of the member goes along by itself. */
export const sendForm = async (url: string, init: RequestInit) =>
  readReply(await fetchText(url, init));

/** Reads JSON of any form from any server. */
export const fetchJson = async (url: string) => readJson(await fetchText(url));

const plainHeaders = (token: Record<string, string>) => ({
  'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8',
  Token: ManageData.MD5_CURRENT_APP_VERSION,
  appVersion: ManageData.CURRENT_APP_VERSION,
  ...token,
});

const sendPlain = (
  path: string,
  token: Record<string, string>,
  fields: FormFields,
  keepalive?: boolean,
) =>
  sendForm(ApiList.BASE_URL + path, {
    method: 'POST',
    headers: plainHeaders(token),
    body: post_params(fields),
    keepalive,
  });

const readChat = (path: string, token: Record<string, string>, fields: FormFields) =>
  sendForm(`${ApiList.SOCKETURL}/${path}?${post_params(fields)}`, { headers: plainHeaders(token) });

/** Asks whether this version may run. It belongs to no login and carries no access token. */
export const askVersion = (fields: FormFields) => sendPlain(ApiList.GET_APP_VERSION, {}, fields);

async function multipartBody(fields: FormFields): Promise<FormData | null> {
  const entries = Object.entries(fields).flatMap(([name, value = []]) =>
    (Array.isArray(value) ? value : [value]).map((element) => [name, element] as const),
  );
  if (entries.length === 0) return null;
  const form = new FormData();
  for (const [name, value] of entries) {
    if (typeof value === 'object') await appendFile(form, name, value);
    else form.append(name, String(value));
  }
  return form;
}

/** XMLHttpRequest streams a phone's files and tells how far an upload has come; fetch does neither. */
async function sendMultipart(
  path: string,
  token: Record<string, string>,
  body: FormData | null,
  onProgress?: Question['onProgress'],
): Promise<ApiReply> {
  const text = await new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const keepWaiting = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), PATIENCE);
    };
    const headers = {
      Accept: 'application/json',
      Token: ManageData.MD5_CURRENT_APP_VERSION,
      appversion: ManageData.CURRENT_APP_VERSION,
      ...token,
    };
    request.open('POST', ApiList.BASE_URL + path);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    // With a body, the platform writes this header itself: only it knows the boundary.
    if (!body) request.setRequestHeader('Content-Type', 'multipart/form-data');
    request.upload?.addEventListener('progress', ({ loaded, total }) => {
      keepWaiting();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.onload = () => resolve(request.responseText);
    // The end comes after an answer too, and then changes nothing.
    request.onloadend = () => {
      clearTimeout(timer);
      reject(new RequestFailure(false));
    };
    keepWaiting();
    request.send(body);
  });
  return readReply(text);
}

type Token = NonNullable<Question['token']>;

const isTemporary = (kind: Token) => kind === 'temporary' || typeof kind === 'object';

/** The token of a member, a guest or a newcomer; "" where there is none. */
export function tokenOf(kind: Token): string {
  if (typeof kind === 'object') return kind.temporary;
  if (kind === 'member') return ManageData.LoginUserAccessToken;
  if (kind === 'guest') return Store.getState().guestLoginReducer.guestLoginInfo ?? '';
  return kind === 'temporary' ? ManageData.TemporaryToken : '';
}

const headersOf = (kind: Token, token: string): Record<string, string> =>
  kind === 'none' ? {} : { [isTemporary(kind) ? 'tempAccessToken' : 'accesstoken']: token };

/**
 * The server no longer knows a token: that one is given up, and no other. Only where it was what kept
 * the member or the newcomer going, the app returns to Login.
 */
function giveUp(kind: Token, token: string, { message }: ApiReply) {
  if (kind === 'guest') return removeGuestUser(token);
  // Another phone may have ended it, in the middle of something here.
  showToast(message);
  void endLogin();
}

const isDone = ({ status }: ApiReply) => Number(status) === 200 || Number(status) === 1;
const isOver = ({ status }: ApiReply) => Number(status) === 603 || status === false;

/** Sends a question to the API server. What went wrong has been said when the answer arrives. */
export async function ask<Data = unknown>(question: Question<Data>): Promise<Answer<Data>> {
  const { path, fields = {}, reads, token: kind = 'member', plain, chat, retry, brings } = question;
  const { whole, quiet = plain ? 'refusals' : false, outlivesLogin, onProgress } = question;
  const isSameLogin = sameLogin();
  const isWanted = () =>
    (outlivesLogin || isSameLogin()) && (!question.isWanted || question.isWanted());
  let token = '';
  /** Put together once: the screen may have let go of its files by the time they have to be sent again. */
  let body: ReturnType<typeof multipartBody> | undefined;

  const attempt = async () => {
    token = tokenOf(kind);
    const headers = headersOf(kind, token);
    const reply = await (chat
      ? readChat(path, headers, fields)
      : plain
        ? sendPlain(path, headers, fields, question.outlivesPage)
        : sendMultipart(path, headers, await (body ??= multipartBody(fields)), onProgress));
    const isNone = question.mayBeNone && Number(reply.status) === 404;
    // What it says instead of data is no record; an empty one stands for what isn't there.
    const given = whole ? reply : isNone ? {} : reply.data;
    const data = reads ? (reads.read(given) ?? reads.empty) : (given as Data);
    const isWhole =
      (!reads || data !== undefined || 'empty' in reads) &&
      (!brings || textShape.read(reply[brings]));
    if (isDone(reply) && !isWhole) throw new RequestFailure(true);
    return { reply, data: data as Data, isNone };
  };

  /** What was asked in one login is never asked again in the name of the next. */
  const attemptAgain = async (failure: RequestFailure) => {
    if (!retry || failure.answered || outlivesLogin) throw failure;
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    if (!isSameLogin()) throw failure;
    return attempt();
  };

  try {
    const { reply, data, isNone } = await attempt().catch(attemptAgain);
    // A temporary token that has run out says nothing about the login of a member.
    const isHeld = token !== '' && !(isTemporary(kind) && isSignedIn());
    // An ended login is news for the whole app, whoever has asked.
    if (isOver(reply) && isHeld && isSameLogin() && !outlivesLogin) {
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

async function sayWhatFailed(failure: unknown, asksPhone: boolean) {
  const offline = asksPhone && (await isConnected().catch(() => null)) === false;
  if (offline) showToast(ConstantData.MESSAGE_NO_INTERNET);
  else showToast(failure instanceof RequestFailure ? failure.message : CHECK_CONNECTION);
}
