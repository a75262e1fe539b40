import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';
import { openProfile } from '@/navigation/openProfile';

interface PersonRowProps {
  person: Pick<FriendSummary, 'user_id' | 'full_name' | 'profile_image'>;
  /** Shown below the name. */
  detail?: string;
  /** Shown on the lower edge of the picture. */
  badge?: ReactNode;
  /**
   * Called when the picture or the name is pressed. By default, the profile opens. Guests have no profile.
   */
  onPress?: () => void;
  /** Adds a button with three dots, for a menu. */
  onOptions?: () => void;
  /** Shown at the right end, for example a button. */
  children?: ReactNode;
}

/** A member in a list of people. */
export function PersonRow({
  person,
  detail,
  badge,
  onPress = () => openProfile(person),
  onOptions,
  children,
}: PersonRowProps) {
  const { user_id, full_name, profile_image } = person;
  return (
    <View style={styles.row}>
      <PressArea disabled={!Number(user_id)} onPress={onPress} style={styles.person}>
        <View>
          <Avatar source={profile_image} size={44} style={styles.picture} />
          {badge && <View style={styles.badge}>{badge}</View>}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14Grey}>
            {full_name}
          </Text>
          {detail !== undefined && (
            <Text numberOfLines={linesOf(2)} style={CommonStyle.fontRegular12Grey7070}>
              {detail}
            </Text>
          )}
        </View>
      </PressArea>
      {children}
      {onOptions && (
        <PressArea label={`Options for ${full_name}`} onPress={onOptions} style={styles.options}>
          <Icon source={ImageAssets.threedots} size={18} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: inRow(8),
  person: {
    flex: 1,
    ...inRow(14),
    paddingVertical: moderateScale(8),
  },
  picture: { borderWidth: 1, borderColor: Colors.LineGreyColor },
  badge: { position: 'absolute', right: moderateScale(-5), bottom: moderateScale(-3) },
  // Keeps names written from right to left next to the picture.
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  options: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
