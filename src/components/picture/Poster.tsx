/*
 * Lays a picture over the whole box and puts the texts on a gradient at its lower edge. The texts
 * are children of the gradient, so the shade grows with them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { ImageAssets } from './ImageAssets';
import { Picture, type PictureProps } from './Picture';

interface PosterProps {
  source: PictureProps['source'];
  placeholder?: PictureProps['placeholder'];
  /**
   * Should set the height: the picture is positioned absolutely and adds none, so otherwise the
   * box is only as high as the texts with their padding.
   */
  style: StyleProp<ViewStyle>;
  /** White texts at the lower edge. */
  children: ReactNode;
}

/** A picture with texts on it. The picture is darker behind them. */
export const Poster = ({
  source,
  placeholder = ImageAssets.dummyWallpaper,
  style,
  children,
}: PosterProps) => (
  <View style={[styles.poster, style]}>
    <Picture source={source} placeholder={placeholder} style={StyleSheet.absoluteFill} />
    <LinearGradient colors={SHADE} locations={[0, 0.35, 1]} style={styles.foot}>
      {children}
    </LinearGradient>
  </View>
);

/**
 * Each colour belongs to the location with the same index: in a foot 100 high, the second colour
 * is reached 35 below its top.
 */
const SHADE = ['rgba(0, 0, 0, 0)', Colors.Common_BLACK_60, Colors.Common_BLACK_80] as const;

/**
 * The large top padding of the foot lets the shade fade in above the first text.
 */
const styles = StyleSheet.create({
  poster: { justifyContent: 'flex-end', overflow: 'hidden' },
  foot: {
    gap: moderateScale(5),
    paddingTop: moderateScale(36),
    paddingHorizontal: moderateScale(14),
    paddingBottom: moderateScale(14),
  },
});
