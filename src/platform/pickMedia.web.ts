import { lengthOf } from './clipPlayer';
import type { FilePart } from './files';
import { addressOf } from './files.web';
import type { Picked, PickedFile, Wanted } from './pickMedia';
import { isSeenByAll } from './pictureTypes';

export async function pickMedia(wanted: Wanted): Promise<Picked> {
  const chosen = await chooseFiles(wanted);
  return { files: await Promise.all(chosen.map((file) => describe(file, wanted))), denied: false };
}

/** What a browser offers lies on the computer already. */
export const keepPhoto = async (_photo: FilePart) => undefined;

/** When the dialog was opened that is open now. */
let openSince = -Infinity;
const DOUBLE_PRESS = 1000;

/** The browser's own dialog. A desktop has no camera to offer there, and asks for a file instead. */
function chooseFiles({ types = [], camera, several = false }: Wanted): Promise<File[]> {
  // A second one would come up as soon as the first is closed.
  if (Date.now() - openSince < DOUBLE_PRESS) return Promise.resolve([]);
  openSince = Date.now();
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = camera ? 'image/*' : types.join();
  input.multiple = several;
  if (camera) input.capture = 'environment';
  const chosen = new Promise<File[]>((done) => {
    input.onchange = () => done([...(input.files ?? [])]);
    input.oncancel = () => done([]);
    input.click();
  });
  return chosen.finally(() => (openSince = -Infinity));
}

/** How pictures that all can see begin, whatever their names say. */
const PICTURE = /^(\xff\xd8\xff|\x89PNG|GIF8|RIFF[^]{4}WEBP)/;

async function isPicture(file: File): Promise<boolean> {
  const beginning = new Uint8Array(await file.slice(0, 12).arrayBuffer());
  return isSeenByAll(file.type) && PICTURE.test(String.fromCharCode(...beginning));
}

async function describe(chosen: File, { crop }: Wanted): Promise<PickedFile> {
  const isSeen = !chosen.type.startsWith('image/') || (await isPicture(chosen));
  const shape = crop === 'free' ? undefined : crop;
  // What can't be drawn isn't what its name says.
  const asItIs = () => (isSeenByAll(chosen.type) ? new File([chosen], chosen.name) : chosen);
  const file = isSeen && !shape ? chosen : await draw(chosen, shape).catch(asItIs);
  const part = {
    uri: addressOf(file),
    name: file.name,
    type: file.type || 'application/octet-stream',
  };
  return { ...part, size: file.size, length: await lengthOf(part) };
}

/** Makes a JPEG file of a photo, or of the largest part of this shape around its middle. */
async function draw(file: File, shape?: [number, number]): Promise<File> {
  const photo = await createImageBitmap(file);
  const [across, down] = shape ?? [photo.width, photo.height];
  const unit = Math.min(photo.width / across, photo.height / down);
  const canvas = new OffscreenCanvas(Math.round(across * unit), Math.round(down * unit));
  const left = (canvas.width - photo.width) / 2;
  const top = (canvas.height - photo.height) / 2;
  canvas.getContext('2d')?.drawImage(photo, left, top);
  photo.close();
  const type = 'image/jpeg';
  const name = file.name.replace(/(\.\w+)?$/, '.jpg');
  return new File([await canvas.convertToBlob({ type, quality: 0.95 })], name, { type });
}
