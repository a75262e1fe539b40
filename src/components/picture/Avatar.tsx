import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import { ImageAssets } from './ImageAssets';
import { Picture, type PictureProps } from './Picture';

interface AvatarProps extends Pick<PictureProps, 'source' | 'label' | 'priority'> {
  /** The size of the circle, before scaling. */
  size?: number;
  style?: StyleProp<ImageStyle>;
}

/** The round profile picture of a person. People without a picture get a grey figure. */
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
