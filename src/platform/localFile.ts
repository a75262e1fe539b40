/** Android refuses to download from an address that contains a space or something else to be encoded. */
export const encoded = (address: string) => new URL(address).href;

/** Returns the file at an address. A file from a server is first downloaded into the phone's cache. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(encoded(address), Paths.cache, { idempotent: true });
}
