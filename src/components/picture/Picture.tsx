import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import type { PictureSource } from './ImageAssets';
import { usePictureSource } from './pictureSource';

export { pictureAddress } from './pictureSource';

export interface PictureProps {
  /** A path on the server, any full address, or one of the app's own pictures. */
  source: string | PictureSource | null | undefined;
  /** Stands in where there is no picture, or none that can be shown. */
  placeholder?: PictureSource;
  /** Has to give the picture its size: the place is taken before anything has loaded. */
  style: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain' | 'fill';
  priority?: 'low' | 'normal' | 'high';
  /** The radius of its blur in points. */
  blur?: number;
  /** What it shows, where that matters; screen readers pass over a picture without it. */
  label?: string;
  /** Called with true once it can be seen, and with false when it can't be loaded. */
  onReady?: (isSeen: boolean) => void;
}

/** A picture that is kept once it has been loaded. */
export function Picture(props: PictureProps) {
  const { placeholder, style, fit = 'cover', priority, blur, label, onReady } = props;
  const { address, drawn, isGrey, onError } = usePictureSource(props);
  return (
    <Image
      source={address ? { uri: address } : drawn}
      placeholder={address ? placeholder : undefined}
      placeholderContentFit={fit}
      contentFit={fit}
      priority={priority}
      blurRadius={blur}
      recyclingKey={address}
      transition={address ? 120 : 0}
      accessibilityLabel={label}
      accessible={label !== undefined}
      onLoad={() => onReady?.(true)}
      onError={onError}
      style={[isGrey && styles.grey, style]}
    />
  );
}

const styles = StyleSheet.create({ grey: { backgroundColor: Colors.LineGreyColor } });
