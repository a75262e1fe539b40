import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { drawOnceOnline } from './drawOnceOnline';
import type { PictureProps } from './Picture';
import { usePictureSource } from './pictureSource';

export { pictureAddress } from './pictureSource';

/** The browser's own image: a list can show many of them without measuring or drawing them again. */
export function Picture(props: PictureProps) {
  const { style, fit = 'cover', priority, blur, label, onReady } = props;
  const { address, drawn, bare, onError } = usePictureSource(props);
  const src = address ?? (typeof drawn === 'object' ? drawn.uri : undefined);
  return (
    <View style={[styles.box, bare && styles.bare, style as StyleProp<ViewStyle>]}>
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
          filter: blur === undefined ? undefined : `blur(${blur}px)`,
          // Where there is none, browsers draw a sign of their own.
          opacity: src ? 1 : 0,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  bare: { backgroundColor: Colors.LineGreyColor },
});
