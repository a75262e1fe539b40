import type { FilePart } from './files';
import { PHOTO_WIDTH } from './pictureTypes';
import { inTurn } from './turns';

/**
 * Makes a picture at most this wide, as JPEG. What can't be read is left as it is. One after another: a
 * phone has no room for ten large photos at once.
 */
export const shrinkPicture = (file: FilePart, widest = PHOTO_WIDTH): Promise<FilePart> =>
  inTurn('pictures', () => drawSmaller(file, widest).catch(() => file));

async function drawSmaller(file: FilePart, widest: number): Promise<FilePart> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const work = ImageManipulator.manipulate(file.uri);
  const whole = await work.renderAsync();
  const small = await (whole.width > widest ? work.resize({ width: widest }) : work).renderAsync();
  const { uri } = await small.saveAsync({ format: SaveFormat.JPEG });
  // Otherwise each stays in the phone's memory until the app happens to tidy up.
  [whole, small, work].forEach((drawn) => drawn.release());
  return { ...file, uri, type: 'image/jpeg' };
}

/** Makes a video smaller where the phone can. */
export async function shrinkVideo(file: FilePart): Promise<FilePart> {
  try {
    const { Video } = await import('react-native-compressor');
    return { ...file, uri: await Video.compress(file.uri) };
  } catch {
    return file;
  }
}
