/*
 * Lets the member type an address or use the current location, and lists matches right below the
 * input. The search text lives in `usePlaceSearch`, the chosen place in the parent, and the input
 * shows whichever applies. Typing withdraws the place, and choosing a result sets it and empties
 * the search.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, type TextInputInstance, View } from 'react-native';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Place } from '@/core/records/places';

import { placeFrom } from '../eventForm';
import { usePlaceSearch } from '../usePlaceSearch';
import type { PlaceFieldProps } from './EventForm';
import { FoundPlaces } from './FoundPlaces';

/**
 * Keeps the list short, as it pushes the rest of the form down. Further results are left out.
 */
const MOST = 6;

/**
 * A field for the place of an event, with the search results below it. The place only counts once a result is
 * chosen.
 */
export function PlaceLineField({ place, onChange }: PlaceFieldProps) {
  // `choose` can be passed before its declaration because functions are hoisted. It uses
  // `searchFor`, though, so the hook must not call it until this line is done.
  const { search, searchFor, places, retry, locating, locate } = usePlaceSearch(choose);
  const field = useRef<TextInputInstance>(null);

  function choose(found: Place) {
    onChange(placeFrom(found));
    // With an empty search, the input falls back to the location of the chosen place.
    searchFor('');
  }

  return (
    <View>
      <FilteredField
        ref={field}
        placeholder="Location"
        value={search || (place?.location ?? '')}
        filter={keep.all}
        onChangeText={(text) => {
          // Without this, emptying the input would bring the old location back, since an empty
          // search shows the place. Editing a chosen "Paris" to "Pari" leaves no place and
          // searches for "Pari".
          onChange(null);
          searchFor(text);
        }}
        after={
          <PressArea label="Current Location" disabled={locating} onPress={locate}>
            {locating ? (
              <ActivityIndicator color={Colors.Common_White} />
            ) : (
              <Icon source={ImageAssets.currentLocation} size={20} color={Colors.Common_White} />
            )}
          </PressArea>
        }
      />
      {(places || retry) && (
        <View role="region" aria-label="Places" style={styles.places}>
          <FoundPlaces
            places={places && places.slice(0, MOST)}
            retry={retry}
            onChoose={(found) => {
              choose(found);
              // The focused row disappears. Without this, the keyboard's focus would start again at the top
              // of the page.
              field.current?.focus();
            }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  places: {
    marginTop: moderateScale(6),
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_White,
  },
});
