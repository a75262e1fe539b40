import { StyleSheet, View } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';

import { PlayerButton } from './PlayerButton';
import { TransportButtons } from './TransportButtons';

/** For each mode, the one that a press on the button selects next. */
const repeats = {
  off: { next: 'all', label: 'Repeat all songs' },
  all: { next: 'one', label: 'Repeat this song' },
  one: { next: 'off', label: 'Repeat nothing' },
} as const;

interface ControlsProps {
  /** Leaves out the buttons for repeating and shuffling. */
  plain?: boolean;
}

/** The buttons that control the music. */
export function Controls({ plain = false }: ControlsProps) {
  const { repeat, shuffle } = usePlayer();
  const { next, label } = repeats[repeat];
  return (
    <View style={[styles.controls, plain && styles.plain]}>
      {!plain && (
        <PlayerButton
          picture={repeat === 'one' ? Pictures.repeat1Song : Pictures.repeat_button}
          label={label}
          bright={repeat !== 'off'}
          onPress={() => player.setRepeat(next)}
        />
      )}
      <TransportButtons playSize={72} skipSize={30} />
      {!plain && (
        <PlayerButton
          picture={Pictures.album_shuffle}
          label={shuffle ? 'Play in order' : 'Shuffle'}
          bright={shuffle}
          onPress={() => player.setShuffle(!shuffle)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Aligns the outer pictures, which are smaller than their buttons, with the bar above.
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -10,
  },
  plain: { justifyContent: 'space-evenly' },
});
