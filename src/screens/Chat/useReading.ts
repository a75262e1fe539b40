import { useEffect } from 'react';

import { readUpTo } from '@/core/chat/receipts';
import type { ChatPartner } from '@/core/records/chat';
import { isSame } from '@/core/records/shape';

import type { ShownMessage } from './messages';

/** What is in view has been read, up to the partner's newest message. */
export function useReading(
  { user_id }: ChatPartner,
  messages: ShownMessage[] | null,
  inView: boolean,
) {
  const last = messages?.find(({ sent_by }) => isSame(sent_by, user_id));
  const id = last?.message_id;
  useEffect(() => {
    if (last && inView) readUpTo(user_id, last);
    // The same message can become another record.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [user_id, id, inView]);
}
