import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface ProfileSectionProps {
  title: string;
  /** A text below the title. */
  detail?: string;
  /** Called by the button that opens the whole list. */
  onAll?: () => void;
  children: ReactNode;
}

/** A section of a profile. Its content has the full width of the screen. */
export const ProfileSection = ({ title, detail, onAll, children }: ProfileSectionProps) => (
  <View style={styles.section}>
    <TitleWithViewMoreOption
      title={title}
      titleStyle={CommonStyle.fontMedium16Grey}
      text={detail}
      hideOption={!onAll}
      onOptionPress={onAll}
      containerStyle={styles.head}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: moderateScale(14),
    paddingVertical: moderateScale(16),
    borderTopWidth: 5,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
  head: { marginBottom: 0, paddingHorizontal: moderateScale(15) },
});
