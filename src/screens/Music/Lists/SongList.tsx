/*
 * Shows one list of songs, chosen by its name, and plays from it. `songListOf` gives the traits of
 * the list, such as its cover, its texts and whether songs can be removed, and `kind.songs` gives
 * the stored list for the id. `useStoredList` reads that list, `useRemoval` filters out songs that
 * are being removed, and `PagedList` renders the rest. Rows and cover buttons all start playback
 * through `play`, which hands the player the same filtered songs that are on the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStoredList } from '@/core/hooks/useStoredList';
import { player } from '@/core/music/player';

import { SongRow } from '../components/SongRow';
import { useCurrentSong } from '../components/useCurrentSong';
import { useTapLock } from '../components/useTapLock';
import type { Layer } from '../layers';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { songListOf } from '../songLists';
import { MusicPage } from './MusicPage';
import { useRemoval } from './useRemoval';

/**
 * The props are those of a 'songs' layer without its `kind`, so `MusicMain` can spread such a
 * layer straight into this page.
 */
interface SongListProps extends Omit<Extract<Layer, { kind: 'songs' }>, 'kind'> {
  /** See `player.play`. */
  isOlder?: boolean;
  onClose: () => void;
}

/** A page with any list of songs. A tap on a song plays the list from this song on. */
export function SongList({ list: name, id = '', title, by, isOlder, onClose }: SongListProps) {
  // What differs between lists comes from here, so the page needs no branches on the name itself.
  const kind = songListOf(name);
  // With `isShort`, `PagedList` is told that there is no more, even if the stored list has further
  // pages. Without `hasCover` there are no "Play" buttons above the songs, and the page gets no
  // image.
  const { removal, isShort = false, hasCover = false } = kind;
  const list = kind.songs(id);
  const { items, hasMore, ...reading } = useStoredList(list);
  // A list without `removal` passes no path, so `remove` would return at once, and its rows don't
  // offer the option either. `onClose` serves as `onEmpty`, which closes the page after the last
  // song is gone if the list asks for that.
  const { stays, remove } = useRemoval({ ...removal, list, id, onEmpty: onClose });
  // One lock for the whole page, shared by the rows, "Play" and "Shuffle".
  const once = useTapLock(5000);
  const isCurrent = useCurrentSong();

  // Stays undefined until the first songs are there, which differs from an empty list: the cover
  // is left out for the former, and shown with disabled buttons for the latter.
  const songs = items?.filter(stays);
  // Taken from the first song that is still shown, so it changes when that song is removed.
  const image = hasCover ? songs?.[0]?.image : undefined;
  // The index counts in the filtered songs. If B is leaving A, B, C, the page shows A, C, and a
  // tap on C plays index 1 of those two. Taken from `items`, index 1 would be B.
  const play = (index: number, shuffle = false) => {
    if (!songs) return;
    // `playsAs` replaces the title of the page as the title given to the player, if the list has
    // one.
    const playing = { title: kind.playsAs ?? title, listType: name, shuffle, isOlder };
    // With `shuffle` the songs are still passed in the order shown, with index 0; the player gets
    // the flag along with them.
    once(() => player.play({ ...playing, songs, index }));
  };

  return (
    <MusicPage title={title} image={image} onClose={onClose}>
      <PagedList
        {...reading}
        dark
        items={songs}
        hasMore={hasMore && !isShort}
        keyExtractor={(song) => String(song.id)}
        renderItem={({ item: song, index }) => (
          <SongRow
            song={song}
            detail={by}
            isCurrent={isCurrent(song)}
            onPress={() => play(index)}
            options={
              removal && { remove: { title: removal.title, onPress: () => void remove(song) } }
            }
          />
        )}
        ListHeaderComponent={
          hasCover && songs ? (
            <Cover image={image}>
              <PlayAll
                title={kind.shuffles ? 'Play' : 'Play All'}
                picture={ImageAssets.albumPlay}
                disabled={songs.length === 0}
                onPress={() => play(0)}
              />
              {kind.shuffles && (
                <PlayAll
                  title="Shuffle"
                  picture={Pictures.album_shuffle}
                  disabled={songs.length === 0}
                  onPress={() => play(0, true)}
                  style={styles.shuffle}
                />
              )}
            </Cover>
          ) : undefined
        }
        emptyText={kind.emptyText ?? 'There are no songs here yet.'}
        emptyPicture={hasCover ? undefined : Pictures.no_songs}
        endText={kind.endText}
        spaceBelow={PLAYER_SPACE}
      />
    </MusicPage>
  );
}

/**
 * The buttons wrap onto another row where they don't fit beside each other.
 */
const Cover = ({ image, children }: { image?: string; children: ReactNode }) => (
  <Poster source={image} style={styles.cover}>
    <View style={styles.buttons}>{children}</View>
  </Poster>
);

interface PlayAllProps {
  title: string;
  picture: PictureSource;
  disabled: boolean;
  onPress: () => void;
  style?: ViewStyle;
}

/**
 * Later styles win: the given `style` can replace the red background, as it does for "Shuffle",
 * and the dimming of a disabled button comes last.
 */
const PlayAll = ({ title, picture, disabled, onPress, style }: PlayAllProps) => (
  <PressArea
    disabled={disabled}
    onPress={onPress}
    style={[styles.play, style, disabled && styles.idle]}
  >
    <Icon source={picture} size={18} />
    <Text style={CommonStyle.fontMedium15White}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  cover: { height: moderateScale(260), marginBottom: moderateScale(8) },
  buttons: { ...inRow(12), flexWrap: 'wrap' },
  play: {
    ...inRow(10),
    minHeight: 48,
    paddingHorizontal: moderateScale(24),
    borderRadius: 24,
    backgroundColor: Colors.DOT_RED,
  },
  shuffle: {
    borderWidth: 1,
    borderColor: Colors.Common_White,
    backgroundColor: Colors.Common_BLACK_50,
  },
  idle: { opacity: 0.5 },
});
