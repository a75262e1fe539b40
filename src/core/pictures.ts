import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import { maySavePictures, savePicture, takePicture } from '@/platform/pictures';
import { type SharedPicture, sharePicture } from '@/platform/share';

import { useTask } from './hooks/useTask';
import { showToast } from './toast';

const sayFailure = () => showToast('Failure, Please try again later');

/**
 * Adds a picture to the device's photos and says so. Gives the address of the file that was added;
 * null when it failed or isn't allowed.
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

/** Offers a picture with a text to other apps; a failure shows nothing. */
export async function offerPicture(picture: SharedPicture) {
  const outcome = await sharePicture(picture).catch(() => null);
  if (outcome === 'copied') showToast('Picture downloaded, text copied');
}

/** What a pressed button needs to look at rest again. */
const RELEASE = 200;

/** Makes pictures of a part of the screen: of the view that has `area` as its `ref`. */
export function useSnapshot() {
  const area = useRef<HostInstance>(null);
  const { run } = useTask();

  async function take(): Promise<string | null> {
    try {
      if (!(await maySavePictures())) return null;
      await new Promise((resolve) => setTimeout(resolve, RELEASE));
      return area.current && (await takePicture(area.current));
    } catch {
      // A browser fetches what it needs for that when it is first asked.
      sayFailure();
      return null;
    }
  }

  return {
    area,

    /** Offers the picture to other apps. */
    share: (texts: Omit<SharedPicture, 'address'>) =>
      run(async () => {
        const address = await take();
        if (address) await offerPicture({ address, ...texts });
      }),

    /** Adds the picture to the device's photos, as `keepPicture` does. */
    save: (name: string) =>
      run(async () => {
        const address = await take();
        return address && keepPicture(address, name);
      }),
  };
}
