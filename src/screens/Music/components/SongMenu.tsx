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
  /** What has a place of its own where the song stands. */
  without?: ('like' | 'queue')[];
  /** Takes the song out of the list in which it stands. */
  remove?: { title: string; onPress: () => void };
  /** What a friend gets; the address of the sound unless told otherwise. */
  message?: string;
}

let open: (song: MusicTrack, options: SongOptions) => void = () => undefined;

/** Opens what can be done with a song, while a screen with the menu is in front. */
export const openSongMenu = (song: MusicTrack, options: SongOptions = {}) => open(song, options);

interface SongMenuProps {
  /** Where a song is put into playlists; a picker above the screen, unless told otherwise. */
  onPick?: (song: MusicTrack) => void;
}

/** The one menu for the songs of all lists and of the player, and the picker that it leads to. */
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
  /** The song is to go into a playlist. */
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
          picture={ImageAssets.playlistAdd}
          title="Add to Playlist"
          onPress={thenClose(() => onPick(song))}
        />
        {!without.includes('queue') && (
          <MusicOption
            picture={ImageAssets.queueAdd}
            title="Add to Queue"
            onPress={thenClose(() => player.add(song))}
          />
        )}
        {remove && (
          <MusicOption
            picture={ImageAssets.songRemove}
            title={remove.title}
            onPress={thenClose(remove.onPress)}
          />
        )}
        <MusicOption
          picture={ImageAssets.songArtist}
          title="View Artist"
          onPress={() => showArtists(true)}
        />
        <MusicOption
          picture={Pictures.share}
          title="Share"
          onPress={thenClose(() => shareSong(song, message))}
        />
      </MusicSheet>
      {showsArtists && <ArtistsSheet artists={song.artist} onClose={() => showArtists(false)} />}
    </>
  );
}
