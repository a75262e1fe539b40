import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SeekBar, type SeekBarProps } from '@/components/media/SeekBar';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { player } from '@/core/music/player';
import { usePlayingTime } from '@/core/music/usePlayer';

export interface ProgressProps extends Pick<SeekBarProps, 'color' | 'restColor'> {
  /** Formats the times. */
  written?: (seconds: number) => string;
  /** Shows the length of the song instead of the remaining time. */
  showsLength?: boolean;
  /** Pauses the song while the member drags the knob. */
  silentWhileHeld?: boolean;
}

/** The position in the song, as a bar with which the member can change it. */
export function Progress({
  color = Colors.Common_White,
  restColor,
  written = playingTime,
  showsLength = false,
  silentWhileHeld = false,
}: ProgressProps) {
  const { seconds, length } = usePlayingTime();
  const playOn = useRef<() => void>(undefined);
  const hold = (isHeld: boolean) => {
    if (isHeld) playOn.current = player.pause();
    else playOn.current?.();
  };
  return (
    <View>
      <SeekBar
        seconds={seconds}
        length={length}
        onHeld={silentWhileHeld ? hold : undefined}
        onSeek={player.seekTo}
        color={color}
        restColor={restColor}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{written(seconds)}</Text>
        <Text style={styles.time}>
          {written(showsLength ? length : Math.max(length - seconds, 0))}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { ...CommonStyle.fontRegular13White, color: Colors.GREYCCCC },
});
