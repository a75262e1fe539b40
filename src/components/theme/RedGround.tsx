import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RedGroundProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The red ground of something small in a list, such as one's own message. */
export const RedGround = ({ children, style }: RedGroundProps) => (
  <LinearGradient colors={['#DE4C52', '#D04612']} style={style}>
    {children}
  </LinearGradient>
);
