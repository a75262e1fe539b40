import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import { useTask } from '@/core/hooks/useTask';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';
import { contains } from '@/core/text/AppUtils';

import { addToPlaylist, getPlaylistByTrackData } from '../data';
import { countText } from '../texts';
import { FindField } from './FindField';
import { MusicGround } from './MusicGround';
import { MusicRow } from './MusicRow';
import { PlaylistNameDialog } from './PlaylistNameDialog';

interface PlaylistPickerProps {
  song: MusicTrack;
  onClose: () => void;
}

/** Puts a song into the member's playlists, or first makes a new one. */
export function PlaylistPicker({ song, onClose }: PlaylistPickerProps) {
  const { value, failed, reload } = useStored(getPlaylistByTrackData, song.id);
  const [text, type] = useState('');
  const [isNaming, setNaming] = useState(false);
  return (
    <>
      <Overlay place="full" onClose={onClose} label="Add To Playlist">
        <MusicGround>
          <Header title="Add To Playlist" onBack={onClose} />
          <FindField placeholder="Find playlist" text={text} onType={type} />
          <PressArea onPress={() => setNaming(true)} style={styles.add}>
            <View style={styles.tile}>
              <Icon source={ImageAssets.playlistAdd} size={26} />
            </View>
            <Text style={CommonStyle.fontMedium15White}>Add new playlist</Text>
          </PressArea>
          <Loaded dark value={value} failed={failed} onRetry={reload}>
            {(playlists) => (
              <FlatList
                data={playlists.filter(({ name }) => contains(name, text))}
                keyExtractor={({ id }) => String(id)}
                keyboardShouldPersistTaps="handled"
                renderItem={({ item }) => <PlaylistRow song={song} playlist={item} />}
                contentContainerStyle={styles.rows}
              />
            )}
          </Loaded>
        </MusicGround>
      </Overlay>
      {isNaming && <PlaylistNameDialog onSaved={reload} onClose={() => setNaming(false)} />}
    </>
  );
}

function PlaylistRow({ song, playlist }: { song: MusicTrack; playlist: MusicPlaylist }) {
  const { name, image, count, status = 0 } = playlist;
  const isIn = status !== 0;
  const { run } = useTask();
  return (
    <MusicRow image={image} title={name} detail={countText(count)}>
      <PressArea
        label={`${isIn ? 'Added' : 'Add'}: ${name}`}
        disabled={isIn}
        onPress={() => void run(() => addToPlaylist(song, playlist))}
        style={[styles.button, isIn && styles.done]}
      >
        <Text style={CommonStyle.fontMedium14White}>{isIn ? 'Added' : 'Add'}</Text>
      </PressArea>
    </MusicRow>
  );
}

const styles = StyleSheet.create({
  add: {
    ...inRow(14),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(7),
  },
  tile: {
    width: moderateScale(54),
    height: moderateScale(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(6),
    backgroundColor: Colors.White_Opacity_10,
  },
  rows: { paddingBottom: edges.bottom + moderateScale(20) },
  button: {
    minWidth: moderateScale(76),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    borderRadius: 22,
    backgroundColor: Colors.Common_Red,
  },
  done: { opacity: 0.5 },
});
