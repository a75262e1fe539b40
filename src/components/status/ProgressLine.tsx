import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';

/** A progress bar for a dark background; `part` is between 0 and 1. Add a text for screen readers. */
export const ProgressLine = ({ part }: { part: number }) => (
  <View style={styles.track}>
    <View style={[styles.done, { width: `${part * 100}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  track: {
    alignSelf: 'stretch',
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.White_Opacity_33,
    overflow: 'hidden',
  },
  done: { height: 4, backgroundColor: Colors.Common_White },
});
