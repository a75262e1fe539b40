import { useState } from 'react';

import { sameLogin } from '@/core/connection/session';
import type { ChatDraft, ChatPartner } from '@/core/records/chat';
import { change, current, useStore } from '@/core/store/Store';

import { keyOf } from './messages';

const NOTHING: ChatDraft = { text: '' };

/** The draft of a chat. Before the first message there is no chat, so it is stored by the partner's id. */
const draftIn = (all: Record<string, ChatDraft | undefined>, partner: ChatPartner) =>
  all[keyOf(partner)] ?? all[partner.user_id] ?? NOTHING;

/**
 * The text, the files and the recording that the member hasn't sent in a chat yet. They are kept when the
 * screen closes, until the login ends.
 */
export function useChatDraft(partner: ChatPartner) {
  const draft = useStore((state) => draftIn(state.manageChatReducer.drafts, partner));
  const [isSameLogin] = useState(sameLogin);
  const write = (news: Partial<ChatDraft>) => {
    // A recording may end only after the login has ended.
    if (!isSameLogin()) return;
    const all = current('CHAT_DRAFTS_STATE_CHANGE');
    const next = { ...draftIn(all, partner), ...news };
    change('CHAT_DRAFTS_STATE_CHANGE', {
      ...all,
      [partner.user_id]: undefined,
      [keyOf(partner)]: next,
    });
  };
  return { ...draft, write };
}
