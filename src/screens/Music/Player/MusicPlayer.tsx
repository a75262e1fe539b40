import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { openSongMenu } from '../components/SongMenu';
import { FullPlayer } from './FullPlayer';
import { MiniBar } from './MiniBar';
import { QueueList } from './QueueList';

/** What a list leaves free below its last row, so that the bar doesn't lie over it. */
export const PLAYER_SPACE = moderateScale(96) + edges.bottom;

/**
 * The player on the music home: the whole of it, or a bar at the foot of what holds it. With the home it
 * takes up what plays, or what was played last.
 */
export function MusicPlayer() {
  const { songs, isOpen } = usePlayer();
  const [showsQueue, showQueue] = useState(false);
  useEffect(() => void player.takeUp(), []);

  if (songs.length === 0) return null;
  return (
    <>
      <View style={styles.foot} pointerEvents="box-none">
        <MiniBar onOpen={() => player.open(true)} />
      </View>
      {isOpen && (
        <FullPlayer
          onQueue={() => showQueue(true)}
          onOptions={(song) =>
            openSongMenu(song, { without: ['like', 'queue'], message: song.share_url })
          }
        />
      )}
      {isOpen && showsQueue && <QueueList onClose={() => showQueue(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', right: 0, bottom: edges.bottom + moderateScale(12), left: 0 },
});
