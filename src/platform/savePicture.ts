import { Platform, Share } from 'react-native';

/** Keeps a picture where the person wants it: they choose the place, so no permission is needed. */
export async function savePicture(address: string): Promise<void> {
  const { Directory, File, Paths } = await import('expo-file-system');
  const picture = address.startsWith('file:')
    ? new File(address)
    : await File.downloadFileAsync(address, Paths.cache, { idempotent: true });
  if (Platform.OS === 'ios') {
    await Share.share({ url: picture.uri });
    return;
  }
  const folder = await Directory.pickDirectoryAsync().catch(() => null);
  await folder?.createFile(picture.name, picture.type).write(await picture.bytes());
}
