/*
 * Lists the churches around a centre, which comes from `locate` or from a place the member
 * chooses. Typed text becomes `search`, and as long as that isn't empty, suggestions lie over the
 * list. A choice goes to `lookAt`, which moves the centre, and clears the text, which takes the
 * suggestions away again.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';

import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useSearch } from '@/core/hooks/useSearch';
import type { Place } from '@/core/records/places';
import { open } from '@/navigation/open';

import { ChurchRow } from './components/ChurchRow';
import { PlaceSuggestions } from './components/PlaceSuggestions';
import { useChurches } from './useChurches';

/** The churches around the member, or around any other place. */
export function NearbyChurchMain() {
  // `failed` is read together with `centre`. With a centre, the churches couldn't be loaded and a
  // retry calls `reload`; without one, the position is what is missing, so the text differs and a
  // retry calls `locate`.
  const { centre, churches, failed, reload, lookAt, locating, locate } = useChurches();
  const { text, search, type } = useSearch({ pause: 0 });
  // Serves only as the key of the header. Going from 0 to 1 makes React mount a new header, which
  // drops the state the old one held.
  const [choices, setChoices] = useState(0);

  // The text has to be cleared as well, because it lives in this component and outlasts the new
  // key. Otherwise the suggestions would stay open.
  function choose(place: Place) {
    lookAt(place);
    type('');
    setChoices(choices + 1);
  }

  // The row keys join the id and the index, so a church listed twice, at 0 and 5, still gets two
  // different keys. The suggestions come after the list so that they are drawn on top of it.
  return (
    <Page
      header={
        <SearchHeader
          // A new key closes the search field after a choice.
          key={choices}
          title="Nearby church"
          detail={centre?.formatted_address}
          detailIcon={ImageAssets.location}
          wide
          placeholder="Search location"
          text={text}
          onType={type}
        >
          <HeaderIcon
            picture={ImageAssets.currentLocation}
            label="Where I am"
            busy={locating}
            onPress={() => void locate()}
          />
        </SearchHeader>
      }
    >
      <Loaded
        value={churches}
        failed={failed}
        failedText={
          centre
            ? 'The churches could not be loaded.'
            : 'We could not find out where you are. Search for a place, or try again.'
        }
        onRetry={centre ? reload : locate}
        emptyText="No church found in this area"
        emptyPicture={Pictures.no_churches}
      >
        {(rows) => (
          <FlatList
            data={rows}
            keyExtractor={({ church }, index) => church.place_id + index}
            renderItem={({ item: { church, distance } }) => (
              <ChurchRow
                church={church}
                distance={distance}
                onPress={() => open('NearbyChurchDetail', { data: church, distance })}
              />
            )}
            ListHeaderComponent={
              <Text role="heading" style={styles.title}>
                Churches around you
              </Text>
            }
          />
        )}
      </Loaded>
      {search !== '' && <PlaceSuggestions search={search} onChoose={choose} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: {
    ...CommonStyle.fontMedium16Grey,
    padding: moderateScale(15),
    backgroundColor: Colors.Common_White,
  },
});
