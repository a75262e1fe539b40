/*
 * Draws the ring with the browser's own `svg` elements, using the same props and `ringOf` geometry
 * as the phone variant.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';
import type { ProgressRingProps } from './ProgressRing';
import { ringOf } from './ring';

export function ProgressRing({ part, size, children }: ProgressRingProps) {
  const { circle, filled } = ringOf(part, size);
  // The red circle comes second to lie over the grey one. The absolute `svg` takes no space, so
  // the children are centred alone.
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <svg
        width={size}
        height={size}
        style={{ position: 'absolute', overflow: 'visible' }}
        aria-hidden
      >
        <circle {...circle} stroke={Colors.LineGreyColor} />
        <circle {...circle} {...filled} stroke={Colors.Common_Red} />
      </svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
