/*
 * Draws one NGO as a pressable card in one of three looks. The look picks the frame and the cover
 * size from two style tables and decides which texts appear below the picture. The card keeps no
 * state and leaves opening to the parent through onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { NgoProfile } from '@/core/records/ngo';

import { pictureOf } from '../data';

interface NgoCardProps {
  ngo: NgoProfile;
  /**
   * "wide" is as wide as the window, "framed" is for lists, and "small" for strips. The small card shows the
   * description instead of the address.
   */
  look: 'wide' | 'framed' | 'small';
  onPress: () => void;
  /** Shown on the lower right corner of the picture. */
  badge?: ReactNode;
}

/** An NGO as a card that opens it. */
export function NgoCard({ ngo, look, onPress, badge }: NgoCardProps) {
  // The address line falls back to address2 when address1 is empty; the two are not shown
  // together.
  const { name, about, address1, address2 } = ngo;
  // Selects the smaller heading, the tighter side padding and the description, which must fit a
  // card less than half as wide as the window.
  const isSmall = look === 'small';
  return (
    <PressArea onPress={onPress} style={frames[look]}>
      <View>
        <Picture
          source={pictureOf(ngo)}
          placeholder={ImageAssets.dummyWallpaper}
          // The people on these pictures stand at the lower edge.
          keeps="bottom"
          style={covers[look]}
        />
        {badge}
      </View>
      <View style={[styles.texts, isSmall && styles.narrow]}>
        <Text
          numberOfLines={linesOf(2)}
          style={[isSmall ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium16Grey, capitals]}
        >
          {name}
        </Text>
        {isSmall ? (
          <Text numberOfLines={linesOf(1)} style={[styles.dim, capitals]}>
            {about}
          </Text>
        ) : (
          <Fact
            icon={ImageAssets.location}
            size={13}
            lines={linesOf(1)}
            textStyle={[styles.address, capitals]}
          >
            {address1 || address2}
          </Fact>
        )}
      </View>
    </PressArea>
  );
}

/**
 * Applies to how the texts are shown and leaves the NGO's data unchanged. The const assertion
 * keeps the literal type that a text style requires.
 */
const capitals = { textTransform: 'capitalize' } as const;

/**
 * The keys here and in covers are the values of look, so a new look needs an entry in both. A
 * small card in a window 390 wide is 150 wide, which lets part of a third card show in a strip.
 * Hiding the overflow cuts the picture to the rounded corners.
 */
const frames = StyleSheet.create({
  wide: { width },
  framed: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
  small: {
    width: width / 2.6,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(10),
  },
});
/**
 * For a window 390 wide, the wide cover is 260 * 0.73, about 190 high. The other two fill their
 * frame, whose width may be less than the window's.
 */
const covers = StyleSheet.create({
  wide: { width, height: (width / 1.5) * 0.73 },
  framed: { width: '100%', height: moderateScale(200) },
  small: { width: '100%', height: moderateScale(110) },
});
/**
 * narrow comes after texts in the style list, so it replaces only the side padding and keeps the
 * rest.
 */
const styles = StyleSheet.create({
  texts: {
    gap: moderateScale(4),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(15),
  },
  narrow: { paddingHorizontal: moderateScale(8) },
  address: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  dim: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
});
