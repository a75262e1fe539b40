import { originIn } from './origin/originIn';

/**
 * Overwrites what a photo, a video or a recording tells about its place, and about the device that made it.
 * Nothing moves and nothing is compressed again. Returns the new address of the file, which must belong to the
 * app. If the data can't be found or overwritten, the file stays as it is.
 */
export async function hideOrigin(uri: string): Promise<string> {
  try {
    const { File, FileMode } = await import('expo-file-system');
    const file = new File(uri).open(FileMode.ReadWrite);
    const read = (at: number, length: number) => {
      file.offset = at;
      return file.readBytes(length);
    };
    try {
      for await (const { at, bytes } of originIn({ size: file.size ?? 0, read })) {
        file.offset = at;
        await file.writeBytes(bytes);
      }
    } finally {
      file.close();
    }
  } catch {
    // Nobody loses a photo over this.
  }
  return uri;
}
