import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useLookup } from '@/core/hooks/useLookup';
import { useReleaseOnClose } from '@/core/hooks/useReleaseOnClose';
import { releaseFile } from '@/platform/files';
import { keptAddress, keptVideos } from '@/platform/keptVideos';
import { makeStill } from '@/platform/stills';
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

/** The address of a picture from a downloaded video; "" until it has been made. */
export function useKeptStill(name: string): string {
  const releaseOnClose = useReleaseOnClose();
  const makePicture = useCallback(
    async (video: string) => {
      try {
        const address = await keptAddress(video);
        const still = await makeStill(address).finally(() => releaseFile(address));
        releaseOnClose(still);
        return still;
      } catch {
        return null;
      }
    },
    [releaseOnClose],
  );
  return useLookup(name, makePicture).found ?? '';
}
