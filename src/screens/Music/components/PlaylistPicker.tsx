/*
 * Lists the member's playlists for one song, filters them by the typed text and lets the member
 * add the song to them. The list comes from `getPlaylistByTrackData`, kept per song, and
 * `addToPlaylist` writes the new `status` into that same list. The page is shown either as a
 * screen or in an `Overlay`, and the dialog for a new playlist opens above it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { Id } from '@/core/records/shape';

import { addToPlaylist, getPlaylistByTrackData } from '../data';
import { countText } from '../texts';
import { AddButton } from './AddButton';
import { FindField } from './FindField';
import { FoundByName } from './FoundByName';
import { MusicGround } from './MusicGround';
import { MusicRow } from './MusicRow';
import { PlaylistNameDialog } from './PlaylistNameDialog';

interface PlaylistPickerProps {
  /** The id of the song. */
  id: Id;
  /** True if this is a screen of its own, and not a layer above another one. */
  isScreen?: boolean;
  /**
   * Called by the back button and the overlay, but not after adding, so a song can go into several
   * playlists in one visit.
   */
  onClose: () => void;
}

/** A page on which the member adds a song to playlists, or creates a new one for it. */
export function PlaylistPicker({ id, isScreen = false, onClose }: PlaylistPickerProps) {
  // `status` decides whether a row counts as added. After a successful add it is set to 1 in the
  // known list, before the server is asked again.
  const { value, failed, reload } = useStored(getPlaylistByTrackData, id);
  // The text only filters the loaded playlists in `FoundByName`; typing sends no request.
  const [text, type] = useState('');
  const [isNaming, setNaming] = useState(false);
  const title = isScreen ? 'Add to playlist' : 'Add To Playlist';
  // Built once for both ways of showing it. The rows get no `onPress`, so only their `AddButton`
  // reacts to a press.
  const page = (
    <MusicGround>
      <Header title={title} onBack={onClose} />
      <FindField placeholder="Find playlist" text={text} onType={type} />
      <PressArea onPress={() => setNaming(true)} style={styles.add}>
        <View style={styles.tile}>
          <Icon source={Pictures.playlist_add} size={26} />
        </View>
        <Text style={CommonStyle.fontMedium15White}>Add new playlist</Text>
      </PressArea>
      <Loaded dark value={value} failed={failed} onRetry={reload}>
        {(playlists) => (
          <FoundByName
            items={playlists}
            text={text}
            nothing="No playlists found."
            spaceBelow={edges.bottom + moderateScale(20)}
            renderItem={({ item: playlist }) => (
              <MusicRow
                image={playlist.image}
                title={playlist.name}
                detail={countText(playlist.count)}
              >
                <AddButton
                  name={playlist.name}
                  isAdded={!!playlist.status}
                  onAdd={() => addToPlaylist(id, playlist)}
                />
              </MusicRow>
            )}
          />
        )}
      </Loaded>
    </MusicGround>
  );
  // The dialog is outside the page, so it works the same with and without the overlay. It needs
  // `reload`, because `savePlaylist` renews only the member's general list, not the one for this
  // song. A new playlist then appears here without the song, which the member still has to add.
  return (
    <>
      {isScreen ? (
        page
      ) : (
        <Overlay place="full" onClose={onClose} label={title}>
          {page}
        </Overlay>
      )}
      {isNaming && <PlaylistNameDialog onSaved={reload} onClose={() => setNaming(false)} />}
    </>
  );
}

/**
 * The tile has the size of the covers in `MusicRow`, and the gap and the paddings match too, so
 * this row lines up with the playlists below.
 */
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
});
