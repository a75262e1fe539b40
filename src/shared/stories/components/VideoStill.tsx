import { useEffect, useState } from 'react';

import { Picture, pictureAddress, type PictureProps } from '@/components/Picture';
import { posterOf } from '@/shared/posts/media';

/** How a video begins. The server has a picture of most; of the others one is made here. */
export function VideoStill({ path, ...picture }: Omit<PictureProps, 'source'> & { path: string }) {
  const poster = posterOf(path);
  const [still, setStill] = useState<string>();
  useEffect(() => {
    if (poster !== path) return;
    import('@/platform/stills')
      .then(({ stillOf }) => stillOf(pictureAddress(path)))
      .then(setStill)
      .catch(() => undefined);
  }, [path, poster]);
  return <Picture {...picture} source={poster === path ? still : poster} />;
}
