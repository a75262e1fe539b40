/** What `URL` leaves as it is, although it isn't allowed in an address. */
const LEFT = /[[\\\]^`{|}]|%(?![\da-f]{2})/gi;

/** Android refuses to download from an address that contains a space or something else to be encoded. */
export function encoded(address: string): string {
  const { origin, pathname, search } = new URL(address);
  return origin + (pathname + search).replace(LEFT, encodeURIComponent);
}

/** Returns the file at an address. A file from a server is first downloaded into the phone's cache. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(encoded(address), Paths.cache, { idempotent: true });
}
