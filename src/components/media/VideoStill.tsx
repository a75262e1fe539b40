import { useEffect, useState } from 'react';

import { releaseFile } from '@/platform/files';

import { Picture, pictureAddress, type PictureProps } from '../picture/Picture';
import { posterOf } from './posterOf';

type VideoStillProps = Omit<PictureProps, 'source' | 'onReady'> & { path: string };

/** The first picture of a video. If the server doesn't have it, it is made from the video. */
export function VideoStill({ path, ...picture }: VideoStillProps) {
  const [made, setMade] = useState({ of: '', still: '' });
  const isMade = made.of === path;
  useEffect(() => () => releaseFile(made.still), [made.still]);
  const makeOne = async () => {
    const { stillOf } = await import('@/platform/stills');
    setMade({ of: path, still: await stillOf(pictureAddress(path)) });
  };
  return (
    <Picture
      {...picture}
      source={isMade ? made.still : posterOf(path)}
      onReady={(isSeen) => {
        if (!isSeen && !isMade) makeOne().catch(() => undefined);
      }}
    />
  );
}
