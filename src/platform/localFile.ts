/** The file at an address. One on a server is downloaded into the phone's cache first. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(address, Paths.cache, { idempotent: true });
}
