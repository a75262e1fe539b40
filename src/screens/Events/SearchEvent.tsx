/*
 * Filters the upcoming events that are already in the store while the user types, without a
 * request of its own. The text lives in this component, is edited in the header and narrows the
 * list below it at each render. A press on a result opens the event under the member's or the
 * guest's route.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStore } from '@/core/store/Store';
import { contains } from '@/core/text/AppUtils';
import { open } from '@/navigation/open';

import { useBooker } from './booker';
import { FoundEvent } from './components/FoundEvent';

/** Finds an upcoming event by a part of its name. */
export function SearchEvent() {
  const booker = useBooker();
  const upcoming = useStore(({ eventReducer }) => eventReducer.EventUpcomingData);
  const [search, setSearch] = useState('');
  // An empty search is passed on as an empty text. Only the comparison uses the trimmed text; the
  // field keeps its spaces, so that a second word can be typed.
  const found = upcoming?.filter(({ name }) => contains(name, search.trim()));

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Search for an event"
          maxLength={60}
          text={search}
          onType={setSearch}
        />
      }
    >
      <FlatList
        data={found}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Line}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <FoundEvent event={item} onPress={() => open(booker.event, { ITEMDATA: item })} />
        )}
      />
    </Page>
  );
}

/**
 * Defined outside the screen so that it stays the same component. A new one at each render would
 * make React mount all separators again.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: moderateScale(18), backgroundColor: Colors.LineGreyColor },
});
