import { useEffect, useEffectEvent } from 'react';

import { onSocket } from '../connection/socket';

/** Calls the listener at each such event of the chat server, or of the socket: "connect", "disconnect". */
export function useSocketEvent(event: string, listener: (payload: unknown) => void) {
  const heard = useEffectEvent(listener);
  useEffect(() => onSocket(event, (payload) => heard(payload)), [event]);
}
