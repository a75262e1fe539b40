/*
 * Tries the poster's path first, and switches to a still made on the device once `Picture` reports
 * that nothing is seen.
 */
import { useState } from 'react';

import { useReleaseOnClose } from '@/core/hooks/useReleaseOnClose';

import { Picture, pictureAddress, type PictureProps } from '../picture/Picture';
import { posterOf } from './posterOf';

type VideoStillProps = Omit<PictureProps, 'source' | 'onReady'> & { path: string };

/** The first picture of a video. If the server doesn't have it, it is made from the video. */
export function VideoStill({ path, ...picture }: VideoStillProps) {
  // `of` ties the still to its video: after a change of `path`, the old still no longer counts and
  // the new poster is tried.
  const [made, setMade] = useState({ of: '', still: '' });
  const isMade = made.of === path;
  const releaseOnClose = useReleaseOnClose();
  const makeOne = async () => {
    const { makeStill } = await import('@/platform/media/stills');
    const still = await makeStill(pictureAddress(path));
    releaseOnClose(still);
    setMade({ of: path, still });
  };
  return (
    <Picture
      {...picture}
      source={isMade ? made.still : posterOf(path)}
      onReady={(isSeen) => {
        // Without `!isMade`, a still that can't be shown would be made again and again.
        if (!isSeen && !isMade) makeOne().catch(() => undefined);
      }}
    />
  );
}
