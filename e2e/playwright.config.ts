import { defineConfig } from '@playwright/test';

import { findChromium } from '../scripts/chromium.mts';

/** Journeys run in parallel by file, in a phone-sized window. */
export default defineConfig({
  testDir: '.',
  outputDir: 'results',
  workers: '75%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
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
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-quic', '--disable-sync', '--mute-audio'],
    },
  },
});
