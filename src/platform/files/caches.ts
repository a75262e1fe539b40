import type { Directory, File } from 'expo-file-system';
import { Networking } from 'react-native';

function tryToDelete(entry: Directory | File) {
  try {
    entry.delete();
  } catch {
    // The phone may have deleted it already.
  }
}

/** On an iPhone, the same file can have an address with and one without /private. */
const withoutPrivate = (uri: string) => uri.replace(/^file:\/\/\/private\//, 'file:///');

/** Deletes the server's cookies, and everything that the phone has cached for the app except the given files. */
export async function clearCaches(kept: string[]) {
  const [files, { Image }] = await Promise.all([import('expo-file-system'), import('expo-image')]);
  const keptFiles = kept.map(withoutPrivate);
  const clear = (folder: Directory) => {
    for (const entry of folder.exists ? folder.list() : []) {
      const holdsKept = keptFiles.some((file) => file.startsWith(withoutPrivate(entry.uri)));
      if (!holdsKept) tryToDelete(entry);
      else if (entry instanceof files.Directory) clear(entry);
    }
  };
  const { cache } = files.Paths;
  clear(cache);
  // An iPhone stores captured and shrunk pictures in this folder.
  clear(new files.Directory(cache, '../../tmp'));
  // This has to come last, because it creates the folder of the pictures again.
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  Networking.clearCookies(() => undefined);
}
