/*
 * Tests how members' profiles are loaded ahead in groups, and how answers that arrive late are
 * weighed against newer changes. The first test records which ids are requested; the second holds
 * the answers back and gives them out of order.
 */
import { type Answer, ask, type Question } from '../connection/request';
import { getMultipleProfileData, prepareProfiles, renewProfile } from '../data/members';
import { storage } from '../device/storage';
import { userProfileData } from '../records/people';
import { current } from '../store/Store';
import { holdAnswers } from './heldAnswers';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

const people = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ user_id: from + index }));

test('missing profiles are loaded once, ten at a time, until a request fails', async () => {
  // Member 1 is already known, stored as text although the ids below are numbers.
  await storage.write('POST_USER_DATA', '["1"]');
  const asked: unknown[] = [];
  let kind: Answer['kind'] = 'done';
  jest.mocked(ask).mockImplementation(async ({ fields }: Question<unknown>) => {
    asked.push(fields?.request_user_id);
    return { kind, data: [], reply: { status: 200 } } as Answer<never>;
  });

  // Member 13 is given twice but requested once. The twelve missing ids make a group of ten and
  // one of two.
  await prepareProfiles([...people(1, 13), { user_id: 13 }]);
  expect(asked).toEqual(['2,3,4,5,6,7,8,9,10,11', '12,13']);

  kind = 'noAnswer';
  await prepareProfiles(people(10, 40));
  // Members 10 to 13 aren't requested again, even though their answers were empty. After the
  // failed group of 14 to 23, the remaining ids aren't tried.
  expect(asked.slice(2)).toEqual(['14,15,16,17,18,19,20,21,22,23']);
});

test('an older answer undoes neither a change of a profile nor its removal', async () => {
  const profile = (id: number, more = {}) => userProfileData.read({ profile: { id }, ...more })!;
  const answers = holdAnswers();
  const shown = () => current('DASHBOARD_USER_PROFILE_INFORMATION_STATE_CHANGE');
  const friends = [profile(1, { friend_status: 1 }), profile(2)];
  void getMultipleProfileData([1, 2]);
  await answers[0](friends);
  expect(shown()).toEqual(friends);

  void getMultipleProfileData([1, 2]);
  // The change shows at once, before any answer. The request made just before it still reports a
  // friend status of 1, which mustn't come back.
  void renewProfile('1', { friend_status: 0 });
  expect(shown()).toEqual([profile(1), profile(2)]);
  await answers[1](friends);
  expect(shown()).toEqual([profile(1), profile(2)]);

  // Member 1 is no longer available. The answer to an older request must not bring the profile back.
  void getMultipleProfileData([1]);
  // The newest answer lacks member 1, which removes the profile. The answer given after it belongs
  // to the request of `renewProfile`, which is older.
  await answers[3]([]);
  await answers[2](friends);
  expect(shown()).toEqual([profile(2)]);
});
