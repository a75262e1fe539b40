import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { ImageAssets } from '@/components/ImageAssets';
import { clockText } from '@/components/playingTime';
import { moderateScale } from '@/components/ScreenSizing';

/** The clock of an attempt. At 00:00 its answers are final. */
export const TimeLeft = ({ seconds }: { seconds: number }) => (
  <View style={styles.time}>
    <Icon source={ImageAssets.timer} size={18} color={Colors.Common_White} />
    <Text role="timer" aria-label={`Time left: ${clockText(seconds)}`} style={styles.clock}>
      {clockText(seconds)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  clock: { ...CommonStyle.fontMedium16White, fontVariant: ['tabular-nums'] },
});
