import { StyleSheet, Text, View } from 'react-native';

import { SeekBar } from '@/components/media/SeekBar';
import { Overlay, useSheetHandle } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { height, moderateScale, width } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import { player } from '@/core/music/player';
import { usePlayer, usePlayingTime } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';

import { MusicGround } from '../components/MusicGround';
import { LikeButton } from './LikeButton';
import { PlayButton } from './PlayButton';
import { PlayerButton } from './PlayerButton';

interface FullPlayerProps {
  onQueue: () => void;
  onOptions: (song: MusicTrack) => void;
}

/** The song that plays, over the whole screen. */
export function FullPlayer({ onQueue, onOptions }: FullPlayerProps) {
  const { songs, index, title } = usePlayer();
  const song = songs[index];
  const minimise = () => player.open(false);
  return (
    <Overlay place="sheet" pulledByHandle label="Player" onClose={minimise}>
      <View style={styles.page}>
        <MusicGround image={song.image}>
          <Header title={title} onBack={minimise}>
            <HeaderIcon
              picture={ImageAssets.nextSongList}
              label="Upcoming songs"
              onPress={onQueue}
            />
            <HeaderIcon
              picture={ImageAssets.threedots}
              label={`Options for ${song.name}`}
              onPress={() => onOptions(song)}
            />
          </Header>
          <Artwork image={song.image} />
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
            <Progress />
            <Controls />
          </View>
        </MusicGround>
      </View>
    </Overlay>
  );
}

/** The player is pulled down by it. */
const Artwork = ({ image }: Pick<MusicTrack, 'image'>) => (
  <View {...useSheetHandle()} style={styles.middle}>
    <Picture source={image} placeholder={Pictures.dummy_wallimage} style={styles.artwork} />
  </View>
);

function Progress() {
  const { seconds, length } = usePlayingTime();
  return (
    <View>
      <SeekBar
        seconds={seconds}
        length={length}
        onSeek={player.seekTo}
        color={Colors.Common_White}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{playingTime(seconds)}</Text>
        <Text style={styles.time}>{playingTime(Math.max(length - seconds, 0))}</Text>
      </View>
    </View>
  );
}

/** What the button of each mode leads to. */
const repeats = {
  off: { next: 'all', label: 'Repeat all songs' },
  all: { next: 'one', label: 'Repeat this song' },
  one: { next: 'off', label: 'Repeat nothing' },
} as const;

function Controls() {
  const { repeat, shuffle } = usePlayer();
  const { next, label } = repeats[repeat];
  return (
    <View style={styles.controls}>
      <PlayerButton
        picture={repeat === 'one' ? ImageAssets.repeat1Song : ImageAssets.repeatButton}
        label={label}
        bright={repeat !== 'off'}
        onPress={() => player.setRepeat(next)}
      />
      <PlayerButton
        picture={ImageAssets.previousSong}
        label="Previous song"
        size={30}
        onPress={player.previous}
      />
      <PlayButton size={72} />
      <PlayerButton
        picture={ImageAssets.nextSong}
        label="Next song"
        size={30}
        onPress={player.next}
      />
      <PlayerButton
        picture={ImageAssets.albumShuffle}
        label={shuffle ? 'Play in order' : 'Shuffle'}
        bright={shuffle}
        onPress={() => player.setShuffle(!shuffle)}
      />
    </View>
  );
}

const EDGE = moderateScale(22);

const styles = StyleSheet.create({
  page: { height },
  middle: { flex: 1, justifyContent: 'center', padding: EDGE },
  // The whole cover, which gives way on a small phone and to large texts.
  artwork: { flexShrink: 1, height: width - 2 * EDGE, borderRadius: moderateScale(18) },
  foot: {
    gap: moderateScale(14),
    paddingHorizontal: EDGE,
    paddingBottom: edges.bottom + moderateScale(36),
  },
  // As below, the heart ends at the edge, and not the place to press.
  song: { ...inRow(12), marginRight: -8 },
  texts: { flex: 1, gap: moderateScale(4) },
  artist: { ...CommonStyle.fontRegular15White, color: Colors.GREYCCCC },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { ...CommonStyle.fontRegular13White, color: Colors.GREYCCCC },
  // The pictures of the outer buttons end where the line above them does.
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -10,
  },
});
