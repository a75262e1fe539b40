import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { playingTime } from '../text/playingTime';
import { Colors } from '../theme/Colors';

export interface SeekBarProps {
  seconds: number;
  length: number;
  /** Called when a finger takes hold of it, and when it lets go. */
  onHeld?: (isHeld: boolean) => void;
  /** Called with the second from which to play on. */
  onSeek: (seconds: number) => void;
  color?: string;
  /** Of what hasn't played yet. */
  restColor?: string;
}

/** Shows how far a song or a clip has played, and takes the person to another place in it. */
export function SeekBar({
  seconds,
  length,
  onHeld,
  onSeek,
  color = Colors.Common_Red,
  restColor = Colors.GREY9898,
}: SeekBarProps) {
  /** Where the finger took hold of it: the knob stays there until it is moved. */
  const [held, setHeld] = useState<number>();
  return (
    <Slider
      accessibilityLabel="Position"
      accessibilityValue={{ text: `${playingTime(seconds)} of ${playingTime(length)}` }}
      value={held ?? seconds}
      maximumValue={Math.max(length, 1)}
      tapToSeek
      onSlidingStart={(at) => {
        setHeld(at);
        onHeld?.(true);
      }}
      onSlidingComplete={(chosen) => {
        setHeld(undefined);
        onSeek(chosen);
        onHeld?.(false);
      }}
      minimumTrackTintColor={color}
      maximumTrackTintColor={restColor}
      thumbTintColor={color}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { height: 44 } });
