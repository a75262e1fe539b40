import type { Locator, Page } from '@playwright/test';

import { openSignedIn } from '../signedIn.mts';
import { type Bench, compare, ratio, viewport } from './measuring.mts';

interface Sound {
  /** Milliseconds from the tap until something is heard. */
  time: number;
  file: string;
}

/** Taps a button that plays a sound, and measures the time until it is heard. */
async function timeToSound(page: Page, target: Locator): Promise<Sound> {
  await page.evaluate(() => {
    let start = 0;
    addEventListener('click', () => (start = performance.now()), true);
    const { play } = HTMLMediaElement.prototype;
    // The audio element may not be part of the page, so its `play` function is observed.
    HTMLMediaElement.prototype.play = function () {
      const listen = () => {
        const time = performance.now() - start;
        if (this.currentTime > 0) Object.assign(window, { heard: { time, file: this.currentSrc } });
        else setTimeout(listen, 1);
      };
      listen();
      return play.call(this);
    };
  });
  await target.click();
  const heard = await page.waitForFunction(() => (window as { heard?: Sound }).heard);
  return (await heard.jsonValue()) as Sound;
}

/** Measures the first song after a start, compared with an audio element that plays the same file. */
export async function firstSound({ browser, app }: Bench) {
  const open = async () => (await browser.newContext({ viewport, baseURL: app.address })).newPage();
  let file = '';

  const ours = async () => {
    const page = await open();
    await openSignedIn(page, 'anna');
    await page.waitForFunction('globalThis.vellora');
    await page.evaluate(`vellora.open('MusicMain')`);
    await page.getByRole('heading', { name: 'Your Liked Songs' }).waitFor();
    const song = page.getByRole('button', { name: /^The Ferryman’s Amen/ }).last();
    await song.scrollIntoViewIfNeeded();
    const sound = await timeToSound(page, song);
    await page.context().close();
    file = sound.file;
    return sound.time;
  };
  const bare = async () => {
    const page = await open();
    await page.goto('/_local/requests');
    await page.setContent(`<button onclick="new Audio('${file}').play()">Play</button>`);
    const { time } = await timeToSound(page, page.getByRole('button'));
    await page.context().close();
    return time;
  };

  const times = await compare(ours, bare);
  return `First sound of a song: ${ratio(times.ours, times.bare, 'a bare audio element')}`;
}
