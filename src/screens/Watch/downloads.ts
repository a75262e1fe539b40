import { sameLogin } from '@/core/connection/session';
import { storage } from '@/core/device/storage';
import { showToast } from '@/core/device/toast';
import { DOWNLOADED, type WatchContent } from '@/core/records/watch';
import { deleteKept, keepVideo, keptVideos } from '@/platform/keptVideos';
import { inTurn } from '@/platform/turns';

import { isEpisode, kindOf, originalOf, titleOf } from './data';

export const WRONG = 'Somthing went wrong please try again.';
export const NO_DOWNLOADS = 'Explore and download your \n favorite testimonials';

/** How many bytes of a title can be in the name of a file. A whole name can have 255 bytes. */
const LONGEST = { title: 180, series: 60 };

interface Running {
  name: string;
  percent: number;
}

/** The running downloads, by the ids of their videos. They continue when the page of a video closes. */
let running: Readonly<Record<string, Running>> = {};
const listeners = new Set<() => void>();

function setRunning(next: typeof running) {
  running = next;
  listeners.forEach((listener) => listener());
}

export const runningDownloads = {
  read: () => running,
  follow(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

function cut(text: string, bytes: number): string {
  let kept = text;
  while (new TextEncoder().encode(kept).length > bytes) kept = [...kept].slice(0, -1).join('');
  return kept;
}

/** Makes a file name from a title. Only characters that file names can't contain are replaced. */
const fileName = (title: string, mark = '') =>
  `${cut(title, LONGEST.title) || 'Video'}${mark}.mp4`.replace(/[/\0]/g, '-');

/** The name of a file without its ending, for lists. */
export const shownName = (name: string) => name.replace('.mp4', '');

/**
 * Possible file names for a video, the best one first. For example, two series can each have an "Episode 1".
 */
function* namesFor(content: WatchContent) {
  const title = titleOf(content);
  yield fileName(title);
  if (isEpisode(content)) yield fileName(title, ` (${cut(content.main_title, LONGEST.series)})`);
  for (let count = 2; ; count++) yield fileName(title, ` (${count})`);
}

/** A file name that isn't used yet, or undefined if the video has been downloaded already. */
async function freeName(content: WatchContent): Promise<string | undefined> {
  const kept = await keptVideos();
  const ids = await Promise.all(kept.map((name) => storage.find(DOWNLOADED + name)));
  if (ids.includes(String(content.media_id))) return undefined;
  const coming = Object.values(running).map(({ name }) => name);
  for (const name of namesFor(content)) {
    if (coming.includes(name)) continue;
    const place = kept.indexOf(name);
    // If it is unknown which video this file contains, the same title means the same video.
    if (place >= 0 && ids[place] === null) return undefined;
    if (place < 0) return name;
  }
  return undefined;
}

/** Downloads a video and shows a toast with the result. Resolves with true if the video was stored. */
export async function download(content: WatchContent): Promise<boolean> {
  const id = String(content.media_id);
  if (id in running) return false;
  const isSameLogin = sameLogin();
  /** Another member may have logged in before the download ends. */
  const say = (text: string) => isSameLogin() && showToast(text);
  const follow = (name: string, part: number) => {
    const percent = Math.floor(part * 100);
    // A long video arrives in thousands of parts, but few of them change the percentage.
    if (percent === running[id]?.percent && name === running[id].name) return;
    setRunning({ ...running, [id]: { name, percent } });
  };
  follow('', 0);
  try {
    const name = await inTurn('downloads', async () => {
      const free = await freeName(content);
      if (free !== undefined) follow(free, 0);
      return free;
    });
    if (name === undefined) {
      say('Already downloaded ');
      return false;
    }
    await keepVideo(originalOf(content), name, (part) => follow(name, part));
    await storage.keep(DOWNLOADED + name, id);
    say(`${kindOf(content)} downloaded successfully.`);
    return true;
  } catch (failure) {
    console.log(`${content.main_title} was not downloaded:`, failure);
    say(WRONG);
    return false;
  } finally {
    const { [id]: _ended, ...others } = running;
    setRunning(others);
  }
}

export async function deleteDownload(name: string) {
  await deleteKept(name);
  await storage.remove([DOWNLOADED + name]);
}
