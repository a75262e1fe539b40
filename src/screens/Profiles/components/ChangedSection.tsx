/*
 * Draws a titled block of a profile with optional Edit and Remove buttons above the content it is
 * given. It holds no state: a button exists only when its handler is passed, and a press just
 * calls that handler. The title also goes into the button labels, so that screen readers can tell
 * the buttons of several sections apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface ChangedSectionProps {
  title: string;
  onEdit?: () => void;
  onDelete?: () => void;
  children: ReactNode;
}

/** A section of a profile that its member can change. */
export const ChangedSection = ({ title, onEdit, onDelete, children }: ChangedSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
        {title}
      </Text>
      {onEdit && (
        <PressArea label={`Edit ${title}`} onPress={onEdit} style={styles.button}>
          <Text style={styles.edit}>Edit</Text>
        </PressArea>
      )}
      {onDelete && (
        <PressArea label={`Remove ${title}`} onPress={onDelete} style={styles.button}>
          <Icon source={Pictures.delete} size={20} color={Colors.Common_Red} />
        </PressArea>
      )}
    </View>
    {children}
  </View>
);

/**
 * The head's negative margin takes 6 off the section's gap, because a head at least 44 high
 * already leaves space around the title. With an unscaled gap of 14, the content starts 8 below
 * the head.
 */
const styles = StyleSheet.create({
  section: {
    gap: moderateScale(14),
    padding: moderateScale(16),
    paddingTop: moderateScale(8),
    borderBottomWidth: 5,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  // The buttons are larger than their texts.
  head: {
    minHeight: 44,
    ...inRow(4),
    marginBottom: -6,
  },
  title: { flex: 1 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  edit: { ...CommonStyle.fontMedium14, color: Colors.Common_Red },
});
