import busboy from 'busboy';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';

import { areas, reset } from './areas.ts';
import { type Call, FileReply, type GetHandler, type Reply, type Upload } from './frame.ts';
import { addRule, forgetRules, forgetSent, record, ruleFor, sentSoFar, wait } from './local.ts';
import { appToken } from './settings.ts';
import { keepUpload } from './uploads.ts';
import { servePage } from './web.ts';

const LARGEST_UPLOAD = 200 * 1024 * 1024;
const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, DELETE, OPTIONS',
  'Access-Control-Allow-Headers':
    'Accept, Content-Type, Token, appVersion, accesstoken, tempAccessToken, tokenid, notify',
  'Access-Control-Max-Age': '600',
};

async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString();
}

type Body = Pick<Call, 'lists' | 'files'>;

/** Reads a form, url-encoded or multipart. The app also sends a multipart header with no body. */
function readForm(request: IncomingMessage): Promise<Body> {
  const type = request.headers['content-type'] ?? '';
  if (!type.includes('form') || (type.includes('multipart') && !type.includes('boundary='))) {
    request.resume();
    return Promise.resolve({ lists: {}, files: [] });
  }
  return new Promise((resolve, reject) => {
    const lists: Record<string, string[]> = {};
    const files: Upload[] = [];
    const form = busboy({
      headers: request.headers,
      defParamCharset: 'utf8',
      limits: { fileSize: LARGEST_UPLOAD, fieldSize: 5 * 1024 * 1024 },
    });
    form.on('field', (name, value) => (lists[name] ??= []).push(value));
    form.on('file', (field, stream, { filename = 'file', mimeType }) => {
      const chunks: Buffer[] = [];
      stream.on('data', (chunk: Buffer) => chunks.push(chunk));
      stream.on('end', () => {
        const data = Buffer.concat(chunks);
        const path = keepUpload(filename, mimeType, data);
        files.push({ field, name: filename, type: mimeType, size: data.length, path });
      });
    });
    form.on('close', () => resolve({ lists, files }));
    form.on('error', reject);
    request.pipe(form);
  });
}

function send(response: ServerResponse, reply: unknown) {
  if (reply instanceof FileReply) {
    response.writeHead(200, { 'Content-Type': reply.type, ...CORS });
    return void response.end(reply.data);
  }
  response.writeHead(200, { 'Content-Type': 'application/json', ...CORS });
  response.end(JSON.stringify(reply));
}

const last = (values: string[]) => values[values.length - 1];

/** Who answers a GET path, if it is no page or file. */
function getHandler(path: string): GetHandler | undefined {
  const gets = areas.flatMap((area) => Object.entries(area.gets ?? {}));
  return gets.find(([own]) => (own.endsWith('/') ? path.startsWith(own) : path === own))?.[1];
}

async function answerGet(
  handler: GetHandler,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const headers = request.headers as Record<string, string>;
  const { searchParams } = new URL(request.url!, 'http://local');
  const fields = Object.fromEntries(searchParams);
  record({ path, headers, fields });
  const rule = ruleFor(path);
  if (rule?.delay) await wait(rule.delay);
  if (rule?.drop) return void response.destroy();
  const reply = rule?.reply ?? (await handler({ path, fields, lists: {}, files: [], headers }));
  send(response, reply);
}

async function answer(path: string, request: IncomingMessage, response: ServerResponse) {
  const headers = request.headers as Record<string, string>;
  const { lists, files } = await readForm(request);
  const fields = Object.fromEntries(Object.entries(lists).map(([name, all]) => [name, last(all)]));
  record({
    path,
    headers,
    fields: Object.fromEntries(
      Object.entries(lists).map(([name, all]) => [name, all.length > 1 ? all : all[0]]),
    ),
    files: files.map(({ field, name, type, size }) => ({ field, name, type, size })),
  });

  const rule = ruleFor(path);
  if (rule?.delay) await wait(rule.delay);
  if (rule?.drop) return void response.destroy();
  if (rule?.reply !== undefined) return send(response, rule.reply);

  const handler = areas.map(({ paths }) => paths?.[path]).find(Boolean);
  let reply: Reply;
  // The short-link service is a neighbour, not a part of the API.
  const isKnown = headers.token === appToken || path === 'shortLinks';
  if (!isKnown) reply = { status: 400, message: 'This app is not known here.' };
  else if (!handler) reply = { status: 400, message: 'This is not available yet.' };
  else reply = await handler({ path, fields, lists, files, headers });
  send(response, reply);
}

async function answerTools(path: string, request: IncomingMessage, response: ServerResponse) {
  if (!LOOPBACK.includes(request.socket.remoteAddress ?? '')) return void response.destroy();
  const action = `${request.method} ${path}`;
  if (action === 'DELETE _local/requests') forgetSent();
  else if (action === 'POST _local/rules') addRule(JSON.parse(await readText(request)));
  else if (action === 'DELETE _local/rules') forgetRules();
  else if (action === 'POST _local/reset') reset();
  else if (action !== 'GET _local/requests') return void response.writeHead(404, CORS).end();
  send(response, request.method === 'GET' ? sentSoFar() : {});
}

/** Answers requests to the API, and GET paths on the chat server's port too. */
export function answerRequest(request: IncomingMessage, response: ServerResponse) {
  const path = new URL(request.url ?? '/', 'http://local').pathname.slice(1);
  const get = request.method === 'GET' && getHandler(path);
  const work =
    request.method === 'OPTIONS'
      ? Promise.resolve(void response.writeHead(204, CORS).end())
      : path.startsWith('_local/')
        ? answerTools(path, request, response)
        : request.method === 'POST'
          ? answer(path, request, response)
          : get
            ? answerGet(get, path, request, response)
            : servePage(path, request, response);
  work.catch((error: unknown) => {
    console.error(`${request.method} /${path}:`, error);
    response.destroy();
  });
}

export const createHttpServer = () => createServer(answerRequest);
