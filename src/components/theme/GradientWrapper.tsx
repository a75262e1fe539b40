import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';

/** The gradient of the red ground, for a smaller part that has to look like it. */
export const redGround = {
  colors: [Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2],
  start: { x: 0, y: 0.93 },
  end: { x: 1, y: 1 },
} as const;

/** The red ground of most screens. */
export function GradientWrapper({ children }: { children?: ReactNode }) {
  return (
    <LinearGradient
      {...redGround}
      style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}
    >
      {children}
    </LinearGradient>
  );
}
