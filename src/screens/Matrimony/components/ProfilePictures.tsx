/*
 * Shows a profile's pictures as pages that can be swiped, with the name, a short text and the
 * number of pictures on each. The texts are drawn again for each page, so they move along with the
 * picture. Only the picture differs between pages; the rest comes from the same profile.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { MatrimonyProfile } from '@/core/records/matrimony';

import { fullName, inShort } from '../texts';

/** A member's pictures, as wide as the screen, each with their name and a few facts. */
export function ProfilePictures({ profile }: { profile: MatrimonyProfile }) {
  // A profile without pictures still gets one page, because the name and facts are drawn inside a
  // page and would vanish with it. The count reads the original list, so it shows 0 in that case
  // and not 1. To a screen reader, icon and number are one element that reads "Pictures: 0".
  const { file_names } = profile;
  return (
    <Pager
      pages={file_names.length > 0 ? file_names : ['']}
      dots="red"
      dotsStyle={styles.dots}
      renderPage={(picture) => (
        <Poster source={picture} placeholder={ImageAssets.dummyProfile} style={styles.page}>
          <View style={styles.foot}>
            <View style={styles.texts}>
              <Text style={CommonStyle.fontMedium20White}>{fullName(profile)}</Text>
              <Text style={CommonStyle.fontRegular14White}>{inShort(profile)}</Text>
            </View>
            <View
              accessible
              role="img"
              aria-label={`Pictures: ${file_names.length}`}
              style={styles.count}
            >
              <Icon source={ImageAssets.MatriGallery} size={14} color={Colors.TabActivate} />
              <Text style={CommonStyle.fontMedium12Grey}>{file_names.length}</Text>
            </View>
          </View>
        </Poster>
      )}
    />
  );
}

/**
 * Each page is a square as wide as the screen. The foot is aligned at its end, so the count stays
 * at the bottom when the texts beside it take several lines.
 */
const styles = StyleSheet.create({
  page: { width, height: width },
  foot: { ...inRow(12), alignItems: 'flex-end' },
  texts: { flex: 1, gap: moderateScale(4) },
  count: {
    ...inRow(6),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(5),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Common_White,
  },
  dots: { marginTop: moderateScale(12) },
});
