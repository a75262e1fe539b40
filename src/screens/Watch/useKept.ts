import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useLookup } from '@/core/hooks/useLookup';
import { releaseFile } from '@/platform/files';
import { keptAddress, keptVideos } from '@/platform/keptVideos';
import { stillOf } from '@/platform/stills';
import { loadVideoPlayer } from '@/platform/VideoPlayer';

/** The names of the downloaded files; null until they have been read. */
export function useKept() {
  const [names, setNames] = useState<string[] | null>(null);
  const read = useCallback(
    () =>
      keptVideos()
        .catch((failure: unknown) => {
          console.log('The downloads can’t be read:', failure);
          return [];
        })
        .then(setNames),
    [],
  );
  useFocusEffect(useCallback(() => void read(), [read]));
  useEffect(() => void loadVideoPlayer(), []);
  return { names, read };
}

async function pictureOf(name: string): Promise<string | null> {
  try {
    const address = await keptAddress(name);
    return await stillOf(address).finally(() => releaseFile(address));
  } catch {
    return null;
  }
}

/** The address of a picture from a downloaded video; "" until it has been made. */
export function useKeptStill(name: string): string {
  const { found } = useLookup(name, pictureOf);
  useEffect(() => () => releaseFile(found ?? ''), [found]);
  return found ?? '';
}
