/*
 * Fills the screen with a two-colour gradient and pads its children below the status bar.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';

/** The red ground of most screens. */
export function GradientWrapper({ children }: { children?: ReactNode }) {
  // The points are fractions of the size: on 400 by 800 the colours run from (0, 744) to (400,
  // 800), mostly from left to right.
  return (
    <LinearGradient
      colors={[Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2]}
      start={{ x: 0, y: 0.93 }}
      end={{ x: 1, y: 1 }}
      style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}
    >
      {children}
    </LinearGradient>
  );
}
