/*
 * Makes JPEG copies of pictures in the browser, one at a time. Each is decoded to a bitmap, drawn
 * on a white canvas and encoded from there. If a step fails, the caller gets the file it passed
 * in.
 */
import type { FilePart } from '../files/files';
import { addressOf, contentOf } from '../files/files.web';
import { inTurn } from '../system/turns';
import { PHOTO_WIDTH } from './pictureTypes';

export const shrinkPicture = (file: FilePart, widest = PHOTO_WIDTH): Promise<FilePart> =>
  inTurn('pictures', () => drawSmaller(file, widest).catch(() => file));

async function drawSmaller(file: FilePart, widest: number): Promise<FilePart> {
  const picture = await createImageBitmap(await contentOf(file.uri));
  // Never enlarges: with a limit of 1600, a width of 4000 gives 0.4 and one of 800 gives 1. An
  // infinite limit keeps the size.
  const scale = Math.min(1, widest / picture.width);
  const { canvas, context } = whiteCanvas(picture.width * scale, picture.height * scale);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  // Frees the decoded pixels now rather than at some later garbage collection.
  picture.close();
  const type = 'image/jpeg';
  const drawn = await canvas.convertToBlob({ type, quality: 0.9 });
  return { ...file, uri: addressOf(drawn), type };
}

/** The transparent parts of a picture would turn black in a JPEG file, so it is drawn on white. */
export function whiteCanvas(width: number, height: number) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d')!;
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  return { canvas, context };
}

/** Browsers can't compress videos. */
export const shrinkVideo = async (file: FilePart): Promise<FilePart> => file;
