/*
 * Shows who writes the post and who will be able to see it. The profile comes straight from the
 * store, while the audience belongs to the caller: a press only calls `onAudience`, and the new
 * name arrives as a prop.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { useStore } from '@/core/store/Store';

interface AuthorProps {
  audience: string;
  /** A name of an audience with at least this length is shortened. */
  longName: number;
  onAudience: () => void;
}

/** The author of the post, with a button that shows and changes the audience. */
export function Author({ audience, longName, onAudience }: AuthorProps) {
  // The profile may not be loaded yet. The name is then a single space, which keeps the height of
  // its line, so the button below doesn't jump when the name arrives.
  const profile = useStore((state) => state.globalReducer.myProfileData?.profile);
  // With a `longName` of 15, `Show to everyone` has 16 characters and becomes `Show to
  // everyon...`; with 20 it stays whole. Screen readers get the full name in either case.
  const isLong = audience.length >= longName;
  return (
    <View style={styles.row}>
      <Avatar source={profile?.profile_image} size={50} />
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium16Grey}>
          {profile?.full_name ?? ' '}
        </Text>
        <PressArea label={`Audience: ${audience}`} onPress={onAudience} style={styles.audience}>
          <Text style={CommonStyle.fontRegular12Grey}>
            {isLong ? `${audience.slice(0, longName)}...` : audience}
          </Text>
          <Icon source={ImageAssets.dropdownWhite} size={10} color={Colors.TabActivate} />
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: inRow(12),
  texts: { flex: 1, alignItems: 'flex-start', gap: moderateScale(5) },
  audience: {
    ...inRow(6),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Light_Gray,
  },
});
