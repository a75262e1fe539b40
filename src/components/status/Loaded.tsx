import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { EmptyState } from './EmptyState';
import { Failure } from './Failure';

interface LoadedProps<Value> {
  /** null or undefined until the value has loaded. */
  value: Value | null | undefined;
  /** The last request failed. */
  failed: boolean;
  onRetry: () => unknown;
  failedText?: string;
  failedPicture?: PictureSource;
  /** For a small section between others: a failure is shown without an icon. */
  inline?: boolean;
  /** Shown instead of an empty list. Without it, `children` is called with the empty list. */
  emptyText?: string;
  emptyPicture?: PictureSource;
  /** For a dark background. */
  dark?: boolean;
  children: (value: Value) => ReactNode;
}

/** Shows a value with `children` when it has loaded. Before that, it shows a spinner or a failure. */
export function Loaded<Value>({
  value,
  failed,
  onRetry,
  failedText = 'This page could not be loaded.',
  failedPicture,
  inline,
  emptyText,
  emptyPicture,
  dark,
  children,
}: LoadedProps<Value>) {
  if (value == null && failed) {
    const failure = { dark, inline, onRetry, text: failedText, picture: failedPicture };
    return <Failure {...failure} />;
  }
  if (value == null) {
    const color = dark ? Colors.Common_White : Colors.Common_Red;
    return <ActivityIndicator aria-label="Loading" color={color} style={styles.waiting} />;
  }
  if (emptyText !== undefined && Array.isArray(value) && value.length === 0) {
    return <EmptyState dark={dark} text={emptyText} picture={emptyPicture} />;
  }
  return children(value);
}

const styles = StyleSheet.create({ waiting: { flexGrow: 1, padding: moderateScale(30) } });
