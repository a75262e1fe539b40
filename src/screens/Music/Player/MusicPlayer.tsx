import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { edges } from '@/components/theme/safeArea';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { MiniBar } from './MiniBar';

/** What a list leaves free below its last row, so that the bar doesn't lie over it. */
export const PLAYER_SPACE = 96;

/**
 * The player on the music home: the whole of it, or a bar at the foot of what holds it. With the home it
 * takes up what plays, or what was played last.
 */
export function MusicPlayer() {
  const { songs } = usePlayer();
  useEffect(() => void player.takeUp(), []);

  if (songs.length === 0) return null;
  return (
    <View style={styles.foot} pointerEvents="box-none">
      <MiniBar />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', right: 0, bottom: edges.bottom + 8, left: 0 },
});
