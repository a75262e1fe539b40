import type { FriendSummary } from '../records/people';
import { isAmong } from '../records/shape';
import { useStore } from '../store/Store';

/** People of a list, without those whom the member is just taking out of it. */
export function useStaying<Row extends Pick<FriendSummary, 'user_id'>>(
  people: Row[] | null | undefined,
) {
  const leaving = useStore((state) => state.dashboardReducer.peopleLeaving);
  if (leaving.length === 0) return people;
  return people?.filter(({ user_id }) => !isAmong(leaving, user_id));
}
