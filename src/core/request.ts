import { appendFile, type FilePart } from '@/platform/files';
import { isConnected } from '@/platform/network';

import { ApiList } from './ApiList';
import { ConstantData } from './ConstantData';
import { removeGuestUser } from './data/GuestLoginActions';
import { ManageData } from './ManageData';
import type { ApiReply } from './reply';
import { ClearDataApiKeys, forThisLogin, isSignedIn } from './session';
import { storage } from './storage';
import { Store } from './store/Store';
import { showToast } from './toast';

const PATIENCE = 60_000;
const RETRY_AFTER = 1000;
const CHECK_CONNECTION = 'Please check your internet connection';
const UNEXPLAINED = 'Something went wrong. Please try again.';

type Value = string | number | boolean;
export type Fields = Record<string, Value>;

/** A list field's name ends in "[]", and the name goes out once for each element. */
export type FormFields = Record<string, Value | FilePart | (Value | FilePart)[] | undefined>;

/** The server gave no answer, or one that can't be read. */
class RequestFailure extends Error {
  constructor(readonly answered: boolean) {
    super(answered ? "Server isn't responding" : CHECK_CONNECTION);
  }
}

function readReply<Data>(text: string): ApiReply<Data> {
  try {
    const reply = JSON.parse(text);
    if (reply && typeof reply === 'object') return reply;
  } catch {
    // Falls through: an error page is no reply.
  }
  throw new RequestFailure(true);
}

export function post_params(record: Fields): string {
  return Object.entries(record)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** Asks any server for a reply in the API's form; nothing of the member goes along by itself. */
export async function sendForm<Data>(url: string, init: RequestInit): Promise<ApiReply<Data>> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  const text = await fetch(url, { ...init, signal: patience.signal })
    .then((response) => response.text())
    .catch(() => {
      throw new RequestFailure(false);
    })
    .finally(() => clearTimeout(timer));
  return readReply<Data>(text);
}

const formHeaders = (accesstoken: string | null) => ({
  'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8',
  Token: ManageData.MD5_CURRENT_APP_VERSION,
  appVersion: ManageData.CURRENT_APP_VERSION,
  ...(accesstoken !== null && { accesstoken }),
});

/**
 * Posts a form-encoded record and resolves with the reply, whatever its status. Without a token of the
 * caller's the member's goes along. A failure has shown its toast when this rejects.
 */
export function fetchurl<Data = unknown>(
  record: Fields,
  accesstoken: string | null,
  path: string,
): Promise<ApiReply<Data>> {
  const request = sendForm<Data>(ApiList.BASE_URL + path, {
    method: 'POST',
    headers: formHeaders(accesstoken ?? ManageData.LoginUserAccessToken),
    body: post_params(record),
  });
  return forThisLogin(request).catch((failure: RequestFailure) => {
    showToast(failure.message);
    console.log(`No reply from ${path}: ${failure.message}`);
    throw failure;
  });
}

/** Reads one of the chat server's plain pages. */
export function fetchwiturl<Data = unknown>(url: string, accesstoken: string) {
  return forThisLogin(sendForm<Data>(url, { headers: formHeaders(accesstoken) }));
}

/** Asks whether this version may run. It belongs to no login and carries no access token. */
export function askVersion<Data>(record: Fields) {
  return sendForm<Data>(ApiList.BASE_URL + ApiList.GET_APP_VERSION, {
    method: 'POST',
    headers: formHeaders(null),
    body: post_params(record),
  });
}

export interface Submission {
  path: string;
  fields?: FormFields;
  /** Whose token goes along: the member's unless told otherwise. */
  token?: 'member' | 'guest' | 'temporary' | 'none';
  /** One more try after a second when no answer came, unless the login has ended meanwhile. */
  retry?: boolean;
  /** No toast for a refusal or a missing answer, or for refusals only. */
  quiet?: boolean | 'refusals';
  /** The reply's field without which a success is none, such as the token of a new login. */
  brings?: 'access_token' | 'guest_access_token' | 'temp_access_Token' | 'verify_type';
  /** Sent once; the answer counts also when the login has ended meanwhile, and can't end one itself. */
  outlivesLogin?: boolean;
}

