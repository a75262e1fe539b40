import { useEffect, useEffectEvent } from 'react';

import { onSocket } from '../connection/socket';

/** Hears an event of the chat server, or "connect" and "disconnect", while the screen is open. */
export function useSocketEvent(event: string, listener: (payload: unknown) => void) {
  const heard = useEffectEvent(listener);
  useEffect(() => onSocket(event, (payload) => heard(payload)), [event]);
}
