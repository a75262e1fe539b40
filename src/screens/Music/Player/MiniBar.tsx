/*
 * Shows the current song of the shared player in one row, with like and transport buttons beside
 * it. Pressing the cover or texts calls onOpen, which the parent decides: MusicPlayer opens the
 * full player, while QueueList closes itself.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { MovingText } from '@/components/text/MovingText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import { usePlayer } from '@/core/music/usePlayer';

import { Cover } from '../components/Cover';
import { LikeButton } from './LikeButton';
import { TransportButtons } from './TransportButtons';

/** The player as a bar at the lower edge of a page. */
export function MiniBar({ onOpen }: { onOpen: () => void }) {
  const { songs, index, sound } = usePlayer();
  // Undefined when the queue is empty or the index lies outside it, which the check below relies
  // on.
  const song = songs[index];
  // The music may have been stopped while the sheet of the queue is still closing.
  if (!song) return null;
  // The like and transport buttons are siblings of the press area, not children, so pressing them
  // doesn't also call onOpen.
  return (
    <View style={styles.bar}>
      <PressArea label={`Show player: ${song.name}`} onPress={onOpen} style={styles.song}>
        <Cover image={song.image} size={55} />
        <View style={styles.texts}>
          <MovingText
            moves={sound === 'playing'}
            ground={GROUND}
            style={CommonStyle.fontMedium15White}
          >
            {song.name}
          </MovingText>
          <Text numberOfLines={1} style={styles.artist}>
            {artistsOf(song)}
          </Text>
        </View>
      </PressArea>
      <LikeButton song={song} size={20} />
      <TransportButtons playSize={38} skipSize={18} />
    </View>
  );
}

/**
 * Used for the bar and as the ground of the moving title, so the two colours stay equal. It has to
 * stand above styles, which reads it while the module loads.
 */
const GROUND = '#363636';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '94%',
    alignSelf: 'center',
    paddingRight: moderateScale(2),
    borderRadius: moderateScale(14),
    backgroundColor: GROUND,
    boxShadow: [{ offsetX: 0, offsetY: 4, blurRadius: 16, color: Colors.Common_BLACK_50 }],
  },
  song: { ...inRow(10), flex: 1, padding: moderateScale(6) },
  texts: { flex: 1, gap: moderateScale(2) },
  artist: { ...CommonStyle.fontRegular13White, color: Colors.GREYCCCC },
});
