/*
 * Puts the music home, its open layers, the player and the song menu on one screen. `useLayers`
 * holds the stack: `open` and `close` are handed to the home and the layers, and `LayerContent`
 * picks the page for each one. Lists are loaded ahead on mounting, and the liked songs again as
 * the stack changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { latestSongs, likedSongs, recentSongs, trendingSongs } from '@/core/data/songs';
import { player } from '@/core/music/player';

import { SongMenu } from './components/SongMenu';
import { MusicHome } from './Home/MusicHome';
import { type Layer, type OpenLayer, useLayers } from './layers';
import { AlbumList } from './Lists/AlbumList';
import { Library } from './Lists/Library';
import { SongList } from './Lists/SongList';
import { SongSearch } from './Lists/SongSearch';
import { MusicPlayer } from './Player/MusicPlayer';
import { SlidingLayer } from './SlidingLayer';

/** The music home. Lists open as layers above it, and the player is above all of them. */
export function MusicMain() {
  // The last layer is the top one. As soon as there is one, the home is put out of reach but stays
  // mounted, and so keeps its state.
  const { layers, open, close } = useLayers();
  useSongsAhead();
  useEffect(() => void player.takeUp(), []);
  useFreshLikes(layers.length);

  return (
    <ScreenWrapper>
      <View style={CommonStyle.displayFlex} {...outOfReach(layers.length > 0)}>
        <MusicHome onOpen={open} />
      </View>
      {layers.map(({ key, layer }, index) => {
        // With three layers, index 2 is on top, and 0 and 1 are covered.
        const isOnTop = index === layers.length - 1;
        // Closing goes by key and not by position, so each layer closes itself.
        const ways = { onOpen: open, onClose: () => close(key) };
        return (
          <SlidingLayer key={key} isCovered={!isOnTop} onClose={ways.onClose}>
            <LayerContent layer={layer} isOnTop={isOnTop} {...ways} />
          </SlidingLayer>
        );
      })}
      <MusicPlayer />
      <SongMenu />
    </ScreenWrapper>
  );
}

interface LayerContentProps {
  layer: Layer;
  isOnTop: boolean;
  onOpen: OpenLayer;
  onClose: () => void;
}

/**
 * `isOnTop` is taken out of the spread props because only the library uses it, to load its
 * playlists again.
 */
function LayerContent({ layer, isOnTop, ...ways }: LayerContentProps) {
  switch (layer.kind) {
    case 'songs':
      return <SongList {...layer} {...ways} />;
    case 'albums':
      return <AlbumList {...ways} />;
    case 'library':
      return <Library {...ways} isOnTop={isOnTop} />;
    case 'search':
      return <SongSearch {...ways} />;
  }
}

/** Loads missing lists ahead, so that they open at once. */
function useSongsAhead() {
  // Runs once on mounting. The requests aren't awaited, so they run side by side.
  useEffect(() => {
    for (const list of [latestSongs, trendingSongs, recentSongs]) {
      if (list.isMissing()) void list.renew();
    }
  }, []);
}

/** Loads the liked songs again each time a list opens or closes, because the home shows them. */
function useFreshLikes(layers: number) {
  // Runs when the screen gains focus, and also when the callback changes. The callback doesn't
  // read `layers`; the dependency only makes it a new function when the count changes, say from 0
  // to 1.
  useFocusEffect(
    useCallback(() => {
      void likedSongs.renew({ all: true });
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [layers]),
  );
}
