/**
 * Measures how fast the built app is in a browser: npm run bench
 *
 * Each result is compared with a simple page that is measured in the same run. So the ratios are similar on
 * all machines.
 */
import { chromium } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';

import { LocalServer } from '../server/client.ts';
import { chats, firstChat } from './bench/chat.mts';
import { cachedFeed, scrolling } from './bench/feed.mts';
import { type Bench, compare, ratio, timeUntilDrawn, viewport } from './bench/measuring.mts';
import { firstSound } from './bench/music.mts';
import { findChromium, needChromium } from './chromium.mts';

/** Measures a first start without stored data, compared with an empty page of the same framework. */
async function firstScreen({ browser, app, empty }: Bench) {
  const open = (address: string) => async () => {
    const page = await browser.newPage({ viewport });
    const time = await timeUntilDrawn(page, address, '[role=heading], h1');
    await page.close();
    return time;
  };
  const { ours, bare } = await compare(open(app.address), open(empty));
  return `First screen: ${ratio(ours, bare, 'an empty page')}`;
}

const measures = [firstScreen, cachedFeed, scrolling, chats, firstChat, firstSound];

needChromium();
const run = (script: string, words: string[] = [], folder = '.') =>
  execFileSync(process.execPath, [resolve(script), ...words], {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
run('scripts/build-web.mts');
run(
  'scripts/expo.mts',
  ['export', '--platform', 'web', '--output-dir', resolve('dist/empty')],
  'scripts/bench/empty',
);

const servers = await Promise.all(
  ['dist/web', 'dist/empty'].map((WEB_DIR) =>
    new LocalServer().start({ WEB_DIR, FEED_POSTS: '500' }),
  ),
);
const browser = await chromium.launch({ executablePath: findChromium() });
const [app, { address: empty }] = servers;
for (const measure of measures) console.log(await measure({ browser, app, empty }));
await browser.close();
await Promise.all(servers.map((server) => server.stop()));
