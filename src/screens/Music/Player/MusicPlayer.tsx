import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { openSongMenu } from '../components/SongMenu';
import { FullPlayer } from './FullPlayer';
import { MiniBar } from './MiniBar';
import type { ProgressProps } from './Progress';
import { QueueList } from './QueueList';

/** The space that lists need below their last row, because the player's bar covers it. */
export const PLAYER_SPACE = moderateScale(96) + edges.bottom;

interface MusicPlayerProps {
  progress?: ProgressProps;
  queueTitle?: string;
}

/** The player above a page with songs: a bar at the lower edge, or in full screen. */
export function MusicPlayer({ progress, queueTitle }: MusicPlayerProps) {
  const { songs, isOpen } = usePlayer();
  const [showsQueue, showQueue] = useState(false);

  if (songs.length === 0) return null;
  return (
    <>
      <View style={styles.foot} pointerEvents="box-none">
        <LinearGradient
          colors={['transparent', Colors.BLACK]}
          locations={[0, 0.7]}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
        <MiniBar onOpen={() => player.open(true)} />
      </View>
      {isOpen && (
        <FullPlayer
          progress={progress}
          onQueue={() => showQueue(true)}
          onOptions={(song) =>
            openSongMenu(song, { without: ['like', 'queue'], message: song.share_url })
          }
        />
      )}
      {isOpen && showsQueue && <QueueList title={queueTitle} onClose={() => showQueue(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  // The rows fade out where they scroll below the bar.
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: moderateScale(24),
    paddingBottom: edges.bottom + moderateScale(12),
  },
});
