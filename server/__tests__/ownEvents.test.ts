/*
 * Tests the events that members host themselves: who may open and change them, who can be invited
 * and answer, and who is notified. Anna is the host throughout, Daniel the friend she invites, and
 * Ruth a member who is neither a guest nor a friend. Events are picked from the sample data by
 * their properties, not by fixed ids. Requests that the app repeats must succeed without a second
 * effect.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { dateText, HOUR, utcText } from '../times.ts';
import { signIn } from './community.ts';

interface Row {
  id: number;
  event_name: string;
  event_date: string;
  invited_count: number;
  user_id: number;
  sent: string;
  you_accepted?: number;
}
type Hub = Record<'my_event' | 'upcoming' | 'invite' | 'past', Row[]>;

/**
 * Adds one day in milliseconds, so the form's date lies ahead whenever the tests run.
 */
const tomorrow = dateText(Date.now() + 86_400_000);
const form = {
  event_name: 'Soup for Six',
  description: 'Leek and potato.',
  latitude: 50.1,
  longitude: 8.7,
  event_date: tomorrow,
  event_time: '18:30:00',
  location: '4 Mill Street, Larkmere',
};

test('only the host and the guests can open an event, and only the host sees the guest list', async () => {
  const [anna, daniel, ruth] = ['anna', 'daniel', 'ruth'].map(signIn);
  const { data: hub } = await anna.post<Hub>('eventGDashboard');
  assert.deepEqual(
    [hub.my_event, hub.invite, hub.upcoming, hub.past].map((rows) => rows.length > 1),
    [true, true, true, true],
  );
  const [own] = hub.my_event;
  const guests = await anna.post<Row[]>('invitedEvent', { event_id: own.id, page: 1 });
  assert.ok(guests.data.length > 0 && guests.data.every(({ sent }) => sent === '1'));
  const paths = [
    ['getSingleEvent', { id: own.id }],
    ['invitedEvent', { event_id: own.id }],
    ['getEventFriendList', { event_id: own.id }],
  ] as const;
  const answersTo = ({ post }: typeof anna) =>
    Promise.all(paths.map(async ([path, fields]) => (await post(path, fields)).status));
  assert.deepEqual(await answersTo(anna), [200, 200, 200]);
  // Daniel is a guest of this event, so he may open it but not load either of the host's two
  // lists. Ruth is refused all three.
  assert.deepEqual(await answersTo(daniel), [200, 400, 400]);
  assert.deepEqual(await answersTo(ruth), [400, 400, 400]);
  const { data } = await daniel.post<Row>('getSingleEvent', { id: own.id });
  assert.equal(data.you_accepted, 1);
});

test('only the host can change or delete an event', async () => {
  const [anna, daniel] = ['anna', 'daniel'].map(signIn);
  const { data: before } = await anna.post<Row[]>('myEvent');
  const { id } = before.find(({ event_name }) => event_name.startsWith('Baking'))!;
  const late = { ...form, id, event_name: 'Later', event_time: '20:00:00' };
  assert.equal((await daniel.post('updateEvent', late)).status, 400);
  // The host may be in a time zone where it is up to twelve hours earlier.
  for (const [hours, status] of [
    [13, 400],
    [11, 200],
  ]) {
    // The text has date and time separated by a space, and the request takes them as two fields. A
    // start 13 hours ago is refused, one 11 hours ago is still accepted.
    const [event_date, event_time] = utcText(Date.now() - hours * HOUR).split(' ');
    assert.equal(
      (await anna.post('updateEvent', { ...late, event_date, event_time })).status,
      status,
    );
  }
  assert.equal((await anna.post('updateEvent', late)).status, 200);
  const { data: event } = await anna.post<Row>('getSingleEvent', { id });
  // A time without a zone is read as local time, and toISOString gives the same moment in UTC,
  // which is what the answer has. In a zone one hour ahead of UTC, 20:00 becomes 19:00:00.
  const start = new Date(`${tomorrow}T20:00`).toISOString();
  assert.deepEqual(
    [event.event_name, event.event_date],
    ['Later', start.slice(0, 19).replace('T', ' ')],
  );

  assert.equal((await daniel.post('deleteEvent', { id })).status, 400);
  // The app sends the same request again after a lost answer.
  assert.equal((await anna.post('deleteEvent', { id })).status, 200);
  assert.equal((await anna.post('deleteEvent', { id })).status, 200);
  const { data: invited } = await daniel.post<Row[]>('inviteEvent');
  assert.ok(invited.every((row) => row.id !== id));
});

