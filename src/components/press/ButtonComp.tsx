/*
 * Puts a centred title on a red `PressArea`, which handles the presses and the disabled state. The
 * caller's styles come after the button's own and so win over them, for the area as well as for
 * the title.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PressArea } from './PressArea';

interface ButtonCompProps {
  title: string;
  /** The name for screen readers. Needed if several buttons in a list have the same title. */
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  btnContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The app's usual red button. */
export function ButtonComp({
  title,
  label,
  onPress,
  disabled = false,
  btnContainerStyle,
  titleStyle,
}: ButtonCompProps) {
  // The wrapper calls `onPress` without arguments and does nothing if there is none.
  return (
    <PressArea
      once
      label={label}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.button, btnContainerStyle]}
    >
      <Text style={[CommonStyle.fontMedium14White, styles.title, titleStyle]}>{title}</Text>
    </PressArea>
  );
}

/**
 * A minimum height instead of a fixed one lets the button grow when a long title wraps, and
 * `textAlign` keeps the wrapped lines centred.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: moderateScale(45),
    marginTop: moderateScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(6),
    backgroundColor: Colors.RED,
  },
  title: { textAlign: 'center' },
});
