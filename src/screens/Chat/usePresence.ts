import { useEffect, useRef, useState } from 'react';

import { viewChat } from '@/core/chat/inView';
import { ManageData } from '@/core/connection/ManageData';
import { emitNow, onSocket } from '@/core/connection/socket';
import { useFriendStatus } from '@/core/data/friendStatus';
import { showsActivity } from '@/core/data/privacy';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { type Id, id, isSame, optional, record } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

const status = record({ online_status: optional(id) });
const typist = record({ sender_id: id, receiver_id: id });

const TYPING = 2000;
/** Whoever types goes on within this time. */
const NEXT_KEY = 500;

/**
 * Tells the server which conversation is in view, and hears of the partner there: "Online", or the second
 * of their last visit, and whether they are typing. Who hides the own activity isn't told of that of others.
 */
export function usePresence(partner: Id, inView: boolean) {
  const [presence, setPresence] = useState<Id>();
  const [typing, setTyping] = useState(false);
  const user_id = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);

  useEffect(() => (inView ? viewChat(partner) : undefined), [partner, inView]);

  useEffect(() => {
    if (!inView || user_id === undefined) return undefined;
    let isOpen = true;
    const come = async () => {
      emitNow('change_active_chat', { active_chat: partner, user_id });
      if (!(await showsActivity()) || !isOpen) return;
      emitNow('onlineStatus', { receiver_id: partner, sender_id: user_id });
    };
    void come();
    const stop = onSocket('connect', () => void come());
    return () => {
      isOpen = false;
      stop();
      emitNow('change_active_chat', { active_chat: 'null', user_id });
    };
  }, [partner, inView, user_id]);

  // Nobody tells any more.
  useSocketEvent('disconnect', () => {
    setPresence(undefined);
    setTyping(false);
  });

  useSocketEvent('onlineStatusStart', async (payload) => {
    const news = status.read(payload)?.online_status;
    if (inView && news !== undefined && (await showsActivity())) setPresence(news);
  });

  const begun = useRef(0);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  useSocketEvent('typingStarted', (payload) => {
    const news = typist.read(payload);
    if (!isSame(news?.sender_id, partner)) return;
    if (!isSame(news?.receiver_id, ManageData.LoginUserID)) return;
    const now = Date.now();
    if (!typing) begun.current = now;
    clearTimeout(end.current);
    const rest = Math.max(begun.current + TYPING - now, NEXT_KEY);
    end.current = setTimeout(() => setTyping(false), rest);
    setTyping(true);
  });
  useEffect(() => () => clearTimeout(end.current), []);

  // Between two of whom one has blocked the other nobody hears when that changes.
  const { blocked, you_blocked } = useFriendStatus(partner) ?? {};
  return blocked || you_blocked ? { presence: undefined, typing: false } : { presence, typing };
}
