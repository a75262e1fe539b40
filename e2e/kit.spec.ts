import type { Page } from '@playwright/test';

import { button, chooseFiles, expect, heading, openRoute, signedIn, speaking, test } from './app';

test.use({
  ...speaking,
  permissions: ['microphone'],
});

/** Where the kit's sound stands. */
const positionOf = (page: Page) =>
  page.getByRole('region', { name: 'Media' }).getByRole('slider', { name: 'Position' });

test.beforeEach(async ({ page }) => {
  // The kit shows what stands for a picture that isn't there.
  await page.route('**/missing.png', (route) => route.fulfill({ body: '' }));
  await signedIn(page, 'anna');
  await openRoute(page, 'KitPage');
});

test('a voice is recorded, played back and wound to another place', async ({ page }) => {
  const position = positionOf(page);
  await expect(position).toHaveAttribute('aria-valuetext', '0:00 of 0:25');
  // The sound stays where it is until the knob is let go.
  await position.hover({ position: { x: 8, y: 20 } });
  await page.mouse.down();
  await position.hover({ position: { x: 180, y: 20 } });
  await expect(position).not.toHaveValue('0');
  await expect(position).toHaveAttribute('aria-valuetext', '0:00 of 0:25');
  await page.mouse.up();
  await expect(position).toHaveAttribute('aria-valuetext', /^0:1/);
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();

  await button(page, 'Record').click();
  await expect(button(page, 'Play')).toBeVisible();
  await button(page, /^Stop at ([2-9]|\d\d)$/).click();
  await expect(position).toHaveAttribute('aria-valuetext', /^0:00 of 0:(0[2-9]|\d\d)$/);
  // Half of it, by tenths.
  for (let tenth = 0; tenth < 5; tenth++) await position.press('PageUp');
  await expect(position).toHaveAttribute('aria-valuetext', /^0:0[1-9]/);
  await button(page, 'Play').click();
  // At its end it returns to the start.
  await expect(position).toHaveAttribute('aria-valuetext', /^0:00/);
});

test('a sound that can’t be loaded says so, and can be tried again', async ({ page }) => {
  await page.route('**/first-light.mp3', (route) => route.abort('connectionrefused'));
  await page.reload();
  await openRoute(page, 'KitPage');
  await button(page, 'Play').click();
  await expect(page.getByText('This sound could not be played.')).toBeVisible();
  await expect(button(page, 'Play')).toBeVisible();
  await page.unroute('**/first-light.mp3');
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await expect(positionOf(page)).toHaveAttribute('aria-valuetext', /of 0:25/);
});

test('a photo is cut to its shape before it is used', async ({ page }) => {
  await page.getByRole('button', { name: 'Photo of yourself' }).click();
  await chooseFiles(button(page, 'Gallery'), 'server/media/video/morning.png');

  const photo = page.getByRole('dialog', { name: 'Photo' }).locator('img').last();
  const size = () => photo.evaluate((image: HTMLImageElement) => image.naturalWidth);
  await expect.poll(size).toBe(360);
  expect(await photo.evaluate((image: HTMLImageElement) => image.naturalHeight)).toBe(360);
  await page.getByRole('button', { name: 'Save and Upload' }).click();
  await expect(photo).toBeHidden();
});

test('a sheet whose pull is cut short goes back to its place', async ({ page }) => {
  await button(page, 'Sheet with a list').click();
  const sheet = page.getByRole('dialog', { name: 'Comments' });
  const title = heading(sheet, 'Comments');
  const top = async () => (await sheet.boundingBox())!.y;
  await title.hover();
  const place = await top();
  await page.mouse.down();
  await title.hover({ position: { x: 40, y: 50 }, force: true });
  await expect.poll(top).toBeGreaterThan(place);
  // As when another window comes to the front.
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await expect.poll(top).toBe(place);
});
