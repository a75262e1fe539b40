import { addressOf } from '../files/files.web';
import { lengthOf } from '../media/clipPlayer';
import { openPicker, readAll } from './picking';
import type { Picked, PickedFile, Wanted } from './pickMedia';
import { isSeenByAll } from './pictureTypes';
import { whiteCanvas } from './shrink.web';

export async function pickMedia(wanted: Wanted): Promise<Picked> {
  const chosen = (await openPicker(() => chooseFiles(wanted))) ?? [];
  if (chosen.length > 0) wanted.onReading?.();
  return readAll(
    chosen.map((file) => describe(file, wanted)),
    wanted,
  );
}

/** A browser has no gallery to save the photo to, and the file is on the computer already. */
export const keepPhoto = async (_photo: PickedFile) => undefined;

/** Opens the browser's file dialog. On a computer it also opens if the person wants to take a photo. */
function chooseFiles({ types = [], camera, several = false }: Wanted): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = camera ? 'image/*' : types.join();
  input.multiple = several;
  if (camera) input.capture = 'environment';
  return new Promise((done) => {
    input.onchange = () => done([...(input.files ?? [])]);
    input.oncancel = () => done([]);
    input.click();
  });
}

/** The first bytes of the formats that every device can show. */
const PICTURE = /^(\xff\xd8\xff|\x89PNG|GIF8|RIFF[^]{4}WEBP)/;

async function isPicture(file: File): Promise<boolean> {
  const beginning = new Uint8Array(await file.slice(0, 12).arrayBuffer());
  return isSeenByAll(file.type) && PICTURE.test(String.fromCharCode(...beginning));
}

async function describe(chosen: File, { crop }: Wanted): Promise<PickedFile> {
  const isSeen = !chosen.type.startsWith('image/') || (await isPicture(chosen));
  const shape = crop === 'free' ? undefined : crop;
  // If a file with the type JPEG can't be drawn, it isn't a JPEG, so the type is removed.
  const asItIs = () => (isSeenByAll(chosen.type) ? new File([chosen], chosen.name) : chosen);
  const file = isSeen && !shape ? chosen : await draw(chosen, shape).catch(asItIs);
  const part = {
    uri: addressOf(file),
    name: file.name,
    type: file.type || 'application/octet-stream',
  };
  return { ...part, size: file.size, length: await lengthOf(part) };
}

/** Converts a photo to a JPEG file. If there is a shape, the photo is cropped to it around the centre. */
async function draw(file: File, shape?: [number, number]): Promise<File> {
  const photo = await createImageBitmap(file);
  const [across, down] = shape ?? [photo.width, photo.height];
  const unit = Math.min(photo.width / across, photo.height / down);
  const { canvas, context } = whiteCanvas(Math.round(across * unit), Math.round(down * unit));
  const left = (canvas.width - photo.width) / 2;
  const top = (canvas.height - photo.height) / 2;
  context.drawImage(photo, left, top);
  photo.close();
  const type = 'image/jpeg';
  const name = file.name.replace(/(\.\w+)?$/, '.jpg');
  return new File([await canvas.convertToBlob({ type, quality: 0.95 })], name, { type });
}
