import { maySavePictures, savePicture } from '@/platform/files/pictures';
import { type SharedPicture, sharePicture } from '@/platform/files/share';

import { showToast } from './toast';

export const sayFailure = () => showToast('Failure, Please try again later');

/**
 * Saves a picture to the device's photos, and tells the outcome with a toast. Resolves to the address of
 * the new file, or to null if that failed or isn't allowed.
 */
export async function keepPicture(address: string, name?: string): Promise<string | null> {
  try {
    if (!(await maySavePictures())) return null;
    const file = await savePicture(address, name);
    showToast('File Saved Successfully.');
    return file;
  } catch {
    sayFailure();
    return null;
  }
}

/** Opens the system's share menu with a picture and a text. */
export async function offerPicture(picture: SharedPicture) {
  const outcome = await sharePicture(picture).catch(() => null);
  if (outcome === 'copied') showToast('Picture downloaded, text copied');
}
