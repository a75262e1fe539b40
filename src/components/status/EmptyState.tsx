/*
 * Stacks a picture, a sign, the text and a button in the middle of the space; all but the text are
 * optional. `Loaded` uses it for empty lists, and `Failure` builds its message with it, passing
 * the retry as `action`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { endOldToast } from '@/core/device/toast';

import type { PictureSource } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale, width } from '../theme/ScreenSizing';

interface EmptyStateProps {
  text: string;
  /**
   * Nothing here chooses between this and `sign`. `Failure` does that itself: it passes no sign
   * when it has a picture.
   */
  picture?: PictureSource;
  /** Shown instead of a picture. */
  sign?: ReactNode;
  /** A button below the text, such as "Try again". */
  action?: { text: string; onPress: () => void };
  /** For a dark background. */
  dark?: boolean;
}

/** A message for an empty list or page. */
export function EmptyState({ text, picture, sign, action, dark = false }: EmptyStateProps) {
  const press = () => {
    // Comes before the action, so that it can't affect a toast that the action itself shows.
    endOldToast();
    action?.onPress();
  };
  return (
    <View style={styles.page}>
      {picture !== undefined && <Picture source={picture} fit="contain" style={styles.picture} />}
      {sign}
      <Text
        style={[dark ? CommonStyle.fontRegular14White : CommonStyle.fontRegular14Grey, styles.text]}
      >
        {text}
      </Text>
      {action && (
        <PressArea onPress={press} style={[styles.button, dark && styles.light]}>
          <Text style={[CommonStyle.fontMedium13White, dark && styles.red]}>{action.text}</Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * `flexGrow` fills a taller parent, so that there is room to centre in, but long content can still
 * make the page higher. The picture is a square of half the `width`: 200 by 200 if that is 400.
 * `light` and `red` must stay after the usual styles in their arrays, as the later colour wins.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(30),
  },
  picture: { width: width * 0.5, height: width * 0.5 },
  text: { textAlign: 'center' },
  button: {
    paddingHorizontal: moderateScale(22),
    paddingVertical: moderateScale(10),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.Common_Red,
  },
  light: { backgroundColor: Colors.Common_White },
  red: { color: Colors.Common_Red },
});
