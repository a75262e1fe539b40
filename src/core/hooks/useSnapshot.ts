import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { maySavePictures, takePicture } from '@/platform/files/pictures';
import type { SharedPicture } from '@/platform/files/share';

import { keepPicture, offerPicture, sayFailure } from '../device/pictures';
import { useTask } from './useTask';

/** Time in ms in which a pressed button returns to its usual look, before the picture is taken. */
const RELEASE = 200;

/** Takes pictures of a part of the screen: of the view that has `area` as its `ref`. */
export function useSnapshot() {
  const area = useRef<HostInstance>(null);
  const { run } = useTask();

  async function take(): Promise<string | null> {
    try {
      if (!(await maySavePictures())) return null;
      await new Promise((resolve) => setTimeout(resolve, RELEASE));
      return area.current && (await takePicture(area.current));
    } catch {
      // A browser downloads the code for pictures at the first use, which can fail.
      sayFailure();
      return null;
    }
  }

  return {
    area,

    /** Opens the system's share menu with the picture. */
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
