/*
 * Resizes and encodes real files with sharp. Rendering reads and shrinks a picture, and saving
 * writes the result to the cache. `drawn` and `storage` are shared by all callers and keep their
 * state until someone changes it.
 */
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import sharp from 'sharp';

/** Takes the place of expo-image-manipulator. Where a picture is transparent, Android's JPEG files are black. */

const GROUND = Platform.OS === 'android' ? 'black' : 'white';

export const SaveFormat = { JPEG: 'jpeg', PNG: 'png' } as const;

/** The widths of the pictures that take up memory. */
export const drawn = new Set<number>();

export const storage = { isFull: false };

function manipulate(uri: string, { maxWidth }: { maxWidth?: number } = {}) {
  // The file is read only when rendering starts. A picture 60 pixels wide stays so if `maxWidth`
  // is 100 or absent.
  const work = async () =>
    sharp(await new File(uri).bytes()).resize({ width: maxWidth, withoutEnlargement: true });
  const renderAsync = async () => {
    // PNG keeps transparency, so the ground is filled in only when a JPEG is saved.
    const { data, info } = await (await work()).png().toBuffer({ resolveWithObject: true });
    drawn.add(info.width);
    return { saveAsync: save(data), release: () => drawn.delete(info.width) };
  };
  return { renderAsync, release: () => undefined };
}

const save =
  (data: Buffer) =>
  async ({ format }: { format: 'jpeg' | 'png' }) => {
    if (storage.isFull) throw new Error('No space left on device');
    const picture = format === 'jpeg' ? sharp(data).flatten({ background: GROUND }) : sharp(data);
    // A second picture of the same format replaces the first.
    const file = new File(Paths.cache, `drawn.${format}`);
    file.create({ overwrite: true });
    await file.write(await picture.toFormat(format).toBuffer());
    return { uri: file.uri };
  };

export const ImageManipulator = { manipulate };
