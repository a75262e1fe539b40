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
    <Zone label="Previous" act={previous} />
    <Zone label={stopped ? 'Play' : 'Pause'} act={stopOrGoOn} />
    <Zone label="Next" act={next} />
  </View>
);

/** Without `onAccessibilityTap`, an iPhone's screen reader presses by a touch, which would pass through. */
const Zone = ({ label, act }: { label: string; act: () => void }) => (
  <PressArea label={label} onPress={act} onAccessibilityTap={act} style={styles.zone} />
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
