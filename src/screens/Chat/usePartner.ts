import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { type ChatParams, partnerFrom } from '@/core/records/chat';
import { useStore } from '@/core/store/Store';
import type { RootParams } from '@/navigation/routes';

import { useChats, useSearchedChats } from './useChats';

/** Finds the partner of a conversation. If the chat isn't on the device yet, the app asks the server. */
export function usePartner(params: ChatParams) {
  useChats();
  const partner = useStore(
    (state) => partnerFrom(params, state.manageChatReducer.chatListItems),
    shallowEqual,
  );
  useSameChat(params, partner?.chat_unique_code);
  return { partner, ...useSearchedChats(partner !== undefined) };
}

/**
 * Keeps the code of the chat in the route as soon as it is found. There can be several chats with the same
 * member, and the screen would change to another one when a message arrives there.
 */
function useSameChat({ openNewChat }: ChatParams, chat_unique_code: string | undefined) {
  const { setParams } = useNavigation<NavigationProp<RootParams, 'MessageScreen'>>();
  useEffect(() => {
    if (!openNewChat || openNewChat.chat_unique_code === chat_unique_code) return;
    setParams({ openNewChat: { ...openNewChat, chat_unique_code } });
  }, [openNewChat, chat_unique_code, setParams]);
}
