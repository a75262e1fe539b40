import { ApiList } from '@/core/connection/ApiList';
import { FRIENDS_ON_A_PAGE, friends } from '@/core/data/friends';
import { useStaying } from '@/core/hooks/useStaying';
import { useStoredList } from '@/core/hooks/useStoredList';
import type { ApiReply } from '@/core/records/reply';
import { type Id, number } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

import type { PersonAction } from './actOnPerson';
import { useHeldPeople } from './useHeldPeople';

/** The member's own friends. New ones are loaded each time the screen is shown. */
export function useOwnFriends() {
  const { items, ...pages } = useStoredList(friends);
  const total = useStore(
    ({ dashboardReducer, globalReducer }) =>
      dashboardReducer.totalFriend ?? globalReducer.myProfileData?.totalfriends ?? 0,
  );
  return { items: useStaying(items), total: Number(total), ...pages };
}

const totalOf = ({ friend }: ApiReply) => number.read(friend) ?? 0;
const ownFriendsLeaveBy: PersonAction[] = ['unfriend', 'block'];
const othersFriendsLeaveBy: PersonAction[] = ['block'];

/** The friends of another member or, without an `owner`, the member's own who match a search. */
export function useFriendsOf(owner: Id | undefined, search = '') {
  return useHeldPeople(
    {
      path: ApiList.GET_FRIENDLIST,
      fields: { request_user_id: owner, search },
      totalOf,
      // The total counts all friends, not only those who match a search. So a search ends with the first page
      // that isn't full.
      lastPageOf: (reply, found) =>
        search && found.length < FRIENDS_ON_A_PAGE
          ? 1
          : Math.ceil(totalOf(reply) / FRIENDS_ON_A_PAGE),
    },
    owner === undefined ? ownFriendsLeaveBy : othersFriendsLeaveBy,
  );
}
