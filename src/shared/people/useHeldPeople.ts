/*
 * Shows a paged list of people that shrinks when an action removes someone. `usePagedList` loads
 * and holds the pages, and `followActions` reports each action so that the held list can be
 * filtered.
 */
import { useEffect } from 'react';

import { usePagedList } from '@/core/hooks/usePagedList';
import { useStaying } from '@/core/hooks/useStaying';
import { type FriendSummary, friendSummary } from '@/core/records/people';
import { isSame } from '@/core/records/shape';

import { type PersonAction, followActions } from './actOnPerson';

type List<Data> = Omit<Parameters<typeof usePagedList<FriendSummary, Data>>[0], 'reads' | 'idOf'>;

const idOf = ({ user_id }: FriendSummary) => user_id;

/**
 * Loads a list of people that only one screen shows, for `PagedList`. After one of the actions in `leftBy`,
 * the person leaves the list.
 */
export function useHeldPeople<Data = FriendSummary[]>(
  list: List<Data>,
  leftBy: readonly PersonAction[],
) {
  // `quiet` stands before the spread so that a caller can override it.
  const held = usePagedList<FriendSummary, Data>({
    quiet: false,
    ...list,
    reads: friendSummary,
    idOf,
  });
  const { items, total, changeItems, ...pages } = held;

  // Callers should pass a constant `leftBy`: a new array on each render would subscribe again each
  // time.
  useEffect(
    () =>
      followActions((action, id) => {
        if (!leftBy.includes(action)) return;
        changeItems((people) => people.filter((person) => !isSame(person.user_id, id)));
      }),
    [changeItems, leftBy],
  );

  const staying = useStaying(items);
  // With 20 people held and 18 left by `useStaying`, a total of 50 becomes 48.
  const leaving = (items?.length ?? 0) - (staying?.length ?? 0);
  return { items: staying, total: total - leaving, ...pages };
}
