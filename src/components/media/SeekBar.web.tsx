import { type CSSProperties, useRef, useState } from 'react';

import { playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';
import type { SeekBarProps } from './SeekBar';

/** The browser's own slider, which also works with the arrow keys. Its styles are in `index.html`. */
export function SeekBar({
  seconds,
  length,
  onHeld,
  onSeek,
  color = Colors.Common_Red,
  restColor,
}: SeekBarProps) {
  const end = Math.max(length, 1);
  const isPulled = useRef(false);
  /** The position while the knob is dragged. `onSeek` is called at the end. */
  const [held, setHeld] = useState<number>();
  const shown = Math.min(held ?? seconds, end);

  const move = (place: number) => {
    // The arrow keys change the position at once.
    if (!isPulled.current) return onSeek(place);
    if (held === undefined) onHeld?.(true);
    setHeld(place);
  };
  const letGo = () => {
    isPulled.current = false;
    if (held !== undefined) onHeld?.(false);
    setHeld(undefined);
  };
  const look = { color, '--part': shown / end, '--rest': restColor } as CSSProperties;
  return (
    <input
      type="range"
      aria-label="Position"
      aria-valuetext={`${playingTime(seconds)} of ${playingTime(length)}`}
      value={shown}
      max={end}
      step="any"
      onPointerDown={() => (isPulled.current = true)}
      onChange={({ target }) => move(target.valueAsNumber)}
      onPointerUp={() => {
        if (held !== undefined) onSeek(held);
        letGo();
      }}
      onPointerCancel={letGo}
      style={look}
    />
  );
}
