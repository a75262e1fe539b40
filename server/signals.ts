import { EventEmitter } from 'node:events';

/** What the chat server is told by the rest: that a token has ended, and that connections break. */
export const signals = new EventEmitter<{ tokenEnd: [token: string]; cut: [] }>();
