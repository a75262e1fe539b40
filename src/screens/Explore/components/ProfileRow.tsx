/*
 * Draws the member's picture and name from the profile that it is given, and calls openOwnProfile
 * when pressed. It reads nothing from the store, so the caller must wait until a profile exists
 * before rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { UserProfile } from '@/core/records/people';
import { openOwnProfile } from '@/navigation/openProfile';

/** The row that opens the member's own profile. */
export function ProfileRow({ profile }: { profile: UserProfile }) {
  // PressArea gets the name as its label, without the words "View Profile". The name may take the
  // number of lines that linesOf(2) returns, where other rows of the menu have a fixed limit of
  // two.
  return (
    <PressArea label={profile.full_name} onPress={openOwnProfile} style={styles.row}>
      <Avatar source={profile.profile_image} size={60} priority="high" />
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18Grey}>
          {profile.full_name}
        </Text>
        <Text style={[CommonStyle.fontRegular13, styles.link]}>View Profile</Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    ...CommonStyle.thinParitionLine,
    ...inRow(14),
    padding: moderateScale(18),
  },
  // Keeps names that are written from right to left beside the picture.
  texts: { flex: 1, alignItems: 'flex-start', gap: moderateScale(4) },
  link: { color: Colors.Common_Red },
});
