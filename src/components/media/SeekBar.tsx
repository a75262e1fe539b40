import Slider from '@react-native-community/slider';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';

export interface SeekBarProps {
  seconds: number;
  length: number;
  /** Called with true when the person starts to drag the knob, and with false at the end. */
  onHeld?: (isHeld: boolean) => void;
  /** Called with the new position in seconds. */
  onSeek: (seconds: number) => void;
  color?: string;
  /** The colour of the part that hasn't been played yet. */
  restColor?: string;
}

/** Shows the position in a song or a video, and lets the person change it. */
export function SeekBar({
  seconds,
  length,
  onHeld,
  onSeek,
  color = Colors.Common_Red,
  restColor = Colors.GREY9898,
}: SeekBarProps) {
  /** The position at which the person has touched the bar. The knob stays there until it is moved. */
  const [held, setHeld] = useState<number>();
  /** Up to date also while several reports arrive in a row. */
  const isHeld = useRef(false);
  /** When a drag begins, an iPhone reports an end or a new position, and at once a start, which cancels it. */
  const seeking = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hold = (at: number) => {
    clearTimeout(seeking.current);
    if (isHeld.current) return;
    isHeld.current = true;
    setHeld(at);
    onHeld?.(true);
  };
  const letGo = (chosen: number) => {
    seeking.current = setTimeout(() => {
      isHeld.current = false;
      setHeld(undefined);
      onSeek(chosen);
      onHeld?.(false);
    });
  };
  /** Screen readers and keyboards move the knob without a touch. */
  const move = (next: number) => {
    if (!isHeld.current) seeking.current = setTimeout(onSeek, 0, next);
  };

  return (
    <Slider
      accessibilityLabel="Position"
      accessibilityValue={{ text: `${playingTime(seconds)} of ${playingTime(length)}` }}
      value={held ?? seconds}
      maximumValue={Math.max(length, 1)}
      tapToSeek
      onSlidingStart={hold}
      onSlidingComplete={letGo}
      onValueChange={move}
      minimumTrackTintColor={color}
      maximumTrackTintColor={restColor}
      thumbTintColor={color}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { height: 44 } });
