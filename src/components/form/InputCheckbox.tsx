import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { PressArea } from '../press/PressArea';

interface InputCheckboxProps {
  checked?: boolean;
  /** Called without a value: the caller turns `checked` over. */
  onPress?: () => void;
  whiteBg?: boolean;
  /** What is ticked, for those who don't see the row around it. */
  label?: string;
  boxStyle?: StyleProp<ViewStyle>;
  boxContainerStyle?: StyleProp<ViewStyle>;
}

export function InputCheckbox({
  checked = false,
  onPress = () => undefined,
  whiteBg = true,
  label,
  boxStyle,
  boxContainerStyle,
}: InputCheckboxProps) {
  return (
    <PressArea
      role="checkbox"
      aria-checked={checked}
      label={label}
      onPress={onPress}
      style={[styles.area, boxContainerStyle]}
    >
      <View style={[styles.box, whiteBg && checked && styles.ticked, boxStyle]}>
        {checked && (
          <Glyph name="check" size={TICK} color={whiteBg ? '#111' : '#fff'} style={styles.tick} />
        )}
      </View>
    </PressArea>
  );
}

/** The face's tick fills its whole square, so this one fits the box. */
const TICK = 16;

const styles = StyleSheet.create({
  area: { paddingHorizontal: 15, paddingVertical: 12 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: '#aaa',
    borderRadius: 1,
    backgroundColor: '#efefef',
  },
  ticked: { backgroundColor: '#eee' },
  tick: { position: 'absolute' },
});
