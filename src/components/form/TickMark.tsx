import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '../picture/Glyph';

interface TickMarkProps {
  checked: boolean;
  /** Uses a white tick, for a dark background. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The box of a checkbox. The row around it tells screen readers whether it is ticked. */
export const TickMark = ({ checked, dark = false, style }: TickMarkProps) => (
  <View style={[styles.box, !dark && checked && styles.ticked, style]}>
    {checked && (
      <Glyph name="check" size={TICK} color={dark ? '#fff' : '#111'} style={styles.tick} />
    )}
  </View>
);

/** The tick is smaller than the box, since the icon font draws it without a margin. */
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
