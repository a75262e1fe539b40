/*
 * Loads the event lists for the current booker and shows them in one scrolling page. Past events
 * are the rows of the grid, and the other events form its header, so everything scrolls and
 * refreshes together. The booker supplies the route names for events, weeks, search and history,
 * which lets one screen serve both members and guests. A trending event may lie on top as a popup,
 * and a guest who goes back gets a question about logging out.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Dialog } from '@/components/overlay/Dialog';
import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { removeGuestUser } from '@/core/connection/GuestLoginActions';
import { useBackKey } from '@/core/hooks/useBackKey';
import type { TicketedEvent } from '@/core/records/events';
import { open, resetTo } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';

import { type Booker, useBooker, useIsGuest, useIsUnknown } from './booker';
import { ComingEvents } from './components/ComingEvents';
import { PastEvent } from './components/PastEvent';
import { Trendingpopup } from './components/Trendingpopup';
import { useEventLists, useTrendingEvent } from './useEventHome';

/** All events: current, upcoming and past ones. */
export function EventMain({ route }: ScreenProps<'Event' | 'EventMain' | 'EventMainBeforeLogin'>) {
  const booker = useBooker();
  const { value, failed, refreshing, reload } = useEventLists(booker);
  const { trending, closeTrending } = useTrendingEvent();
  const isUnknown = useIsUnknown(booker);
  const { leave, question } = useGuestLogout(booker);
  const list = useRef<FlatList<TicketedEvent>>(null);
  // Pressing the tab that is already active scrolls this list back to the top.
  useScrollToTop(list);
  const openEvent = (event: TicketedEvent) => open(booker.event, { ITEMDATA: event });

  // The booking history is offered only if the booker is known. Room for the tab bar is left below
  // the list on the "Event" route alone; the other routes get a small margin.
  return (
    <Page
      header={
        <Header title="Event Booking" onBack={leave}>
          <HeaderIcon
            picture={ImageAssets.search}
            label="Search"
            onPress={() => open(booker.search)}
          />
          {!isUnknown && (
            <HeaderIcon
              picture={ImageAssets.clockWithoutBg}
              label="Booking History"
              onPress={() => open(booker.history)}
            />
          )}
        </Header>
      }
    >
      <Loaded
        value={value}
        failed={failed}
        failedText="The events could not be loaded."
        onRetry={reload}
      >
        {({ past, week_days: weeks, ...coming }) => (
          <FlatList
            ref={list}
            data={past}
            numColumns={3}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <PastEvent event={item} onPress={() => openEvent(item)} />}
            ListHeaderComponent={
              <ComingEvents
                {...coming}
                weeks={weeks}
                onEvent={openEvent}
                onWeek={(week) => open(booker.week, week)}
              />
            }
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
            columnWrapperStyle={styles.row}
            contentContainerStyle={{
              paddingBottom: route.name === 'Event' ? TAB_BAR_SPACE : moderateScale(20),
            }}
          />
        )}
      </Loaded>
      {trending && (
        <Trendingpopup
          event={trending}
          onClose={closeTrending}
          onBook={() => {
            // The popup is closed before the event opens, so it doesn't cover the list when the
            // member comes back.
            closeTrending();
            openEvent(trending);
          }}
        />
      )}
      {question}
    </Page>
  );
}

/** When a guest goes back from the events, the app asks whether to log out. */
function useGuestLogout({ token }: Booker) {
  // Both the token and this hook must say guest before going back raises the question. In other
  // cases the function is undefined, and neither the header nor the back key gets a handler from
  // here.
  const isGuest = useIsGuest();
  const [isAsking, setAsking] = useState(false);
  const leave = token === 'guest' && isGuest ? () => setAsking(true) : undefined;
  useBackKey(leave);

  // The guest is removed before the app moves to the login screen. Cancelling only hides the
  // dialog and keeps the guest.
  const logOut = () => {
    removeGuestUser();
    resetTo('Login');
  };
  return {
    leave,
    question: isAsking && (
      <Dialog
        title="Logout"
        text="Are you sure you want to logout?"
        onConfirm={logOut}
        onCancel={() => setAsking(false)}
      />
    ),
  };
}

/**
 * Used for the padding at both sides of a row and for the width that is left between them, so the
 * two stay in step.
 */
const EDGE = moderateScale(15);

/**
 * Each gap is 3 percent of the width between the edges: with 360 left, that is 10.8. Three columns
 * have two gaps, so the cards can share at most 94 percent. A last row with one or two events
 * starts at the left instead of being spread out.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: 'flex-start',
    columnGap: (width - 2 * EDGE) * 0.03,
    paddingHorizontal: EDGE,
    marginBottom: moderateScale(14),
  },
});
