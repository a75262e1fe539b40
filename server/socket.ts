/*
 * Runs the HTTP server and the chat on one port. A connection passes the origin check, then the
 * token check, and then joins its rooms; from there each event goes through `answer` to its
 * handler in `events`.
 */
import { createServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

import { isOurs } from './access.ts';
import { events } from './areas.ts';
import { answerRequest } from './http.ts';
import { record, underRules } from './local.ts';
import { appToken, pingInterval } from './settings.ts';
import { signals } from './signals.ts';
import { holderOf } from './tokens.ts';

const roomOf = (memberId: number) => `member-${memberId}`;

/** The chat server: a socket for each signed-in member. */
export function createSocketServer() {
  const http = createServer(answerRequest);
  const io = new Server(http, {
    pingInterval,
    allowRequest: ({ headers }, decide) => decide(null, isOurs(headers)),
    cors: (request, decide) => {
      const allowedHeaders = ['token', 'accesstoken', 'notify'];
      decide(null, { origin: isOurs(request.headers), allowedHeaders });
    },
  });
  // Works because each socket joins a room named after its access token when it connects.
  signals.on('tokenEnd', (token) => io.in(token).disconnectSockets(true));
  // Closes the connection underneath, which a Socket.IO client takes for a lost connection and
  // tries to restore.
  signals.on('cut', () => io.sockets.sockets.forEach(({ conn }) => conn.close(true)));

  io.use(async (socket, next) => {
    const { token, accesstoken } = socket.handshake.headers;
    const isMember = () => token === appToken && holderOf(String(accesstoken), 'member');
    const member = await underRules('connect', isMember);
    if (!member) return next(new Error('Please sign in again.'));
    socket.data = { accesstoken, memberId: member.id };
    next();
  });

  async function answer(socket: Socket, event: string, sent: unknown) {
    const data = (sent && typeof sent === 'object' ? sent : {}) as Record<string, unknown>;
    record({ event, data });
    const answers = await underRules(event, async (rule) => {
      // A rule with a reply takes the place of the handler, which isn't called at all.
      if (rule && 'reply' in rule) return [[rule.event ?? 'errorMsg', rule.reply] as const];
      // Looked up anew for each event, as the token may have ended since the handshake. Without a
      // member the event gets no answer.
      const member = holderOf(socket.data.accesstoken, 'member');
      const own: [string, unknown][] = [];
      if (member) {
        await events.get(event)?.({
          socket,
          member,
          data,
          // Only collects. These answers go out after `underRules` has finished, whereas `tell`
          // and `tellRoom` send at once.
          answer: (name, message) => void own.push([name, message]),
          tell: (memberId, name, message) => io.to(roomOf(memberId)).emit(name, message),
          tellRoom: (room, name, message) => io.to(room).emit(name, message),
        });
      }
      return own;
    });
    answers?.forEach(([name, message]) => socket.emit(name, message));
  }

  io.on('connection', (socket) => {
    const { accesstoken, memberId } = socket.data;
    void socket.join([roomOf(memberId), accesstoken]);
    record({ event: 'connect', data: { user_id: memberId } });
    signals.emit('come', socket);
    socket.on('disconnect', () => {
      record({ event: 'disconnect', data: { user_id: memberId } });
      signals.emit('go', socket);
    });
    socket.onAny((event: string, sent: unknown) => {
      answer(socket, event, sent).catch((error: unknown) => console.error(`${event}:`, error));
    });
  });

  return { http, io };
}
