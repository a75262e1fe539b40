import { shallowEqual } from 'react-redux';

import { type ChatParams, partnerFrom } from '@/core/records/chat';
import { useStore } from '@/core/store/Store';

import { useChats, useSearchedChats } from './useChats';

/** With whom the conversation is. If the device doesn't know yet, the server is asked. */
export function usePartner(params: ChatParams) {
  useChats();
  const partner = useStore(
    (state) => partnerFrom(params, state.manageChatReducer.chatListItems),
    shallowEqual,
  );
  return { partner, ...useSearchedChats(partner !== undefined) };
}
