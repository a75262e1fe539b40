/*
 * Checks the event calendar and the booking of seats through the HTTP API, for members, visitors
 * and guests. Tests look up a sample event by its name, order seats with its id, and compare the
 * counts that come back with each answer. A booking depends on what the same account did before,
 * so the order of calls within a test matters: loading a ticket or an event between two equal
 * orders changes the result of the second one.
 */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';

import { DAY } from '../times.ts';
import { type Fields, send, signIn } from './community.ts';

interface Row {
  id: number;
  name: string;
  event_date: string;
  no_seat: number;
  booked_seat: number;
  seat_per_user: number;
  user_booked_seat: number;
  ticket_id: string;
  status: number;
}

/**
 * One type covers the answers of several endpoints. The compiler therefore doesn't notice if a
 * test reads a field that its endpoint doesn't send.
 */
interface Reply {
  status: number;
  message: string;
  data: Row &
    Row[] & { upcoming: Row[]; current: Row[]; past: Row[]; event: Row[] } & {
      week_days: { start_date: string; end_date: string }[];
    };
  ticket_id: string;
  booked_seat: number;
  user_booked_seat: number;
  last_page: number;
  temp_access_Token: string;
  guest_access_token: string;
}

type Headers = Record<string, string>;

const asker = (headers: Headers) => (path: string, fields?: Fields) =>
  send(`api/${path}`, fields, headers) as Promise<Reply>;
const as = (name: string) => asker(signIn(name).headers);
const visitor = asker({ accesstoken: '' });

/**
 * Searches the coming events only. The `!` hides a missing name from the compiler, and the test
 * then fails when it reads the fields.
 */
const eventNamed = async (name: string) => {
  const { data } = await visitor('eventlist');
  return data.upcoming.find((event) => event.name === name)!;
};

async function checkCalendar() {
  const { data } = await visitor('eventlist');
  assert.ok(data.current.length >= 2 && data.past.length >= 10);
  // The dates carry no time zone. The added `Z` makes `Date.parse` read them as UTC instead of the
  // local time of the machine.
  const today = data.upcoming.filter(
    ({ event_date }) => Date.parse(`${event_date}Z`) < Date.now() + DAY,
  );
  assert.ok(today.length > 0);
  const weeks = await Promise.all(
    data.week_days.map(async (week) => (await visitor('getEventListByWeekDay', week)).data.event),
  );
  // The first week is the current one. Late on a Sunday, it has no more events.
  assert.ok(weeks.slice(1).every((events) => events.length > 0));
  // The weeks, joined in order, must equal the beginning of the upcoming list. This finds an event
  // that is missing, listed in two weeks or out of order.
  const listed = weeks.flat().map(({ id }) => id);
  assert.deepEqual(
    listed,
    data.upcoming.slice(0, listed.length).map(({ id }) => id),
  );
  return data;
}

test('there are always current and coming events, even if the server has run for days', async () => {
  const { current } = await checkCalendar();
  const order = { event_id: current[0].id, no_seat: 1 };
  assert.equal((await as('ruth')('eventorder', order)).message, 'This event has already begun.');
  // Only `Date` is replaced, so real timers and network calls go on working. The server runs in
  // this process and sees the new date too. Nine days is more than a week, so a calendar that was
  // worked out once at the start would be noticed.
  mock.timers.enable({ apis: ['Date'], now: Date.now() + 9 * DAY });
  try {
    await checkCalendar();
  } finally {
    // Must also happen after a failure, or the following tests would run with the shifted date.
    mock.timers.reset();
  }
});

