/** The file at an address as one on the phone, which keeps a copy for a while. */
export async function localFile(address: string) {
  const { File, Paths } = await import('expo-file-system');
  if (address.startsWith('file:')) return new File(address);
  return File.downloadFileAsync(address, Paths.cache, { idempotent: true });
}
