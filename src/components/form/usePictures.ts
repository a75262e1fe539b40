import { useState } from 'react';

import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { useLatest } from '@/core/hooks/useLatest';
import { useReleaseOnClose } from '@/core/hooks/useReleaseOnClose';
import { useTask } from '@/core/hooks/useTask';
import { type FilePart, releaseFile } from '@/platform/files/files';
import { shrinkPicture } from '@/platform/picking/shrink';

const endingOf = ({ type }: FilePart) => (type === 'image/jpeg' ? 'jpg' : type.split('/')[1]);

interface PicturesOptions {
  /** The largest number of pictures. If the person picks too many at once, none of them is added. */
  most?: number;
  /** The toast for too many pictures. `free` is how many can still be added. */
  tooMany?: string | ((free: number) => string);
  /** The pictures and their setter, for a form whose state is kept outside of this screen. */
  kept?: [pictures: FilePart[], change: (pictures: FilePart[]) => void];
}

/**
 * The pictures of a form. Each new one is converted to JPEG, and `busy` is true meanwhile. When the screen
 * closes, their files are released, except for `kept` ones.
 */
export function usePictures({ most = Infinity, tooMany = '', kept }: PicturesOptions) {
  const ofScreen = useState<FilePart[]>([]);
  const [pictures, change] = kept ?? ofScreen;
  const latest = useLatest({ pictures, change });
  const { busy, run } = useTask();
  const releaseOnClose = useReleaseOnClose();

  /** Adds the given pictures, or lets the person pick some. */
  async function add(given?: FilePart[]) {
    const files = given ?? (await pickFiles({ types: ['image/*'], several: true })).files;
    if (files.length === 0) return;
    const free = most - pictures.length;
    if (files.length > free) {
      return showToast(typeof tooMany === 'string' ? tooMany : tooMany(Math.max(0, free)));
    }
    const drawn = await run(async () => {
      const made = (await Promise.all(files.map(drawAnew))).filter((picture) => picture !== null);
      if (!kept) made.forEach(({ uri }) => releaseOnClose(uri));
      return made;
    });
    if (!drawn) return;
    if (drawn.length < files.length) showToast('Pictures that can’t be opened are left out.');
    if (drawn.length === 0) return;
    // Uses the latest state, since pictures may have been removed meanwhile.
    const now = latest.current;
    now.change([...now.pictures, ...drawn]);
  }

  return {
    busy,
    /** In the order in which they were added, each with a unique name. */
    pictures: pictures.map((picture, place) => ({
      ...picture,
      name: `filename${place}.${endingOf(picture)}`,
    })),
    add,
    remove: (...places: number[]) => {
      places.forEach((place) => releaseFile(pictures[place].uri));
      change(pictures.filter((_picture, at) => !places.includes(at)));
    },
  };
}

/** Converts a picture. Resolves with null if it can't be read. */
async function drawAnew(file: FilePart): Promise<FilePart | null> {
  const drawn = await shrinkPicture(file);
  releaseFile(file.uri);
  return drawn.uri === file.uri ? null : drawn;
}
