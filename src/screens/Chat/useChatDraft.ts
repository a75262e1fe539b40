import { useState } from 'react';

import { sameLogin } from '@/core/connection/session';
import type { ChatDraft } from '@/core/records/chat';
import type { Id } from '@/core/records/shape';
import { change, current, Store, useStore } from '@/core/store/Store';

const NOTHING: ChatDraft = { text: '' };

export const draftFor = (partner: Id) => current('CHAT_DRAFTS_STATE_CHANGE')[partner] ?? NOTHING;

/** What the member has begun to say to a partner. It outlives the screen, but not the login. */
export function useChatDraft(partner: Id) {
  const draft = useStore((state) => state.manageChatReducer.drafts[partner]) ?? NOTHING;
  const [isSameLogin] = useState(sameLogin);
  const write = (news: Partial<ChatDraft>) => {
    // A voice may end after its login has.
    if (!isSameLogin()) return;
    const next = { ...draftFor(partner), ...news };
    const all = current('CHAT_DRAFTS_STATE_CHANGE');
    Store.dispatch(change('CHAT_DRAFTS_STATE_CHANGE', { ...all, [partner]: next }));
  };
  return { ...draft, write };
}
