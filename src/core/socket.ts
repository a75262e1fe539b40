import type { Socket } from 'socket.io-client';

import { ApiList } from './ApiList';
import { ManageData } from './ManageData';
import { change, Store } from './store/Store';

/** The socket that belongs to the login of this moment, also while it is connecting. */
let owned: Socket | null = null;
let opening = 0;

function share(socket: Socket | null) {
  ManageData.Socket = socket;
  Store.dispatch(change('SOCKET_CONNECTION_STATE_CHANGE', socket));
}

/** Opens the one socket of chat, presence, stories and comments for the member who is signed in. */
export async function openSocket() {
  closeSocket();
  const turn = opening;
  const { io } = await import('socket.io-client');
  if (turn !== opening) return;

  const socket = io(ApiList.SOCKETURL, {
    extraHeaders: {
      token: ManageData.MD5_CURRENT_APP_VERSION,
      accesstoken: ManageData.LoginUserAccessToken,
      notify: '2',
    },
  });
  owned = socket;
  socket.on('connect', () => share(socket));
  socket.on('disconnect', () => share(socket));
  socket.on('connect_error', () => {
    Store.dispatch(change('SOCKET_CONNECTION_STATE_CHANGE', null));
  });
}

/** Ends the socket for good: it neither reconnects nor stays within anybody's reach. */
export function closeSocket() {
  opening += 1;
  const socket = owned;
  owned = null;
  if (socket) {
    socket.off();
    socket.disconnect();
  }
  share(null);
}
