/*
 * Draws the progress, the times and the buttons for one sound. The state and the actions come from
 * the clip hook, and this component keeps none of its own. The same fraction feeds the drawn line
 * and, as a whole percentage, the progress element around it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useClip } from '@/components/media/useClip';
import { Glyph } from '@/components/picture/Glyph';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Progress } from '@/components/status/Progress';
import { ProgressLine } from '@/components/status/ProgressLine';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** Plays a sound. It can be paused and muted, but there is no seeking. */
export function ClipPlayer({ address }: { address: string | undefined }) {
  // The labels and pictures below name what a press will do: while the sound is playing, the
  // button says Pause.
  const { seconds, length, playing, muted, playOrPause, turnMuted } = useClip(address);
  // A length of 0 would make this a division by zero, so the line then stays empty. The upper
  // limit keeps the line within its width if the position runs past the length. At 30 of 120
  // seconds the part is 0.25, or 25 percent.
  const part = length > 0 ? Math.min(1, seconds / length) : 0;
  return (
    <View style={styles.player}>
      <Progress label="Played" percent={Math.round(part * 100)}>
        <ProgressLine part={part} />
      </Progress>
      <View style={CommonStyle.rowSpaceBtw}>
        <Text style={CommonStyle.fontRegular12White}>{playingTime(seconds)}</Text>
        <Text style={CommonStyle.fontRegular12White}>{playingTime(length)}</Text>
      </View>
      <View style={styles.controls}>
        <View style={styles.slot} />
        <PressArea label={playing ? 'Pause' : 'Play'} onPress={playOrPause} style={styles.slot}>
          <Icon source={playing ? Pictures.pause : Pictures.play} size={48} />
        </PressArea>
        <PressArea label={muted ? 'Unmute' : 'Mute'} onPress={turnMuted} style={styles.slot}>
          <Glyph name={muted ? 'soundOff' : 'sound'} size={22} color={Colors.Common_White} />
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The three slots share the row equally. The first is empty and balances the mute button, which
 * keeps the play button in the middle.
 */
const styles = StyleSheet.create({
  player: { alignSelf: 'stretch', gap: moderateScale(8) },
  controls: { flexDirection: 'row', alignItems: 'center' },
  slot: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
});
