import { ApiList } from '../connection/ApiList';
import { friendRequests, type FriendSummary, friendSummary } from '../records/people';
import { type Id, isAmong, isSame, number } from '../records/shape';
import { change, current, Store } from '../store/Store';
import { changeOwnProfile } from './ownProfile';
import { recordKind } from './recordKind';
import { storedValue } from './stored';
import { storedList } from './storedList';

const { dispatch } = Store;
const FRIENDS = 'DASHBOARD_FRIEND_LIST_STATE_CHANGE';
const FRIEND_COUNT = 'DASHBOARD_TOTAL_FRIEND_STATE_CHANGE';
const REQUESTS = 'DASHBOARD_FRIEND_REQUEST_DATA_LIST_STATE_CHANGE';
const REQUEST_COUNT = 'DASHBOARD_TOTAL_FRIEND_REQUEST_STATE_CHANGE';
const LEAVING = 'PEOPLE_LEAVING_STATE_CHANGE';

const idOf = ({ user_id }: Pick<FriendSummary, 'user_id'>) => user_id;
const without = <Row extends Pick<FriendSummary, 'user_id'>>(people: Row[], ids: Id[]) =>
  people.filter(({ user_id }) => !isAmong(ids, user_id));
const holds = (people: FriendSummary[] | null | undefined, id: Id) =>
  people?.some(({ user_id }) => isSame(user_id, id)) ?? false;

const friendKind = recordKind<FriendSummary>(idOf, [FRIENDS]);

/** Those who ask to be friends, and those who could be asked. */
const strangerKind = recordKind<FriendSummary>(
  idOf,
  (['friend_request', 'suggesion'] as const).map((name) => ({
    items: (state) => state.dashboardReducer.friendRequestData?.[name],
    put: (items, state) =>
      change(REQUESTS, { ...state.dashboardReducer.friendRequestData!, [name]: items }),
  })),
);

/** Goes up with every answer about a friendship: counts that were asked for before are out of date. */
let answers = 0;

export const FRIENDS_ON_A_PAGE = 40;
const countOf = (value: unknown) => number.read(value) ?? 0;

/** The member's friends. The counts of friends and of open requests come along. */
export const friends = storedList<FriendSummary>({
  path: ApiList.GET_FRIENDLIST,
  reads: friendSummary,
  idOf,
  lastPageOf: ({ friend }) => Math.ceil(countOf(friend) / FRIENDS_ON_A_PAGE),
  kind: {
    reading: () => {
      const renew = friendKind.reading();
      const before = answers;
      return (items, reply) => {
        if (reply && before === answers && current(LEAVING).length === 0) {
          dispatch(change(FRIEND_COUNT, countOf(reply.friend)));
          dispatch(change(REQUEST_COUNT, countOf(reply.friend_request)));
        }
        return renew(items);
      };
    },
  },
  onFocus: true,
  into: [FRIENDS, 'FRIEND_PAGE_STATE_CHANGE', 'FRIEND_LAST_PAGE_STATE_CHANGE'],
});

/** Who asks the member to be friends, and who could be asked. The count of open requests comes along. */
export const getFriendRequestList = storedValue({
  path: ApiList.GET_FRIEND_REQUESTAPI,
  reads: friendRequests,
  into: REQUESTS,
  kind: strangerKind.within('friend_request', 'suggesion'),
  onValue: ({ friend_request }) =>
    dispatch(change(REQUEST_COUNT, without(friend_request, current(LEAVING)).length)),
  onFocus: true,
});

export const isFriend = (id: Id) => holds(current(FRIENDS), id);

function add(type: typeof FRIEND_COUNT | typeof REQUEST_COUNT, by: number) {
  const count = current(type);
  if (count !== null) dispatch(change(type, Number(count) + by));
}

function endFriendship(id: Id) {
  friendKind.change(id, () => null);
  changeOwnProfile((own) => ({
    ...own,
    friendlist: without(own.friendlist, [id]),
    totalfriends: own.totalfriends - 1,
  }));
}

/**
 * Has somebody leave the friends, or the strangers: those who ask and those who could be asked. They are
 * gone at once, also from the counts; the function that it gives makes that last or brings them back.
 */
export function sendAway(id: Id, from: ('friends' | 'strangers')[]) {
  if (from.length === 0) return () => undefined;
  const wasFriend = from.includes('friends');
  const wasAsking = from.includes('strangers') && holds(current(REQUESTS)?.friend_request, id);
  const count = (by: number) => {
    if (wasFriend) add(FRIEND_COUNT, by);
    if (wasAsking) add(REQUEST_COUNT, by);
  };
  count(-1);
  dispatch(change(LEAVING, [...current(LEAVING), id]));

  return (forGood: boolean) => {
    answers += 1;
    if (!forGood) count(1);
    if (forGood && wasFriend) endFriendship(id);
    if (forGood && from.includes('strangers')) strangerKind.change(id, () => null);
    const others = current(LEAVING).filter((other) => !isSame(other, id));
    dispatch(change(LEAVING, others));
  };
}
