import type { FilePart } from './files';
import { PHOTO_WIDTH } from './pictureTypes';
import { inTurn } from './turns';

/**
 * Converts a picture to a JPEG that is at most `widest` pixels wide. Returns the same file if it can't be
 * read. Pictures are converted one at a time, as several large ones may not fit into the memory.
 */
export const shrinkPicture = (file: FilePart, widest = PHOTO_WIDTH): Promise<FilePart> =>
  inTurn('pictures', () => drawSmaller(file, widest).catch(() => file));

async function drawSmaller(file: FilePart, widest: number): Promise<FilePart> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const work = ImageManipulator.manipulate(file.uri);
  const whole = await work.renderAsync();
  const small = await (whole.width > widest ? work.resize({ width: widest }) : work).renderAsync();
  const { uri } = await small.saveAsync({ format: SaveFormat.JPEG });
  // Otherwise they would stay in memory until the next garbage collection.
  [whole, small, work].forEach((drawn) => drawn.release());
  return { ...file, uri, type: 'image/jpeg' };
}

/** Compresses a video. Returns the same file if the phone can't compress it. */
export async function shrinkVideo(file: FilePart): Promise<FilePart> {
  try {
    const { Video } = await import('react-native-compressor');
    return { ...file, uri: await Video.compress(file.uri) };
  } catch {
    return file;
  }
}
