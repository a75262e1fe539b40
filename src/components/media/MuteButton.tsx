/*
 * Draws a round button whose icon and pressed state both follow `muted`. The parent owns that
 * value and has to change it in `onPress`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';

interface MuteButtonProps {
  muted: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A button that turns the sound off and on. */
export function MuteButton({ muted, onPress, style }: MuteButtonProps) {
  // The label stays the same in both states, because `aria-pressed` already tells screen readers
  // whether muting is on.
  return (
    <PressArea label="Mute" aria-pressed={muted} onPress={onPress} style={[styles.button, style]}>
      <Glyph name={muted ? 'soundOff' : 'sound'} size={22} color={Colors.Common_White} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.Common_BLACK_25,
  },
});
