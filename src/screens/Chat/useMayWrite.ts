import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { CheckFriendStatus, useFriendStatus } from '@/core/data/friendStatus';
import type { ChatPartner } from '@/core/records/chat';

import { closedReason } from './closedReason';

/**
 * Finds out whether the member may write to a partner. If not, `reason` says why. `isKnown` is false until
 * the request has ended. If it has failed, the member may write, and the server decides about each message.
 */
export function useMayWrite({ user_id, full_name }: ChatPartner) {
  const status = useFriendStatus(user_id);
  const [isAsked, setIsAsked] = useState(false);
  useFocusEffect(
    useCallback(() => {
      void CheckFriendStatus(user_id).then(() => setIsAsked(true));
    }, [user_id]),
  );
  return {
    status,
    isKnown: isAsked || !!status,
    reason: status && closedReason(status, full_name),
  };
}
