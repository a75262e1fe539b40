/*
 * Shows a number between a minus and a plus button. It doesn't store the number: a press reports
 * the wanted count through `onChange`, and the display changes only when the parent passes that
 * count back in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';

/**
 * `count` has to lie between 0 and `most`. The buttons are switched off by an exact comparison
 * with these ends, so a count already above `most` would leave the plus button working. If `most`
 * is 0, both buttons are off.
 */
interface SeatCounterProps {
  count: number;
  most: number;
  onChange: (count: number) => void;
}

/** Chooses how many seats, from none to as many as there may be. */
export const SeatCounter = ({ count, most, onChange }: SeatCounterProps) => (
  <View role="group" aria-label="Seats to book" style={styles.row}>
    <PressArea
      label="One seat less"
      disabled={count === 0}
      onPress={() => onChange(count - 1)}
      style={[styles.button, count === 0 && styles.off]}
    >
      <Icon source={Pictures.minus} size={16} color={Colors.Common_Red} />
    </PressArea>
    <Text role="status" aria-label={`${count} seats`} style={styles.count}>
      {count}
    </Text>
    <PressArea
      label="One seat more"
      disabled={count === most}
      onPress={() => onChange(count + 1)}
      style={[styles.button, count === most && styles.off]}
    >
      <Icon source={Pictures.add} size={16} color={Colors.Common_Red} />
    </PressArea>
  </View>
);

/**
 * The number has a minimum width, so the buttons don't move while it changes, as long as its
 * digits fit into 28.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 24,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.35 },
  count: { ...CommonStyle.fontMedium18Grey, minWidth: 28, textAlign: 'center' },
});
