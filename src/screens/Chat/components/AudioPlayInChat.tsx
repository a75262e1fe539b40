/*
 * Shows a voice message as a button, a seek bar and a line with a name and a time. The playback
 * state comes from useClip, and the button and the bar act on it through playOrPause and seekTo,
 * so nothing is stored here. Ground draws the shape behind it, and isOwn decides both its side and
 * the colours.
 */
import { StyleSheet, Text, View } from 'react-native';

import { SeekBar } from '@/components/media/SeekBar';
import { useClip } from '@/components/media/useClip';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';

import { Ground } from './Ground';

interface AudioPlayInChatProps {
  /** The address of the sound; undefined if there is none. */
  address: string | undefined;
  /**
   * Shown below the bar in two lines at most.
   */
  name?: string;
  isOwn?: boolean;
}

/** Plays a voice message. */
export function AudioPlayInChat({ address, name, isOwn = false }: AudioPlayInChatProps) {
  // The time below the bar is the position while the clip plays or is paused partway, and
  // otherwise the whole length. A clip of 30 seconds shows 30 at rest, 12 when paused at 12, and
  // 30 again when it stands at 0.
  const { playing, seconds, length, playOrPause, seekTo } = useClip(address, { atTheEar: true });
  // Ground is red behind the member's own messages, so a red icon would vanish there.
  const color = isOwn ? Colors.Common_White : Colors.Common_Red;
  const barColor = isOwn ? Colors.GRADIENT_COLOR2 : Colors.Common_Red;
  const text = isOwn ? CommonStyle.fontRegular11White : CommonStyle.fontRegular11;
  return (
    <Ground isOwn={isOwn}>
      <View style={styles.player}>
        <PressArea label={playing ? 'Pause' : 'Play'} onPress={playOrPause}>
          <Icon source={playing ? Pictures.pause : Pictures.play} size={38} color={color} />
        </PressArea>
        <View style={styles.rest}>
          <SeekBar seconds={seconds} length={length} onSeek={seekTo} color={barColor} />
          {/* Overlaps the bar, but lets it get all touches. */}
          <View pointerEvents="none" style={styles.below}>
            <Text numberOfLines={2} style={[text, styles.name]}>
              {name}
            </Text>
            <Text style={text}>{playingTime(playing || seconds > 0 ? seconds : length)}</Text>
          </View>
        </View>
      </View>
    </Ground>
  );
}

/**
 * The player has a fixed share of the width, for example 248 of 400, because the bar has no width
 * of its own to give the bubble. The negative margin pulls the texts up over the lower edge of the
 * bar.
 */
const styles = StyleSheet.create({
  player: {
    width: width * 0.62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
  },
  rest: { flex: 1 },
  below: { flexDirection: 'row', gap: moderateScale(8), marginTop: -8 },
  // Otherwise a browser makes it as wide as its longest word.
  name: { flex: 1, minWidth: 0 },
});
