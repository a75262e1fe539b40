import { ManageData } from '@/core/connection/ManageData';
import { onLoginEnd, sameLogin } from '@/core/connection/session';
import {
  allDownloads,
  deleteDownload,
  type Download,
  isOwn,
  noteDownload,
  shareDownload,
  withDownloads,
} from '@/core/device/downloads';
import { showToast } from '@/core/device/toast';
import { type Id, isSame } from '@/core/records/shape';
import type { WatchContent } from '@/core/records/watch';
import { keepVideo } from '@/platform/files/keptVideos';

import { isEpisode, kindOf, originalOf, titleOf } from './data';

export const WRONG = 'Somthing went wrong please try again.';
export const NO_DOWNLOADS = 'Explore and download your \n favorite testimonials';

/** How many bytes of a title can be in the name of a file. A whole name can have 255 bytes. */
const LONGEST = { title: 180, series: 60 };

/**
 * The state of a download. `percent` is undefined unless it is running, and `isDone` says if it has
 * succeeded.
 */
export interface DownloadState {
  percent?: number;
  isDone: boolean;
}

interface Shown extends DownloadState {
  content: WatchContent;
}

/**
 * The downloads of this login, by the ids of their videos. They continue when the page of a video closes. Those
 * that end meanwhile are marked when it opens again.
 */
let shown: Readonly<Record<string, Shown>> = {};
const listeners = new Set<() => void>();

function setShown(next: typeof shown) {
  shown = next;
  listeners.forEach((listener) => listener());
}
onLoginEnd(() => setShown({}));

/** Removes the marks of downloads that have ended. */
function forgetEnded(isMeant: (content: WatchContent) => boolean) {
  const others = Object.entries(shown).filter(
    ([, { percent, content }]) => percent !== undefined || !isMeant(content),
  );
  setShown(Object.fromEntries(others));
}

export const shownDownloads = {
  read: () => shown,
  follow(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Called when the page of a film or a series closes. */
  leave: ({ content_id }: WatchContent) =>
    forgetEnded((content) => isSame(content.content_id, content_id)),
};

function cut(text: string, bytes: number): string {
  // Each character has at least one byte. Measuring all of a very long text would stop the app for seconds.
  let kept = text.slice(0, bytes);
  while (new TextEncoder().encode(kept).length > bytes) kept = [...kept].slice(0, -1).join('');
  return kept;
}

/** Makes a file name from a title. Only what file names can't contain is replaced, such as half an emoji. */
const fileName = (title: string, mark = '') =>
  `${cut(title, LONGEST.title) || 'Video'}${mark}.mp4`.replace(/[/\0\ud800-\udfff]/gu, '-');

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

/** The names of the files that are being downloaded, including those of an earlier login. */
const downloading = new Set<string>();

/** A file name that isn't used yet, or undefined if the member has this video already. */
function freeName(content: WatchContent, kept: Download[], member: Id): string | undefined {
  for (const name of namesFor(content)) {
    const there = kept.find((download) => download.name === name);
    // A file without an id counts as this video if it has the same title.
    if (there && there.media_id === '' && isOwn(there, member)) return undefined;
    if (!there && !downloading.has(name)) return name;
  }
  return undefined;
}

/**
 * Chooses the file for a video, and notes that it belongs to the member. `isThere` is true if another member
 * has downloaded the same video: then both use one file. Returns undefined if this member has the video
 * already.
 */
const chooseFile = (content: WatchContent, member: Id) =>
  withDownloads(async () => {
    const kept = await allDownloads();
    const media_id = String(content.media_id);
    const same = kept.filter((download) => download.media_id === media_id);
    if (same.some((download) => isOwn(download, member))) return undefined;
    if (same.length > 0) {
      await shareDownload(same[0], member);
      return { name: same[0].name, isThere: true };
    }
    const name = freeName(content, kept, member);
    if (name === undefined) return undefined;
    downloading.add(name);
    await noteDownload({ name, media_id, owners: [member] });
    return { name, isThere: false };
  });

/** Downloads a video and shows a toast with the result. Resolves with true if the video was stored. */
export async function download(content: WatchContent): Promise<boolean> {
  const id = String(content.media_id);
  const before = shown[id];
  if (before?.percent !== undefined) return false;
  const isSameLogin = sameLogin();
  /** Another member may have logged in before the download ends. */
  const say = (text: string) => isSameLogin() && showToast(text);
  const show = (state: DownloadState) =>
    isSameLogin() && setShown({ ...shown, [id]: { ...state, content } });
  const follow = (part: number) => {
    const percent = Math.floor(part * 100);
    // A long video arrives in thousands of parts, but few of them change the percentage.
    if (percent !== shown[id]?.percent) show({ percent, isDone: false });
  };
  const end = (isDone: boolean, text: string) => {
    show({ isDone: isDone || !!before?.isDone });
    say(text);
    return isDone;
  };
  follow(0);
  try {
    const file = await chooseFile(content, ManageData.LoginUserID);
    if (!file) return end(false, 'Already downloaded ');
    const { name, isThere } = file;
    if (!isThere) {
      await keepVideo(originalOf(content), name, follow).finally(() => downloading.delete(name));
    }
    return end(true, `${kindOf(content)} downloaded successfully.`);
  } catch (failure) {
    console.log(`${content.main_title} was not downloaded:`, failure);
    return end(false, WRONG);
  }
}

/** Deletes a video that the member has downloaded. */
export const deleteVideo = (name: string) =>
  withDownloads(async () => {
    const kept = (await allDownloads()).find((one) => one.name === name);
    if (!kept) return;
    await deleteDownload(kept, ManageData.LoginUserID);
    forgetEnded(({ media_id }) => isSame(media_id, kept.media_id));
  });
