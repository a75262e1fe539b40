/*
 * Checks that a reading begun on the server is also ended there, whenever the member leaves and
 * whatever the connection does. `ask` is mocked and answers by order of calls: the first answer
 * belongs to the start, the later ones to the end.
 */
import { type Answer, ask } from '@/core/connection/request';

import { beginReading } from '../timedReading';

jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));

const END = { quiz_id: 49, is_ended: 1, read_id: 7 };
const STARTED = { kind: 'done', data: { read_id: 7 }, reply: { status: 200 } };

/** The requests that end a reading, once all that is under way has arrived. */
async function ends() {
  // setImmediate fires after the waiting promise callbacks, so requests that follow from an answer
  // have been made by then.
  await new Promise(setImmediate);
  const sent = jest.mocked(ask).mock.calls.map(([{ fields }]) => fields);
  return sent.filter((fields) => fields?.is_ended);
}

beforeEach(() => {
  // setImmediate stays real, or the wait in ends() would never finish.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.mocked(ask).mockReset();
});

test('if the member leaves before the server has started a reading, it is ended right afterwards', async () => {
  const start = Promise.withResolvers<Answer<never>>();
  jest
    .mocked(ask)
    .mockReturnValueOnce(start.promise)
    .mockResolvedValue(STARTED as Answer<never>);
  const reading = beginReading(49);
  reading.leave();
  expect(await ends()).toEqual([]);
  start.resolve(STARTED as Answer<never>);
  expect(await ends()).toEqual([END]);
  reading.leave();
  expect(await ends()).toEqual([END]);
});

test('the end of a reading is sent again until it arrives', async () => {
  const lost = { kind: 'noAnswer' } as Answer<never>;
  // The answers given once are used first, in order: the start succeeds, two ends are lost and the
  // third arrives. Hence three ENDs, and no more in the ten simulated minutes.
  jest
    .mocked(ask)
    .mockResolvedValue(STARTED as Answer<never>)
    .mockResolvedValueOnce(STARTED as Answer<never>)
    .mockResolvedValueOnce(lost)
    .mockResolvedValueOnce(lost);
  beginReading(49).leave();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(await ends()).toEqual([END, END, END]);
});

// A refusal is an answer too, so leaving sends nothing more. Only a lost end is repeated.
test.each([
  ['done', 1],
  ['refused', 1],
  ['noAnswer', 2],
])('if the end is %s and the member then leaves, it is sent %i times', async (kind, times) => {
  const answer = { kind, reply: { status: kind === 'done' ? 200 : 400 } } as Answer<never>;
  jest
    .mocked(ask)
    .mockResolvedValueOnce(STARTED as Answer<never>)
    .mockResolvedValue(answer);
  const reading = beginReading(49);
  expect(await reading.end()).toBe(kind === 'done');
  reading.leave();
  expect(await ends()).toHaveLength(times);
});
