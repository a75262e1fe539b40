import { ApiList } from '../connection/ApiList';
import { friendRequests, type FriendSummary, friendSummary } from '../records/people';
import { type Id, isAmong, isSame, number } from '../records/shape';
import { change, current } from '../store/Store';
import { changeOwnProfile } from './ownProfile';
import { recordKind } from './recordKind';
import { storedValue } from './stored';
import { storedList } from './storedList';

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

/** People who have sent a friend request, and people whom the app suggests as friends. */
const strangerKind = recordKind<FriendSummary>(
  idOf,
  (['friend_request', 'suggesion'] as const).map((name) => ({
    items: (state) => state.dashboardReducer.friendRequestData?.[name],
    put: (items, state) =>
      change(REQUESTS, { ...state.dashboardReducer.friendRequestData!, [name]: items }),
  })),
);

/** Grows when a friendship has changed. Counts that were requested before that are out of date. */
let answers = 0;

export const FRIENDS_ON_A_PAGE = 40;
const countOf = (value: unknown) => number.read(value) ?? 0;

/** The member's friends. Each page also updates the numbers of friends and of friend requests. */
export const friends = storedList<FriendSummary>({
  path: ApiList.GET_FRIENDLIST,
  urlencoded: true,
  reads: friendSummary,
  idOf,
  lastPageOf: ({ friend }) => Math.ceil(countOf(friend) / FRIENDS_ON_A_PAGE),
  totalOf: ({ friend }) => countOf(friend),
  kind: {
    reading: () => {
      const renew = friendKind.reading();
      const before = answers;
      return (items, reply) => {
        if (reply && before === answers && current(LEAVING).length === 0) {
          change(FRIEND_COUNT, countOf(reply.friend));
          change(REQUEST_COUNT, countOf(reply.friend_request));
        }
        return renew(items);
      };
    },
  },
  onFocus: 'news',
  into: [FRIENDS, 'FRIEND_PAGE_STATE_CHANGE', 'FRIEND_LAST_PAGE_STATE_CHANGE'],
});

/** Loads friend requests and suggestions, and updates the number of friend requests. */
export const getFriendRequestList = storedValue({
  path: ApiList.GET_FRIEND_REQUESTAPI,
  urlencoded: true,
  reads: friendRequests,
  into: REQUESTS,
  kind: strangerKind.within('friend_request', 'suggesion'),
  onValue: ({ friend_request }) =>
    change(REQUEST_COUNT, without(friend_request, current(LEAVING)).length),
  onFocus: true,
});

export const isFriend = (id: Id) => holds(current(FRIENDS), id);

function add(type: typeof FRIEND_COUNT | typeof REQUEST_COUNT, by: number) {
  const count = current(type);
  if (count !== null) change(type, Number(count) + by);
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
 * Hides a person at once in the lists of friends or of strangers (requests and suggestions), and corrects the
 * counts. Call the returned function with the outcome: true removes the person, false shows them again.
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
  change(LEAVING, [...current(LEAVING), id]);

  return (forGood: boolean) => {
    answers += 1;
    if (!forGood) count(1);
    if (forGood && wasFriend) endFriendship(id);
    if (forGood && from.includes('strangers')) strangerKind.change(id, () => null);
    const others = current(LEAVING).filter((other) => !isSame(other, id));
    change(LEAVING, others);
  };
}
