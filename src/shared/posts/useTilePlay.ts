import { useState } from 'react';

import { useTaps } from '@/components/press/useTaps';

interface TilePlay {
  /** False as soon as another post plays. */
  mayPlay: boolean;
  /** True if the tile has started, but something else has paused it, such as another sound or a phone call. */
  isPaused?: boolean;
  /** Called when the tile starts to play. */
  onPlay?: () => void;
  onDoubleTap?: () => void;
}

/**
 * Decides whether the video or the sound of a tile should play. A tap starts or pauses it, and a double tap
 * pauses it.
 */
export function useTilePlay({ mayPlay, isPaused = false, onPlay, onDoubleTap }: TilePlay) {
  const [wanted, setWanted] = useState(false);
  if (wanted && !mayPlay) setWanted(false);
  const isOn = wanted && !isPaused;
  const pause = () => setWanted(false);

  const press = useTaps(
    () => {
      setWanted(!isOn);
      if (!isOn) onPlay?.();
    },
    () => {
      pause();
      onDoubleTap?.();
    },
  );
  return { wanted, isOn, pause, press };
}
