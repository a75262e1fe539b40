/*
 * Draws a labelled switch that holds no state of its own: a press anywhere on the row reports the
 * opposite of `on`, and the knob changes sides once the parent passes the new value back.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';

interface SwitchRowProps {
  label: string;
  on: boolean;
  /**
   * Receives the wanted state: while `on` is true, a press passes false.
   */
  onChange: (on: boolean) => void;
  /** For a dark background. */
  dark?: boolean;
}

/** A row with a switch. The whole row can be pressed. */
export const SwitchRow = ({ label, on, onChange, dark = false }: SwitchRowProps) => (
  <PressArea
    quiet
    role="switch"
    aria-checked={on}
    label={label}
    onPress={() => onChange(!on)}
    style={styles.row}
  >
    <Text
      style={[dark ? CommonStyle.fontRegular14White : CommonStyle.fontRegular14Grey, styles.label]}
    >
      {label}
    </Text>
    <View style={[styles.track, on && styles.on]}>
      <View style={styles.knob} />
    </View>
  </PressArea>
);

/**
 * The track follows from this: 44 wide with a padding of 2 leaves 40 inside, so the knob travels
 * 18.
 */
const KNOB = 22;

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    ...inRow(12),
    paddingVertical: 6,
  },
  label: { flex: 1 },
  track: {
    width: KNOB * 2,
    padding: 2,
    borderRadius: KNOB,
    backgroundColor: Colors.TabDeactivate,
  },
  on: { alignItems: 'flex-end', backgroundColor: Colors.Common_Red },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: Colors.Common_White,
  },
});
