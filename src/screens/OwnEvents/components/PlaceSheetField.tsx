/*
 * Shows the chosen place in a box that opens a sheet with a search. Both a result from the list
 * and the current location are meant to end in `choose`, which hands the place to the parent and
 * closes the sheet. The search state belongs to the field and not to the sheet, so it outlasts the
 * sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { fieldBox, formLook } from '@/components/form/formLook';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Place } from '@/core/records/places';

import { placeFrom } from '../eventForm';
import { usePlaceSearch } from '../usePlaceSearch';
import type { PlaceFieldProps } from './EventForm';
import { FoundPlaces } from './FoundPlaces';

/** A field for the place of an event. The search opens in a sheet. */
export function PlaceSheetField({ place, onChange }: PlaceFieldProps) {
  const [isOpen, setOpen] = useState(false);
  // Called here and not within the sheet, because a search for the current location has to go on
  // after the sheet is gone.
  const { search, searchFor, places, retry, locating, locate } = usePlaceSearch(choose);
  const close = () => setOpen(false);

  // Leaves the search text as it is, unlike PlaceLineField, because the box outside shows the
  // place and never the search.
  function choose(found: Place) {
    onChange(placeFrom(found));
    close();
  }

  // Without `keyboardShouldPersistTaps`, the first tap on a result would only put the keyboard
  // away, and a second one would be needed to choose. The progress bar stands outside the sheet,
  // so it can show while the sheet is closed.
  return (
    <>
      <PressArea
        label={`Location: ${place?.location ?? 'none chosen'}`}
        onPress={() => setOpen(true)}
        style={[fieldBox, styles.field]}
      >
        <Text style={[CommonStyle.fontRegular15White, styles.text, !place && styles.empty]}>
          {place?.location ?? 'Select Location'}
        </Text>
        <Icon source={ImageAssets.location} size={18} color={Colors.Common_White} />
      </PressArea>
      {isOpen && (
        <BottomSheet title="Search Location" height={0.8} onClose={close}>
          <View style={styles.search}>
            <FilteredField
              light
              autoFocus
              placeholder="Search"
              icon={ImageAssets.search}
              value={search}
              onChangeText={searchFor}
              filter={keep.all}
            />
            <PressArea
              onPress={() => {
                // The sheet closes at once, without waiting for a position. From then on
                // `locating` shows the progress, and the place arrives in the box later.
                close();
                locate();
              }}
              style={styles.here}
            >
              <Icon source={ImageAssets.currentLocation} size={18} color={Colors.Common_Red} />
              <Text style={[CommonStyle.fontMedium14, styles.red]}>Current Location</Text>
            </PressArea>
          </View>
          <ScrollView keyboardShouldPersistTaps="handled">
            <FoundPlaces
              places={places}
              retry={retry}
              emptyText="No search.... available"
              onChoose={choose}
            />
          </ScrollView>
        </BottomSheet>
      )}
      {locating && <ProgressBar />}
    </>
  );
}

/**
 * Read once when the module loads. It has to stand above the styles, which use it immediately.
 */
const look = formLook(false);

/**
 * `empty` comes last in the list of text styles, so its hint colour replaces the white of the font
 * while no place is chosen. `text` fills the row and keeps the sign at the right edge.
 */
const styles = StyleSheet.create({
  field: {
    paddingVertical: moderateScale(8),
    borderColor: look.edge,
    backgroundColor: look.ground,
  },
  text: { flex: 1 },
  empty: { color: look.hint },
  search: { paddingHorizontal: moderateScale(18) },
  here: { ...inRow(10), minHeight: 48 },
  red: { color: Colors.Common_Red },
});
