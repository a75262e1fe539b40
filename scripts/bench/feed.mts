/*
 * Compares the app's feed with bare pages in the same browser, once for the time until something
 * is drawn and once for the frame times and memory of scrolling. Both measurements get their
 * signed-in page from openFeed, which waits until a post shows. They return finished lines of text
 * for the report, and close the pages they opened.
 */
import type { Page } from '@playwright/test';

import { scenes } from '../../server/media/index.ts';
import { openSignedIn } from '../signedIn.mts';
import {
  type Bench,
  compare,
  ratio,
  scrollThrough,
  timeUntilDrawn,
  viewport,
} from './measuring.mts';

const POST = '[role=article]';

async function openFeed({ browser, app }: Bench) {
  const context = await browser.newContext({ viewport, baseURL: app.address });
  const page = await context.newPage();
  await openSignedIn(page, 'anna');
  await page.waitForSelector(POST);
  return page;
}

/** Measures a later start, which shows the stored feed. The server's answer is held back. */
export async function cachedFeed(bench: Bench) {
  const { browser, app, empty } = bench;
  const first = await openFeed(bench);
  // The feed must be stored before the storage is copied, or the later starts would have none to
  // show.
  await first.waitForFunction(() => localStorage.getItem('vellora:postStoredData'));
  const storageState = await first.context().storageState();
  await first.context().close();
  // compare starts the app 15 times, so the rule must outlast many requests.
  await app.hold('api/dashboard', { times: 1000 });

  const open = (address: string, selector: string) => async () => {
    const page = await browser.newPage({ viewport, storageState });
    const time = await timeUntilDrawn(page, address, selector);
    await page.close();
    return time;
  };
  const { ours, bare } = await compare(open(app.address, POST), open(empty, 'h1'));
  await app.endRules();
  return `Cached feed: ${ratio(ours, bare, 'an empty page')}`;
}

async function heapAfterCollecting(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1e6;
}

/** Measures scrolling through the feed twice, compared with a page that contains only the same pictures. */
export async function scrolling(bench: Bench) {
  const bare = await bench.browser.newPage({ viewport });
  const style = 'display: block; width: 100%; height: 300px; object-fit: cover';
  const pictures = Array.from({ length: 500 }, (_, index) => scenes[index % scenes.length].image)
    .map((path) => `<img loading="lazy" src="${bench.app.address}/${path}" style="${style}">`)
    .join('');
  // scrollThrough climbs from the first picture to an ancestor that scrolls, so the pictures need
  // a box with its own overflow.
  await bare.setContent(`<div style="height: 844px; overflow-y: auto">${pictures}</div>`);
  const bareFrames = await scrollThrough(bare, 'img');
  await bare.close();

  const page = await openFeed(bench);
  const frames = await scrollThrough(page, POST);
  const heap = await heapAfterCollecting(page);
  // The frame times of this pass are dropped, as it only shows whether memory grows: 42 MB after
  // 40 MB gives 1.05.
  await scrollThrough(page, POST);
  const heapLater = await heapAfterCollecting(page);
  await page.context().close();
  return [
    `Scrolling through the feed: ${ratio(frames, bareFrames, 'the frame time of bare pictures', 'ms', 1)}`,
    `Memory after scrolling again: ${ratio(heapLater, heap, 'that of the first time', 'MB', 1)}`,
  ].join('\n');
}
