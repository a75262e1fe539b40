import { useState } from 'react';

import { useTaps } from '@/components/press/useTaps';

interface TilePlay {
  /** False as soon as another post plays. */
  mayPlay: boolean;
  /** It starts. */
  onPlay?: () => void;
  onDoubleTap?: () => void;
}

/** Whether the video or the sound of a tile is to play. Each tap changes that; a double tap pauses it. */
export function useTilePlay({ mayPlay, onPlay, onDoubleTap }: TilePlay) {
  const [wanted, setWanted] = useState(false);
  if (wanted && !mayPlay) setWanted(false);
  const pause = () => setWanted(false);

  const press = useTaps(
    () => {
      setWanted(!wanted);
      if (!wanted) onPlay?.();
    },
    () => {
      pause();
      onDoubleTap?.();
    },
  );
  return { wanted, pause, press };
}
