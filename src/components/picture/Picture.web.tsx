/*
 * Draws the picture as an image element that fills a box, and the box carries the caller's size
 * and the grey ground. `usePictureSource` chooses between the address and the placeholder. If an
 * address fails, its `onError` switches to the placeholder until the connection is back, while a
 * failed picture of the app is loaded again by `drawOnceOnline`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { drawOnceOnline } from './drawOnceOnline';
import type { PictureProps } from './Picture';
import { usePictureSource } from './pictureSource';

export { pictureAddress } from './pictureSource';

/** Uses a plain image element, which is fast even if a list shows many of them. */
export function Picture(props: PictureProps) {
  const { style, fit = 'cover', keeps, priority, blur, label, onReady } = props;
  const { address, drawn, isGrey, onError } = usePictureSource(props);
  // A numeric source has no address here, so `src` stays undefined and the image transparent.
  const src = address ?? (typeof drawn === 'object' ? drawn.uri : undefined);
  // The key gives each address a new element, so the previous picture doesn't linger while the
  // next one loads.
  return (
    <View style={[styles.box, isGrey && styles.grey, style as StyleProp<ViewStyle>]}>
      <img
        key={address}
        src={src}
        alt={label ?? ''}
        loading={priority === 'high' ? 'eager' : 'lazy'}
        decoding="async"
        draggable={false}
        onLoad={() => onReady?.(true)}
        onError={address ? onError : drawOnceOnline}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: fit,
          objectPosition: keeps,
          filter: blur === undefined ? undefined : `blur(${blur}px)`,
          // Browsers show an icon for an image without a source.
          opacity: src ? 1 : 0,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  grey: { backgroundColor: Colors.LineGreyColor },
});
