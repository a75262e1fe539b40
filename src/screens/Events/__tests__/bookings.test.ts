/*
 * Checks the bookings stored on the device: who may read them, and which tickets survive when a
 * new first page is written. The tests go through the real storage functions and switch persons by
 * changing the tokens.
 */
import { saveGuestUser } from '@/core/connection/GuestLoginActions';
import { ManageData } from '@/core/connection/ManageData';
import { type Booking, booking } from '@/core/records/events';

import { keptBookings } from '../bookings';

/**
 * This time tomorrow in UTC, in the form "2024-06-07 20:30:00", so that tickets count as still to
 * come by default.
 */
const later = new Date(Date.now() + 86_400_000).toISOString().slice(0, 19).replace('T', ' ');
const ticket = (ticket_id: number, event_date = later): Booking =>
  booking.read({ ticket_id, event_date })!;
const kept = async (token: 'member' | 'guest') =>
  (await keptBookings(token).read())?.map(({ ticket_id }) => ticket_id);

test('everybody sees only their own stored bookings', async () => {
  saveGuestUser('of Edith');
  ManageData.LoginUserAccessToken = 'of Anna';
  await keptBookings('guest').write([ticket(1)]);
  expect(await kept('guest')).toEqual([1]);
  expect(await kept('member')).toBeUndefined();
  saveGuestUser('of Hugo');
  expect(await kept('guest')).toBeUndefined();
  // Storing a ticket doesn't take over the other guest's bookings.
  await keptBookings('guest').keep(ticket(2));
  expect(await kept('guest')).toEqual([2]);
});

test('a ticket that is not on the first page stays stored until its event is over', async () => {
  const { write, keep, find } = keptBookings('guest');
  await write([ticket(3), ticket(2)]);
  await keep(ticket(4));
  await keep(ticket(1, '2020-01-01 10:00:00'));
  // Ticket 2 is already stored, so it is replaced where it stands and not added again.
  await keep({ ...ticket(2), booked_seat: 5 });
  expect((await find('2'))?.booked_seat).toBe(5);
  // Before this the order is 1, 4, 3, 2. Ticket 1 is over and drops out, the second 5 is a
  // duplicate, and 3 and 2 follow the new page.
  await write([ticket(5), ticket(4), ticket(5)]);
  expect(await kept('guest')).toEqual([5, 4, 3, 2]);
});
