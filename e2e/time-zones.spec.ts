/*
 * Checks that event times survive the way between a browser in India and settings that use UTC.
 * The tests pick times in the forms, compare the fields sent to the server with UTC or the picked
 * value, and read the local time from the cards in the list. The last one checks a countdown,
 * which must not depend on the zone.
 */
import {
  button,
  chooseFiles,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  pick,
  scene,
  signedIn,
  test,
} from './app';

const UPDATE = 'api/updateEvent';
/**
 * Keeps the chosen date in the future, whenever the test runs.
 */
const NEXT_YEAR = String(new Date().getFullYear() + 1);

// Kolkata is 5:30 ahead of UTC without daylight saving time, so 08:15 in UTC is 13:45 there all
// year.
test.use({ timezoneId: 'Asia/Kolkata', settings: { TZ: 'UTC' } });

test('an event keeps its time when its description is changed, and a new time is in the host’s time zone', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'YourEventAllList');
  const card = (time: string) => button(page, new RegExp(`^Walk to the Old Chapel.*${time}`));
  const edit = async (change: () => Promise<void>) => {
    await openRoute(page, 'EditEvent', { eventid: 3 });
    await change();
    await button(page, 'Update').click();
    await expectRoute(page, 'YourEventAllList');
  };

  // A quarter past eight in UTC.
  await expect(card('01:45 PM')).toBeVisible();
  await edit(() => field(page, 'Description').fill('Bring a stick.'));
  // Only the description was changed, so the time must go back as the same 08:15. Sending the
  // shown 13:45 would move the event.
  await expect.poll(() => server.forms(UPDATE)).toMatchObject([{ event_time: '08:15:00' }]);
  await expect(card('01:45 PM')).toBeVisible();

  // 20:00 in Kolkata less 5:30 is 14:30 in UTC, which the last form must contain.
  await edit(() => pick(page, 'Time', { Hour: '20', Minute: '00' }));
  await expect(card('08:00 PM')).toBeVisible();
  expect((await server.forms(UPDATE)).at(-1)).toMatchObject({ event_time: '14:30:00' });
});

test('a new event is at the time that its host has chosen', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreateEvent');
  await field(page, 'Event Name').fill('Breakfast at Dawn');
  await field(page, 'Description').fill('Bring a cup.');
  await button(page, /^Location: /).click();
  await field(page, 'Search').fill('Mill Street');
  await button(page, /^\d+ Mill Street/)
    .first()
    .click();
  await pick(page, 'Date', { Year: NEXT_YEAR, Month: 'June', Day: '15' });
  await pick(page, 'Time', { Hour: '04', Minute: '30' });
  await chooseFiles(button(page, 'Choose Event Banner'), scene('kite'));
  await button(page, 'Save and Upload').click();
  await button(page, 'Create').click();
  await expect(heading(page, 'Successful')).toBeVisible();

  const [sent] = await server.forms('api/addEvent', 1);
  // A new event is sent with the time as picked, unlike an update. Converted to UTC, 04:30 would
  // become 23:00 on 14 June, so a mistake would change the date too.
  expect(sent).toMatchObject({ event_date: `${NEXT_YEAR}-06-15`, event_time: '04:30:00' });
  await openRoute(page, 'YourEventAllList');
  const card = new RegExp(`^Breakfast at Dawn.*15 June, ${NEXT_YEAR}.*04:30 AM`);
  await expect(button(page, card)).toBeVisible();
});

test('a quiz begins at the same moment in all time zones', async ({ page }) => {
  await signedIn(page, 'anna');
  // A zone mistake of 5:30 hours would show as 2 days and 5 hours or as 1 day and 18 hours.
  await openRoute(page, 'QuizMain');
  // The quiz begins a little less than two days from now.
  await expect(button(page, /^A Shepherd and a Giant.*01\s*DAYS.*23\s*HRS/)).toBeVisible();
});
