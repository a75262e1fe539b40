import { View, type ViewStyle } from 'react-native';

import type { RedGroundProps } from './RedGround';

/** Plain CSS, because a `LinearGradient` measures its view in a browser, which makes scrolling slow. */
const ground = { backgroundImage: 'linear-gradient(#DE4C52, #D04612)' } as ViewStyle;

export const RedGround = ({ children, style }: RedGroundProps) => (
  <View style={[ground, style]}>{children}</View>
);
