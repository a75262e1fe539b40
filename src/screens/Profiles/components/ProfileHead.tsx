/*
 * Draws the cover, the overlapping round profile picture with an optional badge, the name and the
 * given lines, centred one below the other. It keeps no state: `look` decides for each picture
 * whether it can be pressed, and `onPicture` gets the path, so the caller does the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { UserProfile } from '@/core/records/people';

interface ProfileHeadProps {
  profile: Pick<UserProfile, 'full_name'> &
    Partial<Pick<UserProfile, 'profile_image' | 'background_image'>>;
  /** Shown below the name. */
  lines: string[];
  /** Called with the path of a picture when it is pressed. */
  onPicture?: (path: string) => void;
  /** Shown on the lower edge of the profile picture. */
  badge?: ReactNode;
}

/** The top of a profile: the cover photo, the profile picture and the name. */
export function ProfileHead({ profile, lines, onPicture, badge }: ProfileHeadProps) {
  const { full_name, profile_image = '', background_image = '' } = profile;
  // Returns the props for a picture's press area. With a path and a handler, it gets a label and
  // passes the path on. With an empty path or no `onPicture`, it is disabled and hidden from
  // screen readers, but still drawn.
  const look = (path: string, label: string) =>
    path && onPicture
      ? { label, onPress: () => onPicture(path) }
      : { 'aria-hidden': true, disabled: true };
  // Empty lines are dropped. Each line is its own React key, so the texts in `lines` must differ.
  return (
    <View style={styles.head}>
      <PressArea {...look(background_image, 'Cover photo')}>
        <Picture
          source={background_image}
          placeholder={ImageAssets.dummyWallpaper}
          style={styles.cover}
        />
      </PressArea>
      <View style={styles.place}>
        <PressArea {...look(profile_image, 'Profile photo')}>
          <Avatar source={profile_image} priority="high" style={styles.picture} />
        </PressArea>
        {badge && <View style={styles.badge}>{badge}</View>}
      </View>
      <Text role="heading" style={[CommonStyle.fontMedium20Grey, styles.text]}>
        {full_name}
      </Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} style={[CommonStyle.fontRegular13, styles.text, styles.line]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * On a screen 390 wide, the side is 130 and the cover 195 high. The margin of -65 then pulls the
 * picture up by half its height, less the gap of the head, so that it overlaps the cover.
 */
const SIDE = width / 3;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: moderateScale(6), paddingBottom: moderateScale(18) },
  cover: { width, height: width / 2 },
  place: { marginTop: -SIDE / 2 },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 4,
    borderColor: Colors.Common_White,
    backgroundColor: Colors.Common_White,
  },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  text: { paddingHorizontal: moderateScale(24), textAlign: 'center' },
  line: { color: Colors.PhotoBorderColor },
});
