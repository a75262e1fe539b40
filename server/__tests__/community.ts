/*
 * Starts the HTTP server and the chat server inside the test process and gives the tests ways to
 * talk to them through forms, GET requests and sockets. Importing this module is enough to
 * register the hooks: both servers listen before the first test, the data is reset before each
 * test, and everything is closed at the end. The addresses can't be read before the servers
 * listen, so tests ask for them inside their own bodies.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { after, before, beforeEach } from 'node:test';
import { io, type Socket } from 'socket.io-client';

import { reset } from '../areas.ts';
import { createHttpServer } from '../http.ts';
import { sampleNamed } from '../members.ts';
import { appToken } from '../settings.ts';
import { createSocketServer } from '../socket.ts';
import { issueToken } from '../tokens.ts';

const http = createHttpServer();
const chat = createSocketServer();
const sockets: Socket[] = [];

const rootOf = (server: typeof http) =>
  `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;

export const root = () => rootOf(http);

before(async () => {
  // Port 0 lets the system pick a free port, so test files that run in parallel don't collide.
  http.listen(0, '127.0.0.1');
  chat.http.listen(0, '127.0.0.1');
  await Promise.all([once(http, 'listening'), once(chat.http, 'listening')]);
});
beforeEach(reset);
after(async () => {
  // An open socket would keep the process alive after the last test.
  sockets.forEach((socket) => socket.disconnect());
  http.close();
  await chat.io.close();
});

/** Waits for the next event with this name. */
export const heard = (socket: Socket, event: string) =>
  new Promise((resolve) => socket.once(event, resolve));

export type Fields = Record<string, string | number | Blob | Blob[]>;

/** Sends a form, with or without files, and reads the answer. */
export async function send(
  path: string,
  fields: Fields = {},
  headers: Record<string, string> = {},
) {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    // A list becomes several parts with the same name, and a single value is handled as a list of
    // one. Numbers are sent as text.
    for (const one of [value].flat()) body.append(name, one instanceof Blob ? one : `${one}`);
  }
  // No content type is set here, because `fetch` has to add the one with the boundary of this
  // form.
  const answer = await fetch(root() + path, {
    method: 'POST',
    headers: { token: appToken, ...headers },
    body,
  });
  // The `status` that tests compare is a field of this JSON. The HTTP status isn't looked at.
  return answer.json();
}

/** Signs in a sample member, and returns functions that send requests as the app does. */
export function signIn(name: string) {
  const { id } = sampleNamed(name);
  const headers = { token: appToken, accesstoken: issueToken('member', id) };

  const post = async <Data>(path: string, fields?: Fields) =>
    (await send(`api/${path}`, fields, headers)) as {
      status: number;
      message: string;
      data: Data;
    };

  /** Sends a GET request to the chat server. */
  async function get<Data>(path: string) {
    const answer = await fetch(rootOf(chat.http) + path, { headers });
    return (await answer.json()) as { status: number; data: Data };
  }

  async function connect() {
    // Without `forceNew`, the client could share one connection between sockets to the same
    // address, and a second member would then travel with the headers of the first.
    const socket = io(rootOf(chat.http), {
      extraHeaders: headers,
      transports: ['websocket'],
      forceNew: true,
    });
    // Stored before the wait, so that the socket is closed at the end even if it never connects.
    sockets.push(socket);
    await heard(socket, 'connect');
    return socket;
  }

  return { id, headers, post, get, connect };
}
