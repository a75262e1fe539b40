import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';

/** Darkens the last tile of a post, and shows how many more files there are. */
export const MoreFiles = ({ more }: { more: number }) => (
  <View style={styles.cover}>
    <Text style={[CommonStyle.fontRegular20White, styles.count]}>+ {more}</Text>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Common_BLACK_70,
  },
  count: { fontSize: 24 },
});
