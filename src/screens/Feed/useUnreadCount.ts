import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { emitNow, onSocket } from '@/core/connection/socket';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { number, record } from '@/core/records/shape';
import { change, useStore, useStoreDispatch } from '@/core/store/Store';

const unread = record({ totalUnread: number });

/** Keeps the number of unread chat messages: asks for it on focus, and hears of every change. */
export function useUnreadCount() {
  const dispatch = useStoreDispatch();
  const memberId = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);

  useSocketEvent('unread_count_response', (payload) => {
    const count = unread.read(payload);
    if (count) dispatch(change('UNREAD_COUNT_OF_MSG', count.totalUnread));
  });

  useFocusEffect(
    useCallback(() => {
      if (memberId === undefined) return undefined;
      const ask = () => void emitNow('unread_count', { user_id: memberId });
      ask();
      return onSocket('connect', ask);
    }, [memberId]),
  );
}
