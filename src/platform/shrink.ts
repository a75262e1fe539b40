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
  const { uri } = await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  // Otherwise they would stay in memory until the next garbage collection.
  [whole, small, work].forEach((drawn) => drawn.release());
  return { ...file, uri, type: 'image/jpeg' };
}

/** Converts a video to a smaller MP4. Returns the same file if the phone can't do that. */
export async function shrinkVideo(file: FilePart): Promise<FilePart> {
  try {
    const { Video } = await import('react-native-compressor');
    const uri = await Video.compress(file.uri);
    return { uri, type: 'video/mp4', name: file.name.replace(/(\.\w+)?$/, '.mp4') };
  } catch {
    return file;
  }
}
