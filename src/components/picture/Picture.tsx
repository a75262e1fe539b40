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
  /** By how many points its shapes run into each other, where it only gives colours. */
  blur?: number;
  /** What it shows, where that matters; screen readers pass over a picture without it. */
  label?: string;
  /** Called when it can be seen, and with false when it is known never to come. */
  onReady?: (isSeen: boolean) => void;
}

/** A picture that is kept once it has been loaded. */
export function Picture(props: PictureProps) {
  const { placeholder, style, fit = 'cover', priority, blur, label, onReady } = props;
  const { address, drawn, bare, onError } = usePictureSource(props);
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
      style={[bare && styles.waiting, style]}
    />
  );
}

const styles = StyleSheet.create({ waiting: { backgroundColor: Colors.LineGreyColor } });
