import { prepareProfiles } from '../data/members';
import { type Answer, ask, type Question } from '../request';
import { storage } from '../storage';

jest.mock('../request', () => ({ ask: jest.fn() }));

const people = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ user_id: from + index }));

test('missing profiles are fetched once, ten at a time, until no answer comes', async () => {
  await storage.write('POST_USER_DATA', '["1"]');
  const asked: unknown[] = [];
  let kind: Answer['kind'] = 'done';
  jest.mocked(ask).mockImplementation(async ({ fields }: Question<unknown>) => {
    asked.push(fields?.request_user_id);
    return { kind, data: [], reply: { status: 200 } } as Answer<never>;
  });

  await prepareProfiles([...people(1, 13), { user_id: 13 }]);
  expect(asked).toEqual(['2,3,4,5,6,7,8,9,10,11', '12,13']);

  kind = 'noAnswer';
  await prepareProfiles(people(10, 40));
  expect(asked.slice(2)).toEqual(['14,15,16,17,18,19,20,21,22,23']);
});
