import type { Statements } from '@/platform/storage/database';

import { sameLogin } from '../connection/session';
import { inChats } from './tables';

const followers = new Set<() => Promise<unknown>>();

/**
 * Calls `follower` after each change of the stored chats. Its promise has to resolve when the change is
 * visible.
 */
export function followChats(follower: () => Promise<unknown>) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Makes everything that shows chats read them again. Resolves when the changes are visible. */
export const showChats = () => Promise.all([...followers].map((follower) => follower()));

/** Ends the collecting of changes of the latest kind, so that the next ones are made after them. */
let closeLatest = () => {};

/**
 * Returns a function that changes the stored chats. While the database is busy, successive changes of the same
 * kind are collected, and then made in one transaction. A browser needs as long for a transaction as for
 * hundreds of rows, and meanwhile no conversation can be read. `make` resolves to whether anything is different
 * now.
 */
export function changing<Change>(
  make: (inside: Statements, changes: Change[]) => Promise<boolean>,
): (changes: Change[]) => Promise<void> {
  let open: { changes: Change[]; isSameLogin: () => boolean; made: Promise<void> } | undefined;

  async function makeAll(changes: Change[]) {
    const close = () => {
      if (open?.changes === changes) open = undefined;
    };
    const work = (inside: Statements) => {
      close();
      return make(inside, changes);
    };
    const isDifferent = await inChats(({ transaction }) => transaction(work)).finally(close);
    if (isDifferent) void showChats();
  }

  return (given) => {
    if (!open?.isSameLogin()) {
      closeLatest();
      closeLatest = () => void (open = undefined);
      const changes: Change[] = [];
      open = { changes, isSameLogin: sameLogin(), made: makeAll(changes) };
    }
    for (const change of given) open.changes.push(change);
    return open.made;
  };
}
