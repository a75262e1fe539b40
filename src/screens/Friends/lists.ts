import { ApiList } from '@/core/connection/ApiList';
import { getFriendRequestList } from '@/core/data/friends';
import { useStaying } from '@/core/hooks/useStaying';
import { useStored } from '@/core/hooks/useStored';
import { type FriendRequests, friendRequests } from '@/core/records/people';
import { type Id, isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import type { PersonAction } from '@/shared/people/actOnPerson';
import { useHeldPeople } from '@/shared/people/useHeldPeople';

/** How many friends a member has according to their profile, or 0 if it isn't loaded. */
export const useExpectedFriends = (owner: Id) =>
  useStore(({ dashboardReducer }) => {
    const known = dashboardReducer.usersProfilesInfo;
    return known?.find(({ profile }) => isSame(profile.id, owner))?.totalfriends ?? 0;
  });

const strangersLeaveBy: PersonAction[] = ['ask', 'accept', 'block'];
const suggestions = {
  reads: friendRequests,
  of: ({ suggesion }: FriendRequests) => suggesion,
};

/** People who could be asked to be friends, or everybody whose name matches a search. */
export function useStrangers(search?: string) {
  return useHeldPeople(
    {
      path: ApiList.GET_FRIEND_REQUESTAPI,
      fields: { search },
      rows: suggestions,
      lastPageOf: (_reply, { last_page }) => last_page,
    },
    strangersLeaveBy,
  );
}

/** Friend requests and suggestions, loaded each time the screen is shown. */
export function useRequests() {
  const { value, ...reading } = useStored(getFriendRequestList);
  const requests = useStaying(value?.friend_request);
  const suggested = useStaying(value?.suggesion);
  return { requests, suggested, ...reading };
}
