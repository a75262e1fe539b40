import type { FriendSummary } from '../records/people';
import { isAmong } from '../records/shape';
import { useStore } from '../store/Store';

/** Leaves out the people whom the member is removing while the server hasn't answered yet. */
export function useStaying<Row extends Pick<FriendSummary, 'user_id'>>(
  people: Row[] | null | undefined,
) {
  const leaving = useStore((state) => state.dashboardReducer.peopleLeaving);
  if (leaving.length === 0) return people;
  return people?.filter(({ user_id }) => !isAmong(leaving, user_id));
}
