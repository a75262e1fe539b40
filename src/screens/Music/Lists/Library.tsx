/*
 * Builds the library page: a bar with tabs and a sort button, the content of the chosen tab, and
 * at most one overlay. The page holds the chosen tab, the open overlay and the order of the
 * playlists. The order goes down to `PlaylistTab`, which loads by it, and is changed from the
 * sheet here. Presses on playlists and artists leave through `onOpen`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MusicPlaylist } from '@/core/records/music';

import { MusicOption, MusicSheet } from '../components/MusicSheet';
import { PlaylistNameDialog } from '../components/PlaylistNameDialog';
import { playlistOrders } from '../data';
import type { OpenLayer } from '../layers';
import { ArtistTab } from './ArtistTab';
import { MusicPage } from './MusicPage';
import { PlaylistTab } from './PlaylistTab';
import { usePlaylistOrder } from './usePlaylists';

interface LibraryProps {
  /** False while another page covers this one. */
  isOnTop: boolean;
  onOpen: OpenLayer;
  /** Opens a search for songs to add to a playlist. The menu then offers this instead of renaming. */
  onAddSongs?: (playlist: MusicPlaylist) => void;
  /** If false, only the playlists are shown. */
  hasArtists?: boolean;
  onClose: () => void;
}

/**
 * Each name is the key, the label and the state value of its tab. `as const` keeps the names
 * literal, so the state type follows this list. The page shows artists for whatever isn't
 * 'Playlist', so a third tab would also need its own branch there.
 */
const tabs = ['Playlist', 'Artists'] as const;
/**
 * The order values double as React keys in the sheet, so they have to differ from each other.
 */
const orders = [
  { title: 'Recently added', order: playlistOrders.recent },
  { title: 'Alphabetical', order: playlistOrders.byName },
];

/** A page with two tabs: the liked songs and playlists of the member, and all artists. */
export function Library({ isOnTop, onOpen, onAddSongs, hasArtists = true, onClose }: LibraryProps) {
  // The tab that isn't chosen is unmounted. A switch to the artists and back therefore clears the
  // text typed in the playlist search, while the order survives because it is held here.
  const [tab, setTab] = useState<(typeof tabs)[number]>('Playlist');
  // The order is undefined until it has been read from the device. Until then `PlaylistTab`
  // requests nothing, and the sheet marks no option as chosen.
  const [order, setOrder] = usePlaylistOrder();
  // One value stands for both overlays, so the name dialog and the sort sheet can't be open
  // together. Undefined means that neither is.
  const [sheet, setSheet] = useState<'order' | 'name'>();
  const closeSheet = () => setSheet(undefined);
  // Any choice closes the sheet, even that of the current order. `setOrder` is the `arrange` of
  // `usePlaylistOrder`: a new order reaches `PlaylistTab` and makes it load, while the current one
  // chosen again loads the playlists directly.
  const arrange = (chosen: number) => {
    closeSheet();
    setOrder(chosen);
  };

  return (
    <MusicPage
      title="Your Library"
      onClose={onClose}
      actions={
        <HeaderIcon
          picture={Pictures.playlist_add}
          label="New playlist"
          onPress={() => setSheet('name')}
        />
      }
    >
      <View style={styles.bar}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map((name) => (
            <PressArea
              key={name}
              role="tab"
              aria-selected={name === tab}
              disabled={name === 'Artists' && !hasArtists}
              onPress={() => setTab(name)}
              style={[styles.tab, name === tab && styles.current]}
            >
              <Text style={name === tab ? CommonStyle.fontMedium14 : CommonStyle.fontMedium14White}>
                {name}
              </Text>
            </PressArea>
          ))}
        </View>
        <PressArea label="Sort playlists" onPress={() => setSheet('order')} style={styles.sort}>
          <Icon source={Pictures.playlist_sorting} size={24} />
        </PressArea>
      </View>
      {tab === 'Playlist' ? (
        <PlaylistTab order={order} isOnTop={isOnTop} onOpen={onOpen} onAddSongs={onAddSongs} />
      ) : (
        <ArtistTab onOpen={onOpen} />
      )}
      {sheet === 'name' && <PlaylistNameDialog onClose={closeSheet} />}
      {sheet === 'order' && (
        <MusicSheet title="Sorted by" onClose={closeSheet}>
          {orders.map(({ title, order: value }) => (
            <MusicOption
              key={value}
              title={title}
              picture={value === order ? Pictures.right : undefined}
              isChosen={value === order}
              onPress={() => arrange(value)}
            />
          ))}
        </MusicSheet>
      )}
    </MusicPage>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...CommonStyle.rowSpaceBtwCenter,
    paddingLeft: moderateScale(15),
    paddingRight: moderateScale(5),
    paddingBottom: moderateScale(10),
  },
  tabs: inRow(10),
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(20),
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_10,
  },
  current: { backgroundColor: Colors.Common_White },
  sort: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
