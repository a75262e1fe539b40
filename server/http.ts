/*
 * Leads each request to an API handler, a control tool under `_local/` or the web pages, and sends
 * the result. `route` checks where the request comes from, sets the shared headers and picks the
 * branch. For handlers, `answer` then reads the form, adds the query, records the request and lets
 * a rule or the handler produce the reply for `send`. A handler's refusal still has HTTP status
 * 200, with its own `status` in the JSON, while codes such as 403 and 500 are set outside the
 * handlers.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';

import { isOurs, mayUseTools } from './access.ts';
import { gets, paths, reset } from './areas.ts';
import { readForm } from './forms.ts';
import { type Call, FileReply, type GetHandler, refused } from './frame.ts';
import {
  addRule,
  forgetRules,
  forgetSent,
  record,
  release,
  sentSoFar,
  underRules,
  untilHeld,
} from './local.ts';
import { appToken } from './settings.ts';
import { signals } from './signals.ts';
import { pass } from './times.ts';
import { servePage } from './web.ts';

const JSON_TYPE = { 'Content-Type': 'application/json' };

/**
 * A browser holds back a cross-origin request with a custom header that isn't listed here, so a
 * new header of the app must be added.
 */
const PREFLIGHT = {
  'Access-Control-Allow-Methods': 'GET, POST',
  'Access-Control-Allow-Headers':
    'Accept, Content-Type, Token, appVersion, accesstoken, tempAccessToken, tokenid, notify',
  'Access-Control-Max-Age': '600',
};

function send(response: ServerResponse, reply: unknown) {
  if (reply === undefined) {
    // No answer: the connection breaks. One byte is sent first, as Chromium would otherwise repeat the
    // request.
    response.writeHead(200, JSON_TYPE).write('{', () => response.destroy());
  } else if (reply instanceof FileReply) {
    response.writeHead(200, { 'Content-Type': reply.type }).end(reply.data);
  } else {
    response.writeHead(200, JSON_TYPE).end(JSON.stringify(reply));
  }
}

/** Finds the handler for a GET path. There is none for pages and files. */
function getHandler(path: string): GetHandler | undefined {
  // A folder wins over an exact path, and of two folders that fit, the one registered first wins.
  const folder = [...gets.keys()].find((own) => own.endsWith('/') && path.startsWith(own));
  return gets.get(folder ?? path);
}

/** Answers a POST to the API. */
const answerPost: GetHandler = (call) => {
  const handler = paths.get(call.path);
  // The short-link service isn't part of the API, and gets no app token.
  const isKnown = call.headers.token === appToken || call.path === 'shortLinks';
  if (!isKnown) return { status: 400, message: 'This app is not known here.' };
  return handler ? handler(call) : { status: 400, message: 'This is not available yet.' };
};

async function answer(
  handler: GetHandler,
  { path, query }: { path: string; query: URLSearchParams },
  request: IncomingMessage,
  response: ServerResponse,
) {
  // Node gives header names in lower case, so handlers must read `accesstoken`, for example, in
  // that spelling.
  const headers = request.headers as Record<string, string>;
  const form = await readForm(request);
  if ('fault' in form) return send(response, refused(form.fault));
  const { lists, files } = form;
  // The query only fills names that the form lacks. With `page=2` in the form and
  // `?page=3&id=7&id=8` in the address, `page` stays 2 and `id` gets both values. The record then
  // shows both, while `fields.id` is "8".
  for (const name of query.keys()) lists[name] ??= query.getAll(name);
  const entries = Object.entries(lists);
  // Recorded before the handler runs, so a request whose handler fails is included. A form with a
  // fault has already been refused above and is not.
  record({
    path,
    headers,
    fields: Object.fromEntries(entries.map(([name, all]) => [name, all.length > 1 ? all : all[0]])),
    files: files.map(({ field, name, type, size }) => ({ field, name, type, size })),
  });

  const fields = Object.fromEntries(entries.map(([name, all]) => [name, all.at(-1)!]));
  const call: Call = { path, fields, lists, files, headers };
  const reply = await underRules(path, (rule) => {
    if (rule?.text !== undefined) return new FileReply('text/html', rule.text);
    // The presence of `reply` counts, not its value: null is sent as JSON, and undefined makes
    // `send` break the connection. The handler doesn't run if a rule answers.
    return rule && 'reply' in rule ? rule.reply : handler(call);
  });
  send(response, reply);
}

/** The requests by which tests and developers control the server, by method and path. */
const tools: Record<string, ((body: string) => unknown) | undefined> = {
  'GET requests': () => new FileReply('application/json', sentSoFar()),
  'DELETE requests': forgetSent,
  'POST rules': (body) => addRule(JSON.parse(body)),
  'DELETE rules': forgetRules,
  'POST held': untilHeld,
  'POST release': release,
  'POST reset': reset,
  'POST pass': (body) => pass(Number(body)),
  'DELETE sockets': () => void signals.emit('cut'),
};

async function answerTools(path: string, request: IncomingMessage, response: ServerResponse) {
  const tool = tools[`${request.method} ${path.slice('_local/'.length)}`];
  // An unknown tool gives 404 to everyone, and a known one 403 to those who may not use it. The
  // body is read only after this check.
  if (!mayUseTools(request.headers, request.socket.remoteAddress) || !tool) {
    return void response.writeHead(tool ? 403 : 404).end();
  }
  // Some tools return nothing, and `send` would break the connection on undefined.
  send(response, (await tool(await text(request))) ?? {});
}

async function route(request: IncomingMessage, response: ServerResponse) {
  const { headers, method } = request;
  if (!isOurs(headers)) return void response.writeHead(403).end();
  if (headers.origin) response.setHeader('Access-Control-Allow-Origin', headers.origin);
  // The header above repeats the caller's origin, so a cache must not reuse a reply for another
  // origin.
  response.setHeader('Vary', 'Origin');
  response.setHeader('X-Content-Type-Options', 'nosniff');

  // "/api/getUserList?page=2" gives the path "api/getUserList" and the query "?page=2". Without a
  // question mark, the query is empty.
  const [address] = request.url!.split('?', 1);
  const path = address.slice(1);
  const asked = { path, query: new URLSearchParams(request.url!.slice(address.length)) };
  if (method === 'OPTIONS') return void response.writeHead(204, PREFLIGHT).end();
  // This must come before the check for POST, as some tools are called by POST too.
  if (path.startsWith('_local/')) return answerTools(path, request, response);
  if (method === 'POST') return answer(answerPost, asked, request, response);
  const handler = getHandler(path);
  return handler ? answer(handler, asked, request, response) : servePage(path, request, response);
}

/** Handles all requests, also those to the port of the chat server. */
export function answerRequest(request: IncomingMessage, response: ServerResponse) {
  // Without this, a rejected promise would go unhandled, which ends the process by Node's default.
  route(request, response).catch((error: unknown) => {
    console.error(`${request.method} ${request.url}:`, error);
    // Once the headers are out, the status can't change, so only a broken connection can show the
    // failure.
    if (response.headersSent) response.destroy();
    else response.writeHead(500).end();
  });
}

export const createHttpServer = () => createServer(answerRequest);
