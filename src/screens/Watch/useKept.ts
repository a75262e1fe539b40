/*
 * Reads the stored videos for components: which files belong to the member, and a still for a
 * single file. The names are read again when the screen gets focus, and `read` is returned so that
 * a caller can refresh them after a change of its own.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { loadVideoPlayer } from '@/components/media/VideoPlayer';
import { allDownloads, isOwn } from '@/core/device/downloads';
import { useLookup } from '@/core/hooks/useLookup';
import { useOwnId } from '@/core/hooks/useOwnId';
import { useReleaseOnClose } from '@/core/hooks/useReleaseOnClose';
import { releaseFile } from '@/platform/files/files';
import { keptAddress } from '@/platform/files/keptVideos';
import { makeStill } from '@/platform/media/stills';

/** The names of the files that the member has downloaded; null until they have been read. */
export function useKept() {
  const ownId = useOwnId();
  const [names, setNames] = useState<string[] | null>(null);
  const read = useCallback(async () => {
    // A failed read counts as an empty list, so `names` doesn't stay null, which would look like
    // still reading.
    const all = await allDownloads().catch((failure: unknown) => {
      console.log('The downloads can’t be read:', failure);
      return [];
    });
    setNames(all.filter((download) => isOwn(download, ownId)).map(({ name }) => name));
  }, [ownId]);
  // The callback must not return the promise of `read`, because an effect may only return a
  // cleanup function. A new `ownId` makes a new `read`, and so reads again.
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
        // The video's address is released even if no still could be made. The still is in use for
        // longer, so it is released on closing.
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
