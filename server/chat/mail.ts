import type { Socket } from 'socket.io';

import { signals } from '../signals.ts';
import { untilReset } from '../table.ts';
import { loginsOf } from '../tokens.ts';
import type { Message } from './conversations.ts';

/** Which connection has said to have stored a message, and when. */
interface Receipt {
  by: Socket;
  at: number;
}

/** What each login has still to get, by its token, the oldest first. */
const boxes = untilReset(new Map<string, Map<Message, Receipt | null>>());
signals.on('tokenEnd', (token) => void boxes.delete(token));

/** The tabs of a browser share a login, and come back one after another. */
const OTHER_TABS_COME = 60_000;

function boxOf(token: string) {
  const box = boxes.get(token) ?? new Map<Message, Receipt | null>();
  boxes.set(token, box);
  for (const [message, receipt] of box) {
    if (receipt && Date.now() - receipt.at > OTHER_TABS_COME) box.delete(message);
  }
  return box;
}

interface Connection {
  /** What went out over it. */
  given: Set<Message>;
  /** The answers that the app hasn't yet said to have stored. */
  batches: Message[][];
}

const connections = new WeakMap<Socket, Connection>();

function connectionOf(socket: Socket): Connection {
  const connection = connections.get(socket) ?? { given: new Set(), batches: [] };
  connections.set(socket, connection);
  return connection;
}

const boxAt = ({ data }: Socket) => boxOf(data.accesstoken);

/**
 * Hands a message to every login of both members but the one that sent it. Where older ones still wait
 * to be fetched, it waits behind them.
 */
export function post(message: Message, from: Socket) {
  const { sender_id, receiver_id } = message;
  for (const token of [sender_id, receiver_id].flatMap(loginsOf)) boxOf(token).set(message, null);

  for (const socket of from.nsp.sockets.values()) {
    const box = boxAt(socket);
    const { given } = connectionOf(socket);
    const isNext = [...box].every(
      ([other, receipt]) => other === message || receipt?.by === socket || given.has(other),
    );
    if (!box.has(message) || !isNext) continue;
    given.add(message);
    if (socket !== from) socket.emit('messageAdded', messageRecord(message));
  }
}

/** A message as it arrives while its receiver is there. */
export const messageRecord = ({ deletedFor: _deletedFor, ...message }: Message) => message;

/** Everything that a login hasn't yet said to have stored, or only just in another tab. */
export function fetchMail(socket: Socket): Message[] {
  const mail = [...boxAt(socket)].flatMap(([message, receipt]) =>
    receipt?.by === socket ? [] : [message],
  );
  const { given, batches } = connectionOf(socket);
  mail.forEach((message) => given.add(message));
  if (mail.length > 0) batches.push(mail);
  return mail;
}

/** The login has stored what its oldest open question was answered with; says what that was. */
export function forgetBatch(socket: Socket): Message[] {
  const stored = connectionOf(socket).batches.shift() ?? [];
  stored.forEach((message) => forget(socket, message));
  return stored;
}

/** The login has stored a message. */
export function forget(socket: Socket, message: Message) {
  const box = boxAt(socket);
  if (box.has(message)) box.set(message, { by: socket, at: Date.now() });
}

/** A member doesn't get a message any more. */
export const withdraw = (message: Message, member: number) =>
  loginsOf(member).forEach((token) => boxOf(token).delete(message));
