import { playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';
import type { SeekBarProps } from './SeekBar';

/** The browser's own slider, which also follows the arrow keys. */
export const SeekBar = ({ seconds, length, onSeek, color = Colors.Common_Red }: SeekBarProps) => (
  <input
    type="range"
    aria-label="Position"
    aria-valuetext={`${playingTime(seconds)} of ${playingTime(length)}`}
    value={seconds}
    max={Math.max(length, 1)}
    step="any"
    onChange={({ target }) => onSeek(target.valueAsNumber)}
    style={{ width: '100%', height: 44, margin: 0, accentColor: color }}
  />
);
