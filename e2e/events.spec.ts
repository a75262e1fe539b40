/*
 * Plays through finding and booking events as a member and as a guest, mostly with answers that
 * are late, refused or lost. Expected values come from the server itself through eventsOf, so they
 * follow its current events. The main rule under test is that one booking reaches the server once:
 * the app doesn't blindly repeat it, but asks for the event to learn what became of it.
 */
import type { Page } from '@playwright/test';

import { appToken } from '../server/settings.ts';
import {
  button,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  sendElsewhere,
  signedIn,
  tab,
  test,
} from './app';

const ORDER = 'api/eventorder';
const ZONE = 'Asia/Kolkata';
test.use({ timezoneId: ZONE });

interface Event {
  id: number;
  name: string;
  event_date: string;
  no_seat: number;
}

/** Loads the events of a list directly from the server. */
async function eventsOf(page: Page, path: string, form = {}) {
  const reply = await page.request.post(`/${path}`, { headers: { token: appToken }, form });
  return ((await reply.json()) as { data: Record<string, Event[]> }).data;
}

/** Opens the tab, and closes the dialog with the most popular event that appears there. */
async function openTab(page: Page) {
  await tab(page, 'Event').click();
  await expect(page.getByText('#Trending event of the week')).toBeVisible();
  await button(page, 'Close').click();
}

test('a member finds an event by name and books it once, and the ticket shows the right day', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await expect.poll(() => server.requests('api/eventlist')).toHaveLength(1);
  await openTab(page);
  await expect(heading(page, 'Upcoming Events')).toBeVisible();

  await button(page, 'Search').click();
  await field(page, 'Search for an event').fill(' midnight PS ');
  await expect(button(page, /^Songs by Candlelight/)).toHaveCount(0);
  await button(page, /^Midnight Psalms/)
    .last()
    .click();
  // Still a single request, so the search works on the list that is already on the phone.
  expect(await server.requests('api/eventlist')).toHaveLength(1);

  await button(page, 'One seat more').click();
  await button(page, 'One seat more').click();
  // The connection is lost as soon as the seats are booked.
  await server.rule({ path: 'api/OrderHistory', drop: true, times: 5 });
  await button(page, 'Book').dblclick();
  await expect(page.getByText('Total Tickets : 2')).toBeVisible();
  await expect(page.getByRole('img', { name: /^QR code of ticket/ })).toBeVisible();

  const { upcoming } = await eventsOf(page, 'api/eventlist');
  const event = upcoming.findLast(({ name }) => name === 'Midnight Psalms')!;
  // The server's time is read as UTC. The day can differ in the browser's time zone: 20:00 UTC is
  // already 01:30 of the next day in Kolkata.
  const start = new Date(`${event.event_date.replace(' ', 'T')}Z`);
  const day = start.toLocaleDateString('en-GB', {
    timeZone: ZONE,
    weekday: 'short',
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });
  await expect(page.getByText(day.replace(',', ''), { exact: true })).toBeVisible();
  expect(await server.forms(ORDER)).toEqual([
    {
      event_id: String(event.id),
      no_seat: '2',
      total_seat: String(event.no_seat),
      event_name: event.name,
    },
  ]);

  await page.goBack();
  await expectRoute(page, 'Event');
  await expect(page.getByText('#Trending event of the week')).toHaveCount(0);
});

test('a member sees why a booking was refused, and after a lost answer whether the seats are booked', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const { upcoming } = await eventsOf(page, 'api/eventlist');
  const { id, no_seat } = upcoming.find(({ name }) => name === 'Songs by Candlelight')!;
  await openRoute(page, 'BookEvent', { ITEMDATA: id });
  const more = button(page, 'One seat more');
  for (let seats = 1; seats <= 3; seats++) await more.click();

  // Three seats were chosen, but the reply says that all except two are taken. The app has to
  // lower the choice to 2 and allow no more.
  const reply = { status: 400, message: 'Somebody was faster.', booked_seat: no_seat - 2 };
  await server.rule({ path: ORDER, reply });
  await button(page, 'Book').click();
  await expect(page.getByRole('dialog')).toHaveText('Somebody was faster.');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('2/2')).toBeVisible();
  await expect(more).toBeDisabled();

  await server.rule({ path: ORDER, lose: true });
  // Uses up the app's question about the event and its one repeat. Until Ask again gets an answer
  // the result is unknown, so no Book button may invite a second booking.
  await server.rule({ path: 'api/event', drop: true, times: 2 });
  await button(page, 'Book').click();
  await expect(page.getByText("We don't know yet whether your seats are booked.")).toBeVisible();
  await expect(button(page, 'Book')).toHaveCount(0);
  await button(page, 'Ask again').click();
  await expect(page.getByText(/^Your seats are booked/)).toBeVisible();
  await expect(page.getByText('2/5')).toBeVisible();
  // One refused booking and one with a lost answer. Asking again didn't send a third.
  expect(await server.forms(ORDER)).toHaveLength(2);
});

