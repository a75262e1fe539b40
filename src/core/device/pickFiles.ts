import { type Picked, pickMedia, type Wanted } from '@/platform/pickMedia';
import { isSeenByAll } from '@/platform/pictureTypes';

import { showToast } from './toast';

/** Lets the member pick files to share. Files that others couldn't open are left out, with a toast. */
export async function pickFiles(wanted: Wanted & { types: string[] }): Promise<Picked> {
  const isWanted = (type: string) =>
    wanted.types.some((one) => type === one || type.startsWith(one.replace(/\*$/, '')));
  const { files, denied } = await pickMedia(wanted);
  const usable = files.filter(
    ({ type, size }) =>
      size > 0 && isWanted(type) && (!type.startsWith('image/') || isSeenByAll(type)),
  );
  if (usable.length < files.length) showToast('Files that others could not open are left out.');
  return { files: usable, denied };
}
