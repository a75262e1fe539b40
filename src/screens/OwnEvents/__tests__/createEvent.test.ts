/*
 * Checks the creation of an event and the time check that follows it. The app reads the new event
 * back, compares its time with the wanted one and sends a correction if the server understood it
 * differently. Requests are answered from a table of prepared answers, and fake timers make it
 * possible to pass the five-second limit without waiting.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { endLogin } from '@/core/connection/session';
import { hostedEvent } from '@/core/records/events';
import { change, current } from '@/core/store/Store';

import { createEvent } from '../createEvent';
import type { EventFields } from '../eventForm';
import { dateAndTime } from '../texts';
import { chosenTime, endTimeCheck } from '../timeCheck';

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outside variables only
 * if the names begin with "mock".
 */
const mockAnswers: Record<string, object> = {};
/**
 * An entry can also be a promise. The async ask below then waits for it, which lets a test hold an
 * answer back.
 */
const mockAsked = jest.fn((path: string) => mockAnswers[path]);
jest.mock('@/core/connection/request', () => ({
  ask: async ({ path }: { path: string }) => mockAsked(path),
}));
const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/screen/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

const wanted = { event_date: '2027-06-15', event_time: '18:30:00' } as EventFields;
/**
 * One shape serves the different requests: the id in reply is the one that createEvent returns,
 * and data is the record that was read.
 */
const done = (data?: object) => ({ kind: 'done', data, reply: { status: 200, id: 4 } });
/** The server's clock is half an hour ahead of UTC, as in no time zone of a phone. */
const created = done({ id: 4, event_date: '2027-06-15 18:00:00', event_time: '18:30:00' });
const QUESTION = 'Please check the time of your event.';

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  ManageData.LoginUserAccessToken = 'anna';
  Object.assign(mockAnswers, {
    [ApiList.ADD_EVENT]: done(),
    [ApiList.SINGLE_EVENT_DATA]: created,
    [ApiList.UPDATE_EVENT]: done(),
  });
});
const create = () => createEvent(wanted, () => undefined);

// Each row has the expected toast, the answer to the read and the answer to the correction. Either
// one failing leads to the question, and in the first row no toast appears at all.
test.each([
  [undefined, created, done()],
  [QUESTION, created, { kind: 'refused' }],
  [QUESTION, { kind: 'noAnswer' }, done()],
])(
  'the host is asked to check the time only if the app could not correct it: %s',
  async (text, read, change) => {
    mockAnswers[ApiList.SINGLE_EVENT_DATA] = read;
    mockAnswers[ApiList.UPDATE_EVENT] = change;
    expect(await create()).toBe(4);
    expect(mockToast.mock.lastCall?.[0]).toBe(text);
  },
);

describe('if the check of the time gets no answer', () => {
  let answer: (read: object) => void;
  beforeEach(async () => {
    // The read stays open until a test calls answer, so each test decides what happens before the
    // late answer.
    mockAnswers[ApiList.SINGLE_EVENT_DATA] = new Promise((resolve) => (answer = resolve));
    const creation = create();
    // After five seconds createEvent returns the id, although the read is still open.
    await jest.advanceTimersByTimeAsync(5000);
    expect(await creation).toBe(4);
  });
  const changes = () => mockAsked.mock.calls.filter(([path]) => path === ApiList.UPDATE_EVENT);

  test('the event is there after five seconds, and is corrected later, also in a list', async () => {
    expect(chosenTime(4)).toEqual(wanted);
    // Puts the record with the wrong time into the stored list, so that the correction has to
    // reach it there too.
    change('CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE', [hostedEvent.read(created.data)!]);
    answer(created);
    await jest.runAllTimersAsync();
    expect(changes()).toHaveLength(1);
    expect(chosenTime(4)).toBeUndefined();
    const [shown] = current('CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE')!;
    // The date is written in local time, so 06:30 PM is the hour the host chose, whatever the time
    // zone of the test run.
    expect(dateAndTime(shown.event_date)).toBe('15 June 2027 at 06:30 PM');
  });

  // Each row has something that happens while the read is open, and the late answer that fits it.
  // Neither a correction nor a toast may follow.
  test.each([
    ['the host has changed the event', () => endTimeCheck(4), created],
    ['the host has deleted the event', () => undefined, { kind: 'refused' }],
    ['the host has logged out', endLogin, { kind: 'dropped' }],
  ])('it does nothing once %s', async (_case, happen, late) => {
    await happen();
    mockToast.mockClear();
    answer(late);
    await jest.runAllTimersAsync();
    expect(changes()).toEqual([]);
    expect(mockToast).not.toHaveBeenCalled();
  });

  test('the host’s own changes are sent after a correction', async () => {
    // Holds the correction open, so that endTimeCheck is called while it is on its way.
    let end: (change: object) => void;
    mockAnswers[ApiList.UPDATE_EVENT] = new Promise((resolve) => (end = resolve));
    answer(created);
    await jest.runAllTimersAsync();
    const saving = jest.fn();
    void endTimeCheck(4).then(saving);
    await jest.runAllTimersAsync();
    // The host's changes have to wait here. If they went out now, the older correction could reach
    // the server after them.
    expect(saving).not.toHaveBeenCalled();
    // Even a correction without an answer releases the host's changes, and the question about the
    // time is left out.
    end!({ kind: 'noAnswer' });
    await jest.runAllTimersAsync();
    expect(saving).toHaveBeenCalled();
    expect(mockToast).not.toHaveBeenCalled();
  });
});
