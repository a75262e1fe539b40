import { untilReset } from './table.ts';

/** What opens in a browser. Anything else is a download, so that no upload is a page of ours. */
const MEDIA = /^(image\/(png|jpeg|gif|webp)|audio\/[\w.+-]+|video\/[\w.+-]+|application\/pdf)$/;

/** Files that members sent, kept in memory and served like any other picture. */
const files = untilReset(new Map<string, { type: string; data: Buffer }>());
let count = 0;

export function keepUpload(name: string, type: string, data: Buffer): string {
  const ending = /\.[a-z0-9]{1,5}$/i.exec(name)?.[0] ?? '';
  const path = `uploads/${++count}${ending.toLowerCase()}`;
  files.set(path, { type: MEDIA.test(type) ? type : 'application/octet-stream', data });
  return path;
}

export const uploadAt = (path: string) => files.get(path);
