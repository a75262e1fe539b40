import { useEffect, useState } from 'react';

import { viewChat } from '@/core/chat/inView';
import { emitNow, onSocket } from '@/core/connection/socket';
import { useFriendStatus } from '@/core/data/friendStatus';
import { showsActivity } from '@/core/data/privacy';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { type Id, id, optional, record } from '@/core/records/shape';

import { useTyping } from './useTyping';

const status = record({ online_status: optional(id) });

/**
 * Tells the server which conversation is visible, and returns what the partner is doing. `presence` is
 * "Online", or the time of the last visit in Unix seconds. Members who hide their own activity don't see it.
 */
export function usePresence(partner: Id, inView: boolean) {
  const [presence, setPresence] = useState<Id>();
  const typing = useTyping(partner);
  const user_id = useOwnId();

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

  useSocketEvent('onlineStatusStart', async (payload) => {
    const news = status.read(payload)?.online_status;
    if (inView && news !== undefined && (await showsActivity())) setPresence(news);
  });
  // Without a connection, the app wouldn't learn that it has changed.
  useSocketEvent('disconnect', () => setPresence(undefined));

  // After one of them has blocked the other, the server no longer reports changes.
  const { blocked, you_blocked } = useFriendStatus(partner) ?? {};
  return blocked || you_blocked ? { presence: undefined, typing: false } : { presence, typing };
}
