import { Image } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import type { PictureSource } from './ImageAssets';

export interface IconProps {
  source: PictureSource;
  /** Side of its square, before scaling. */
  size: number;
  /** Draws the shape in one colour. */
  color?: string;
}

/** One of the app's own small pictures, beside a text or in a button. It costs a list next to nothing. */
export function Icon({ source, size, color }: IconProps) {
  const side = moderateScale(size);
  return (
    <Image
      source={source}
      resizeMode="contain"
      tintColor={color}
      style={{ width: side, height: side }}
    />
  );
}
