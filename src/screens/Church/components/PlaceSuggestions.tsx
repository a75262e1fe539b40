/*
 * Looks up places for the typed text and lays the first few over the page. A press on one goes to
 * the caller through `onChoose`.
 */
import { StyleSheet, View } from 'react-native';

import { PlaceRows } from '@/components/form/PlaceRows';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { searchPlaces } from '@/core/data/places';
import { useLookup } from '@/core/hooks/useLookup';
import type { Place } from '@/core/records/places';

const MOST = 6;

interface PlaceSuggestionsProps {
  search: string;
  onChoose: (place: Place) => void;
}

/** The places that match the typed text. They cover the top of the page. */
export function PlaceSuggestions({ search, onChoose }: PlaceSuggestionsProps) {
  // Only `found` is used, so a failed search shows no message here.
  const { found: places } = useLookup(search, searchPlaces);
  if (!places) return null;
  return (
    <View role="region" aria-label="Places" style={styles.panel}>
      <PlaceRows places={places.slice(0, MOST)} by="name" onChoose={onChoose} />
    </View>
  );
}

/**
 * The absolute position keeps the panel from moving the content below. Without `bottom`, its
 * height follows the rows.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: moderateScale(8),
    backgroundColor: Colors.Common_White,
    boxShadow: `0 4px 12px ${Colors.Common_BLACK_25}`,
  },
});
