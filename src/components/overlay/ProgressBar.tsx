import { StyleSheet, Text, View } from 'react-native';

import type { Busy } from '@/core/hooks/useSubmit';

import { Pictures } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { Progress } from '../status/Progress';
import { ProgressLine } from '../status/ProgressLine';
import { CommonStyle } from '../theme/CommonStyle';
import { width } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

interface ProgressBarProps {
  /** The `busy` of `useSubmit`. A number is shown as the progress of an upload. */
  busy?: Busy;
  /** Called by the back key and by a tap. Needed only if the person may stop waiting. */
  onClose?: () => void;
}

/**
 * Covers the whole app with a spinner while something is sent or saved, so that nobody leaves the screen
 * before the answer. For data that is only loaded, use `Loaded` instead.
 */
export function ProgressBar({ busy, onClose }: ProgressBarProps) {
  const percent = typeof busy === 'number' ? busy : undefined;
  return (
    <Overlay label="Please wait" onClose={onClose}>
      <Progress label="Please wait" percent={percent} style={styles.box}>
        <Picture source={Pictures.progressicon} fit="contain" style={styles.picture} />
        {percent !== undefined && (
          <View style={styles.upload}>
            <ProgressLine part={percent / 100} />
            <Text style={CommonStyle.fontRegular14White}>{percent} %</Text>
          </View>
        )}
      </Progress>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { width: width * 0.8, alignSelf: 'center', alignItems: 'center' },
  picture: { width: 100, height: 100 },
  // Placed below the spinner without moving it.
  upload: { position: 'absolute', top: 112, width: 160, alignItems: 'center', gap: 8 },
});
