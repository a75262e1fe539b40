import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Glyph } from '@/components/picture/Glyph';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { UserProfile } from '@/core/records/people';
import { getGender, getLookingStatus } from '@/core/text/AppUtils';
import { getMonthandYear } from '@/core/text/time';

import { ProfileSection } from './ProfileSection';
import { ProfileShortInfo } from './ProfileShortInfo';

interface ProfileDetailsProps {
  profile: UserProfile;
  /** The relationship as a text. Missing if the viewer may not see it. */
  relationship?: string;
  /** True for the member's own profile, which also shows what is still missing in it. */
  own?: boolean;
  /** The link to all details. Its text contains the name. */
  about?: { name: string; onPress: () => void };
}

/** The main facts of a profile, with a link to all details. */
export function ProfileDetails({
  profile,
  relationship = '',
  own = false,
  about,
}: ProfileDetailsProps) {
  const { address, joined_date, gender, looking_for } = profile;
  const rows: ComponentProps<typeof ProfileShortInfo>[] = [
    { type: 'location', title: 'From', value: address },
    { type: 'joiningdate', title: 'Joined', value: getMonthandYear(joined_date) },
    { type: 'gender', title: 'Gender', value: getGender(gender) },
    { type: 'relationstatus', title: 'Relationship Status', value: relationship },
    { type: 'search', title: 'Looking for', value: getLookingStatus(looking_for) },
  ];
  return (
    <ProfileSection title="Details">
      <View style={styles.rows}>
        {rows
          .filter(({ value }) => own || value !== '')
          .map((row) => (
            <ProfileShortInfo key={row.type} {...row} />
          ))}
        {about && (
          <PressArea role="link" onPress={about.onPress} style={styles.about}>
            <Text style={[CommonStyle.fontMedium14, styles.link]}>See more About {about.name}</Text>
            <Glyph name="chevronRight" size={moderateScale(11)} color={Colors.Common_Red} />
          </PressArea>
        )}
      </View>
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  rows: { gap: moderateScale(12), paddingHorizontal: moderateScale(15) },
  about: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    ...inRow(6),
    paddingVertical: moderateScale(4),
  },
  link: { flexShrink: 1, minWidth: 0, color: Colors.Common_Red },
});
