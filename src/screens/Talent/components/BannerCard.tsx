/*
 * Shows one talent as a wide picture, with its title, type and performer below and its number of
 * "Excellent" scores beside them. The type's code is looked up in `talentTypes`, so '3' gives
 * "Dancer" before the dot, and a code without an entry gives an empty text instead of "undefined".
 * The star and its number form one accessible element, which is announced with the score's name
 * and not as a bare number.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { Talent } from '@/core/records/talent';

import { pictureOf, talentTypes } from '../data';

/** The talent with the best scores. */
export const BannerCard = ({ talent }: { talent: Talent }) => (
  <View>
    <Picture
      source={pictureOf(talent)}
      placeholder={ImageAssets.dummyWallpaper}
      style={styles.picture}
    />
    <View style={styles.about}>
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(1)} style={styles.title}>
          {talent.title}
        </Text>
        <Text numberOfLines={linesOf(1)} style={styles.detail}>
          {`${talentTypes[talent.talent_type] ?? ''} • ${talent.full_name}`}
        </Text>
      </View>
      <View
        accessible
        aria-label={`Excellent: ${talent.excellent}`}
        role="img"
        style={styles.likes}
      >
        <Icon source={ImageAssets.yellowStar} size={24} />
        <Text numberOfLines={linesOf(1)} style={CommonStyle.fontMedium16Grey}>
          {talent.excellent}
        </Text>
      </View>
    </View>
  </View>
);

/**
 * The picture is half as high as `width`, for example 200 at 400. `texts` takes the room that is
 * left, so a long title is cut before it can push the star out.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: width / 2 },
  about: { ...inRow(12), paddingHorizontal: moderateScale(15), paddingTop: moderateScale(12) },
  texts: { flex: 1, gap: moderateScale(3) },
  title: { ...CommonStyle.fontMedium18Grey, textTransform: 'capitalize' },
  detail: { ...CommonStyle.fontRegular14Grey, textTransform: 'capitalize' },
  likes: inRow(5),
});
