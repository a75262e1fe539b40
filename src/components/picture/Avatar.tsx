import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import { ImageAssets } from './ImageAssets';
import { Picture, type PictureProps } from './Picture';

interface AvatarProps extends Pick<PictureProps, 'source' | 'label' | 'priority'> {
  /** Side of the circle, before scaling. */
  size?: number;
  style?: StyleProp<ImageStyle>;
}

/** A person's picture in a circle, or the figure that stands for people without one. */
export function Avatar({ size = 45, style, ...picture }: AvatarProps) {
  const side = moderateScale(size);
  return (
    <Picture
      {...picture}
      placeholder={ImageAssets.dummyProfile}
      style={[{ width: side, height: side, borderRadius: side / 2 }, style]}
    />
  );
}
