import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { useLookup } from '@/core/hooks/useLookup';
import { type Place, searchPlaces } from '@/core/places';

const MOST = 6;

interface PlaceSuggestionsProps {
  search: string;
  onChoose: (place: Place) => void;
}

/** The places that fit what is typed. Lies over the top of what it stands in. */
export function PlaceSuggestions({ search, onChoose }: PlaceSuggestionsProps) {
  const { found: places } = useLookup(search, searchPlaces);
  if (!places) return null;
  return (
    <View role="region" aria-label="Places" style={styles.panel}>
      {places.slice(0, MOST).map((place, index) => (
        <PressArea key={index} onPress={() => onChoose(place)} style={styles.place}>
          <Text numberOfLines={1} style={CommonStyle.fontRegular14}>
            {place.name}
          </Text>
        </PressArea>
      ))}
      {places.length === 0 && (
        <Text style={[CommonStyle.fontRegular14Grey, styles.none]}>No search available</Text>
      )}
    </View>
  );
}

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
  place: { minHeight: 44, justifyContent: 'center', paddingHorizontal: moderateScale(18) },
  none: { padding: moderateScale(15), textAlign: 'center' },
});
