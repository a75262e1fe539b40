/*
 * Draws a round button from the player's sound state and hands each press to playOrPause. The
 * state alone selects label, picture and spinner, so nothing is stored here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { redGround } from '@/components/theme/GradientWrapper';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

/** The button for play and pause. It shows a spinner while a song loads, and can pause it then too. */
export function PlayButton({ size }: { size: number }) {
  const { sound } = usePlayer();
  // The circle never gets smaller than 44: at a scale of 1, a size of 38 gives 44, and 72 stays
  // 72. The icon is sized from the unclamped value.
  const side = Math.max(moderateScale(size), 44);
  const picture = sound === 'playing' ? Pictures.album_pause : ImageAssets.albumPlay;
  // The label tests for paused and the picture for playing. They differ while loading, when the
  // label says Pause and the spinner replaces the picture.
  return (
    <PressArea
      label={sound === 'paused' ? 'Play' : 'Pause'}
      aria-busy={sound === 'loading'}
      onPress={player.playOrPause}
    >
      <LinearGradient
        {...redGround}
        style={[styles.circle, { width: side, height: side, borderRadius: side / 2 }]}
      >
        {sound === 'loading' ? (
          <ActivityIndicator color={Colors.Common_White} />
        ) : (
          <Icon source={picture} size={size * 0.45} />
        )}
      </LinearGradient>
    </PressArea>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
