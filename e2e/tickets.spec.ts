/*
 * Follows tickets from booking to use: a member opens them without a connection and saves one as a
 * picture, and visitors book seats with a guest registration. The tests steer the local server
 * with rules that drop, lose, refuse or hold answers, act on the page, and then read from the
 * server which requests arrived. A rule has to be set before the click that sends the request it
 * is meant for. The visitor tests also count the requests, because a repeated order could book
 * seats twice.
 */
import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import sharp from 'sharp';

import { button, expect, expectRoute, field, openRoute, scrollTo, signedIn, test } from './app';

const HISTORY = 'api/OrderHistory';
/** The latest ticket that Anna has booked. */
const TICKET = { name: 'Guitars Round the Fire', id: /^ANNA-\d+$/ };

/**
 * The label has to begin with the name and end with the status, so the same event with another
 * status doesn't match. The name becomes part of a regular expression, so special characters in it
 * would need escaping.
 */
const booking = (page: Page, name: string, status: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}.*${status}$`) });
const qrCode = (page: Page) => page.getByRole('img', { name: /^QR code of ticket/ });

test('a member can open booked tickets without a connection, even after a restart', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'BookingHistory');
  await expect(booking(page, 'A Choir in One Day', 'Completed')).toBeDisabled();
  // Scrolling to the end makes the list ask for its second page. The two forms show that both
  // pages were requested once, in order.
  await scrollTo(page, page.getByText('No more data at the moment'), 1500);
  expect(await server.forms(HISTORY)).toEqual([{ page: '1' }, { page: '2' }]);

  // From here on the history can't be fetched, so what the test sees must come from what the app
  // has kept.
  await server.rule({ path: HISTORY, drop: true, times: 50 });
  await booking(page, TICKET.name, 'Confirmed').click();
  await expect(qrCode(page)).toBeVisible();
  await expect(page.getByText('Total Tickets : 2').last()).toBeVisible();

  // The reload clears the memory of the page, so the list and the ticket must now come from
  // storage that outlives it.
  await page.reload();
  await openRoute(page, 'BookingHistory');
  await booking(page, TICKET.name, 'Confirmed').click();
  await expect(page.getByText(TICKET.id)).toBeVisible();
  await expect(button(page, 'Save ticket')).toBeEnabled();
  // Opens the ticket without the list of bookings, as a notification does.
  const id = (await page.getByText(TICKET.id).textContent())!;
  await page.reload();
  await openRoute(page, 'CompleteBooking', { ticket_id: id });
  await expect(qrCode(page)).toBeVisible();
});

test('a member saves a ticket as a picture, and its QR code can be read', async ({
  page,
  server,
}) => {
  // Held before the login, so that no early request for the history can be answered before the
  // loading state is checked.
  const answer = await server.hold(HISTORY);
  await signedIn(page, 'anna');
  await openRoute(page, 'CompleteBooking', { ticket_id: 'ANNA-1' });
  await answer.arrived();
  // Nothing is shown yet that the ticket would push down.
  await expect(page.getByLabel('Loading')).toBeVisible();
  await expect(button(page, 'Save ticket')).toHaveCount(0);
  await answer.release();

  // The code that draws the picture is loaded when it is first needed.
  const scripts = '**/index-*.js';
  // Makes the first try to save fail. The route has to be removed before the second click, or that
  // one would fail too.
  await page.route(scripts, (route) => route.abort('internetdisconnected'));
  await button(page, 'Save ticket').click();
  await expect(page.getByText('Failure, Please try again later')).toBeVisible();
  await page.unroute(scripts);
  // The wait begins before the click, since a download that starts at once would otherwise be
  // missed.
  const download = page.waitForEvent('download');
  await button(page, 'Save ticket').click();
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^Vellora_\d{10}\.jpg$/);
  await expect(page.getByText('File Saved Successfully.')).toBeVisible();
  // jsQR reads four bytes per pixel, but a JPEG has no alpha channel, so one is added before the
  // raw pixels are taken.
  const picture = sharp(await file.path()).ensureAlpha();
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  expect(jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data).toBe('ANNA-1');

  await button(page, 'Back').click();
  await expectRoute(page, 'Event');
});

test('a visitor books seats by entering name and contacts, and a code that confirms them', async ({
  page,
  server,
}) => {
  await page.goto('/');
  // At first the countries can't be loaded. Without them, there is no field for the phone number.
  await server.rule({ path: 'api/country_list', drop: true, times: 5 });
  await openRoute(page, 'BookEventBeforeLogin', { ITEMDATA: 22 });
  // Two presses lead to the "Total Tickets : 2" below, so the count starts from zero.
  await button(page, 'One seat more').click();
  await button(page, 'One seat more').click();
  await button(page, 'Book').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // Ends what is left of the five dropped answers, so that the countries can load. The phone
  // number is therefore filled in later than the other fields, after another Continue.
  await server.endRules();
  await field(page, 'Full Name').fill('Edith Marsh');
  await field(page, 'Email Address').fill('edith@vellora.test');
  await field(page, 'Address').fill('4 Bell Street');
  await button(page, 'Continue').click();
  await field(page, 'Mobile Number').fill('9876543210');
  await button(page, 'Continue').click();

  const code = field(page, '6 digit code');
  await expect(code).toBeFocused();
  // A wrong code empties the field, so the next one can be typed without deleting anything.
  await code.fill('000000');
  await button(page, 'Verify').click();
  await expect(code).toHaveValue('');
  // The code that follows is right, but the order is refused. This separates confirming the
  // visitor from booking the seats.
  await server.rule({ path: 'api/eventorder', reply: { status: 400, message: 'Not now.' } });
  await code.fill('123456');
  await button(page, 'Verify').click();
  await expect(page.getByRole('alert')).toHaveText('Not now.');
  await page.keyboard.press('Escape');
  // Verify now repeats the order alone. The counts below prove it: two codes were checked, 000000
  // and 123456, and two orders were sent, the refused one and the accepted one.
  await button(page, 'Verify').click();
  await expect(page.getByText('Total Tickets : 2').last()).toBeVisible();

  expect(await server.forms('api/Guest_user_registration')).toEqual([
    expect.objectContaining({
      full_name: 'Edith Marsh',
      email: 'edith@vellora.test',
      country_code: '91',
      phone: '9876543210',
      address: '4 Bell Street',
    }),
  ]);
  expect(await server.forms('api/guestotpVerify')).toHaveLength(2);
  expect(await server.forms('api/eventorder')).toHaveLength(2);
  // Going back from the ticket must lead to the event and not into the finished forms again.
  await page.goBack();
  await expectRoute(page, 'EventMainBeforeLogin');
});

/** Enters the name and the contacts of a visitor, and the code that confirms them. */
async function register(page: Page) {
  // Expects the registration form to be open with the countries loaded, because the phone number
  // is filled in without a first Continue.
  await field(page, 'Full Name').fill('Edith Marsh');
  await field(page, 'Email Address').fill('edith@vellora.test');
  await field(page, 'Mobile Number').fill('9876543210');
  await field(page, 'Address').fill('4 Bell Street');
  await button(page, 'Continue').click();
  await field(page, '6 digit code').fill('123456');
  await button(page, 'Verify').click();
}

test('a visitor whose booking is refused can book again without registering again', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await openRoute(page, 'BookEventBeforeLogin', { ITEMDATA: 22 });
  await expectRoute(page, 'BookEventBeforeLogin');
  // Nine seats are one more than the eight that the server still allows. The form is passed
  // straight to the registration, so the refusal comes after the visitor has registered.
  const form = { event_id: 22, no_seat: 9, total_seat: 150, event_name: 'Kites and Questions' };
  await openRoute(page, 'GuestRegister', { formData: form });
  await register(page);
  await expect(page.getByRole('alert')).toHaveText('You can book 8 more seats.');
  await page.keyboard.press('Escape');

  await page.getByRole('link', { name: 'Back' }).click();
  await expectRoute(page, 'BookEventBeforeLogin');
  await button(page, 'One seat more').click();
  await button(page, 'Book').click();
  await expect(qrCode(page)).toBeVisible();
  // Collects the token of each order. A second registration in between would show up as a second
  // token, while a set of size 1 means that the first one was used again.
  const sent = await server.requests('api/eventorder');
  expect(new Set(sent.map(({ headers }) => headers?.accesstoken)).size).toBe(1);
});

test('after a lost answer, a visitor sees on the page of the event that the seats are booked', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await openRoute(page, 'BookEventBeforeLogin', { ITEMDATA: 22 });
  await button(page, 'One seat more').click();
  await button(page, 'Book').click();
  // The order reaches the server but its answer is lost, so the app can't tell whether the seats
  // are booked. The next rule makes loading the event fail as well, which brings up "Try again".
  await server.rule({ path: 'api/eventorder', lose: true });
  await server.rule({ path: 'api/event', drop: true, times: 2 });
  await register(page);
  await expect(page.getByText('The seats could not be loaded.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('Already Booked Seats')).toBeVisible();
  await expect(page.getByText('1/8')).toBeVisible();
  // The app must look up the booking instead of sending the order again, which might book a second
  // seat.
  expect(await server.requests('api/eventorder')).toHaveLength(1);
});
