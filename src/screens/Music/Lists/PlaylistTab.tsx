/*
 * Shows a row for the liked songs above the searchable playlists, with a menu for each playlist.
 * `usePlaylists` supplies the playlists and the number of likes from the store, and loads them
 * whenever the page comes to the top or the order changes. A press on a row opens its songs if the
 * count is above zero. The options button puts the playlist into `chosen`, which mounts
 * `PlaylistMenu` until its `onClose` clears it again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Dialog } from '@/components/overlay/Dialog';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { MusicPlaylist } from '@/core/records/music';

import { FindField } from '../components/FindField';
import { FoundByName } from '../components/FoundByName';
import { MusicRow } from '../components/MusicRow';
import { MusicOption, MusicSheet } from '../components/MusicSheet';
import { PlaylistNameDialog } from '../components/PlaylistNameDialog';
import { deletePlaylist } from '../data';
import type { OpenLayer } from '../layers';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { sharePlaylist } from '../shareMusic';
import { countText } from '../texts';
import { usePlaylists } from './usePlaylists';

interface PlaylistTabProps {
  /**
   * Undefined while the stored order is still being read. `load` then returns without a request.
   */
  order?: number;
  /**
   * A change from false to true loads the playlists again, which picks up what was changed on the
   * page above.
   */
  isOnTop: boolean;
  onOpen: OpenLayer;
  /**
   * If given, the menu offers "Add Songs" in the place of "Edit playlist".
   */
  onAddSongs?: (playlist: MusicPlaylist) => void;
}

/** The liked songs, and the member's playlists. */
export function PlaylistTab({ order, isOnTop, onOpen, onAddSongs }: PlaylistTabProps) {
  const { playlists, likes, failed, load } = usePlaylists(order, isOnTop);
  const [text, type] = useState('');
  // The playlist whose menu is open. The menu keeps its own step, so clearing this also discards
  // the step, and the next menu starts with its options.
  const [chosen, choose] = useState<MusicPlaylist>();

  const openLiked = () => {
    // The row stands outside `Loaded`, so it can be pressed before the playlists are there. A
    // press without likes then does nothing, and the toast appears only once playlists have been
    // loaded.
    if (likes > 0) onOpen({ kind: 'songs', list: 'YouLikeViewAll', title: 'Liked Songs' });
    else if (playlists) showToast('There are no liked songs added.');
  };
  // The count that came with the playlist decides, without a request. With 0 songs a toast appears
  // and no page opens; with 3 the page opens under the name of the playlist.
  const openPlaylist = ({ id, name, count }: MusicPlaylist) => {
    if (count > 0) onOpen({ kind: 'songs', list: 'PlayListSong', id, title: name });
    else showToast('There are no songs added.');
  };

  return (
    <>
      <FindField placeholder="Find playlist" text={text} onType={type} />
      <PressArea onPress={openLiked} style={styles.liked}>
        <View style={styles.heart}>
          <Icon source={ImageAssets.heart} size={24} color={Colors.Common_White} />
        </View>
        <View style={styles.texts}>
          <Text style={CommonStyle.fontMedium15White}>Liked Songs</Text>
          <Text style={CommonStyle.fontRegular13Grey9999}>{countText(likes)}</Text>
        </View>
      </PressArea>
      <Loaded dark value={playlists} failed={failed} onRetry={load}>
        {(all) => (
          <FoundByName
            items={all}
            text={text.trim()}
            nothing="No playlists found."
            spaceBelow={PLAYER_SPACE}
            renderItem={({ item }) => (
              <MusicRow
                image={item.image}
                title={item.name}
                detail={countText(item.count)}
                onPress={() => openPlaylist(item)}
                onOptions={() => choose(item)}
              />
            )}
          />
        )}
      </Loaded>
      {chosen && (
        <PlaylistMenu playlist={chosen} onAddSongs={onAddSongs} onClose={() => choose(undefined)} />
      )}
    </>
  );
}

/**
 * `onAddSongs` is picked from the props of the tab, so that both types stay the same when it
 * changes.
 */
interface PlaylistMenuProps extends Pick<PlaylistTabProps, 'onAddSongs'> {
  playlist: MusicPlaylist;
  onClose: () => void;
}

/** The menu of a playlist. */
function PlaylistMenu({ playlist, onAddSongs, onClose }: PlaylistMenuProps) {
  // Undefined shows the options. Either step replaces the sheet by a dialog, and no path leads
  // back: closing the dialog closes the whole menu.
  const [step, setStep] = useState<'rename' | 'delete'>();
  // With a playlist the dialog renames it. `Library` uses the same dialog without one for its "New
  // playlist" button.
  if (step === 'rename') return <PlaylistNameDialog playlist={playlist} onClose={onClose} />;
  if (step === 'delete') {
    return (
      <Dialog
        title="Delete Playlist"
        text={`Are you sure you want to delete playlist "${playlist.name}" ?`}
        confirmText="Delete"
        onCancel={onClose}
        onConfirm={() => {
          // Closing unmounts this menu at once. The deletion goes on without it, as it needs only
          // the playlist that this function has captured.
          onClose();
          void deletePlaylist(playlist);
        }}
      />
    );
  }
  const { name, image, count } = playlist;
  return (
    <MusicSheet title={name} image={image} detail={countText(count)} onClose={onClose}>
      {onAddSongs ? (
        <MusicOption
          picture={Pictures.playlist_add}
          title="Add Songs"
          onPress={() => {
            // The menu is closed before the search for songs opens, so that it doesn't stay open
            // beneath it.
            onClose();
            onAddSongs(playlist);
          }}
        />
      ) : (
        <MusicOption
          picture={Pictures.edit}
          title="Edit playlist"
          onPress={() => setStep('rename')}
        />
      )}
      <MusicOption
        picture={Pictures.delete}
        title="Delete playlist"
        onPress={() => setStep('delete')}
      />
      <MusicOption
        picture={ImageAssets.share}
        title="Share"
        onPress={() => {
          onClose();
          // The result isn't awaited, because the menu has already been closed by then.
          void sharePlaylist(playlist);
        }}
      />
    </MusicSheet>
  );
}

const styles = StyleSheet.create({
  liked: {
    ...inRow(14),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(7),
  },
  heart: {
    width: moderateScale(54),
    height: moderateScale(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(6),
    backgroundColor: Colors.DOT_RED,
  },
  texts: { flex: 1, gap: moderateScale(3) },
});
