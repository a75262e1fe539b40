import { useEffect, useState } from 'react';

import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { useLatest } from '@/core/hooks/useLatest';
import { useTask } from '@/core/hooks/useTask';
import { type FilePart, releaseFile } from '@/platform/files';
import { shrinkPicture } from '@/platform/shrink';

const endingOf = ({ type }: FilePart) => (type === 'image/jpeg' ? 'jpg' : type.split('/')[1]);

interface PicturesOptions {
  /** How many there can be. Where a choice would make them more, none of it is added. */
  most?: number;
  /** What is said then; it may tell how many more there can be. */
  tooMany?: string | ((free: number) => string);
  /** The pictures of a form that outlives the screen, and what changes them. */
  kept?: [pictures: FilePart[], change: (pictures: FilePart[]) => void];
}

/**
 * The pictures of a form, which are redrawn as JPEG; `busy` meanwhile. They are let go of with the screen,
 * unless they are `kept`.
 */
export function usePictures({ most = Infinity, tooMany = '', kept }: PicturesOptions) {
  const ofScreen = useState<FilePart[]>([]);
  const [pictures, change] = kept ?? ofScreen;
  const latest = useLatest({ pictures, change });
  const { busy, run } = useTask();
  const [own] = useState(() => new Set<string>());
  useEffect(() => () => own.forEach(releaseFile), [own]);

  /** Those given, or whatever the person chooses. */
  async function add(given?: FilePart[]) {
    const files = given ?? (await pickFiles({ types: ['image/*'], several: true })).files;
    if (files.length === 0) return;
    const free = most - pictures.length;
    if (files.length > free) {
      return showToast(typeof tooMany === 'string' ? tooMany : tooMany(Math.max(0, free)));
    }
    const drawn = await run(() => Promise.all(files.map(drawAnew)));
    if (!drawn) return;
    if (!kept) drawn.forEach(({ uri }) => own.add(uri));
    // Others may have been taken away meanwhile.
    const now = latest.current;
    now.change([...now.pictures, ...drawn]);
  }

  return {
    busy,
    /** In the order chosen, each with a name of its own. */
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

async function drawAnew(file: FilePart): Promise<FilePart> {
  const drawn = await shrinkPicture(file);
  if (drawn.uri !== file.uri) releaseFile(file.uri);
  return drawn;
}
