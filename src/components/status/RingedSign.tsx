import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';

interface RingedSignProps {
  name: ComponentProps<typeof Glyph>['name'];
  /** For a dark background. */
  dark?: boolean;
}

/** An icon instead of a picture, which a browser can't load without a connection. The icon font is there. */
export const RingedSign = ({ name, dark }: RingedSignProps) => (
  <View style={[styles.ring, dark && styles.dark]}>
    <View style={[styles.ring, styles.inner, dark && styles.dark]}>
      <Glyph name={name} size={RING * 0.36} color={dark ? Colors.Common_White : Colors.DOT_RED} />
    </View>
  </View>
);

const RING = moderateScale(112);

const styles = StyleSheet.create({
  ring: {
    width: RING,
    height: RING,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING / 2,
    backgroundColor: Colors.Warm_Ground,
  },
  inner: { width: RING * 0.72, height: RING * 0.72 },
  dark: { backgroundColor: Colors.White_Opacity_10 },
});
