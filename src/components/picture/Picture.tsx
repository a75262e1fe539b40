import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import type { PictureSource } from './ImageAssets';
import { usePictureSource } from './pictureSource';

export { pictureAddress } from './pictureSource';

export interface PictureProps {
  /** A path on the server, a full address, or one of the app's own pictures. */
  source: string | PictureSource | null | undefined;
  /** Shown if there is no picture, or if it can't be loaded. */
  placeholder?: PictureSource;
  /** Must contain the size, as the size of the picture is unknown until it has loaded. */
  style: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain' | 'fill';
  /** The edge that stays visible if the picture is cropped. By default, all edges are cropped alike. */
  keeps?: 'top' | 'bottom';
  priority?: 'low' | 'normal' | 'high';
  /** Blurs the picture with this radius. */
  blur?: number;
  /** A description for screen readers. They ignore a picture without it. */
  label?: string;
  /** Called with true when the picture is visible, or with false if it can't be loaded. */
  onReady?: (isSeen: boolean) => void;
}

/** A picture from the server or of the app. Loaded pictures are cached. */
export function Picture(props: PictureProps) {
  const { placeholder, style, fit = 'cover', keeps, priority, blur, label, onReady } = props;
  const { address, drawn, isGrey, onError } = usePictureSource(props);
  return (
    <Image
      source={address ? { uri: address } : drawn}
      placeholder={address ? placeholder : undefined}
      placeholderContentFit={fit}
      contentFit={fit}
      contentPosition={keeps}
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
