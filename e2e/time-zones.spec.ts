import { button, expect, expectRoute, field, openRoute, pick, signedIn, test } from './app';

const UPDATE = 'api/updateEvent';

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
  await expect.poll(() => server.forms(UPDATE)).toMatchObject([{ event_time: '08:15:00' }]);
  await expect(card('01:45 PM')).toBeVisible();

  await edit(() => pick(page, 'Time', { Hour: '20', Minute: '00' }));
  await expect(card('08:00 PM')).toBeVisible();
  expect((await server.forms(UPDATE)).at(-1)).toMatchObject({ event_time: '14:30:00' });
});

test('a quiz begins at the same moment in all time zones', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  // The quiz begins a little less than two days from now.
  await expect(button(page, /^A Shepherd and a Giant.*01\s*DAYS.*23\s*HRS/)).toBeVisible();
});
