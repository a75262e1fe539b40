import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { emitNow, onSocket } from '@/core/connection/socket';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { number, record } from '@/core/records/shape';
import { change } from '@/core/store/Store';

const unread = record({ totalUnread: number });

/** Keeps the number of unread chat messages up to date: it is asked for on focus, and changes are heard. */
export function useUnreadCount() {
  const ownId = useOwnId();

  useSocketEvent('unread_count_response', (payload) => {
    const count = unread.read(payload);
    if (count) change('UNREAD_COUNT_OF_MSG', count.totalUnread);
  });

  useFocusEffect(
    useCallback(() => {
      if (ownId === undefined) return undefined;
      const ask = () => void emitNow('unread_count', { user_id: ownId });
      ask();
      return onSocket('connect', ask);
    }, [ownId]),
  );
}
