/*
 * Turns the upload state of one pick into a bar with a percentage. useProgress gives a fraction,
 * which the line draws as it is and the text shows as a rounded number.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Progress } from '@/components/status/Progress';
import { ProgressLine } from '@/components/status/ProgressLine';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useProgress } from '@/core/chat/uploads';

/** The progress of files that were picked together. Shows nothing if they aren't being uploaded. */
export function UploadProgress({ pick }: { pick: string }) {
  const done = useProgress(pick);
  // Compares with undefined because 0 is a valid state: an upload that has just begun must show an
  // empty bar.
  if (done === undefined) return null;
  // A fraction of 0.456 becomes 46 here, while the line below still gets 0.456.
  const percent = Math.round(done * 100);
  return (
    <Progress label="Uploading" percent={percent} style={styles.progress}>
      <View style={styles.line}>
        <ProgressLine part={done} />
      </View>
      <Text style={[CommonStyle.fontRegular11White, styles.percent]}>{percent} %</Text>
    </Progress>
  );
}

const styles = StyleSheet.create({
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(10),
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: Colors.Common_BLACK_60,
  },
  line: { width: moderateScale(90) },
  percent: { minWidth: moderateScale(34), textAlign: 'right' },
});
