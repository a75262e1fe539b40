import { Image } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import type { PictureSource } from './ImageAssets';

export interface IconProps {
  source: PictureSource;
  /** The width and the height, before scaling. */
  size: number;
  /** Tints the icon with this colour. */
  color?: string;
}

/** One of the app's icons, for use beside a text or in a button. It is fast enough for long lists. */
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
