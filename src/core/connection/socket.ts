import type { Socket } from 'socket.io-client';

import { onForeground } from '@/platform/system/foreground';
import { onConnected } from '@/platform/system/network';

import { change } from '../store/Store';
import { ApiList } from './ApiList';
import { ManageData } from './ManageData';

// All times are in milliseconds.
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 15_000;
const PATIENCE = 10_000;

/** The socket of the current login, even if it isn't connected yet. */
let owned: Socket | null = null;
/** Grows whenever a socket is opened or closed. An older one that is still being created is then dropped. */
let opening = 0;
/** How many attempts to connect have failed since the last connection. */
let failures = 0;
/** The next attempt to connect, and its timer. */
let due: (() => void) | undefined;
let nextTry: ReturnType<typeof setTimeout> | undefined;

type Listener = (payload: unknown) => void;
const listeners = new Map<string, Set<Listener>>();

const tell = (event: string, payload?: unknown) =>
  [...(listeners.get(event) ?? [])].forEach((listener) => listener(payload));

function share(socket: Socket | null) {
  ManageData.Socket = socket;
  change('SOCKET_CONNECTION_STATE_CHANGE', socket);
}

/** Connects after a pause. The pauses grow, and are partly random, to protect a server that has restarted. */
function tryLater(attempt: () => void) {
  const pause = Math.min(FIRST_PAUSE * 2 ** failures, LONGEST_PAUSE);
  failures += 1;
  clearTimeout(nextTry);
  due = attempt;
  nextTry = setTimeout(tryNow, pause * (0.5 + Math.random() / 2));
}

function tryNow() {
  clearTimeout(nextTry);
  const attempt = due;
  due = undefined;
  attempt?.();
}

/** Connects at once, when the member returns to the app or the device is online again. */
export function comeBack() {
  failures = 0;
  tryNow();
  tell('back');
}
onForeground((inFront) => inFront && comeBack());
onConnected(comeBack).catch(() => undefined);

/**
 * Opens the socket of the signed-in member, for chats, stories and comments. After a failure it connects
 * again by itself, until the login ends.
 */
export async function openSocket() {
  closeSocket();
  await connect();
}

async function connect() {
  const turn = opening;
  const client = await import('socket.io-client').catch(() => null);
  if (turn !== opening) return;
  if (!client) return tryLater(() => void connect());

  const socket = client.io(ApiList.SOCKETURL, {
    // The app connects again itself, because the library doesn't after a refusal.
    reconnection: false,
    extraHeaders: {
      token: ManageData.MD5_CURRENT_APP_VERSION,
      accesstoken: ManageData.LoginUserAccessToken,
      notify: '2',
    },
  });
  const connectLater = () => tryLater(() => socket.connect());
  owned = socket;
  socket.onAny(tell);
  socket.on('connect', () => {
    failures = 0;
    share(socket);
    tell('connect');
    tell('back');
  });
  socket.on('disconnect', () => {
    // The code that has sent these events sends them again if they are still needed.
    socket.sendBuffer = [];
    connectLater();
    share(socket);
    tell('disconnect');
  });
  socket.on('connect_error', () => {
    const isRefused = !socket.active;
    connectLater();
    change('SOCKET_CONNECTION_STATE_CHANGE', null);
    if (isRefused) tell('refused');
  });
}

/** Closes the socket for good. */
export function closeSocket() {
  opening += 1;
  failures = 0;
  clearTimeout(nextTry);
  due = undefined;
  const socket = owned;
  owned = null;
  if (socket) {
    socket.off();
    socket.offAny();
    socket.disconnect();
  }
  share(null);
  if (socket) tell('disconnect');
}

/** Whether there is a socket, even if it isn't connected yet. */
export const hasSocket = () => owned !== null;

export const isOnline = () => owned?.connected ?? false;

/**
 * Calls the listener at each such event of the chat server, until the returned function is called. Later
 * sockets are included. There are also the events "connect", "disconnect", "refused" if the server doesn't
 * accept the login, and "back" if requests that have failed without a connection can be tried again.
 */
export function onSocket(event: string, listener: Listener) {
  const others = listeners.get(event) ?? new Set();
  listeners.set(event, others.add(listener));
  return () => void others.delete(listener);
}

/** Sends an event. Returns false if there is no connection, and the event isn't sent. */
export function emitNow(event: string, data: unknown): boolean {
  if (!owned?.connected) return false;
  owned.emit(event, data);
  return true;
}

/** For each event that can be the answer, its reader. It returns undefined if the event isn't the answer. */
type Answers = Record<string, (payload: unknown) => unknown>;

type SocketAnswer<Wanted extends Answers> =
  | {
      [Event in keyof Wanted]: {
        kind: Event;
        data: Exclude<ReturnType<Wanted[Event]>, undefined>;
      };
    }[keyof Wanted]
  /** "dropped": the login has ended. */
  | { kind: 'noAnswer' | 'dropped' };

/**
 * Sends an event, and resolves to the first of the possible answers. Without one, it fails after some time,
 * or as soon as the connection is lost.
 */
export function askSocket<Wanted extends Answers>(
  event: string,
  data: unknown,
  answers: Wanted,
  patience = PATIENCE,
): Promise<SocketAnswer<Wanted>> {
  return new Promise((resolve) => {
    const end = (kind: string, said?: unknown) => {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
      resolve((said === undefined ? { kind } : { kind, data: said }) as SocketAnswer<Wanted>);
    };
    const timer = setTimeout(() => end('noAnswer'), patience);
    const stops = Object.entries(answers).map(([kind, read]) =>
      onSocket(kind, (payload) => {
        const said = read(payload);
        if (said !== undefined) end(kind, said);
      }),
    );
    stops.push(onSocket('disconnect', () => end(owned ? 'noAnswer' : 'dropped')));
    if (!emitNow(event, data)) end('noAnswer');
  });
}
