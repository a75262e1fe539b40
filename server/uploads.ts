import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { videos } from './media/index.ts';
import { untilReset } from './table.ts';

/**
 * The types that a browser may show. All others are sent as downloads: an HTML file could act as a page of
 * this server.
 */
const MEDIA = /^(image\/(png|jpeg|gif|webp)|audio\/[\w.+-]+|video\/[\w.+-]+|application\/pdf)$/;

/** The uploaded files by their paths, kept in memory. */
const files = untilReset(new Map<string, { type: string; data: Buffer }>());

const read = (file: string) => readFileSync(join(import.meta.dirname, file));

/** The last part of a sample video, with all its pictures and sounds. */
const contentOf = (sample: Buffer) => sample.subarray(sample.indexOf('mdat'));

/**
 * The server can't make pictures from videos. It only has those of the sample videos. It finds them by their
 * content, because the app changes what else is in a video.
 */
function sampleStill(video: Buffer) {
  const sample = videos.find(({ file }) => video.includes(contentOf(read(file))));
  return sample && read(sample.poster);
}

/** Replaces the characters of a file name that could cause trouble in an address. */
const nameIn = (name: string) => name.replace(/^\.+|[^\w.-]+/g, '-');

/**
 * Stores an uploaded file and returns its path, which can't be guessed. Videos and their pictures get the
 * same endings as the sample videos, since the app finds the picture by the name of the video.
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
