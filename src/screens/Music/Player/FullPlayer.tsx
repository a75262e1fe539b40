/*
 * Wraps SongPage in a sheet and supplies the title from the player's state, while the caller
 * passes the other props through.
 */
import { StyleSheet, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { height } from '@/components/theme/ScreenSizing';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { SongPage, type SongPageProps } from './SongPage';

/** The player in full screen. */
export function FullPlayer(page: Omit<SongPageProps, 'title' | 'onBack'>) {
  const { title } = usePlayer();
  // The sheet's close and the back button share this. It sets isOpen to false, whereupon
  // MusicPlayer stops rendering the sheet.
  const minimise = () => player.open(false);
  return (
    <Overlay place="sheet" pulledByHandle label="Player" onClose={minimise}>
      <View style={styles.page}>
        <SongPage {...page} title={title} onBack={minimise} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { height } });
