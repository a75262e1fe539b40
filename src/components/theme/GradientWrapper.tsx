import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useContext } from 'react';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { TopRoom } from './topRoom';

/** The gradient of the red background, for smaller views in the same colours. */
export const redGround = {
  colors: [Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2],
  start: { x: 0, y: 0.93 },
  end: { x: 1, y: 1 },
} as const;

/** The red background of most screens. */
export function GradientWrapper({ children }: { children?: ReactNode }) {
  const paddingTop = useContext(TopRoom);
  return (
    <LinearGradient {...redGround} style={[CommonStyle.displayFlex, { paddingTop }]}>
      {children}
    </LinearGradient>
  );
}
