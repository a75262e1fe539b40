import { ApiList } from '@/core/connection/ApiList';

import { createEvent } from '../createEvent';
import type { EventFields } from '../eventForm';

const mockAnswers: Record<string, object> = {};
jest.mock('@/core/connection/request', () => ({
  ask: async ({ path }: { path: string }) => mockAnswers[path],
}));
const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

const wanted = { event_date: '2027-06-15', event_time: '18:30:00' } as EventFields;
const done = (data?: object) => ({ kind: 'done', data, reply: { status: 200, id: 4 } });
/** The server's clock is half an hour ahead of UTC, as in no time zone of a phone. */
const created = { id: 4, event_date: '2027-06-15 18:00:00', event_time: '18:30:00' };

test('the host is asked to check the time of a new event only if the app could not correct it', async () => {
  const textAfter = async (read: object, change: object) => {
    mockToast.mockClear();
    mockAnswers[ApiList.ADD_EVENT] = done();
    mockAnswers[ApiList.SINGLE_EVENT_DATA] = read;
    mockAnswers[ApiList.UPDATE_EVENT] = change;
    expect(await createEvent(wanted, () => undefined)).toBe(4);
    return mockToast.mock.lastCall?.[0];
  };
  const question = 'Please check the time of your event.';
  expect(await textAfter(done(created), done())).toBeUndefined();
  expect(await textAfter(done(created), { kind: 'refused' })).toBe(question);
  expect(await textAfter({ kind: 'noAnswer' }, done())).toBe(question);
});
