import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/Colors';

/** Shows which of several rows is chosen. The row itself says so to screen readers. */
export const RadioMark = ({ chosen }: { chosen: boolean }) => (
  <View style={[styles.ring, chosen && styles.chosen]}>
    {chosen && <View style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.TabDeactivate,
    borderRadius: 10,
    backgroundColor: Colors.Common_White,
  },
  chosen: { borderColor: Colors.BottomGreyColor },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.BottomGreyColor },
});
