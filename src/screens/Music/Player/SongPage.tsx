import { StyleSheet, Text, View } from 'react-native';

import { useSheetHandle } from '@/components/overlay/Layer';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import { usePlayer } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';

import { MusicGround } from '../components/MusicGround';
import { Controls } from './Controls';
import { LikeButton } from './LikeButton';
import { Progress, type ProgressProps } from './Progress';

export interface SongPageProps {
  title: string;
  /** Shows no song, even if one is playing, because none was chosen for this page. */
  isEmpty?: boolean;
  progress?: ProgressProps;
  onBack: () => void;
  onQueue?: () => void;
  onOptions: (song: MusicTrack) => void;
}

/** The current song with its cover and all controls. */
export function SongPage(props: SongPageProps) {
  const { title, isEmpty = false, progress, onBack, onQueue, onOptions } = props;
  const { songs, index } = usePlayer();
  const song = isEmpty ? undefined : songs.at(index);
  return (
    <MusicGround image={song?.image}>
      <Header title={title} onBack={onBack}>
        {onQueue && (
          <HeaderIcon picture={Pictures.next_song_list} label="Upcoming songs" onPress={onQueue} />
        )}
        {song && (
          <HeaderIcon
            picture={ImageAssets.threedots}
            label={`Options for ${song.name}`}
            onPress={() => onOptions(song)}
          />
        )}
      </Header>
      <Artwork image={song?.image} />
      {song && (
        <View style={styles.foot}>
          <View style={styles.song}>
            <View style={styles.texts}>
              <Text role="heading" numberOfLines={3} style={CommonStyle.fontMedium22White}>
                {song.name}
              </Text>
              <Text numberOfLines={2} style={styles.artist}>
                {artistsOf(song)}
              </Text>
            </View>
            <LikeButton song={song} size={28} />
          </View>
          <Progress {...progress} />
          <Controls />
        </View>
      )}
    </MusicGround>
  );
}

/** The cover. If the player is a layer above a list, it can be pulled down here. */
const Artwork = ({ image }: { image?: string }) => (
  <View {...useSheetHandle()} style={styles.middle}>
    <Picture source={image} placeholder={ImageAssets.dummyWallpaper} style={styles.artwork} />
  </View>
);

const EDGE = moderateScale(22);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', padding: EDGE },
  // The cover shrinks on a small phone, and when the texts are large.
  artwork: { flexShrink: 1, height: width - 2 * EDGE, borderRadius: moderateScale(18) },
  foot: {
    gap: moderateScale(14),
    paddingHorizontal: EDGE,
    paddingBottom: edges.bottom + moderateScale(36),
  },
  // Aligns the heart, which is smaller than its button, with the bar below.
  song: { ...inRow(12), marginRight: -8 },
  texts: { flex: 1, gap: moderateScale(4) },
  artist: { ...CommonStyle.fontRegular15White, color: Colors.GREYCCCC },
});
