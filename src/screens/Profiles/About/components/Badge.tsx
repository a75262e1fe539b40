/*
 * Draws the round sign that stands before the rows and red lines of the About sections.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';

/** A white icon in a red circle. */
export const Badge = ({ icon }: { icon: PictureSource }) => (
  <View style={styles.disc}>
    <Icon source={icon} size={18} color={Colors.Common_White} />
  </View>
);

/**
 * `ProfileAboutInfo` adds its gap to this width to indent the dividing line, so both change
 * together.
 */
export const BADGE = 36;

const styles = StyleSheet.create({
  disc: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: Colors.Common_Red,
  },
});
