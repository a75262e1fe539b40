/*
 * Shows the name, artists, progress and plain controls of whatever the shared player holds. It
 * takes no route parameters and starts nothing itself, so the queue has to be filled before it
 * opens.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { clockText } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { MusicGround } from '../components/MusicGround';
import { Controls } from '../Player/Controls';
import { Progress } from '../Player/Progress';

/** The current song without its cover. The music stops when the screen is closed. */
export function SongPlayer2Screen() {
  const { songs, index } = usePlayer();
  // With an empty queue this is undefined, and both texts then stay blank while the controls
  // remain.
  const song = songs.at(index);
  // The effect does nothing on mount; only its cleanup pauses, and the empty dependencies keep
  // that from happening on a change of song. void drops the function that pause returns for
  // playing on.
  useEffect(() => () => void player.pause(), []);
  return (
    <MusicGround>
      <Header />
      <View style={styles.page}>
        <Text role="heading" style={[CommonStyle.fontMedium22White, styles.centred]}>
          {song?.name}
        </Text>
        <Text style={[CommonStyle.fontRegular15White, styles.centred]}>
          {song && artistsOf(song)}
        </Text>
        <Progress
          color={Colors.PLAYED_YELLOW}
          restColor={Colors.Common_White}
          written={clockText}
        />
        <Controls plain />
      </View>
    </MusicGround>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: moderateScale(14), padding: moderateScale(22) },
  centred: { textAlign: 'center' },
});
