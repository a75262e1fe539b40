import { appendFile, type FilePart } from '@/platform/files/files';
import { unkept } from '@/platform/system/network';

import type { ApiReply } from '../records/reply';
import { ApiList } from './ApiList';
import { ManageData } from './ManageData';

/** A request fails if nothing happens for this time, in milliseconds. */
const PATIENCE = 60_000;

export const CHECK_CONNECTION = 'Please check your internet connection';

/** There was no answer or, if `answered` is true, one that can't be read. */
export class RequestFailure extends Error {
  readonly answered: boolean;

  constructor(answered: boolean) {
    super(answered ? "Server isn't responding" : CHECK_CONNECTION);
    this.answered = answered;
  }
}

type Value = string | number | boolean;

/** The name of a list ends with "[]", and is sent once for each element. */
export type FormFields = Record<string, Value | FilePart | (Value | FilePart)[] | undefined>;

/** Sending a form with files can take long. */
export const hasFiles = (fields: FormFields) =>
  Object.values(fields)
    .flat()
    .some((value) => typeof value === 'object');

type Headers = Record<string, string>;

/** Sends fields without files. With `keepalive`, a browser finishes this even if the page is closed. */
export const sendUrlencoded = (
  path: string,
  token: Headers,
  fields: FormFields,
  keepalive?: boolean,
): Promise<ApiReply> =>
  sendForm(ApiList.BASE_URL + path, {
    method: 'POST',
    headers: urlencodedHeaders(token),
    body: post_params(fields),
    keepalive,
  });

/** Asks whether this version of the app can still be used. No access token is sent. */
export const askVersion = (fields: FormFields) =>
  sendUrlencoded(ApiList.GET_APP_VERSION, {}, fields);

/** Sends a GET request to the chat server, with the fields as its query. */
export const readChat = (path: string, token: Headers, fields: FormFields): Promise<ApiReply> =>
  sendForm(`${ApiList.SOCKETURL}/${path}?${post_params(fields)}`, {
    headers: urlencodedHeaders(token),
  });

const urlencodedHeaders = (token: Headers) => ({
  'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8',
  Token: ManageData.MD5_CURRENT_APP_VERSION,
  appVersion: ManageData.CURRENT_APP_VERSION,
  ...token,
});

export function post_params(record: FormFields): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** Sends a request to any server that replies in the format of the API. Adds no tokens. */
export const sendForm = async (url: string, init: RequestInit) =>
  readReply(await fetchText(url, init));

/** Loads JSON from any server. */
export const fetchJson = async (url: string) => readJson(await fetchText(url));

/** Follows the redirects of an address, and resolves to the one where they end. */
export const findTarget = (url: string) => fetchFrom(url, {}, (response) => response.url);

const fetchText = (url: string, init?: RequestInit) =>
  fetchFrom(url, init, (response) => response.text());

async function fetchFrom(
  url: string,
  init: RequestInit | undefined,
  read: (response: Response) => string | Promise<string>,
): Promise<string> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  return fetch(url, { ...unkept, ...init, signal: patience.signal })
    .then(read)
    .catch(() => {
      throw new RequestFailure(false);
    })
    .finally(() => clearTimeout(timer));
}

function readReply(text: string, mayLackStatus = false): ApiReply {
  const reply = readJson(text) as ApiReply | null;
  if (!reply || (reply.status === undefined && !mayLackStatus)) throw new RequestFailure(true);
  // The message can also be a list, which can't be shown.
  if (typeof reply.message !== 'string') delete reply.message;
  return reply;
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // The text may be an error page.
    throw new RequestFailure(true);
  }
}

/** Creates a form from fields, which can contain files. Null if there are no fields. */
export async function multipartBody(fields: FormFields): Promise<FormData | null> {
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

export interface Multipart {
  /** Called with the progress of an upload, from 0 to 1. */
  onProgress?: (done: number) => void;
  /** Also accepts a reply without a status. */
  mayLackStatus?: boolean;
}

/** The server expects no `Content-Type` for these paths if there are no fields. */
const UNTYPED: string[] = [
  ApiList.WATCH_OTT,
  ApiList.GETDASHBOARDTALENT,
  ApiList.TALENTSTARS,
  ApiList.GETNGOS,
  ApiList.GETMYNGOS,
  ApiList.GETNGOALL_SEARCH,
  ApiList.GETNGOTYPE,
  ApiList.GETNGOSPAYMENTHISTORY,
];

/** Uses XMLHttpRequest, since fetch neither streams a phone's files nor reports progress. */
export async function sendMultipart(
  path: string,
  token: Headers,
  body: FormData | null,
  { onProgress, mayLackStatus }: Multipart,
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
    // If there is a body, the platform sets this header itself, because only it knows the boundary.
    if (!body && !UNTYPED.includes(path)) {
      request.setRequestHeader('Content-Type', 'multipart/form-data');
    }
    request.upload?.addEventListener('progress', ({ loaded, total }) => {
      keepWaiting();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.onload = () => resolve(request.responseText);
    // This is also called after an answer. Rejecting has no effect then.
    request.onloadend = () => {
      clearTimeout(timer);
      reject(new RequestFailure(false));
    };
    keepWaiting();
    request.send(body);
  });
  return readReply(text, mayLackStatus);
}
