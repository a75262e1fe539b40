import type { Browser, Page } from '@playwright/test';

import type { LocalServer } from '../../server/client.ts';

/** What each measurement gets. */
export interface Bench {
  browser: Browser;
  /** A local server that serves the app. */
  app: LocalServer;
  /** The address of a server whose only page is empty. */
  empty: string;
}

export const viewport = { width: 390, height: 844 };

const ROUNDS = 15;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Measures both alternately, so that a slow moment of the machine affects both. Returns the medians. */
export async function compare(ours: () => Promise<number>, bare: () => Promise<number>) {
  const results: { ours: number[]; bare: number[] } = { ours: [], bare: [] };
  for (let round = 0; round < ROUNDS; round++) {
    results.ours.push(await ours());
    results.bare.push(await bare());
  }
  return { ours: median(results.ours), bare: median(results.bare) };
}

const DRAWN = 'drawn after ';

/** Milliseconds from the start of a page's loading until an element is drawn. */
export async function timeUntilDrawn(page: Page, address: string, selector: string) {
  await page.addInitScript(
    ([wanted, words]) => {
      const look = () => {
        const found = document.querySelector(wanted);
        requestAnimationFrame(found ? () => console.debug(words + performance.now()) : look);
      };
      look();
    },
    [selector, DRAWN],
  );
  // The page reports the time by itself, because asking for it would run more scripts in the page.
  const told = page.waitForEvent('console', (message) => message.text().startsWith(DRAWN));
  await page.goto(address, { waitUntil: 'commit' });
  return Number((await told).text().slice(DRAWN.length));
}

interface Scrolling {
  /** Pixels per frame. Negative numbers scroll up. */
  speed?: number;
  /** Stops when the list has this many rows. Without it, scrolling stops at the end of the list. */
  rows?: number;
}

/** Scrolls a list quickly, and returns the 95th percentile of the frame times. */
export const scrollThrough = (page: Page, row: string, scrolling: Scrolling = {}) =>
  page.evaluate(
    async ([selector, { speed = 120, rows = Infinity }]) => {
      /** How many frames to wait at the end of the list, where the next page may still be loading. */
      const PATIENCE = 90;

      let list = document.querySelector(selector)!.parentElement!;
      while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
      list.scrollTop = 0;
      const frame = () => new Promise<number>(requestAnimationFrame);
      for (let i = 0; i < PATIENCE; i++) await frame();

      const times: number[] = [];
      let last = await frame();
      for (let still = 0; still < PATIENCE;) {
        const before = list.scrollTop;
        list.scrollTop += speed;
        const now = await frame();
        still = list.scrollTop === before ? still + 1 : 0;
        times.push(now - last);
        last = now;
        // Counting takes time too, so it happens only now and then.
        const isCounted = times.length % 50 === 0 && rows < Infinity;
        if (isCounted && list.querySelectorAll(selector).length >= rows) still = Infinity;
      }
      const moving = times.slice(0, rows === Infinity ? -PATIENCE : undefined);
      return moving.sort((a, b) => a - b)[Math.floor(moving.length * 0.95)];
    },
    [row, scrolling] as const,
  );

/** Formats a result, such as "1.50 times an empty page (150 ms, 100 ms)". */
export function ratio(ours: number, bare: number, than: string, unit = 'ms', digits = 0) {
  const [first, second] = [ours, bare].map((value) => `${value.toFixed(digits)} ${unit}`);
  return `${(ours / bare).toFixed(2)} times ${than} (${first}, ${second})`;
}
