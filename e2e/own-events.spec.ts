/*
 * Creates, edits and deletes a member's events in a browser, and checks what the server receives.
 * The first two tests compare the sent fields with what was chosen on the screen, and double-click
 * the deciding button to show that the second press does nothing more. The third uses only the
 * keyboard once the screen is open, and follows the focus into each picker and back to the button
 * that opened it.
 */
import {
  atRest,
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

const ADD = 'api/addEvent';
const UPDATE = 'api/updateEvent';
const DELETE = 'api/deleteEvent';
const INVITE = 'api/sendInvite';
/** One of Anna's events. */
const BAKING = { id: 2, name: 'Baking for the School Fair' };
/**
 * Taken from today's date, so that the new event lies in the future in whichever year the test
 * runs. It is text, because it is typed and put into patterns.
 */
const NEXT_YEAR = String(new Date().getFullYear() + 1);

test('a member creates an event once, even if the first answer is lost, and invites a friend', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'TabMore');
  await button(page, 'Events').click();
  await button(page, 'Create Event').click();

  await field(page, 'Event Name').fill('Soup & Söngs! 2');
  // The field drops the &, the ö and the exclamation mark. The spaces on both sides of the & stay,
  // which leaves two in a row.
  await expect(field(page, 'Event Name')).toHaveValue('Soup  Sngs 2');
  await field(page, 'Event Name').fill('Soup and Songs');
  await field(page, 'Description').fill('Bring a spoon.');
  await button(page, 'Create').click();
  await expect(page.getByText('Please enter the event location.').first()).toBeVisible();

  await button(page, /^Location: /).click();
  await field(page, 'Search').fill('Mill Street');
  const found = button(page, /^\d+ Mill Street/).first();
  const location = (await found.textContent())!;
  await found.click();
  await pick(page, 'Date', { Year: NEXT_YEAR, Month: 'June', Day: '15' });
  await pick(page, 'Time', { Hour: '18', Minute: '05' });
  await chooseFiles(button(page, 'Choose Event Banner'), scene('kite'));
  await button(page, 'Save and Upload').click();
  await expect(button(page, 'Change Event Banner')).toBeVisible();

  // The server gets the first request, but its answer is lost, so the app sends the event again.
  // The checks below expect two equal requests and none from the second press. Only one card may
  // appear in the end, so the repeated request must not create a second event.
  await server.rule({ path: ADD, lose: true });
  await button(page, 'Create').dblclick();
  await expect(heading(page, 'Successful')).toBeVisible();
  const [sent, again, ...others] = await server.requests(ADD, 2);
  expect(sent.fields).toEqual({
    event_name: 'Soup and Songs',
    description: 'Bring a spoon.',
    latitude: expect.stringMatching(/^50\.\d+$/),
    longitude: expect.stringMatching(/^8\.\d+$/),
    event_date: `${NEXT_YEAR}-06-15`,
    event_time: '18:05:00',
    location,
  });
  expect(sent.files).toMatchObject([{ field: 'image', name: 'filename.jpg', type: 'image/jpeg' }]);
  expect([again.fields, others]).toEqual([sent.fields, []]);

  await button(page, 'Invite Friends').click();
  await button(page, 'Invite Daniel Osei').click();
  await expect(button(page, /^Sent to Daniel Osei/)).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'View more: Your Events').click();
  // The time that was sent as 18:05:00 shows as 06:05 PM here, and the one invitation without an
  // answer counts as 0/1.
  const card = new RegExp(`^Soup and Songs.*15 June, ${NEXT_YEAR}.*0/1 Accepted.*06:05 PM`);
  await expect(button(page, card)).toHaveCount(1);
  const [invitation] = await server.forms(INVITE, 1);
  expect(invitation).toMatchObject({ reciver_user_id: '2', type: '1' });
});

test('a member edits an own event, and then deletes it', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'YourEventAllList');
  await expect(button(page, new RegExp(`^${BAKING.name}.*5/9.*1 Day left`))).toBeVisible();
  await openRoute(page, 'EditEvent', { eventid: BAKING.id });
  await expect(button(page, 'Time: 15:30:00')).toBeVisible();
  await field(page, 'Event Name').fill('Baking by Night');
  await pick(page, 'Time', { Hour: '22', Minute: '00' });
  // Typed text alone is no location: Update is refused until one of the places found for it is
  // chosen. The text of that place is read before it is taken, to compare it with the sent form.
  await field(page, 'Location').fill('Well Street');
  await button(page, 'Update').click();
  await expect(page.getByText('Please enter the event location.').first()).toBeVisible();
  const places = page.getByRole('region', { name: 'Places' }).getByRole('button');
  await expect(places).toHaveCount(6);
  await atRest(page);
  const location = (await places.first().textContent())!;
  await places.first().press('Enter');
  await expect(field(page, 'Location')).toBeFocused();

  await button(page, 'Update').click();
  await expect(page.getByText('Your event has been updated.')).toBeVisible();
  const [sent] = await server.requests(UPDATE, 1);
  // No new picture was chosen, so no file may be sent. The field old_image names the present one
  // instead.
  expect(sent.files ?? []).toEqual([]);
  expect(sent.fields).toMatchObject({
    id: String(BAKING.id),
    event_name: 'Baking by Night',
    event_time: '22:00:00',
    location,
    old_image: 'media/drawn/scenes/wheat-field.jpg',
  });

  await expectRoute(page, 'YourEventAllList');
  const changed = button(page, /^Baking by Night.*10:00 PM/);
  await expect(changed).toBeVisible();
  await button(page, 'Delete Baking by Night').click();
  await button(page, 'Delete').dblclick();
  await expect(changed).toHaveCount(0);
  await expect(button(page, /^Walk to the Old Chapel/)).toBeVisible();
  expect(await server.forms(DELETE)).toEqual([{ id: String(BAKING.id) }]);
});

test('a member chooses place, day and time by keyboard, and the focus returns to each field', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'CreateEvent');
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  const wheel = (name: string) => page.getByRole('listbox', { name });

  await button(page, /^Location: /).press('Enter');
  await expect(field(page, 'Search')).toBeFocused();
  await page.keyboard.type('Mill Street');
  await button(page, /^\d+ Mill Street/)
    .first()
    .press('Enter');
  await expect(button(page, /^Location: \d+ Mill Street/)).toBeFocused();

  await press('Tab', 'Enter');
  await expect(wheel('Day')).toBeFocused();
  await press('Tab', 'Tab');
  await page.keyboard.type(NEXT_YEAR);
  // From the year, the focus goes back to the month, where Home and one step down give February,
  // and then to the day, where End gives the last one. That is 28 or 29, as next year may be a
  // leap year.
  await press('Shift+Tab', 'Home', 'ArrowDown', 'Shift+Tab', 'End', 'Enter');
  const date = button(page, new RegExp(`^Date: (28|29)-02-${NEXT_YEAR}`));
  await expect(date).toBeFocused();

  await press('Tab', 'Enter');
  await expect(wheel('Hour')).toBeFocused();
  await page.keyboard.type('07');
  // Escape closes the picker without taking the hour and the minute, so the button still says that
  // none is chosen.
  await press('Tab', 'End', 'Escape');
  await expect(button(page, 'Time: none chosen')).toBeFocused();
});
