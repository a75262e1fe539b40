import { shallowEqual } from 'react-redux';

import { type ChatParams, partnerFrom } from '@/core/records/chat';
import { useStore } from '@/core/store/Store';

import { useChats, useSearchedChats } from './useChats';

/** Finds the partner of a conversation. If the chat isn't on the device yet, the app asks the server. */
export function usePartner(params: ChatParams) {
  useChats();
  const partner = useStore(
    (state) => partnerFrom(params, state.manageChatReducer.chatListItems),
    shallowEqual,
  );
  return { partner, ...useSearchedChats(partner !== undefined) };
}
