import { useEffect, useEffectEvent } from 'react';

import { readUpTo } from '@/core/chat/receipts';
import type { ChatPartner } from '@/core/records/chat';
import { isSame } from '@/core/records/shape';

import type { ShownMessage } from './messages';

/** Marks a conversation that is in view as read, up to the partner's newest message. */
export function useReading(
  { user_id }: ChatPartner,
  messages: ShownMessage[] | null,
  inView: boolean,
) {
  const last = messages?.find(({ sent_by }) => isSame(sent_by, user_id));
  const read = useEffectEvent(() => {
    if (last) readUpTo(user_id, last);
  });
  const lastId = last?.message_id;
  useEffect(() => {
    if (inView) read();
  }, [user_id, lastId, inView]);
}