test('an event that is opened again isn’t booked twice, and seats booked on another phone aren’t taken for new ones', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openTab(page);
  const event = button(page, /Songs by Candlelight.*Artist/);
  const more = button(page, 'One seat more');
  // The event is opened again before the answer to the booking has come.
  const reply = { status: 200, message: 'Booked.', ticket_id: 'ANNA-1' };
  const slow = await server.hold(ORDER, { reply });
  // Both rounds tap Book, but the second finds the booking still open. It sends nothing and waits
  // for the same answer, which is why a single request is expected.
  for (let opened = 1; opened <= 2; opened++) {
    await event.click();
    await more.click();
    await button(page, 'Book').click();
    await slow.arrived();
    if (opened === 1) await page.goBack();
  }
  await slow.release();
  await expect(page.getByText('ANNA-1', { exact: true })).toBeVisible();
  expect(await server.requests(ORDER)).toHaveLength(1);
  await page.goBack();

  await event.click();
  await more.click();
  const late = await server.hold(ORDER);
  await button(page, 'Book').click();
  await late.arrived();
  await page.goBack();
  await server.rule({ path: 'api/event', drop: true, times: 2 });
  await event.click();
  await expect(page.getByText('The seats could not be loaded.')).toBeVisible();
  await button(page, 'Try again').click();
  // The server has booked the seat although its answer is still held back. The earlier ticket came
  // from a prepared reply, so it isn't counted here.
  await expect(page.getByText('1/5')).toBeVisible();
  await late.release();

  await more.click();
  await more.click();
  const [form] = await server.forms(ORDER, 1);
  await sendElsewhere(page, server, ORDER, form as Record<string, string>);
  await server.rule({ path: ORDER, drop: true });
  // This booking of two seats doesn't arrive. The server also reports two, but they are the
  // earlier seat and the one booked elsewhere, so the app must not announce a success.
  await button(page, 'Book').click();
  await expect(page.getByText('2/5')).toBeVisible();
  await expect(page.getByText(/ticket is in your booking history/)).toHaveCount(0);
});

test('each week shows its own events, even if an answer comes late or is lost', async ({
  page,
  server,
}) => {
  const WEEK = 'api/getEventListByWeekDay';
  await signedIn(page, 'anna');
  await openTab(page);
  const week = (title: string) => button(page, new RegExp(`^${title}`));
  const late = await server.hold(WEEK);
  await week('This Week').click();
  await late.arrived();
  await button(page, 'Back').click();

  await server.rule({ path: WEEK, drop: true, times: 2 });
  await week('Next Week').click();
  await expect(page.getByText('The events could not be loaded.')).toBeVisible();
  // The answer for This Week arrives while Next Week shows an error, and must not fill the wrong
  // list.
  await late.release();
  await button(page, 'Try again').click();
  await expect(heading(page, 'Events')).toBeVisible();

  const asked = await server.forms(WEEK);
  // The held request, the two dropped ones and the one after Try again. The last must ask for the
  // same week as the dropped ones.
  expect(asked).toHaveLength(4);
  expect(asked[3]).toEqual(asked[1]);
  const { event } = await eventsOf(page, WEEK, asked[3]);
  const cards = page.getByRole('button', { name: /Artist: / });
  await expect(cards).toHaveText(event.map(({ name }) => new RegExp(name)));
});

test('a guest whose login has expired can still look at the events as a visitor', async ({
  page,
  server,
}) => {
  // localStorage belongs to the origin, so a page of the server that isn't the app lets the test
  // store the token before the app starts.
  await page.goto('/_local/requests');
  await page.evaluate(() => localStorage.setItem('vellora-secret:guestAccessToken', 'run out'));
  await page.goto('/');
  const history = button(page, 'Booking History');
  // This request succeeds whatever the token is, which leaves it to the held list of events to
  // reveal the expired login.
  await server.rule({ path: 'api/EventNotificationCount', reply: { status: 200, data: 0 } });
  const answer = await server.hold('api/eventlist');
  await openRoute(page, 'EventMainBeforeLogin');
  await answer.arrived();
  await expect(history).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
  await button(page, 'Cancel').click();
  await answer.release();
  await expect(history).toHaveCount(0);

  await button(page, /Songs by Candlelight.*Artist/).click();
  await button(page, 'One seat more').click();
  await button(page, 'Book').click();
  await expectRoute(page, 'GuestRegister');
  await page.goBack();
  await expect(heading(page, 'Songs by Candlelight')).toBeVisible();
  await button(page, 'Back').click();
  await expectRoute(page, 'EventMainBeforeLogin');
  expect(await server.requests(ORDER)).toEqual([]);
  // The list is requested twice, and the second request no longer carries the expired token.
  const tokens = (await server.requests('api/eventlist')).map(
    ({ headers }) => headers?.accesstoken,
  );
  expect(tokens).toEqual(['run out', '']);
});
