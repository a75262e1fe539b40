import { startTransition, useEffect, useMemo, useRef, useState } from 'react';

import { codeOf, followChats, readPage, readSince } from '@/core/chat/database';
import { onceMore } from '@/core/chat/onceMore';
import { unsentMessages } from '@/core/chat/outgoing';
import type { ChatMessageRow } from '@/core/records/chat';
import { type Id, isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { inTurn } from '@/platform/turns';

import { withUnsent } from './messages';

/** One page of the device's store. */
const PAGE = 20;
/** More news at once than this, as after a holiday, are read by page as well. */
const MANY = 200;

const isEqual = (a: ChatMessageRow, b: ChatMessageRow | undefined) =>
  a.send_status === b?.send_status && a.type === b.type && a.created_at === b.created_at;

/** Rows that say what they said before stay the same objects, and needn't be drawn again. */
function renewed(rows: ChatMessageRow[], before: ChatMessageRow[]) {
  const known = new Map(before.map((row) => [row.message_id, row]));
  return rows.map((row) => {
    const same = known.get(row.message_id);
    return isEqual(row, same) ? same! : row;
  });
}

/** The messages with a partner as far as they were read, the newest first; null until the first have come. */
export function useMessages(partner: Id) {
  const [stored, setStored] = useState<ChatMessageRow[] | null>(null);
  const shown = useRef<ChatMessageRow[]>([]);
  const hasOlder = useRef(false);

  const { renew, grow } = useMemo(() => {
    const show = (rows: ChatMessageRow[]) => {
      shown.current = renewed(rows, shown.current);
      setStored(shown.current);
    };
    const readNewest = async () => {
      const code = await codeOf(partner);
      const page = code === undefined ? [] : await readPage(code);
      hasOlder.current = page.length === PAGE;
      show(page);
    };
    /** Each goes on from what is shown when its turn comes. */
    const taking = (work: () => Promise<void>) =>
      onceMore(() => inTurn(`messages with ${partner}`, work));
    return {
      renew: taking(async () => {
        const { length, [length - 1]: oldest } = shown.current;
        if (length < PAGE) return readNewest();
        const atMost = length + MANY;
        const rows = await readSince(oldest.chat_unique_code, oldest, atMost);
        // So many were deleted that older ones have to fill the screen.
        if (rows.length < PAGE) return readNewest();
        // A history can come after what is newer.
        hasOlder.current ||=
          rows.length === atMost || (await readPage(oldest.chat_unique_code, oldest)).length > 0;
        show(rows);
      }),
      grow: taking(async () => {
        const oldest = shown.current.at(-1);
        if (!hasOlder.current || !oldest) return;
        const page = await readPage(oldest.chat_unique_code, oldest);
        hasOlder.current = page.length === PAGE;
        // Somebody is just scrolling there.
        startTransition(() => show([...shown.current, ...page]));
      }),
    };
  }, [partner]);

  useEffect(() => {
    // Where nothing can be read, what the member writes shows all the same.
    void renew().then(() => setStored((rows) => rows ?? []));
    return followChats(renew);
  }, [renew]);

  const outbox = useStore((state) => state.globalReducer.outbox);
  const own = useStore((state) => `${state.dashboardReducer.profileData?.data.profile.id}`);
  const messages = useMemo(() => {
    const unsent = unsentMessages
      .among(outbox)
      .filter(({ content }) => isSame(content.partner.user_id, partner));
    return stored && withUnsent(stored, unsent, own, hasOlder.current);
  }, [stored, outbox, partner, own]);

  return { messages, hasOlder: hasOlder.current, loadOlder: grow };
}
