/*
 * Checks how the edit page and the time check of a newly created event work together. The check is
 * started first and its read is held back, so that the page is rendered and submitted while the
 * check is still waiting.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { holdAnswers } from '@/core/__tests__/heldAnswers';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { hostedEvent } from '@/core/records/events';

import { EditEvent } from '../EditEvent';
import type { EventFields } from '../eventForm';
import { checkTime } from '../timeCheck';
import { useHostedEvent } from '../useHostedEvent';

jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));
jest.mock('@/components/form/DateTimePicker', () => ({ DateTimePicker: () => null }));
// The hook is replaced so that the page has its event at once, and the only requests are those of
// the time check and the update.
jest.mock('../useHostedEvent', () => ({ useHostedEvent: jest.fn() }));

/** The server's clock is half an hour ahead of UTC, as in no time zone of a phone. */
const created = {
  id: 4,
  event_name: 'Soup and Songs',
  description: 'Bring a spoon.',
  event_date: '2027-06-15 18:00:00',
  event_time: '18:30:00',
  location: '4 Mill Street',
  latitude: 50,
  longitude: 8,
  image: 'soup.jpg',
};

test('a host who edits a new event before its time was checked sees the chosen time, and ends the check', async () => {
  const event = hostedEvent.read(created)!;
  jest.mocked(useHostedEvent).mockReturnValue({ event } as ReturnType<typeof useHostedEvent>);
  const answers = holdAnswers(act);
  // Not awaited, because it can't finish before its held read is answered below.
  void checkTime(4, { event_date: '2027-06-15', event_time: '18:30:00' } as EventFields);
  const route = { key: 'edit', name: 'EditEvent', params: { eventid: 4 } } as const;
  await render(<EditEvent route={route} />);
  expect(screen.getByRole('button', { name: 'Time: 18:30:00' })).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'Update' }));
  // The read that checkTime began is answered only after the host pressed Update.
  await answers[0](created);
  const changes = jest.mocked(ask).mock.calls.filter(([{ path }]) => path === ApiList.UPDATE_EVENT);
  // The single change is the host's own. A check that was still active would have sent a
  // correction as well.
  expect(changes).toHaveLength(1);
});
