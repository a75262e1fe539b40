import { StyleSheet, Text } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

/** The length of a video or song, in the corner of its picture. Draws nothing if the length isn't known. */
export const LengthTag = ({ length }: { length?: string }) =>
  !!length && <Text style={styles.tag}>{length}</Text>;

const styles = StyleSheet.create({
  tag: {
    ...CommonStyle.fontRegular11White,
    position: 'absolute',
    right: moderateScale(6),
    bottom: moderateScale(6),
    paddingHorizontal: moderateScale(6),
    paddingVertical: moderateScale(2),
    borderRadius: moderateScale(5),
    backgroundColor: Colors.Common_BLACK_70,
    overflow: 'hidden',
  },
});
