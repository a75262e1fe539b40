import { StyleSheet, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { EmptyState } from './EmptyState';

interface FailureProps {
  text: string;
  /** Called by the button "Try again". Without it there is no button. */
  onRetry?: () => unknown;
  /** Shown instead of the usual icon. */
  picture?: PictureSource;
  /** For a small section between others: shows no icon. */
  inline?: boolean;
  /** For a dark background. */
  dark?: boolean;
}

/** A message that something could not be loaded, with a button to try again. */
export const Failure = ({ text, onRetry, picture, inline, dark }: FailureProps) => (
  <EmptyState
    dark={dark}
    text={text}
    picture={picture}
    sign={!inline && picture === undefined && <Unplugged dark={dark} />}
    action={onRetry && { text: 'Try again', onPress: () => void onRetry() }}
  />
);

/** Uses the icon font, because a browser can't load a picture without a connection. */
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
