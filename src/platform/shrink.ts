import type { FilePart } from './files';

/** Makes a picture at most this wide, as JPEG. What can't be read is left as it is. */
export async function shrinkPicture(file: FilePart, widest: number): Promise<FilePart> {
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const whole = ImageManipulator.manipulate(file.uri);
    const drawn = await whole.renderAsync();
    const shrunk = drawn.width > widest ? whole.resize({ width: widest }) : whole;
    const { uri } = await (await shrunk.renderAsync()).saveAsync({ format: SaveFormat.JPEG });
    return { ...file, uri, type: 'image/jpeg' };
  } catch {
    return file;
  }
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
