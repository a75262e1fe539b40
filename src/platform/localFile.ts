/** Characters that `URL` doesn't encode, although they aren't allowed in an address. */
const UNENCODED = /[[\\\]^`{|}]|%(?![\da-f]{2})/gi;

/** Encodes spaces and other characters, because Android can't download from an address that contains them. */
export function encoded(address: string): string {
  const { origin, pathname, search } = new URL(address);
  return origin + (pathname + search).replace(UNENCODED, encodeURIComponent);
}

/** Returns the file at an address. A file from a server is first downloaded into the phone's cache. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(encoded(address), Paths.cache, { idempotent: true });
}
