import { download } from './localFile';

const files = () => import('expo-file-system');

async function folder() {
  const { Directory, Paths } = await files();
  return new Directory(Paths.document, 'velloras');
}

async function fileOf(name: string) {
  const { File } = await files();
  return new File(await folder(), name);
}

/**
 * Downloads a video and keeps it on the device under a name. After a failure, nothing is kept. `onPart` is
 * called with the progress, from 0 to 1.
 */
export async function keepVideo(url: string, name: string, onPart: (part: number) => void) {
  const { File, Paths } = await files();
  (await folder()).create({ intermediates: true, idempotent: true });
  const half = new File(Paths.cache, `${Date.now()}-${Math.random()}.part`);
  try {
    await download(url, half, {
      onProgress: ({ bytesWritten, totalBytes }) =>
        onPart(totalBytes > 0 ? bytesWritten / totalBytes : 0),
    });
    await half.move(await fileOf(name));
  } catch (failure) {
    if (half.exists) half.delete();
    throw failure;
  }
}

/** The names of all downloaded videos. */
export async function keptVideos(): Promise<string[]> {
  const kept = await folder();
  return kept.exists ? kept.list().map(({ name }) => name) : [];
}

/** The address of a downloaded video. Pass it to `releaseFile` when it is no longer needed. */
export const keptAddress = async (name: string): Promise<string> => (await fileOf(name)).uri;

export async function deleteKept(name: string) {
  const file = await fileOf(name);
  if (file.exists) file.delete();
}
