/*
 * Draws a pressable tile with a friend's round picture above the name, both centred, and leaves to
 * the caller what a press does.
 */
import { StyleSheet, Text } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, textBoxScale, width } from '@/components/theme/ScreenSizing';

interface FriendsListItemProps {
  profilePic: string;
  name: string;
  onPress: () => void;
}

/** One of the friends in a profile. */
export const FriendsListItem = ({ profilePic, name, onPress }: FriendsListItemProps) => (
  <PressArea onPress={onPress} style={styles.tile}>
    <Avatar source={profilePic} style={styles.picture} />
    <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontRegular12, styles.name]}>
      {name}
    </Text>
  </PressArea>
);

/**
 * Half of this is the radius, which makes the picture a circle: a width of 385 gives a side of 70
 * and a radius of 35. A wider tile leaves the picture at that size.
 */
const SIDE = width / 5.5;

const styles = StyleSheet.create({
  // A name in a large font needs more room than the picture.
  tile: { width: Math.max(SIDE, textBoxScale(60)), alignItems: 'center', gap: moderateScale(6) },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 1,
    borderColor: Colors.Common_BLACK,
  },
  name: { textAlign: 'center' },
});
