import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { videos } from './media/index.ts';
import { untilReset } from './table.ts';

/** What opens in a browser. Anything else is a download, so that no upload is a page of ours. */
const MEDIA = /^(image\/(png|jpeg|gif|webp)|audio\/[\w.+-]+|video\/[\w.+-]+|application\/pdf)$/;

/** Files that members sent, kept in memory and served like any other picture. */
const files = untilReset(new Map<string, { type: string; data: Buffer }>());

const read = (file: string) => readFileSync(join(import.meta.dirname, file));

/** Nothing here can draw a video's picture; a sample video has one already. */
function sampleStill(video: Buffer) {
  const sample = videos.find(({ file }) => read(file).equals(video));
  return sample && read(sample.poster);
}

/** A file keeps its name, as far as that can stand in an address. */
const nameIn = (name: string) => name.replace(/^\.+|[^\w.-]+/g, '-');

/**
 * Nobody guesses where a file lies that isn't for them. Videos are named as those of the sample media
 * are, and so are their still pictures.
 */
export function keepUpload(name: string, type: string, data: Buffer): string {
  const place = `uploads/${randomBytes(12).toString('hex')}`;
  const isVideo = type.startsWith('video/');
  const ending = /\.[a-z0-9]{1,5}$/i.exec(name)?.[0].toLowerCase() ?? '.mp4';
  const path = isVideo ? `${place}_q_low${ending}` : `${place}/${nameIn(name)}`;
  files.set(path, { type: MEDIA.test(type) ? type : 'application/octet-stream', data });
  const still = isVideo && sampleStill(data);
  if (still) files.set(`${place}.png`, { type: 'image/png', data: still });
  return path;
}

export const isPicture = ({ type }: { type: string }) => type.startsWith('image/');

export const uploadAt = (path: string) => files.get(path);
