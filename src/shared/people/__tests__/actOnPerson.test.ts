/*
 * Checks what an action on a person does to the store, the toasts and the requests that follow,
 * with the connection replaced by a mock. Requests wait in `answers` until a test answers them, in
 * the order that it wants to try out. `begin` fills the store, `seen` reads from it what a screen
 * would show, and `ALL` is the state after `begin`, to which a failed action has to return.
 */
import { ApiList } from '@/core/connection/ApiList';
import { type Answer, ask, type Question } from '@/core/connection/request';
import { friends, getFriendRequestList } from '@/core/data/friends';
import { showToast } from '@/core/device/toast';
import { type FriendSummary, friendSummary } from '@/core/records/people';
import { feedPost } from '@/core/records/posts';
import { list } from '@/core/records/shape';
import { change, current, Store } from '@/core/store/Store';

import { actOnPerson, type PersonAction } from '../actOnPerson';
import { type Standing, standings } from '../standing';

// Jest moves these calls above the imports, so the modules under test already get the mocks.
jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));
jest.mock('@/core/device/toast', () => ({ showToast: jest.fn() }));

const person = (user_id: number) =>
  friendSummary.read({ user_id, full_name: `Member ${user_id}` })!;
const ids = (people: FriendSummary[] | null | undefined) => people?.map(({ user_id }) => user_id);
/**
 * A timer fires after the promise callbacks that are already waiting, so the code behind an answer
 * has run before the test goes on.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** One function for each request, in order. A test calls it to answer the request. */
let answers: ((answer: object) => Promise<void>)[];
/**
 * The relation in the other member's profile. If it is undefined, the request for the profile gets no answer.
 */
let standing: Standing | undefined;

/**
 * Uses the table from which `actOnPerson` takes the new relation, so the tests needn't know how a
 * relation is written in a profile.
 */
const profileOf = (id: unknown) =>
  standing
    ? {
        kind: 'done',
        reply: { status: 200 },
        data: [{ profile: { id }, post: [], ...standings[standing] }],
      }
    : { kind: 'noAnswer' };

beforeEach(() => {
  // The tests share one store, so lists and counts would otherwise pass from one test to the next.
  Store.dispatch({ type: 'RESET_APP', playload: null });
  answers = [];
  standing = undefined;
  jest.mocked(showToast).mockClear();
  // Also forgets the earlier calls, which one test counts.
  jest.mocked(ask).mockReset();
  jest.mocked(ask).mockImplementation(
    ({ path, fields, reads }: Question<unknown>) =>
      new Promise((resolve) => {
        // Profiles are answered at once and stay out of `answers`, so they don't shift the indexes
        // that the tests use.
        if (path === ApiList.GET_MULTIPLE_PROFILES_DATA) {
          return resolve(profileOf(fields?.request_user_id) as Answer<never>);
        }
        // The rest of the answer is spread last: `{}` stands for success, and `{ kind: 'refused'
        // }` replaces "done".
        answers.push(async ({ data, ...answer }: { data?: unknown }) => {
          const reply = { status: 200 };
          resolve({ kind: 'done', reply, data: reads?.read(data), ...answer } as Answer<never>);
          await settled();
        });
      }),
  );
});

/**
 * The total is larger than the page, 50 + 3 = 53 for three people, so a count taken from the
 * length of the list would be noticed.
 */
const page = (...people: number[]) => ({
  data: people.map(person),
  reply: { status: 200, friend: 50 + people.length, friend_request: 2 },
});
/**
 * Member 9 is neither a friend nor a request, and serves as the stranger to ask.
 */
const requests = (...people: number[]) => ({
  data: { friend_request: people.map(person), suggesion: [person(9)] },
});

/** Three of 53 friends, and two requests. */
async function begin() {
  void friends.renew();
  await answers[0](page(1, 2, 3));
  void getFriendRequestList();
  await answers[1](requests(7, 8));
  // From here on, `answers[0]` is the first request that the test itself causes.
  answers = [];
}
const seen = () => {
  const { dashboardReducer: state } = Store.getState();
  // The lists may still contain somebody whose removal is on its way, so they are filtered here.
  const stays = ({ user_id }: FriendSummary) => !state.peopleLeaving.includes(user_id);
  return {
    friends: ids(state.friendList?.filter(stays)),
    requests: ids(state.friendRequestData?.friend_request.filter(stays)),
    counts: [state.totalFriend, state.totalFriendRequest],
  };
};
const ALL = { friends: [1, 2, 3], requests: [7, 8], counts: [53, 2] };

// The last column holds what differs from `ALL` before the answer. Accepting member 7 lowers the
// requests from 2 to 1, but the friends stay at 53 until the server confirms it.
test.each<[PersonAction, number, 'refused' | 'noAnswer', object]>([
  ['block', 2, 'refused', { friends: [1, 3], counts: [52, 2] }],
  ['unfriend', 2, 'noAnswer', { friends: [1, 3], counts: [52, 2] }],
  ['accept', 7, 'refused', { requests: [8], counts: [53, 1] }],
])(
  'the action "%s" on member %s shows at once, and is taken back after the answer "%s"',
  async (action, id, kind, meanwhile) => {
    await begin();
    const done = actOnPerson(person(id), action);
    expect(seen()).toEqual({ ...ALL, ...meanwhile });
    // `standing` is undefined here, so after "noAnswer" the profile can't show that the action was
    // done after all, and it counts as failed.
    await answers[0]({ kind });
    expect(await done).toBe(false);
    expect(showToast).not.toHaveBeenCalled();
    // The lists are also requested again, but those requests stay unanswered. So it is `settle`
    // that brings the person back.
    expect(seen()).toEqual(ALL);
  },
);

