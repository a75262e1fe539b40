/** Returns the file at an address. A file from a server is first downloaded into the phone's cache. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(address, Paths.cache, { idempotent: true });
}
