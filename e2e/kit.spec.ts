/*
 * Tries parts of the app on its kit page: playing and recording sound, cropping a picture, and
 * dragging a sheet. Before each test a member signs in and the kit is opened; the test that
 * reloads the page has to return there by itself. Results are read from what the browser exposes,
 * such as slider values, picture sizes, pixels and positions, and polled where they settle late.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseFiles,
  expect,
  heading,
  openKit,
  openRoute,
  signedIn,
  speaking,
  test,
} from './app';

test.use({
  ...speaking,
  permissions: ['microphone'],
});

/** The slider that shows the position in the kit's sound. */
const positionOf = (page: Page) =>
  page.getByRole('region', { name: 'Media' }).getByRole('slider', { name: 'Position' });

test.beforeEach(async ({ page }) => {
  await signedIn(page, 'anna');
  await openKit(page);
});

test('a member records a sound, plays it, and moves to another position in it', async ({
  page,
}) => {
  const position = positionOf(page);
  await expect(position).toHaveAttribute('aria-valuetext', '0:00 of 0:25');
  // The sound moves to the new position only when the slider is released.
  await position.hover({ position: { x: 8, y: 20 } });
  await page.mouse.down();
  await position.hover({ position: { x: 180, y: 20 } });
  // During the drag the slider's value moves while its spoken text still says 0:00, so the two are
  // checked separately.
  await expect(position).not.toHaveValue('0');
  await expect(position).toHaveAttribute('aria-valuetext', '0:00 of 0:25');
  await page.mouse.up();
  await expect(position).toHaveAttribute('aria-valuetext', /^0:1/);
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();

  await button(page, 'Record').click();
  await expect(button(page, 'Play')).toBeVisible();
  // The label counts the seconds. The click waits until it shows 2 or more, so that the recording
  // is long enough to move about in.
  await button(page, /^Stop at ([2-9]|\d\d)$/).click();
  await expect(position).toHaveAttribute('aria-valuetext', /^0:00 of 0:(0[2-9]|\d\d)$/);
  // Each press moves by a tenth of the sound.
  for (let tenth = 0; tenth < 5; tenth++) await position.press('PageUp');
  // Five presses are half of the sound. A recording of 2 seconds would stand at 0:01, the lowest
  // value accepted here.
  await expect(position).toHaveAttribute('aria-valuetext', /^0:0[1-9]/);
  await button(page, 'Play').click();
  // At the end, the position returns to the start.
  await expect(position).toHaveAttribute('aria-valuetext', /^0:00/);
});

test('if a sound can’t be loaded, a message says so, and the member can try again', async ({
  page,
}) => {
  await page.route('**/first-light.mp3', (route) => route.abort('connectionrefused'));
  // Loads the page again with the block in place, since the sound may have been fetched when the
  // kit was first opened.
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

test('a member crops a photo to a square before it is used', async ({ page }) => {
  await page.getByRole('button', { name: 'Photo of yourself' }).click();
  await chooseFiles(button(page, 'Gallery'), 'server/media/video/morning.png');

  const photo = page.getByRole('dialog', { name: 'Photo' }).locator('img').last();
  // The natural size is that of the picture itself, whatever its size on the screen. It is 0 until
  // the picture has loaded, hence the poll.
  const size = () => photo.evaluate((image: HTMLImageElement) => image.naturalWidth);
  await expect.poll(size).toBe(360);
  expect(await photo.evaluate((image: HTMLImageElement) => image.naturalHeight)).toBe(360);
  await page.getByRole('button', { name: 'Save and Upload' }).click();
  await expect(photo).toBeHidden();
});

test('the transparent parts of a cropped picture turn white', async ({ page }) => {
  await page.getByRole('button', { name: 'Photo of yourself' }).click();
  await chooseFiles(button(page, 'Gallery'), 'assets/images/splash_icon.png');
  const photo = page.getByRole('dialog', { name: 'Photo' }).locator('img').last();
  const corner = () =>
    photo.evaluate((image: HTMLImageElement) => {
      // A canvas of one pixel keeps just the top left corner of the picture. Opaque white is 255
      // four times; a fully transparent pixel would end in 0.
      const context = new OffscreenCanvas(1, 1).getContext('2d')!;
      context.drawImage(image, 0, 0);
      return [...context.getImageData(0, 0, 1, 1).data];
    });
  await expect.poll(corner).toEqual([255, 255, 255, 255]);
});

test('a sheet returns to its place if dragging it is interrupted', async ({ page }) => {
  await button(page, 'Sheet with a list').click();
  const sheet = page.getByRole('dialog', { name: 'Comments' });
  const title = heading(sheet, 'Comments');
  const top = async () => (await sheet.boundingBox())!.y;
  await title.hover();
  const place = await top();
  await page.mouse.down();
  // The mouse button stays down until the end, so the `blur` event alone has to stop the drag.
  // `force` skips Playwright's checks before the hover, as the sheet moves along with the mouse.
  await title.hover({ position: { x: 40, y: 50 }, force: true });
  await expect.poll(top).toBeGreaterThan(place);
  // This also happens when another window comes to the front.
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await expect.poll(top).toBe(place);
});
