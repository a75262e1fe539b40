import type { Socket } from 'socket.io-client';

import { onForeground } from '@/platform/foreground';
import { onConnected } from '@/platform/network';

import { change } from '../store/Store';
import { ApiList } from './ApiList';
import { ManageData } from './ManageData';

/** All in milliseconds. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 15_000;
const PATIENCE = 10_000;

/** The socket of the present login, also while it is connecting. */
let owned: Socket | null = null;
/** Grows whenever a socket is opened or closed: an older one that is still being made is then given up. */
let opening = 0;
/** How many attempts to connect have failed since the last connection. */
let failures = 0;
/** What connects again, and when it will do so. */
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

/** The pauses grow, and are partly random, so that not all phones return to a restarted server at once. */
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

/** Connects at once, for somebody who returns to the app or regains the network. */
export function comeBack() {
  failures = 0;
  tryNow();
  tell('back');
}
onForeground((inFront) => inFront && comeBack());
onConnected(comeBack).catch(() => undefined);

/**
 * Opens the socket for chat, presence, stories and comments, in the name of the member who is signed in.
 * After any failure it connects again by itself, until the login ends.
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
    // The library itself gives up after a refusal.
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
    // Whoever has sent these events sends them again if they are still needed.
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

/** Whether a login has its socket, also while that is connecting. */
export const hasSocket = () => owned !== null;

export const isOnline = () => owned?.connected ?? false;

/**
 * Hears an event of the chat server, whichever socket brings it, until the returned function is called.
 * There are also "connect", "disconnect", "refused" when the server doesn't accept this login, and "back"
 * when what has failed without a connection is worth another try.
 */
export function onSocket(event: string, listener: Listener) {
  const others = listeners.get(event) ?? new Set();
  listeners.set(event, others.add(listener));
  return () => void others.delete(listener);
}

/** Sends an event if there is a connection, and says whether it did. */
export function emitNow(event: string, data: unknown): boolean {
  if (!owned?.connected) return false;
  owned.emit(event, data);
  return true;
}

/** Reads the answer out of each of these events; undefined where the event belongs to another question. */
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
 * Sends an event and waits for the first of its answers, unless the connection breaks or it takes too long.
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
