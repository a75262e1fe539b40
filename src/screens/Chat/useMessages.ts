import { startTransition, useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { followChats } from '@/core/chat/changes';
import { onceMore } from '@/core/chat/onceMore';
import { unsentMessages } from '@/core/chat/outgoing';
import { PAGE, readCode, readPage, readSince } from '@/core/chat/reading';
import { ManageData } from '@/core/connection/ManageData';
import type { ChatMessageRow, ChatPartner } from '@/core/records/chat';
import { useStore } from '@/core/store/Store';
import { inTurn } from '@/platform/system/turns';

import { unsentIn, withUnsent } from './messages';

/** If there are more new messages, for example after a holiday, the others are read page by page. */
const MANY = 200;

/** The messages of a conversation that were read from the database so far. */
interface Stored {
  /** The newest first. */
  rows: ChatMessageRow[];
  hasOlder: boolean;
  /** The last attempt to read more has failed. */
  failed: boolean;
}
const NOTHING: Stored = { rows: [], hasOlder: false, failed: false };

const isEqual = (a: ChatMessageRow, b: ChatMessageRow) =>
  a.send_status === b.send_status && a.type === b.type && a.created_at === b.created_at;

/** Keeps the old object of each row that hasn't changed, so that it isn't rendered again. */
function renewed(rows: ChatMessageRow[], before: ChatMessageRow[]) {
  const known = new Map(before.map((row) => [row.message_id, row]));
  return rows.map((row) => {
    const old = known.get(row.message_id);
    return old && isEqual(row, old) ? old : row;
  });
}

/** Reads the stored messages with a partner, and shows them after each step. */
function readerOf(partner: ChatPartner, show: (stored: Stored) => void) {
  let stored = NOTHING;
  const keep = (rows: ChatMessageRow[], hasOlder: boolean) => {
    stored = { rows: renewed(rows, stored.rows), hasOlder, failed: false };
    show(stored);
  };
  const fail = () => {
    // Before the app knows who is signed in, there is nothing to read yet.
    stored = { ...stored, failed: ManageData.LoginUserID !== '' };
    show(stored);
  };

  const readNewest = async () => {
    const code = await readCode(partner);
    const page = code === undefined ? [] : await readPage(code);
    keep(page, page.length === PAGE);
  };

  const readAgain = async () => {
    const { rows: before } = stored;
    if (before.length < PAGE) return readNewest();
    const oldest = before[before.length - 1];
    const atMost = before.length + MANY;
    const rows = await readSince(oldest.chat_unique_code, oldest, atMost);
    // If many messages were deleted, older ones are needed to fill the screen.
    if (rows.length < PAGE) return readNewest();
    const isCut = rows.length === atMost;
    // A new phone can store the older messages after the newest ones.
    const hasOlder =
      stored.hasOlder || isCut || (await readPage(oldest.chat_unique_code, oldest)).length > 0;
    keep(rows, hasOlder);
  };

  const readOlder = async () => {
    const oldest = stored.rows.at(-1);
    // After a failure, a button reads the messages again.
    if (!stored.hasOlder || !oldest || stored.failed) return;
    const page = await readPage(oldest.chat_unique_code, oldest);
    // Rendered with a low priority, so that the member can scroll without interruptions.
    startTransition(() => keep([...stored.rows, ...page], page.length === PAGE));
  };

  /** Runs the steps one after the other, because each continues where the last one has ended. */
  const inOrder = (work: () => Promise<void>) =>
    onceMore(() => inTurn(`messages with ${partner.user_id}`, () => work().catch(fail)));
  return { readAgain: inOrder(readAgain), readOlder: inOrder(readOlder) };
}

/** The messages with a partner that are loaded so far, the newest first. They are null at first. */
export function useMessages(partner: ChatPartner) {
  const [stored, setStored] = useState<Stored | null>(null);
  const { readAgain, readOlder } = useMemo(() => readerOf(partner, setStored), [partner]);
  useEffect(() => {
    void readAgain();
    return followChats(readAgain);
  }, [readAgain]);

  const unsent = useStore(
    ({ globalReducer: { outbox }, manageChatReducer: { chatListItems } }) =>
      unsentIn(partner, unsentMessages.among(outbox), chatListItems ?? []),
    shallowEqual,
  );
  const own = useStore((state) => `${state.dashboardReducer.profileData?.data.profile.id}`);
  const messages = useMemo(
    () => stored && withUnsent(stored.rows, unsent, own, stored.hasOlder),
    [stored, unsent, own],
  );

  const { hasOlder, failed } = stored ?? NOTHING;
  return { messages, hasOlder, failed, loadOlder: readOlder, reload: readAgain };
}
