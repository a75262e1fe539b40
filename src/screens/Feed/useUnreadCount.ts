import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import type { Id } from '@/core/records/shape';
import { change, useStore, useStoreDispatch } from '@/core/store/Store';

/** Keeps the number of unread chat messages: asks for it on focus, and hears of every change. */
export function useUnreadCount() {
  const dispatch = useStoreDispatch();
  const socket = useStore((state) => state.globalReducer.socketConnection);
  const memberId = useStore((state) => state.dashboardReducer.profileData?.data?.profile.id);

  useEffect(() => {
    const take = ({ totalUnread }: { totalUnread: Id }) =>
      dispatch(change('UNREAD_COUNT_OF_MSG', totalUnread));
    socket?.on('unread_count_response', take);
    return () => void socket?.off('unread_count_response', take);
  }, [dispatch, socket]);

  useFocusEffect(
    useCallback(() => {
      if (memberId !== undefined) socket?.emit('unread_count', { user_id: memberId });
    }, [memberId, socket]),
  );
}
