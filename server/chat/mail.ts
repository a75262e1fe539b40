import type { Socket } from 'socket.io';

import { signals } from '../signals.ts';
import { untilReset } from '../table.ts';
import { loginsOf } from '../tokens.ts';
import type { Message } from './conversations.ts';

/** The connection that has confirmed a message, and the time. */
interface Receipt {
  by: Socket;
  at: number;
}

/** The messages that each login hasn't confirmed yet, by token, the oldest first. */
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
  /** The messages that were sent over this connection. */
  given: Set<Message>;
  /** The sent lists of messages that the app hasn't confirmed yet. */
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
 * Delivers a message to all logins of both members, except the one that has sent it. If older messages are
 * still waiting to be fetched, the new one waits too, so that the order is kept.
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

/** A message in the format in which the app receives it. */
export const messageRecord = ({ deletedFor: _deletedFor, ...message }: Message) => message;

/** The messages that a login hasn't confirmed, or that another tab has confirmed only a moment ago. */
export function fetchMail(socket: Socket): Message[] {
  const mail = [...boxAt(socket)].flatMap(([message, receipt]) =>
    receipt?.by === socket ? [] : [message],
  );
  const { given, batches } = connectionOf(socket);
  mail.forEach((message) => given.add(message));
  if (mail.length > 0) batches.push(mail);
  return mail;
}

/**
 * Called when the app has stored a fetched list. Returns the messages of the oldest list that wasn't
 * confirmed yet.
 */
export function forgetBatch(socket: Socket): Message[] {
  const stored = connectionOf(socket).batches.shift() ?? [];
  stored.forEach((message) => forget(socket, message));
  return stored;
}

/** Called when the app has stored a single message. */
export function forget(socket: Socket, message: Message) {
  const box = boxAt(socket);
  if (box.has(message)) box.set(message, { by: socket, at: Date.now() });
}

/** Stops the delivery of a message to a member. */
export const withdraw = (message: Message, member: number) =>
  loginsOf(member).forEach((token) => boxOf(token).delete(message));
