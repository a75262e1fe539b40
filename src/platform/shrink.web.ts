import type { FilePart } from './files';

export async function shrinkPicture(file: FilePart, widest: number): Promise<FilePart> {
  try {
    const picture = await createImageBitmap(await (await fetch(file.uri)).blob());
    const scale = Math.min(1, widest / picture.width);
    const canvas = new OffscreenCanvas(picture.width * scale, picture.height * scale);
    canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
    picture.close();
    const type = 'image/jpeg';
    const drawn = await canvas.convertToBlob({ type, quality: 0.9 });
    return { ...file, uri: URL.createObjectURL(drawn), type };
  } catch {
    return file;
  }
}

/** Browsers can't. */
export const shrinkVideo = async (file: FilePart): Promise<FilePart> => file;
