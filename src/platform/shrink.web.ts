/*
 * Redraws a picture on a canvas and saves it as a JPEG, one picture at a time. If any step fails,
 * the caller gets the original file back. Videos pass through unchanged.
 */
import type { FilePart } from './files';
import { addressOf, contentOf } from './files.web';
import { PHOTO_WIDTH } from './pictureTypes';
import { inTurn } from './turns';

export const shrinkPicture = (file: FilePart, widest = PHOTO_WIDTH): Promise<FilePart> =>
  inTurn('pictures', () => drawSmaller(file, widest).catch(() => file));

async function drawSmaller(file: FilePart, widest: number): Promise<FilePart> {
  const picture = await createImageBitmap(await contentOf(file.uri));
  // Never enlarges: with `widest` at 1000, a picture 4000 wide gets 0.25, and one 800 wide keeps
  // 1.
  const scale = Math.min(1, widest / picture.width);
  const canvas = new OffscreenCanvas(picture.width * scale, picture.height * scale);
  const context = canvas.getContext('2d')!;
  // Otherwise transparent parts would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  // Frees the decoded pixels at once, as only the canvas is needed from here.
  picture.close();
  const type = 'image/jpeg';
  const drawn = await canvas.convertToBlob({ type, quality: 0.9 });
  return { ...file, uri: addressOf(drawn), type };
}

/** Browsers can't compress videos. */
export const shrinkVideo = async (file: FilePart): Promise<FilePart> => file;
