import { defineConfig } from '@playwright/test';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium } from '../scripts/chromium.mts';
import { webFolder } from '../server/settings.ts';

if (!existsSync(join(webFolder, 'index.html'))) {
  throw new Error('The journeys need the built app. Run this first: npm run build:web');
}

/** The files with journeys run in parallel, each in a window with the size of a phone. */
export default defineConfig({
  testDir: '.',
  outputDir: 'results',
  // Each worker also starts a local server and a browser, which need processors too.
  workers: '40%',
  // Long enough for a slow machine, so that only a journey that hangs fails.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  // On a busy machine, a journey can miss something that is shown only for a moment.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-quic', '--disable-sync', '--mute-audio'],
    },
  },
});