export type Outcome<Data = unknown> =
  | { kind: 'done'; reply: ApiReply<Data> }
  | { kind: 'refused'; reply: ApiReply<Data> }
  | { kind: 'loginOver'; reply: ApiReply<Data> }
  | { kind: 'noAnswer' };

async function tokenHeader(token: Submission['token']): Promise<Record<string, string>> {
  switch (token) {
    case 'none':
      return {};
    case 'guest':
      return { accesstoken: Store.getState().guestLoginReducer.guestLoginInfo ?? '' };
    case 'temporary':
      return { tempAccessToken: (await storage.read('temp_access_Token').catch(() => null)) ?? '' };
    default:
      return { accesstoken: ManageData.LoginUserAccessToken };
  }
}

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
function postMultipart(url: string, headers: Record<string, string>, body: FormData | null) {
  return new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const keepWaiting = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), PATIENCE);
    };
    request.open('POST', url);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    // With a body, the platform writes this header itself: only it knows the boundary.
    if (!body) request.setRequestHeader('Content-Type', 'multipart/form-data');
    request.upload?.addEventListener('progress', keepWaiting);
    request.onload = () => resolve(request.responseText);
    // The end comes after an answer too, and then changes nothing.
    request.onloadend = () => {
      clearTimeout(timer);
      reject(new RequestFailure(false));
    };
    keepWaiting();
    request.send(body);
  });
}

const isDone = ({ status }: ApiReply) => Number(status) === 200 || Number(status) === 1;

async function attempt<Data>(submission: Submission): Promise<ApiReply<Data>> {
  const { path, fields = {}, token, brings } = submission;
  const headers = {
    Accept: 'application/json',
    Token: ManageData.MD5_CURRENT_APP_VERSION,
    appversion: ManageData.CURRENT_APP_VERSION,
    ...(await tokenHeader(token)),
  };
  const body = await multipartBody(fields);
  const reply = readReply<Data>(await postMultipart(ApiList.BASE_URL + path, headers, body));
  if (reply.status === undefined || (brings && isDone(reply) && !reply[brings])) {
    throw new RequestFailure(true);
  }
  // A list of faults can't be shown as a text.
  if (typeof reply.message !== 'string') delete reply.message;
  return reply;
}

/** What one member sent is never sent again in the name of the next. */
async function attemptTwice<Data>(submission: Submission): Promise<ApiReply<Data>> {
  try {
    return await forThisLogin(attempt<Data>(submission));
  } catch (failure) {
    const unanswered = failure instanceof RequestFailure && !failure.answered;
    if (!submission.retry || !unanswered) throw failure;
    await forThisLogin(new Promise((resolve) => setTimeout(resolve, RETRY_AFTER)));
    return forThisLogin(attempt<Data>(submission));
  }
}

/**
 * Submits a multipart form. What went wrong has been said, and an ended login has led to Login, when
 * the outcome arrives; the caller only goes on where it is done.
 */
export async function submitForm<Data = unknown>(submission: Submission): Promise<Outcome<Data>> {
  const { token, quiet = false, outlivesLogin = false } = submission;
  try {
    const reply = await (outlivesLogin ? attempt<Data> : attemptTwice<Data>)(submission);
    if (isDone(reply)) return { kind: 'done', reply };
    // A temporary token that has run out says nothing about the login of a member.
    if (Number(reply.status) === 603 && !(token === 'temporary' && isSignedIn())) {
      if (token === 'guest') removeGuestUser();
      if (!outlivesLogin) void ClearDataApiKeys();
      return { kind: 'loginOver', reply };
    }
    reply.message ??= UNEXPLAINED;
    if (!quiet) showToast(reply.message);
    return { kind: 'refused', reply };
  } catch (failure) {
    if (quiet !== true) await sayWhatFailed(failure);
    return { kind: 'noAnswer' };
  }
}

async function sayWhatFailed(failure: unknown) {
  const offline = (await isConnected().catch(() => null)) === false;
  if (offline) showToast(ConstantData.MESSAGE_NO_INTERNET);
  else showToast(failure instanceof RequestFailure ? failure.message : CHECK_CONNECTION);
}
