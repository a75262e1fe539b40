import { type Picked, pickMedia, type Wanted } from '@/platform/picking/pickMedia';
import { isSeenByAll } from '@/platform/picking/pictureTypes';

import { showToast } from './toast';

/** Lets the member pick files. A toast says so if that fails. */
export async function pickAnyFiles(wanted: Wanted): Promise<Picked> {
  const picked = await pickMedia(wanted);
  const fault = wanted.camera ? 'The photo could not be taken.' : 'A file could not be opened.';
  if (picked.failed) showToast(fault);
  return picked;
}

/** Lets the member pick files to share. Files that others couldn't open are left out, with a toast. */
export async function pickFiles(wanted: Wanted & { types: string[] }): Promise<Picked> {
  const isWanted = (type: string) =>
    wanted.types.some((one) => type === one || type.startsWith(one.replace(/\*$/, '')));
  const picked = await pickAnyFiles(wanted);
  const { files } = picked;
  const usable = files.filter(
    ({ type, size }) =>
      size > 0 && isWanted(type) && (!type.startsWith('image/') || isSeenByAll(type)),
  );
  if (usable.length < files.length) showToast('Files that others could not open are left out.');
  return { ...picked, files: usable };
}
