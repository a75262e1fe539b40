/*
 * Browser tests of the Maps region, which openMaps scrolls into view. The first test counts the
 * tile requests per zoom level to learn what the map loads. The second saves and shares a picture,
 * then checks the downloaded files.
 */
import type { Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';

import { expect, openClipboard, openKit, test } from './app';

async function openMaps(page: Page) {
  await page.goto('/');
  await openKit(page);
  await page.getByRole('region', { name: 'Maps' }).scrollIntoViewIfNeeded();
}

test('a map shows the area around a place, zooms in with the plus key, and can be left meanwhile', async ({
  page,
  server,
}) => {
  // The clock has to be installed before the page loads, so that the page's timers obey runFor
  // below.
  await page.clock.install();
  await openMaps(page);
  const map = page.getByRole('application', { name: 'Map' });
  const tiles = async (zoom: number) => {
    const sent = await server.requests();
    return sent.filter(({ path }) => path?.startsWith(`tiles/${zoom}/`)).length;
  };
  await expect.poll(() => tiles(12)).toBeGreaterThan(3);
  expect(await tiles(13)).toBe(0);
  await map.focus();
  await page.keyboard.press('+');
  await expect.poll(() => tiles(13)).toBeGreaterThan(3);

  await page.keyboard.press('+');
  // The map is left just after a second zoom, and the timers then run on for a second without it.
  await page.goBack();
  await expect(map).toHaveCount(0);
  await page.clock.runFor(1000);
});

test('a member saves a part of the screen as a picture, and shares it with a text', async ({
  page,
}) => {
  const copied = await openClipboard(page);
  await openMaps(page);
  const shown = page.getByText('Where we met').locator('..');
  const { width, height } = (await shown.boundingBox())!;

  for (const [button, name, said] of [
    ['Save picture', 'Walk.jpg', 'File Saved Successfully.'],
    ['Share picture', 'A walk.jpg', 'Picture downloaded, text copied'],
  ]) {
    // Listening starts before the click, or a fast download could be missed.
    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: button }).click();
    const file = await download;
    expect(file.suggestedFilename()).toBe(name);
    const picture = await sharp(await readFile(await file.path())).metadata();
    expect(picture.format).toBe('jpeg');
    // Only the proportions are compared: a 600 by 400 picture of a 300 by 200 box passes.
    expect(picture.width! / picture.height!).toBeCloseTo(width / height, 1);
    await expect(page.getByText(said)).toBeVisible();
  }
  expect(await copied()).toBe('Where we met');
});
