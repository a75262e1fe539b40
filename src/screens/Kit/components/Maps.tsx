/*
 * Puts a map of one fixed point above the snapshot section, without side padding so that the map
 * can use the full width.
 */
import { View } from 'react-native';

import { PlaceMap } from '@/components/media/PlaceMap';

import { Section } from './Section';
import { Snapshot } from './Snapshot';

const point = { latitude: 50.1, longitude: 8.7 };

export function Maps() {
  return (
    <View>
      <Section title="Map" style={{ paddingHorizontal: 0 }}>
        <PlaceMap point={point} />
      </Section>
      <Snapshot />
    </View>
  );
}
