/*
 * Loads the events between two dates from the route and shows them as cards in two columns. One
 * component serves members and guests: the name of the route decides, through useBooker, which
 * token the request carries and which screens the cards and the search icon open. A single useLoad
 * call feeds the list with its rows, its refresh and its failed state.
 */
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { record } from '@/core/records/shape';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { useBooker } from './booker';
import { EXPLORE } from './components/ComingEvents';
import { CARD_EDGE, CARD_GAP, EventCard } from './components/EventCard';
import { eventRows } from './data';

/**
 * The reply is read through this shape, so the rows arrive under "event", where the list below
 * takes them from.
 */
const days = record({ event: eventRows });

/** The events of a week. */
export function FilterWiseEvent({
  route,
}: ScreenProps<'FilterWiseEvent' | 'FilterWiseEventBeforeLogin'>) {
  // On the route 'FilterWiseEventBeforeLogin' this is the guest, so a card opens
  // 'BookEventBeforeLogin'. Fixed route names here would lead guests to the members' screens.
  const booker = useBooker();
  const { start_date, end_date } = route.params;
  const { data, refreshing, failed, reload } = useLoad({
    path: ApiList.GET_FILTER_EVENT_LIST,
    fields: { start_date, end_date },
    reads: days,
    token: booker.token,
    urlencoded: true,
    quiet: 'refusals',
  });

  // The heading of the list waits for data, so it doesn't stand above a list that hasn't loaded
  // yet.
  return (
    <Page
      title="Event"
      actions={
        <HeaderIcon
          picture={ImageAssets.search}
          label="Search"
          onPress={() => open(booker.search)}
        />
      }
    >
      <PagedList
        items={data?.event}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <EventCard event={item} onPress={() => open(booker.event, { ITEMDATA: item })} />
        )}
        ListHeaderComponent={data ? <SectionTitle title="Events" text={EXPLORE} /> : undefined}
        emptyText="No Events"
        emptyPicture={ImageAssets.MatriNoData}
        refreshing={refreshing}
        failed={failed}
        failedText="The events could not be loaded."
        refresh={reload}
        columnWrapperStyle={styles.row}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { gap: CARD_GAP, paddingHorizontal: CARD_EDGE, marginBottom: 20 },
});
