import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface ProfileSectionProps {
  title: string;
  /** Below the title. */
  detail?: string;
  /** The way to all that belongs to it. */
  onAll?: () => void;
  children: ReactNode;
}

/** A block of a profile. Its content reaches from edge to edge. */
export const ProfileSection = ({ title, detail, onAll, children }: ProfileSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <View style={styles.titles}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          {title}
        </Text>
        {detail !== undefined && <Text style={CommonStyle.fontRegular13Grey9999}>{detail}</Text>}
      </View>
      {onAll && (
        <PressArea label={`View All: ${title}`} onPress={onAll}>
          <Text style={[CommonStyle.fontRegular13, styles.all]}>View All</Text>
        </PressArea>
      )}
    </View>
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
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(15),
  },
  titles: { flex: 1, gap: 2 },
  all: { color: Colors.Common_Red },
});
