import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '../picture/Glyph';

interface TickMarkProps {
  checked: boolean;
  /** Draws the tick in white, for a dark ground. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The box with the tick. What is pressed around it says so to screen readers. */
export const TickMark = ({ checked, dark = false, style }: TickMarkProps) => (
  <View style={[styles.box, !dark && checked && styles.ticked, style]}>
    {checked && (
      <Glyph name="check" size={TICK} color={dark ? '#fff' : '#111'} style={styles.tick} />
    )}
  </View>
);

/** The face's tick fills its whole square, so this one fits the box. */
const TICK = 16;

const styles = StyleSheet.create({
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
