import { useEffect } from 'react';

import { clockText } from '@/components/text/playingTime';
import { player } from '@/core/music/player';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { openSongMenu } from '../components/SongMenu';
import { SongPage } from '../Player/SongPage';
import { MusicScreen } from './MusicScreen';

const written = (seconds: number) => (seconds === 0 ? '0:00' : clockText(seconds));

/** Plays a list, beginning with the given song. The music goes on when the screen is closed. */
export function SongPlayerScreen({ route }: ScreenProps<'SongPlayerScreen'>) {
  const { albumsongdata: songs, currentindex: index, componentname } = route.params ?? {};
  const title = componentname || 'Latest';
  useEffect(() => {
    if (!songs) return;
    player.play({ songs, index, title, listType: 'SongPlayerScreen', isOlder: true });
    // Other screens with music show it as a bar.
    player.open(false);
  }, [songs, index, title]);
  return (
    <MusicScreen isPlayer>
      <SongPage
        title={title}
        isEmpty={!songs?.length}
        progress={{ written, showsLength: true, silentWhileHeld: true }}
        onBack={() => closeScreen(route)}
        onOptions={(song) => openSongMenu(song, { without: ['queue'] })}
      />
    </MusicScreen>
  );
}
