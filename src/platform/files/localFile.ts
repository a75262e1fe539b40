import type { Directory, DownloadOptions, File } from 'expo-file-system';

import { awakeDuring } from '../screen/awake';

/** Characters that `URL` doesn't encode, although they aren't allowed in an address. */
const UNENCODED = /[[\\\]^`{|}]|%(?![\da-f]{2})/gi;

/** Encodes spaces and other characters, because Android can't download from an address that contains them. */
function encoded(address: string): string {
  const { origin, pathname, search } = new URL(address);
  return origin + (pathname + search).replace(UNENCODED, encodeURIComponent);
}

/** Downloads a file to a place on the phone. */
export async function download(address: string, place: Directory | File, options: DownloadOptions) {
  const files = await import('expo-file-system');
  return awakeDuring(async () => files.File.downloadFileAsync(encoded(address), place, options));
}

/** Returns the file at an address. A file from a server is first downloaded into the phone's cache. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return download(address, Paths.cache, { idempotent: true });
}
