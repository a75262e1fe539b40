import { useState } from 'react';

import { sameLogin } from '@/core/connection/session';
import type { ChatDraft } from '@/core/records/chat';
import type { Id } from '@/core/records/shape';
import { change, current, useStore } from '@/core/store/Store';

const NOTHING: ChatDraft = { text: '' };

export const draftFor = (partner: Id) => current('CHAT_DRAFTS_STATE_CHANGE')[partner] ?? NOTHING;

/**
 * What the member has begun to write to a partner. It is kept when the screen closes, until the login ends.
 */
export function useChatDraft(partner: Id) {
  const draft = useStore((state) => state.manageChatReducer.drafts[partner]) ?? NOTHING;
  const [isSameLogin] = useState(sameLogin);
  const write = (news: Partial<ChatDraft>) => {
    // A recording may end only after the login has ended.
    if (!isSameLogin()) return;
    const next = { ...draftFor(partner), ...news };
    const all = current('CHAT_DRAFTS_STATE_CHANGE');
    change('CHAT_DRAFTS_STATE_CHANGE', { ...all, [partner]: next });
  };
  return { ...draft, write };
}
