import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { artistsOf, isLiked, toggleLike } from '@/core/data/songs';
import { player } from '@/core/music/player';
import type { MusicTrack } from '@/core/records/music';

import { shareSong } from '../shareMusic';
import { ArtistsSheet } from './ArtistsSheet';
import { MusicOption, MusicSheet } from './MusicSheet';
import { PlaylistPicker } from './PlaylistPicker';

export interface SongOptions {
  /** Entries that the menu leaves out, because the screen has buttons for them. */
  without?: ('like' | 'queue')[];
  /** Adds an entry that removes the song from its list. */
  remove?: { title: string; onPress: () => void };
  /** The text that is shared. By default it is the address of the song. */
  message?: string;
}

let open: (song: MusicTrack, options: SongOptions) => void = () => undefined;

/** Opens the menu of a song. The screen in front has to render a `SongMenu`. */
export const openSongMenu = (song: MusicTrack, options: SongOptions = {}) => open(song, options);

interface SongMenuProps {
  /** Opens the page to choose a playlist. By default it is a layer above the screen. */
  onPick?: (song: MusicTrack) => void;
}

/** The menu for all songs of a screen, and the page to choose a playlist that it opens. */
export function SongMenu({ onPick }: SongMenuProps) {
  const [menu, setMenu] = useState<{ song: MusicTrack; options: SongOptions }>();
  const [picking, setPicking] = useState<MusicTrack>();
  useFocusEffect(
    useCallback(() => {
      open = (song, options) => setMenu({ song, options });
    }, []),
  );
  return (
    <>
      {menu && <Menu {...menu} onPick={onPick ?? setPicking} onClose={() => setMenu(undefined)} />}
      {picking && <PlaylistPicker id={picking.id} onClose={() => setPicking(undefined)} />}
    </>
  );
}

interface MenuProps {
  song: MusicTrack;
  options: SongOptions;
  onPick: (song: MusicTrack) => void;
  onClose: () => void;
}

function Menu({ song, options: { without = [], remove, message }, onPick, onClose }: MenuProps) {
  const [showsArtists, showArtists] = useState(false);
  const thenClose = (act: () => unknown) => () => {
    onClose();
    act();
  };
  return (
    <>
      <MusicSheet title={song.name} image={song.image} detail={artistsOf(song)} onClose={onClose}>
        {!without.includes('like') && (
          <MusicOption
            picture={isLiked(song) ? ImageAssets.heart : ImageAssets.favouriteIcon}
            coloured={isLiked(song)}
            title={isLiked(song) ? 'Liked' : 'Like'}
            onPress={thenClose(() => toggleLike(song))}
          />
        )}
        <MusicOption
          picture={Pictures.playlist_add}
          title="Add to Playlist"
          onPress={thenClose(() => onPick(song))}
        />
        {!without.includes('queue') && (
          <MusicOption
            picture={Pictures.queue_add}
            title="Add to Queue"
            onPress={thenClose(() => player.add(song))}
          />
        )}
        {remove && (
          <MusicOption
            picture={Pictures.song_remove}
            title={remove.title}
            onPress={thenClose(remove.onPress)}
          />
        )}
        <MusicOption
          picture={Pictures.song_artist}
          title="View Artist"
          onPress={() => showArtists(true)}
        />
        <MusicOption
          picture={ImageAssets.share}
          title="Share"
          onPress={thenClose(() => shareSong(song, message))}
        />
      </MusicSheet>
      {showsArtists && <ArtistsSheet artists={song.artist} onClose={() => showArtists(false)} />}
    </>
  );
}