test('if two members book the last seat at the same time, one gets a ticket and the other a refusal', async () => {
  const { id, no_seat, booked_seat } = await eventNamed('A Chair for the Bishop');
  assert.equal(no_seat - booked_seat, 1);
  const order = { event_id: id, no_seat: 1 };
  const replies = await Promise.all(
    ['daniel', 'ruth'].map((name) => as(name)('eventorder', order)),
  );
  // Either member may win, so the statuses are sorted before the comparison.
  assert.deepEqual(replies.map(({ status }) => status).sort(), [200, 400]);
  // The refused member also learns the current state: the event is full, and none of the seats are
  // theirs.
  assert.deepEqual(
    replies.map((reply) => [reply.booked_seat, reply.user_booked_seat]),
    replies.map(({ status }) => [no_seat, status === 200 ? 1 : 0]),
  );
});

test('a repeated booking adds no seats, unless the app has loaded the first ticket', async () => {
  const daniel = as('daniel');
  const { id } = await eventNamed('Kites and Questions');
  const order = (no_seat: number) => daniel('eventorder', { event_id: id, no_seat });
  const first = await order(3);
  // Nothing was loaded since the first order, so this counts as a repetition and returns the same
  // ticket.
  assert.deepEqual((await order(3)).ticket_id, first.ticket_id);
  const { ticket_id } = first;
  // Loading the ticket shows that the app knows about it. The next order is therefore a new one: 3
  // + 2 = 5, and its repetition stays at 5.
  assert.equal((await daniel('OrderHistory', { ticket_id })).data[0].booked_seat, 3);
  assert.equal((await order(2)).user_booked_seat, 5);
  assert.equal((await order(2)).user_booked_seat, 5);
  // Loading the event has the same effect as loading the ticket, so the same order now counts
  // again: 5 + 2 = 7.
  assert.equal((await daniel('event', { event_id: id })).data.user_booked_seat, 5);
  assert.equal((await order(2)).user_booked_seat, 7);
  // A member can't have more than eight seats.
  assert.equal((await order(3)).status, 400);
  // The refused order has changed nothing: 7 + 3 would be 10, while 7 + 1 = 8 just fits. An order
  // for another number of seats isn't taken for a repetition, even though nothing was loaded in
  // between.
  assert.equal((await order(1)).user_booked_seat, 8);
  await daniel('event', { event_id: id });
  assert.equal((await order(1)).status, 400);
  assert.equal((await as('ruth')('OrderHistory', { ticket_id })).status, 400);
});

test('a visitor can book seats as a guest after entering a code, and sees no tickets of others', async () => {
  const { id } = await eventNamed('The Long Table');
  const order = { event_id: id, no_seat: 2 };
  assert.equal((await visitor('eventorder', order)).status, 400);

  const form = {
    full_name: 'Edith Marsh',
    country_code: '91',
    phone: '9876543210',
    address: 'Larkmere',
  };
  // The two registrations differ only in the email address, so that alone causes the refusal.
  const taken = { ...form, email: 'anna@vellora.test' };
  assert.equal((await visitor('Guest_user_registration', taken)).status, 400);
  const email = 'edith@vellora.test';
  const { temp_access_Token } = await visitor('Guest_user_registration', { ...form, email });
  const prove = (otp: string) =>
    asker({ tempaccesstoken: temp_access_Token })('guestotpVerify', { otp });
  // A wrong code doesn't spoil the registration. The right one still works afterwards, and
  // entering it again returns the same guest token.
  assert.equal((await prove('000000')).status, 400);
  const { guest_access_token } = await prove('123456');
  assert.equal((await prove('123456')).guest_access_token, guest_access_token);

  const guest = asker({ accesstoken: guest_access_token });
  const { ticket_id } = await guest('eventorder', order);
  assert.deepEqual(
    (await guest('OrderHistory', { page: 1 })).data.map((row) => row.ticket_id),
    [ticket_id],
  );
  // Without a login, the ticket number alone opens nothing. An outdated token gets 603, and so
  // does a guest who calls an endpoint for members.
  assert.equal((await visitor('OrderHistory', { ticket_id })).status, 400);
  assert.equal((await asker({ accesstoken: 'old' })('eventlist')).status, 603);
  assert.equal((await guest('getProfile')).status, 603);
});
