/*
 * Shows the seconds it is given as a clock beside a timer icon. It doesn't count by itself, so the
 * caller has to pass a new value for each step. The spoken label repeats the same clock text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { clockText } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';

/** The remaining time of an attempt. At 00:00 the answers can't be changed any more. */
export const TimeLeft = ({ seconds }: { seconds: number }) => (
  <View style={styles.time}>
    <Icon source={ImageAssets.timer} size={18} color={Colors.Common_White} />
    <Text role="timer" aria-label={`Time left: ${clockText(seconds)}`} style={styles.clock}>
      {clockText(seconds)}
    </Text>
  </View>
);

/**
 * Digits of equal width keep the clock from shifting as it changes.
 */
const styles = StyleSheet.create({
  time: inRow(6),
  clock: { ...CommonStyle.fontMedium16White, fontVariant: ['tabular-nums'] },
});
