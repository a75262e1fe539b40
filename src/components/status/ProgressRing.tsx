import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Colors } from '../theme/Colors';
import { ringOf } from './ring';

export interface ProgressRingProps {
  /** The progress between 0 and 1. */
  part: number;
  size: number;
  /** Shown in the middle. It should contain a text for screen readers. */
  children?: ReactNode;
}

/** A round progress bar. */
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
