import { View, type ViewStyle } from 'react-native';

import type { RedGroundProps } from './RedGround';

/** The gradient of other views measures each of them, which is felt while a list scrolls. */
const ground = { backgroundImage: 'linear-gradient(#DE4C52, #D04612)' } as ViewStyle;

export const RedGround = ({ children, style }: RedGroundProps) => (
  <View style={[ground, style]}>{children}</View>
);
