import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';

import { FILES_TOP } from './StoryPage';

interface StoryZonesProps {
  previous: () => void;
  next: () => void;
  stopped: boolean;
  stopOrGoOn: () => void;
}

/** Buttons that do the same as the gestures, for keyboards and screen readers. Touches pass through them. */
export const StoryZones = ({ previous, next, stopped, stopOrGoOn }: StoryZonesProps) => (
  <View style={styles.zones}>
    <PressArea label="Previous" onPress={previous} style={styles.zone} />
    <PressArea label={stopped ? 'Play' : 'Pause'} onPress={stopOrGoOn} style={styles.zone} />
    <PressArea label="Next" onPress={next} style={styles.zone} />
  </View>
);

const styles = StyleSheet.create({
  zones: {
    position: 'absolute',
    top: FILES_TOP,
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  zone: { flex: 1 },
});
