import { StyleSheet, View } from 'react-native';

import { Pictures } from './ImageAssets';
import { Overlay } from './Overlay';
import { Picture } from './Picture';
import { width } from './ScreenSizing';

interface ProgressBarProps {
  /** Called by the back key and a tap, where one may stop waiting. */
  onClose?: () => void;
}

/**
 * Covers the whole app while a screen waits for what a change has led to, and keeps the screen open for
 * it. What is only read is waited for in its own place.
 */
export function ProgressBar({ onClose }: ProgressBarProps) {
  return (
    <Overlay label="Please wait" onClose={onClose}>
      <View style={styles.box} role="progressbar" aria-label="Please wait">
        <Picture source={Pictures.progressicon} fit="contain" style={styles.picture} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { width: width * 0.8, alignSelf: 'center', alignItems: 'center' },
  picture: { width: 100, height: 100 },
});
