import { type GestureResponderEvent, StyleSheet, Text } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface SmallButtonProps {
  title: string;
  /** What it does and to whom: several stand in a list. */
  label: string;
  onPress: () => void;
  /** A grey one is the lesser choice. */
  grey?: boolean;
}

/** Longer than between the two taps of a double one, and farther than between their places. */
const DOUBLE_TAP = { time: 400, distance: 30 };
let last = { time: 0, x: 0, y: 0 };

/** Its row leaves the list, and the second tap of a double one meets another person's button. */
function isSecondTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  const before = last;
  last = { time: Date.now(), x, y };
  return (
    last.time - before.time < DOUBLE_TAP.time &&
    Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance
  );
}

/** A button in a row of a list. */
export const SmallButton = ({ title, label, onPress, grey = false }: SmallButtonProps) => (
  <PressArea
    label={label}
    onPress={(event) => !isSecondTap(event) && onPress()}
    style={[styles.button, grey && styles.grey]}
  >
    <Text style={grey ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13White}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    minWidth: moderateScale(72),
    minHeight: moderateScale(34),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_Red,
  },
  grey: { backgroundColor: Colors.BUTTON_BG },
});
