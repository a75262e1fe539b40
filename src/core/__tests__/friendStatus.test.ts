/*
 * Checks that friend statuses are kept apart by member, on screen and in storage, when two
 * requests overlap. The stored status bridges the wait, and the answer then replaces it.
 */
import { type Answer, ask, type Question } from '../connection/request';
import { CheckFriendStatus } from '../data/friendStatus';
import { storage } from '../device/storage';
import { current } from '../store/Store';

jest.mock('../connection/request', () => ({ ask: jest.fn() }));

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('the status of each member is stored separately, and the stored one is used until the answer comes', async () => {
  const answers: ((data: object) => Promise<void>)[] = [];
  jest.mocked(ask).mockImplementation(
    ({ reads }: Question<unknown>) =>
      new Promise((resolve) => {
        answers.push(async (data) => {
          resolve({ kind: 'done', data: reads!.read(data), reply: {} } as Answer<never>);
          // Waits until the answer has been taken in and stored.
          await settled();
        });
      }),
  );
  await storage.write('USERS_CHAT_STATUS', '[{"user_id":"1","data":{"blocked":"1"}}]');
  const blocked = () => current('CHAT_IS_BLOCK_STATE_CHANGE');
  void CheckFriendStatus(1);
  void CheckFriendStatus(2);
  await settled();
  // Only member 1 has a stored status, whose text '1' is read as a number.
  expect(blocked()).toEqual({ 1: 1 });
  // Answered in reverse order, so that a mix-up of members would show. Member 1's renewed entry is
  // stored behind member 2's.
  await answers[1]({ blocked: 1 });
  await answers[0]({ blocked: 0 });
  expect(blocked()).toEqual({ 1: 0, 2: 1 });
  expect(JSON.parse((await storage.read('USERS_CHAT_STATUS'))!)).toMatchObject([
    { user_id: 2, data: { blocked: 1 } },
    { user_id: 1, data: { blocked: 0 } },
  ]);
});
