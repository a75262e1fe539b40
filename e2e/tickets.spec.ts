import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import sharp from 'sharp';

import type { LocalServer } from '../server/client.ts';
import { expect, expectRoute, openRoute, signedIn, test } from './app';

const HISTORY = 'api/OrderHistory';
/** The last that Anna has booked in the sample community. */
const TICKET = { name: 'Guitars Round the Fire', id: /^ANNA-\d+$/ };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const booking = (page: Page, name: string, status: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}.*${status}$`) });
const qrCode = (page: Page) => page.getByRole('img', { name: /^QR code of ticket/ });

const sentTo = async (server: LocalServer, path: string) =>
  (await server.requests(path)).map(({ fields }) => fields);

test('bookings and their tickets are there without a connection, also after a restart', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'BookingHistory');
  await expect(booking(page, 'A Choir in One Day', 'Completed')).toBeDisabled();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText('No more data at the moment')).toBeInViewport({ timeout: 200 });
  }).toPass();
  expect(await sentTo(server, HISTORY)).toEqual([{ page: '1' }, { page: '2' }]);

  await server.rule({ path: HISTORY, drop: true, times: 50 });
  await booking(page, TICKET.name, 'Confirmed').click();
  await expect(qrCode(page)).toBeVisible();
  await expect(page.getByText('Total Tickets : 2')).toBeVisible();

  await page.reload();
  await openRoute(page, 'BookingHistory');
  await booking(page, TICKET.name, 'Confirmed').click();
  await expect(page.getByText(TICKET.id)).toBeVisible();
  await expect(button(page, 'Save ticket')).toBeEnabled();
  // Without a row of the list, as a notification opens it.
  const id = (await page.getByText(TICKET.id).textContent())!;
  await page.reload();
  await openRoute(page, 'CompleteBooking', { ticket_id: id });
  await expect(qrCode(page)).toBeVisible();
});

test('a saved ticket can be read at the door', async ({ page, server }) => {
  const answer = await server.hold(HISTORY);
  await signedIn(page, 'anna');
  await openRoute(page, 'CompleteBooking', { ticket_id: 'ANNA-1' });
  await answer.arrived();
  await expect(button(page, 'Save ticket')).toBeDisabled();
  await expect(button(page, 'Share ticket')).toBeDisabled();
  await answer.release();

  const download = page.waitForEvent('download');
  await button(page, 'Save ticket').click();
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^Vellora_\d{10}\.jpg$/);
  await expect(page.getByText('File Saved Successfully.')).toBeVisible();
  const picture = sharp(await file.path()).ensureAlpha();
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  expect(jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data).toBe('ANNA-1');

  await button(page, 'Back').click();
  await expectRoute(page, 'Event');
});
