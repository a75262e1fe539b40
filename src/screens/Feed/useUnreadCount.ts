import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { emitNow, onSocket } from '@/core/connection/socket';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { number, record } from '@/core/records/shape';
import { change, current } from '@/core/store/Store';

const unread = record({ totalUnread: number });

/** Asks for the number of unread messages. The answer is an event, which `useUnreadCount` receives. */
export function askUnreadCount() {
  const own = current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')?.data.profile;
  if (own) emitNow('unread_count', { user_id: own.id });
}

/** Keeps the number of unread messages up to date. It is loaded each time the feed is shown. */
export function useUnreadCount() {
  const ownId = useOwnId();

  useSocketEvent('unread_count_response', (payload) => {
    const count = unread.read(payload);
    if (count) change('UNREAD_COUNT_OF_MSG', count.totalUnread);
  });

  useFocusEffect(
    useCallback(() => {
      if (ownId === undefined) return undefined;
      askUnreadCount();
      return onSocket('connect', askUnreadCount);
    }, [ownId]),
  );
}