test('a person without a name is shown as "A member"', () => {
  const names = [undefined, null, '', ' '].map(
    (full_name) => friendSummary.read({ user_id: 1, full_name })?.full_name,
  );
  // A single different name, or a record that can't be read, would add a second entry to the set.
  expect(new Set(names)).toEqual(new Set(['A member']));
});

test('counts that haven’t loaded yet don’t change', async () => {
  // No list is loaded, but unfriending always counts as removing a friend. The count must stay
  // null and not become -1.
  void actOnPerson({ ...person(2), friend_status: 1 }, 'unfriend');
  expect(seen().counts).toEqual([null, null]);
});

test('of two people removed at once, only the one whose removal was refused comes back', async () => {
  await begin();
  void actOnPerson(person(1), 'block');
  void actOnPerson(person(3), 'unfriend');
  // The later action is answered first. The count goes from 53 to 51, and back to 52 when the
  // block of member 1 is refused.
  await answers[1]({});
  await answers[0]({ kind: 'refused' });
  expect(seen()).toEqual({ ...ALL, friends: [1, 2], counts: [52, 2] });
});

test('lists that were requested before somebody was removed don’t bring them back', async () => {
  await begin();
  void friends.renew();
  void getFriendRequestList();
  void actOnPerson(person(2), 'unfriend');
  void actOnPerson(person(8), 'reject');
  // The indexes follow the order of sending: friends, requests, unfriend, reject. The two old
  // lists are answered last and still contain members 2 and 8.
  await answers[3](requests(7));
  await answers[2]({});
  await answers[1](requests(7, 8));
  await answers[0](page(1, 2, 3));
  expect(seen()).toEqual({ friends: [1, 3], requests: [7], counts: [52, 1] });
});

test('somebody who is accepted appears among the friends, and their posts in the feed', async () => {
  await begin();
  void actOnPerson(person(7), 'accept');
  expect(showToast).not.toHaveBeenCalled();
  await answers[0](requests(8));
  expect(showToast).toHaveBeenCalledWith('You are friends now.');
  // `actOnPerson` renews the friends before the feed, so this is the friend list and `answers[2]`
  // the feed. The reply is replaced because `page` would still report two open requests.
  await answers[1]({ ...page(1, 2, 3, 7), reply: { friend: 54, friend_request: 1 } });
  expect(seen()).toEqual({ friends: [1, 2, 3, 7], requests: [8], counts: [54, 1] });
  await answers[2]({ data: [feedPost.read({ id: 1, user_id: 7 })] });
  expect(current('DASHBOARD_POST_DATA_STATE_CHANGE')).toMatchObject([{ user_id: 7 }]);
});

test('a request that was taken back while it was being accepted disappears', async () => {
  await begin();
  void actOnPerson(person(7), 'accept');
  await answers[0]({ kind: 'refused' });
  // The refusal alone brings member 7 back. They disappear because the list is loaded again after
  // a failure, and no longer contains them.
  await answers[1](requests(8));
  expect(seen()).toEqual({ ...ALL, requests: [8], counts: [53, 1] });
});

// In the second row, the server confirms the request, but the profile already says "friends", so
// the action counts as "accept". Blocking has no text of its own and the answer brings no message,
// so the toast gets undefined.
test.each<[PersonAction, number, Answer['kind'], Standing, string | undefined, object]>([
  ['ask', 9, 'noAnswer', 'asked', 'Friend request sent to Member 9.', {}],
  ['ask', 9, 'done', 'friends', 'You are friends now.', {}],
  ['accept', 7, 'noAnswer', 'friends', 'You are friends now.', { requests: [8], counts: [53, 1] }],
  ['block', 2, 'noAnswer', 'blocked', undefined, { friends: [1, 3], counts: [52, 2] }],
])(
  'after "%s" on member %s with the answer "%s", the toast follows the profile, which says "%s"',
  async (action, id, kind, found, said, now) => {
    await begin();
    standing = found;
    const done = actOnPerson(person(id), action);
    await answers[0]({ kind, ...requests(7, 8) });
    expect(await done).toBe(true);
    expect(showToast).toHaveBeenCalledWith(said);
    expect(seen()).toEqual({ ...ALL, ...now });
    const paths = jest.mocked(ask).mock.calls.map(([{ path }]) => path);
    // One request comes from `begin`, the other from the renewal after an action that was in doubt
    // or made two friends.
    expect(paths.filter((path) => path === ApiList.GET_FRIENDLIST)).toHaveLength(2);
  },
);

test('blocking a friend also updates the member’s own profile and the feed', async () => {
  await begin();
  // The profile lists two of 53 friends, so its total has to fall by one and not follow the length
  // of the list.
  const profile = {
    profile: { id: 5 },
    post: [],
    friendlist: [person(1), person(2)],
    totalfriends: 53,
  };
  change('MY_PROFILE_DATA_STATE_CHANGE', profile as never);
  // The author of the first post is given as the text "2", while the blocked id is the number 2.
  // The post has to go all the same.
  const posts = list(feedPost).read([
    { id: 1, user_id: '2' },
    { id: 2, user_id: 1 },
  ])!;
  change('DASHBOARD_POST_DATA_STATE_CHANGE', posts);
  void actOnPerson(person(2), 'block');
  await answers[0]({});
  expect(current('MY_PROFILE_DATA_STATE_CHANGE')).toMatchObject({
    friendlist: [person(1)],
    totalfriends: 52,
  });
  expect(current('DASHBOARD_POST_DATA_STATE_CHANGE')).toEqual([posts[1]]);
});
