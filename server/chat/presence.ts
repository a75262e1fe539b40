import type { Socket } from 'socket.io';

import type { Area } from '../frame.ts';
import { areApart } from '../friends/relations.ts';
import { showsActivity } from '../profiles/privacy.ts';
import { signals } from '../signals.ts';
import { untilReset } from '../table.ts';
import { conversationsOf } from './conversations.ts';

/** When each member was last connected, in Unix seconds. */
const lastSeen = untilReset(new Map<number, number>());

/** For members who haven't connected since the server was started: the time of their last message. */
function lastWritten(member: number) {
  const own = conversationsOf(member)
    .flatMap(({ messages }) => messages)
    .filter(({ sender_id }) => sender_id === member);
  return own.length > 0 ? Math.max(...own.map(({ timestamp }) => timestamp)) : null;
}

export const isThere = ({ nsp }: Socket, member: number) =>
  [...nsp.sockets.values()].some(({ data }) => data.memberId === member);

/** "Online", the time of the last connection, or null if the viewer must not know. */
function statusOf(member: number, viewer: Socket) {
  if (!showsActivity(member) || areApart(member, viewer.data.memberId)) return null;
  return isThere(viewer, member) ? 'Online' : (lastSeen.get(member) ?? lastWritten(member));
}

/** Tells those who have the conversation with a member open that they have come or gone. */
function tellWatchers({ nsp, data }: Socket) {
  for (const socket of nsp.sockets.values()) {
    if (socket.data.activeChat !== data.memberId) continue;
    socket.emit('onlineStatusStart', { online_status: statusOf(data.memberId, socket) });
  }
}

signals.on('come', tellWatchers);
signals.on('go', (socket) => {
  lastSeen.set(socket.data.memberId, Math.floor(Date.now() / 1000));
  tellWatchers(socket);
});

export const presence: Area = {
  events: {
    /** "null" when the member leaves the conversation. */
    change_active_chat: ({ socket, data }) => {
      socket.data.activeChat = Number(data.active_chat);
    },

    onlineStatus: ({ socket, data, answer }) =>
      answer('onlineStatusStart', { online_status: statusOf(Number(data.receiver_id), socket) }),

    typing: ({ member, data, tell }) => {
      const receiver = Number(data.receiver_id);
      if (!showsActivity(member.id) || areApart(member.id, receiver)) return;
      tell(receiver, 'typingStarted', { sender_id: member.id, receiver_id: receiver });
    },
  },
};
