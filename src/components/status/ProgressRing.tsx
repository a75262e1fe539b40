import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Colors } from '../theme/Colors';
import { ringOf } from './ring';

export interface ProgressRingProps {
  /** How much of it is filled, from 0 to 1. */
  part: number;
  size: number;
  /** Stands in the middle, and tells screen readers what the ring shows. */
  children?: ReactNode;
}

/** A ring that is filled clockwise from its top. */
export function ProgressRing({ part, size, children }: ProgressRingProps) {
  const { circle, filled } = ringOf(part, size);
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={Colors.LineGreyColor} />
        <Circle {...circle} {...filled} stroke={Colors.Common_Red} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
