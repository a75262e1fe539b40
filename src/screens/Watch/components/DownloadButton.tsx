/*
 * Draws a button in one of three looks: ready, running or done. It keeps no state, so progress
 * moves only when the parent passes a new `percent`. Presses count only in the ready look.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Glyph } from '@/components/picture/Glyph';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { ProgressLine } from '@/components/status/ProgressLine';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { DownloadState } from '../downloads';

/** Downloads the current video, and shows the progress. */
export function DownloadButton({
  percent,
  isDone,
  onPress,
}: DownloadState & { onPress: () => void }) {
  // This is a test for undefined and not for truth, because a download starts at 0 percent, which
  // is falsy but already running. A set `percent` also wins over `isDone` below.
  const isRunning = percent !== undefined;
  return (
    <PressArea disabled={isRunning || isDone} onPress={onPress} style={styles.button}>
      <View style={styles.row}>
        {isRunning ? (
          <>
            <ActivityIndicator aria-hidden color={Colors.NEW_RED} />
            <Text style={CommonStyle.fontMedium15White}>Downloading</Text>
            <Text style={CommonStyle.fontRegular15White}>{`${percent} %`}</Text>
          </>
        ) : (
          <>
            {isDone ? (
              <Glyph name="check" size={18} color={Colors.Common_White} />
            ) : (
              <Icon source={ImageAssets.downloadWhite} size={18} color={Colors.Common_White} />
            )}
            <Text style={CommonStyle.fontMedium15White}>
              {isDone ? 'Download Succesfully' : 'Download'}
            </Text>
          </>
        )}
      </View>
      {isRunning && <ProgressLine part={percent / 100} />}
    </PressArea>
  );
}

/**
 * The row grows into the free height, which leaves the progress line at the bottom edge, and the
 * hidden overflow cuts that line off at the rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: moderateScale(48),
    marginVertical: moderateScale(6),
    justifyContent: 'flex-end',
    borderRadius: moderateScale(8),
    backgroundColor: Colors.White_Opacity_10,
    overflow: 'hidden',
  },
  row: { ...inRow(10), flexGrow: 1, justifyContent: 'center', padding: moderateScale(8) },
});
