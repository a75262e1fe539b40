import { useState } from 'react';

import { useTaps } from '@/components/press/useTaps';

interface TilePlay {
  /** False as soon as another post plays. */
  mayPlay: boolean;
  /** Called when the tile starts to play. */
  onPlay?: () => void;
  onDoubleTap?: () => void;
}

/**
 * Decides whether the video or the sound of a tile should play. A tap starts or pauses it, and a double tap
 * pauses it.
 */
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
