import { useEffect, useRef, useState } from 'react';

import { ManageData } from '@/core/connection/ManageData';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { type Id, id, isSame, record } from '@/core/records/shape';

const typist = record({ sender_id: id, receiver_id: id });

/** How long "typing..." is shown at least, and after each letter. In milliseconds. */
const AT_LEAST = 2000;
const AFTER_LETTER = 500;

/** Whether the partner is writing to the member. The server sends an event for each letter. */
export function useTyping(partner: Id): boolean {
  const [typing, setTyping] = useState(false);
  const begun = useRef(0);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);

  useSocketEvent('typingStarted', (payload) => {
    const news = typist.read(payload);
    if (!isSame(news?.sender_id, partner)) return;
    if (!isSame(news?.receiver_id, ManageData.LoginUserID)) return;
    const now = performance.now();
    if (!typing) begun.current = now;
    setTyping(true);
    clearTimeout(end.current);
    const rest = Math.max(begun.current + AT_LEAST - now, AFTER_LETTER);
    end.current = setTimeout(() => setTyping(false), rest);
  });
  useSocketEvent('disconnect', () => setTyping(false));
  useEffect(() => () => clearTimeout(end.current), []);
  return typing;
}
