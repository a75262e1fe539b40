import type { Browser, Page } from '@playwright/test';

import type { LocalServer } from '../../server/client.ts';

/** What a measure works with. */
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

/** Measures the two in turns, so that a slow moment of the machine meets both. */
export async function compare(ours: () => Promise<number>, bare: () => Promise<number>) {
  const results: { ours: number[]; bare: number[] } = { ours: [], bare: [] };
  for (let round = 0; round < ROUNDS; round++) {
    results.ours.push(await ours());
    results.bare.push(await bare());
  }
  return { ours: median(results.ours), bare: median(results.bare) };
}

/** Milliseconds from the start of a page's loading until an element is drawn. */
export async function timeUntilDrawn(page: Page, address: string, selector: string) {
  await page.addInitScript((wanted) => {
    const look = () => {
      const found = document.querySelector(wanted);
      requestAnimationFrame(
        found ? () => Object.assign(window, { drawn: performance.now() }) : look,
      );
    };
    look();
  }, selector);
  await page.goto(address);
  const drawn = await page.waitForFunction(() => (window as { drawn?: number }).drawn);
  return (await drawn.jsonValue()) as number;
}

/** A result as a person reads it: "1.50 times an empty page (150 ms, 100 ms)". */
export function ratio(ours: number, bare: number, than: string, unit = 'ms', digits = 0) {
  const [first, second] = [ours, bare].map((value) => `${value.toFixed(digits)} ${unit}`);
  return `${(ours / bare).toFixed(2)} times ${than} (${first}, ${second})`;
}
