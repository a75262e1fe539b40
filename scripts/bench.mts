/**
 * Measures the release build in a browser, always beside a bare page in the same run, so that the
 * ratios hold on any machine:   npm run bench
 */
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';

import { type Browser, chromium, type Page } from '@playwright/test';

import { findChromium, needChromium } from './chromium.mts';
import { startLocalServer } from './localServer.mts';

/** What a measure works with. */
interface Bench {
  browser: Browser;
  /** The address of a local server that serves the app. */
  app: string;
  /** The address of a server whose only page is empty. */
  empty: string;
}

const ROUNDS = 15;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Measures the two in turns, so that a slow moment of the machine meets both. */
async function compare(ours: () => Promise<number>, bare: () => Promise<number>) {
  const results: { ours: number[]; bare: number[] } = { ours: [], bare: [] };
  for (let round = 0; round < ROUNDS; round++) {
    results.ours.push(await ours());
    results.bare.push(await bare());
  }
  return { ours: median(results.ours), bare: median(results.bare) };
}

/** Milliseconds from the start of a page's loading until an element is drawn. */
async function timeUntilDrawn(page: Page, address: string, selector: string): Promise<number> {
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

/** A first start with nothing stored, beside an empty page of the same framework. */
async function firstScreen({ browser, app, empty }: Bench) {
  const open = (address: string) => async () => {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const time = await timeUntilDrawn(page, address, '[role=heading], h1');
    await page.close();
    return time;
  };
  const { ours, bare } = await compare(open(app), open(empty));
  return `First screen: ${(ours / bare).toFixed(2)} times an empty page (${ours.toFixed()} ms, ${bare.toFixed()} ms)`;
}

const measures = [firstScreen];

needChromium();
const build = (folder: string, output: string) =>
  execFileSync(
    process.execPath,
    [resolve('scripts/expo.mts'), 'export', '--platform', 'web', '--output-dir', resolve(output)],
    { cwd: folder, stdio: ['ignore', 'ignore', 'inherit'] },
  );
build('.', 'dist/web');
build('scripts/bench/empty', 'dist/empty');

const servers = await Promise.all(
  ['dist/web', 'dist/empty'].map((WEB_DIR) => startLocalServer({ WEB_DIR })),
);
const browser = await chromium.launch({ executablePath: findChromium() });
const [app, empty] = servers.map(({ address }) => address);
for (const measure of measures) console.log(await measure({ browser, app, empty }));
await browser.close();
servers.forEach(({ stop }) => stop());
