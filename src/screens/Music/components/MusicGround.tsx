import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';

/** The ground of all that belongs to the music: black, with a glow at its upper edge. */
export const MusicGround = ({ children }: { children: ReactNode }) => (
  <LinearGradient
    colors={[Colors.GRADIENT_COLOR2, Colors.BLACK]}
    locations={[0, 0.3]}
    style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}
  >
    {children}
  </LinearGradient>
);