test('only friends can be invited, and only invited members can answer', async () => {
  const [anna, daniel, ruth] = ['anna', 'daniel', 'ruth'].map(signIn);
  const { data: own } = await anna.post<Row[]>('myEvent');
  // The event must have no guests yet, or the lists below would hold more than Daniel's entry.
  const { id: event_id } = own.find(({ invited_count }) => invited_count === 0)!;
  const invite = async (guest: number, type: number) => {
    const fields = { event_id, reciver_user_id: guest, type };
    return (await anna.post('sendInvite', fields)).status;
  };
  const answer = async ({ post }: typeof anna, type: number, reason = '') =>
    (await post('acceptRejectInvite', { event_id, type, reason })).status;
  const standing = async () => {
    const { data } = await anna.post<(Row & { invite_status: string; reason: string })[]>(
      'invitedEvent',
      { event_id },
    );
    return data.map(({ user_id, invite_status, reason }) => [user_id, invite_status, reason]);
  };

  assert.equal(await invite(ruth.id, 1), 400);
  assert.equal(await answer(daniel, 1), 400);
  assert.equal(await invite(daniel.id, 1), 200);
  // Declining needs a reason; accepting, as further below, does not.
  assert.equal(await answer(daniel, 2), 400);
  assert.equal(await answer(daniel, 2, 'Night shift.'), 200);
  // If the app repeats the invitation after a lost answer, the guest's answer stays.
  assert.equal(await invite(daniel.id, 1), 200);
  assert.deepEqual(await standing(), [[daniel.id, '2', 'Night shift.']]);
  assert.equal(await invite(daniel.id, 3), 200);
  assert.equal(await answer(daniel, 1), 200);
  // The reason he gave for declining is gone once he accepts.
  assert.deepEqual(await standing(), [[daniel.id, '1', '']]);
  assert.equal(await invite(daniel.id, 0), 200);
  assert.deepEqual(await standing(), []);
  // Type 0 has withdrawn the invitation, and with it the right to answer.
  assert.equal(await answer(daniel, 1), 400);
});

test('members are notified of new invitations and answers, but not of repeated ones', async () => {
  const [anna, daniel] = ['anna', 'daniel'].map(signIn);
  const { data: own } = await anna.post<Row[]>('myEvent');
  const { id: event_id } = own.find(({ invited_count }) => invited_count === 0)!;
  const invite = (type: number) =>
    anna.post('sendInvite', { event_id, reciver_user_id: daniel.id, type });
  const answer = (type: number) =>
    daniel.post('acceptRejectInvite', { event_id, type, reason: 'Night shift.' });
  // Reads the count first and then has updateNotification bring it back to 0, so each call returns
  // only what came since the last one.
  const newsOf = async ({ post }: typeof anna) => {
    const { data: count } = await post<number>('EventNotificationCount');
    await post('updateNotification', { type: 2 });
    return count;
  };
  // Clears what the sample data left, or the first row below would count it too.
  await Promise.all([anna, daniel].map(newsOf));

  // The rows build on each other, and told is the news for [Anna, Daniel]. Withdrawing tells no
  // one, but a new invitation after it tells Daniel again. Anna hears of an answer only if it
  // differs from the last one: 1, then 2, then 1 is news three times.
  for (const [act, type, told] of [
    [invite, 1, [0, 1]],
    [invite, 1, [0, 0]],
    [invite, 0, [0, 0]],
    [invite, 1, [0, 1]],
    [answer, 1, [1, 0]],
    [answer, 1, [0, 0]],
    [answer, 2, [1, 0]],
    [answer, 1, [1, 0]],
  ] as const) {
    assert.equal((await act(type)).status, 200);
    assert.deepEqual([await newsOf(anna), await newsOf(daniel)], told);
  }
});
