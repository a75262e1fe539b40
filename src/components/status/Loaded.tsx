import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { EmptyState } from './EmptyState';
import { Failure } from './Failure';

interface LoadedProps<Value> {
  /** Nothing until it has come. */
  value: Value | null | undefined;
  /** The last try brought nothing. */
  failed: boolean;
  onRetry: () => unknown;
  failedText?: string;
  failedPicture?: PictureSource;
  /** Stands between other things, where a failure has no room for a sign. */
  inline?: boolean;
  /** Stands for a list without rows; left out, the list is drawn as it is. */
  emptyText?: string;
  emptyPicture?: PictureSource;
  /** For a dark ground. */
  dark?: boolean;
  children: (value: Value) => ReactNode;
}

/** What was asked for, once it is there; until then a sign of waiting, or what went wrong. */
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
