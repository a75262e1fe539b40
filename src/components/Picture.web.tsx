/*
 * Draws a picture with a plain `img` inside a clipped box that takes the caller's style.
 * `usePictureSource` picks the address or own picture and supplies the error handler; the
 * component lays out its answer. Until a remote picture has loaded, the placeholder is the
 * background of the same element.
 */
import type { CSSProperties } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from './Colors';
import type { PictureSource } from './ImageAssets';
import type { PictureProps } from './Picture';
import { usePictureSource } from './pictureSource';

export { pictureAddress } from './pictureSource';

/**
 * A source that isn't an object has no `uri` to read; undefined leaves the attribute out.
 */
const uriOf = (drawn: PictureSource | undefined) =>
  typeof drawn === 'object' ? drawn.uri : undefined;

/** The browser's own image: a list can show many of them without measuring or drawing them again. */
export function Picture(props: PictureProps) {
  const { placeholder, style, fit = 'cover', priority, label } = props;
  const { address, drawn, bare, onError } = usePictureSource(props);
  // Cleared on load, or it would show through transparent parts. A new address is a new `key`,
  // hence a new element with its background back.
  const waiting = address && placeholder && `url(${uriOf(placeholder)}) center / ${fit} no-repeat`;
  return (
    <View style={[styles.box, bare && styles.bare, style as StyleProp<ViewStyle>]}>
      <img
        key={address}
        src={address ?? uriOf(drawn)}
        alt={label ?? ''}
        loading={priority === 'high' ? 'eager' : 'lazy'}
        decoding="async"
        draggable={false}
        onLoad={({ currentTarget }) => (currentTarget.style.background = 'none')}
        onError={onError}
        style={{ ...whole, objectFit: fit, background: waiting }}
      />
    </View>
  );
}

/**
 * Taken out of the flow, so that the size of the loaded file can't stretch the box.
 */
const whole: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  bare: { backgroundColor: Colors.LineGreyColor },
});
