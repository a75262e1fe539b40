/*
 * Lists the bookings of the current member or guest page by page, and opens the ticket of the one
 * that is pressed. The token from the booker decides whose bookings are requested and which kept
 * ones are passed along as the last visit.
 */
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { usePagedList } from '@/core/hooks/usePagedList';
import { booking } from '@/core/records/events';
import { push } from '@/navigation/open';

import { useBooker, useIsUnknown } from './booker';
import { keptBookings, ticketIdOf } from './bookings';
import { BookingCard } from './components/BookingCard';

/**
 * Serves both as the text of an empty list and as the line below the last booking.
 */
const END = 'No more data at the moment';
const UNKNOWN = 'Your bookings are shown once you have signed in again.';

/** All bookings, newest first. */
export function BookingHistory() {
  const { token, ticket } = useBooker();
  // Changes only the text of an empty list, so that a booker who isn't known is not told that
  // there are no bookings.
  const isUnknown = useIsUnknown({ token });
  const bookings = usePagedList({
    path: ApiList.EVENT_ORDER_HISTORY,
    urlencoded: true,
    reads: booking,
    idOf: ticketIdOf,
    token,
    lastVisit: keptBookings(token),
  });

  // The pressed row is passed along with its id, so the ticket page receives the booking itself
  // and not just a number to look up.
  return (
    <Page title="Booking History">
      <PagedList
        {...bookings}
        keyExtractor={(row) => String(row.ticket_id)}
        renderItem={({ item }) => (
          <BookingCard
            booking={item}
            onPress={() => push(ticket, { ticket_id: item.ticket_id, ITEMDATA_BOOK: item })}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        emptyText={isUnknown ? UNKNOWN : END}
        emptyPicture={Pictures.no_tickets}
        endText={END}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: moderateScale(14) },
});
