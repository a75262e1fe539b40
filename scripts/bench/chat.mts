import type { Page } from '@playwright/test';

import { LocalServer } from '../../server/client.ts';
import { openSignedIn } from '../signedIn.mts';
import { type Bench, compare, ratio, scrollThrough, viewport } from './measuring.mts';

const MESSAGE = '[role=group] [role=article]';
const READ = 1000;

/** Milliseconds from a press on a chat in the list until its newest message is drawn. */
const timeToOpen = (page: Page, name: string) => async () => {
  const time = await page.evaluate(
    ([partner, message]) => {
      const rows = [...document.querySelectorAll<HTMLElement>('[role=button]')];
      const start = performance.now();
      // The feed lies below the list, and may contain a button that begins with the same name.
      rows.findLast((row) => row.textContent?.startsWith(partner))!.click();
      return new Promise<number>((drawn) => {
        const look = () => {
          const isThere = document.querySelector(message);
          requestAnimationFrame(isThere ? () => drawn(performance.now() - start) : look);
        };
        look();
      });
    },
    [name, MESSAGE] as const,
  );
  await page.goBack();
  await page.waitForSelector(MESSAGE, { state: 'detached' });
  // Otherwise, the app would ignore the next press as the second one of a double click.
  await page.waitForTimeout(600);
  return time;
};

/** Compares opening 10,000 messages with opening 50, and measures scrolling through a thousand. */
export async function chats({ browser }: Bench) {
  const server = await new LocalServer().start({ WEB_DIR: 'dist/web', CHAT_MESSAGES: '10000' });
  const context = await browser.newContext({ viewport, baseURL: server.address });
  const page = await context.newPage();
  await openSignedIn(page, 'anna');
  await page.waitForFunction('globalThis.vellora');
  await page.evaluate(`vellora.open('ChatMain')`);
  await page.getByRole('button', { name: 'Kofi Boateng' }).waitFor();
  const { ours, bare } = await compare(
    timeToOpen(page, 'Daniel Osei'),
    timeToOpen(page, 'Kofi Boateng'),
  );

  await page.getByRole('button', { name: 'Daniel Osei' }).click();
  await page.waitForSelector(MESSAGE);
  const way = { speed: -120, rows: READ };
  const frames = await scrollThrough(page, MESSAGE, way);
  const texts = await page.locator(MESSAGE).allTextContents();

  const plain = await browser.newPage({ viewport });
  const rows = texts.map((text) => `<p role="article">${text}</p>`).join('');
  await plain.setContent(`<div role="group" style="height: 700px; overflow-y: auto">${rows}</div>`);
  const plainFrames = await scrollThrough(plain, MESSAGE);
  await Promise.all([plain.close(), context.close(), server.stop()]);
  return [
    `Opening 10,000 messages: ${ratio(ours, bare, 'opening 50')}`,
    `Scrolling through ${READ}: ${ratio(frames, plainFrames, 'the frame time of a bare list', 'ms', 1)}`,
  ].join('\n');
}

/**
 * Milliseconds from a start of the app until the first conversation is drawn. The member opens it as soon as the
 * list of chats appears, when the app is still comparing all chats with those of the server.
 */
const timeToFirst = (page: Page) => async () => {
  await page.goto('/');
  await page.waitForFunction('globalThis.vellora');
  await page.evaluate(`vellora.open('ChatMain')`);
  await page.getByRole('button', { name: 'Daniel Osei' }).click();
  await page.waitForSelector(MESSAGE);
  return page.evaluate(() => performance.now());
};

/** Compares the first conversation after a start of a member with hundreds of chats with that of others. */
export async function firstChat({ browser }: Bench) {
  const prepare = async (CHATS: string) => {
    const server = await new LocalServer().start({ WEB_DIR: 'dist/web', CHATS });
    const context = await browser.newContext({ viewport, baseURL: server.address });
    const page = await context.newPage();
    await openSignedIn(page, 'anna');
    await timeToFirst(page)();
    return { page, end: () => Promise.all([context.close(), server.stop()]) };
  };
  const members = await Promise.all(['300', '0'].map(prepare));
  const [many, few] = members.map(({ page }) => timeToFirst(page));
  const { ours, bare } = await compare(many, few);
  await Promise.all(members.map(({ end }) => end()));
  return `First conversation with 300 chats: ${ratio(ours, bare, 'with a few')}`;
}
