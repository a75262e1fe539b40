import { defineConfig } from '@playwright/test';

import { findChromium } from '../scripts/chromium.mts';

/** Journeys run in parallel by file, in a phone-sized window. */
export default defineConfig({
  testDir: '.',
  outputDir: 'results',
  // Each has a server and a browser of several processes beside it.
  workers: '40%',
  // These catch what hangs, and not what takes its time on a busy machine.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  // A busy machine may miss a moment that no person would.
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
