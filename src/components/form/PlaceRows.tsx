/*
 * Lists places as rows that can be pressed, or a line of text when there are none. Each row hands
 * its whole place to the caller, not just the text it shows.
 */
import { StyleSheet, Text } from 'react-native';

import type { Place } from '@/core/records/places';

import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface PlaceRowsProps {
  places: Place[];
  /** The field of a place that is shown. */
  by: 'name' | 'formatted_address';
  emptyText?: string;
  onChoose: (place: Place) => void;
}

/** The results of a search for places, on a white background. */
export function PlaceRows(props: PlaceRowsProps) {
  const { places, by, emptyText = 'No search available', onChoose } = props;
  if (places.length === 0) {
    // Also appears before the first search if the caller passes an empty list then, so `emptyText`
    // may need to suit both cases.
    return <Text style={[CommonStyle.fontRegular14Grey, styles.none]}>{emptyText}</Text>;
  }
  // A name gets one line and an address two, and longer text is cut off.
  return places.map((place, index) => (
    <PressArea key={index} onPress={() => onChoose(place)} style={styles.place}>
      <Text numberOfLines={by === 'name' ? 1 : 2} style={CommonStyle.fontRegular14}>
        {place[by]}
      </Text>
    </PressArea>
  ));
}

const styles = StyleSheet.create({
  place: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(18),
  },
  none: { padding: moderateScale(15), textAlign: 'center' },
});
