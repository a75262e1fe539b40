import { createServer } from 'node:http';
import { Server } from 'socket.io';

import { areas } from './areas.ts';
import { answerRequest } from './http.ts';
import { record, ruleFor, wait } from './local.ts';
import { appToken } from './settings.ts';
import { holderOf } from './tokens.ts';

const roomOf = (memberId: number) => `member-${memberId}`;

/** The chat server: a socket for each signed-in member. */
export function createSocketServer() {
  const http = createServer(answerRequest);
  const io = new Server(http, {
    cors: { origin: '*', allowedHeaders: ['token', 'accesstoken', 'notify'] },
  });

  io.use((socket, next) => {
    const { token, accesstoken } = socket.handshake.headers;
    const member = holderOf(String(accesstoken), 'member');
    if (token !== appToken || !member) return next(new Error('Please sign in again.'));
    socket.data.memberId = member.id;
    next();
  });

  io.on('connection', (socket) => {
    const accesstoken = String(socket.handshake.headers.accesstoken);
    void socket.join(roomOf(socket.data.memberId));
    record({ event: 'connect', data: { user_id: socket.data.memberId } });
    socket.on('disconnect', () =>
      record({ event: 'disconnect', data: { user_id: socket.data.memberId } }),
    );

    socket.onAny(async (event: string, sent: unknown) => {
      const data = (sent && typeof sent === 'object' ? sent : {}) as Record<string, unknown>;
      record({ event, data });
      const rule = ruleFor(event);
      if (rule?.delay) await wait(rule.delay);
      if (rule?.drop) return;
      if (rule?.reply !== undefined) return void socket.emit('errorMsg', rule.reply);

      // The login may have ended while the socket was open.
      const member = holderOf(accesstoken, 'member');
      if (!member) return void socket.disconnect(true);
      const handler = areas.map(({ events }) => events?.[event]).find(Boolean);
      handler?.({
        socket,
        member,
        data,
        tell: (memberId, name, message) => io.to(roomOf(memberId)).emit(name, message),
        tellRoom: (room, name, message) => io.to(room).emit(name, message),
      });
    });
  });

  return { http, io };
}
