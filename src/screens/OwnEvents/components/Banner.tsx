/*
 * Shows a picture that fills the whole box, with the children on a gradient at the foot. The
 * picture lies absolutely behind, so the height comes from `style` or from the texts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface BannerProps {
  /** An event's picture; "" where the host has chosen none. */
  image: string;
  style?: StyleProp<ViewStyle>;
  /** White texts at the foot. */
  children: ReactNode;
}

/** An event's picture, darkened where texts stand on it. */
export const Banner = ({ image, style, children }: BannerProps) => (
  <View style={[styles.banner, style]}>
    <Picture
      source={image}
      placeholder={Pictures.dummy_wallimage}
      style={StyleSheet.absoluteFill}
    />
    <LinearGradient colors={SHADE} locations={[0, 0.35, 1]} style={styles.texts}>
      {children}
    </LinearGradient>
  </View>
);

/**
 * One colour for each entry of `locations`: clear at the top of the text block, the second at 35%
 * of its height, the last at its foot.
 */
const SHADE = ['rgba(0, 0, 0, 0)', Colors.Common_BLACK_50, Colors.Common_BLACK_80] as const;

/**
 * `flex-end` keeps the block at the foot, and its large top padding lets the shade begin above the
 * first text.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'flex-end', overflow: 'hidden' },
  texts: {
    gap: moderateScale(5),
    paddingTop: moderateScale(36),
    paddingHorizontal: moderateScale(14),
    paddingBottom: moderateScale(14),
  },
});
