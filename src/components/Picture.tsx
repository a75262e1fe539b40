import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { ApiList } from '@/core/ApiList';

import { Colors } from './Colors';
import type { PictureSource } from './ImageAssets';

export interface PictureProps {
  /** A path on the server, any full address, or one of the app's own pictures. */
  source: string | PictureSource | null | undefined;
  /** Stands in where there is no picture, or none that can be shown. */
  placeholder?: PictureSource;
  /** Has to give the picture its size: the place is taken before anything has loaded. */
  style: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain' | 'fill';
  priority?: 'low' | 'normal' | 'high';
  /** What it shows, where that matters; screen readers pass over a picture without it. */
  label?: string;
  onShown?: () => void;
}

const FULL_ADDRESS = /^(?:[a-z][a-z\d+.-]*:|\/)/i;

/** Where a picture lies: server paths start at the server's root. */
export function pictureAddress(path: string): string {
  return FULL_ADDRESS.test(path) ? path : ApiList.BASE_URL + path;
}

/** A picture that is kept once it has been loaded. */
export function Picture({
  source,
  placeholder,
  style,
  fit = 'cover',
  priority,
  label,
  onShown,
}: PictureProps) {
  const [broken, setBroken] = useState<string>();
  const address = typeof source === 'string' && source !== '' ? pictureAddress(source) : undefined;
  const remote = address !== undefined && address !== broken;
  const bare = address !== undefined && fit === 'cover' && (remote || !placeholder);
  const drawn = typeof source === 'string' ? placeholder : (source ?? placeholder);

  return (
    <Image
      source={remote ? { uri: address } : drawn}
      placeholder={remote ? placeholder : undefined}
      placeholderContentFit={fit}
      contentFit={fit}
      priority={priority}
      loading={priority === 'high' ? 'eager' : 'lazy'}
      recyclingKey={address}
      transition={remote ? 120 : 0}
      alt={label ?? ''}
      accessible={label !== undefined}
      draggable={false}
      onError={() => setBroken(address)}
      onDisplay={onShown}
      style={[bare && styles.waiting, style]}
    />
  );
}

const styles = StyleSheet.create({ waiting: { backgroundColor: Colors.LineGreyColor } });
