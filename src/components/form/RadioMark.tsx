import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';

interface RadioMarkProps {
  chosen: boolean;
  /** Uses white, for a dark background. */
  dark?: boolean;
}

/** The circle of a radio button. The row around it tells screen readers whether it is selected. */
export function RadioMark({ chosen, dark = false }: RadioMarkProps) {
  const color = dark ? Colors.Common_White : Colors.Common_Red;
  return (
    <View style={[styles.ring, (dark || chosen) && { borderColor: color }]}>
      {chosen && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.GREY8080,
    borderRadius: 10,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
