import { StyleSheet, View } from 'react-native';

import { Icon } from '../picture/Icon';
import { Pictures, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { LiveText } from '../text/LiveText';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

interface CounterProps {
  /** What the number is for, for screen readers. */
  label: string;
  /** The name of one piece, such as "seat". */
  unit: string;
  count: number;
  least?: number;
  most: number;
  onChange: (count: number) => void;
  /** Called when the person wants less than `least`. Without it, the minus button is disabled then. */
  onTooFew?: () => void;
  /** Called when the person wants more than `most`. Without it, the plus button is disabled then. */
  onTooMany?: () => void;
}

/** A number between `least`, which is 0 by default, and `most`, with a plus and a minus button. */
export const Counter = ({
  label,
  unit,
  count,
  least = 0,
  most,
  onChange,
  onTooFew,
  onTooMany,
}: CounterProps) => (
  <View role="group" aria-label={label} style={styles.row}>
    <Step
      picture={Pictures.minus}
      label={`One ${unit} less`}
      disabled={count <= least && !onTooFew}
      onPress={() => (count > least ? onChange(count - 1) : onTooFew?.())}
    />
    <LiveText role="status" aria-label={`${count} ${unit}s`} style={styles.count}>
      {String(count)}
    </LiveText>
    <Step
      picture={Pictures.add}
      label={`One ${unit} more`}
      disabled={count >= most && !onTooMany}
      onPress={() => (count < most ? onChange(count + 1) : onTooMany?.())}
    />
  </View>
);

interface StepProps {
  picture: PictureSource;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

const Step = ({ picture, disabled, ...press }: StepProps) => (
  <PressArea {...press} disabled={disabled} style={[styles.step, disabled && styles.off]}>
    <Icon source={picture} size={16} color={Colors.Common_Red} />
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 24,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  step: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.35 },
  count: { ...CommonStyle.fontMedium18Grey, minWidth: 28, textAlign: 'center' },
});
