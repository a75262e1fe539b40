import { StyleSheet, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { EmptyState } from './EmptyState';

interface FailureProps {
  text: string;
  /** Left out where nothing can be tried again. */
  onRetry?: () => unknown;
  /** Takes the place of the usual sign. */
  picture?: PictureSource;
  /** Between other things, where there is no room for a sign. */
  inline?: boolean;
  /** For a dark ground. */
  dark?: boolean;
}

/** Says what could not be fetched, and tries it again. */
export const Failure = ({ text, onRetry, picture, inline, dark }: FailureProps) => (
  <EmptyState
    dark={dark}
    text={text}
    picture={picture}
    sign={!inline && picture === undefined && <Unplugged dark={dark} />}
    action={onRetry && { text: 'Try again', onPress: () => void onRetry() }}
  />
);

/** Drawn with the icon face: without a connection a browser couldn't fetch a picture of it. */
const Unplugged = ({ dark }: { dark?: boolean }) => (
  <View style={[styles.ring, dark && styles.dark]}>
    <View style={[styles.ring, styles.inner, dark && styles.dark]}>
      <Glyph name="plug" size={RING * 0.36} color={dark ? Colors.Common_White : Colors.DOT_RED} />
    </View>
  </View>
);

const RING = moderateScale(112);

const styles = StyleSheet.create({
  ring: {
    width: RING,
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING / 2,
    backgroundColor: Colors.Warm_Ground,
  },
  inner: { width: RING * 0.72, height: RING * 0.72 },
  dark: { backgroundColor: Colors.White_Opacity_10 },
});
