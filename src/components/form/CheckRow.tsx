/*
 * Shows a title and a tick mark as one pressable row. It keeps no state: the parent has to change
 * `checked` in `onPress`.
 */
import { StyleSheet, Text } from 'react-native';

import { PressArea } from '../press/PressArea';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { TickMark } from './TickMark';

interface CheckRowProps {
  title: string;
  checked: boolean;
  onPress: () => void;
}

/** An option with a tick box. Several options can be selected. */
export const CheckRow = ({ title, checked, onPress }: CheckRowProps) => (
  <PressArea role="checkbox" aria-checked={checked} onPress={onPress} style={styles.row}>
    <Text style={[CommonStyle.fontRegular14Grey, styles.title]}>{title}</Text>
    <TickMark checked={checked} />
  </PressArea>
);

/**
 * The title takes the spare width, which keeps the tick at the edge, and a long title makes the
 * row higher than 48.
 */
const styles = StyleSheet.create({
  row: { ...inRow(14), minHeight: 48, paddingVertical: moderateScale(8) },
  title: { flex: 1 },
});
