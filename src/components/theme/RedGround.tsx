import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RedGroundProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A red background for small views in a list, such as the member's own messages. */
export const RedGround = ({ children, style }: RedGroundProps) => (
  <LinearGradient colors={['#DE4C52', '#D04612']} style={style}>
    {children}
  </LinearGradient>
);
