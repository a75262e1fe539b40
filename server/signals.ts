import { EventEmitter } from 'node:events';
import type { Socket } from 'socket.io';

/**
 * What the chat server is told by the rest: that a token has ended, and that connections break; and what
 * it tells: that a member has come or gone over a connection.
 */
export const signals = new EventEmitter<{
  tokenEnd: [token: string];
  cut: [];
  come: [socket: Socket];
  go: [socket: Socket];
}>();
