import { StyleSheet, Text } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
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
import { LayerPage } from './LayerPage';
import { useRemoval } from './useRemoval';

interface SongListProps extends Omit<Extract<Layer, { kind: 'songs' }>, 'kind'> {
  onClose: () => void;
}

/** Any list of songs. A tap plays it from there. */
export function SongList({ list: name, id = '', title, by, onClose }: SongListProps) {
  const kind = songListOf(name);
  const { removal, isShort = false, hasCover = false } = kind;
  const list = kind.songs(id);
  const { items, hasMore, ...reading } = useStoredList(list);
  const { stays, remove } = useRemoval({ ...removal, list, id, onEmpty: onClose });
  const once = useTapLock(5000);
  const isCurrent = useCurrentSong();

  const songs = items?.filter(stays);
  const image = hasCover ? songs?.[0]?.image : undefined;
  const play = (index: number) =>
    once(() => player.play({ songs: songs ?? [], index, title, listType: name }));

  return (
    <LayerPage title={title} image={image} onClose={onClose}>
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
            <Cover image={image} isEmpty={songs.length === 0} onPlay={() => play(0)} />
          ) : undefined
        }
        beginsWithPicture={hasCover}
        emptyText={kind.emptyText ?? 'There are no songs here yet.'}
        emptyPicture={hasCover ? undefined : ImageAssets.noSongs}
        endText={kind.endText}
        spaceBelow={PLAYER_SPACE}
      />
    </LayerPage>
  );
}

interface CoverProps {
  image?: string;
  /** There is nothing to play. */
  isEmpty: boolean;
  onPlay: () => void;
}

const Cover = ({ image, isEmpty, onPlay }: CoverProps) => (
  <Poster source={image} style={styles.cover}>
    <PressArea disabled={isEmpty} onPress={onPlay} style={[styles.play, isEmpty && styles.idle]}>
      <Icon source={ImageAssets.albumPlay} size={18} />
      <Text style={CommonStyle.fontMedium15White}>Play All</Text>
    </PressArea>
  </Poster>
);

const styles = StyleSheet.create({
  cover: { height: moderateScale(260), marginBottom: moderateScale(8) },
  play: {
    ...inRow(10),
    minHeight: 48,
    alignSelf: 'flex-start',
    paddingHorizontal: moderateScale(24),
    borderRadius: 24,
    backgroundColor: Colors.DOT_RED,
  },
  idle: { opacity: 0.5 },
});
