import { EventEmitter } from 'node:events';
import type { Socket } from 'socket.io';

/**
 * Events between the chat server and the other parts. The chat server hears `tokenEnd` and `cut`, which close
 * sockets. It emits `come` and `go` when a member connects and disconnects.
 */
export const signals = new EventEmitter<{
  tokenEnd: [token: string];
  cut: [];
  come: [socket: Socket];
  go: [socket: Socket];
}>();
