import { useCallback, useEffect, useState } from 'react';

import { askForChats } from '@/core/chat/asking';
import { getChatList } from '@/core/chat/list';
import { storeChatList } from '@/core/chat/sync';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useSocketEvent } from '@/core/hooks/useSocketEvent';
import { useStore } from '@/core/store/Store';

/** Loads the member's chats, and returns them. They are null until they are known. */
export function useChats() {
  const ownId = useOwnId();
  useEffect(() => {
    if (ownId === undefined) return;
    void getChatList();
    void storeChatList();
  }, [ownId]);
  return useStore(({ manageChatReducer: { chatListItems, newDeviceSync } }) =>
    newDeviceSync || chatListItems?.length ? chatListItems : null,
  );
}

/** How long to wait for the server, in milliseconds. */
const PATIENCE = 10_000;

/** Asks the server for the chats until `isKnown` is true, and again each time the connection is back. */
export function useSearchedChats(isKnown: boolean) {
  const [search, setSearch] = useState(0);
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (isKnown) return undefined;
    setFailed(false);
    askForChats();
    const timer = setTimeout(() => setFailed(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isKnown, search]);
  const searchAgain = useCallback(() => setSearch((count) => count + 1), []);
  useSocketEvent('connect', searchAgain);

  return { failed: failed && !isKnown, searchAgain };
}
