/*
 * A controlled checkbox that keeps no state of its own: a press only calls the handler, and the
 * mark changes once the caller passes a new value for it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '../press/PressArea';
import { TickMark } from './TickMark';

interface InputCheckboxProps {
  checked?: boolean;
  /** Called without a value. The caller changes `checked`. */
  onPress?: () => void;
  whiteBg?: boolean;
  /** What the box is for, for screen readers. */
  label?: string;
  /**
   * Goes to the mark alone, while `boxContainerStyle` goes to the area that can be pressed and can
   * override its padding.
   */
  boxStyle?: StyleProp<ViewStyle>;
  boxContainerStyle?: StyleProp<ViewStyle>;
}

export const InputCheckbox = ({
  checked = false,
  onPress = () => undefined,
  whiteBg = true,
  label,
  boxStyle,
  boxContainerStyle,
}: InputCheckboxProps) => (
  <PressArea
    role="checkbox"
    aria-checked={checked}
    label={label}
    onPress={onPress}
    style={[styles.area, boxContainerStyle]}
  >
    <TickMark checked={checked} dark={!whiteBg} style={boxStyle} />
  </PressArea>
);

const styles = StyleSheet.create({ area: { paddingHorizontal: 15, paddingVertical: 12 } });
