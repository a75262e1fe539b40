/*
 * Draws the member's own picture, name and username as one press area that leads to their profile.
 * The tag appears only if `is_approved` is exactly the text '0', so an empty or different value
 * shows none. A profile without pictures passes undefined to `Avatar`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatrimonyProfile } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { fullName } from '../texts';

/** Opens the member's own profile, and says if it has not been approved yet. */
export const OwnRow = ({ own }: { own: MatrimonyProfile }) => (
  <PressArea
    label="Your matrimony profile"
    onPress={() => open('MatrimonyMyProfile')}
    style={styles.row}
  >
    <Avatar source={own.file_names[0]} size={54} style={styles.picture} />
    <View style={styles.names}>
      <Text style={CommonStyle.fontMedium16Grey}>{fullName(own)}</Text>
      <Text style={CommonStyle.fontRegular13Grey7070}>{own.username}</Text>
    </View>
    {own.is_approved === '0' && (
      <Text style={[CommonStyle.fontMedium12Grey, styles.tag]}>Not Approved</Text>
    )}
  </PressArea>
);

/**
 * The names take up the free width, which pushes the tag to the end of the row. `overflow` is
 * hidden because iOS otherwise draws a text's background beyond its rounded corners.
 */
const styles = StyleSheet.create({
  row: { ...inRow(12), padding: moderateScale(15), paddingBottom: moderateScale(4) },
  picture: { borderWidth: 2, borderColor: Colors.Common_Red },
  names: { flex: 1, gap: moderateScale(2) },
  tag: {
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(5),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.BUTTON_BG,
    overflow: 'hidden',
  },
});
