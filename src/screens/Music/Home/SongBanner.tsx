/*
 * Draws a looping pager with one large poster per song, with the name, the artists and a play
 * symbol at its foot. A press anywhere on a page calls `onPlay` with the index of that page, and
 * the parent decides what is played.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import type { MusicTrack } from '@/core/records/music';

interface SongBannerProps {
  songs: MusicTrack[];
  /**
   * Gets a position instead of a song, so the parent can pass on the whole list together with the
   * place to start.
   */
  onPlay: (index: number) => void;
}

/** Recommended songs as pages that change by themselves. A tap plays the visible one. */
export function SongBanner({ songs, onPlay }: SongBannerProps) {
  // The banner can be empty while other lists on the home page are filled. Leaving here also
  // avoids the dots and their padding.
  if (songs.length === 0) return null;
  // The play symbol has no handler of its own, because the surrounding `PressArea` takes the press
  // for the whole page.
  return (
    <Pager
      pages={songs}
      keyOf={({ id }) => String(id)}
      turnsAfter={6}
      loop
      dots="red"
      dotsStyle={styles.dots}
      renderPage={(song, index) => (
        <PressArea onPress={() => onPlay(index)} style={styles.page}>
          <Poster source={song.image} style={styles.poster}>
            <View style={styles.foot}>
              <View style={styles.texts}>
                <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium20White}>
                  {song.name}
                </Text>
                <Text numberOfLines={linesOf(1)} style={styles.artists}>
                  {artistsOf(song)}
                </Text>
              </View>
              <LinearGradient
                colors={[Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2]}
                style={styles.play}
              >
                <Icon source={ImageAssets.albumPlay} size={28} />
              </LinearGradient>
            </View>
          </Poster>
        </PressArea>
      )}
    />
  );
}

/**
 * The radius of 30 is half of the 60 by 60 size, which makes the play symbol's background a
 * circle, so change the three together. `flex: 1` gives the texts the remaining width, so a long
 * name wraps instead of pushing the symbol out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: moderateScale(15) },
  poster: { height: moderateScale(270), borderRadius: moderateScale(20) },
  foot: inRow(12),
  texts: { flex: 1, gap: moderateScale(4) },
  artists: { ...CommonStyle.fontRegular14White, color: Colors.GREYCCCC },
  play: {
    width: moderateScale(60),
    height: moderateScale(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(30),
  },
  dots: { paddingTop: moderateScale(12), paddingBottom: moderateScale(10) },
});
