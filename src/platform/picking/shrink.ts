import type { FilePart } from '../files/files';
import { awakeDuring } from '../screen/awake';
import { platformName } from '../system/device';
import { inTurn } from '../system/turns';
import { PHOTO_WIDTH } from './pictureTypes';

/**
 * Converts a picture to a JPEG that is at most `widest` pixels wide. Returns the same file if it can't be
 * read. Pictures are converted one at a time, as several large ones may not fit into the memory.
 */
export const shrinkPicture = (file: FilePart, widest = PHOTO_WIDTH): Promise<FilePart> =>
  inTurn('pictures', () => drawSmaller(file, widest).catch(() => file));

async function drawSmaller(file: FilePart, widest: number): Promise<FilePart> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const format = (await wouldTurnBlack(file)) ? SaveFormat.PNG : SaveFormat.JPEG;
  const bounds = Number.isFinite(widest) ? { maxWidth: widest } : undefined;
  const work = ImageManipulator.manipulate(file.uri, bounds);
  // Without `release`, they would stay in memory until the next garbage collection.
  const small = await work.renderAsync().finally(() => work.release());
  const { uri } = await small.saveAsync({ format, compress: 0.9 }).finally(() => small.release());
  // All pictures are sent under this type, whatever their format is.
  return { ...file, uri, type: 'image/jpeg' };
}

/** The beginnings of PNG, WebP and GIF files that can have transparent parts. */
const WITH_ALPHA = /^(\x89PNG[^]{21}[\x03\x04\x06]|RIFF[^]{4}WEBPVP8[LX]|GIF89a)/;

/** Whether a picture may have transparent parts, which are black in the JPEG files that Android makes. */
async function wouldTurnBlack({ uri }: FilePart): Promise<boolean> {
  if (platformName !== 'android') return false;
  const { File, FileMode } = await import('expo-file-system');
  const file = new File(uri).open(FileMode.ReadOnly);
  const beginning = await file.readBytes(26).finally(() => file.close());
  return WITH_ALPHA.test(String.fromCharCode(...beginning));
}

/** Converts a video to a smaller MP4. Returns the same file if the phone can't do that. */
export async function shrinkVideo(file: FilePart): Promise<FilePart> {
  try {
    const { Video } = await import('react-native-compressor');
    const uri = await awakeDuring(() => Video.compress(file.uri));
    return { uri, type: 'video/mp4', name: file.name.replace(/(\.\w+)?$/, '.mp4') };
  } catch {
    return file;
  }
}
