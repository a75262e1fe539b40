/*
 * Loads four lists of events as one stored value and shows each as a section of its own: the
 * member's events, invitations, upcoming and past ones. A section without events is left out, and
 * one common empty state appears if all four are empty. The header works apart from the loading,
 * so invitations and the creation of an event can be reached even if the lists fail to load.
 */
import type { ComponentProps, ReactElement } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

import { InvitationCard } from './components/InvitationCard';
import { OwnEvents } from './components/OwnEvents';
import { PastCard } from './components/PastCard';
import { UpcomingCard } from './components/UpcomingCard';
import { getCreateEventDashboardData } from './data';

/** The home of the events that members host for their friends. */
export function CreateEventMain() {
  // The same `reload` serves the retry after a failure and the pull to refresh, and it renews all
  // four sections together.
  const { value, failed, refreshing, reload } = useStored(getCreateEventDashboardData);
  // Zero as long as nothing is loaded, which gives the plain icon and the label “Invites”. With
  // three invitations the icon changes and the label reads “Invites: 3 new”.
  const invited = value?.invite.length ?? 0;

  // The past events are copied before they are reversed, because `reverse` changes an array in
  // place and would turn the stored list around on every render. A list of A, B, C is shown as C,
  // B, A.
  return (
    <Page
      title="Events"
      actions={
        <>
          <HeaderIcon
            picture={invited > 0 ? Pictures.event_invite_new : ImageAssets.email}
            label={invited > 0 ? `Invites: ${invited} new` : 'Invites'}
            onPress={() => open('InviteAllList')}
          />
          <HeaderIcon
            picture={Pictures.add_event}
            label="Create Event"
            onPress={() => open('CreateEvent')}
          />
        </>
      }
    >
      <Loaded
        value={value}
        failed={failed}
        failedText="The events could not be loaded."
        onRetry={reload}
      >
        {({ my_event: events, invite: invitations, upcoming, past }) => (
          <ScrollView
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
            contentContainerStyle={styles.page}
          >
            {events.length > 0 && (
              <>
                <SectionTitle title="Your Events" onMore={() => open('YourEventAllList')} />
                <OwnEvents events={events} />
              </>
            )}
            <Strip
              title="Invites"
              onMore={() => open('InviteAllList')}
              events={invitations}
              renderEvent={(event) => (
                <InvitationCard
                  event={event}
                  guests={`+${event.invited_count} more`}
                  guestsBeside="host"
                  width={INVITATION}
                />
              )}
            />
            <Strip
              title="Upcoming Events"
              text="Explore exciting upcoming events around you"
              events={upcoming}
              renderEvent={(event) => <UpcomingCard event={event} />}
            />
            <Strip
              title="Past events"
              text="Explore exciting past events you attained"
              events={[...past].reverse()}
              renderEvent={(event) => <PastCard event={event} />}
            />
            {[events, invitations, upcoming, past].every(({ length }) => length === 0) && (
              <EmptyState picture={ImageAssets.MatriNoData} text="No Events" />
            )}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * Everything besides the events and their renderer goes to the title. That is how some sections
 * get a text and others a way to see more.
 */
interface StripProps extends ComponentProps<typeof SectionTitle> {
  events: HostedEvent[];
  /**
   * The card needs no key of its own, since the list takes the keys from the ids of the events.
   */
  renderEvent: (event: HostedEvent) => ReactElement;
}

/** A section with events side by side. It is left out if there are none. */
const Strip = ({ events, renderEvent, ...title }: StripProps) =>
  events.length > 0 && (
    <>
      <SectionTitle {...title} />
      <CommonFlatlist
        data={events}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderEvent(item)}
      />
    </>
  );

/**
 * At a width of 360 a card gets 306, which leaves 54 for a glimpse of the next one. It is worked
 * out once when the module loads, so it doesn't follow a later change of the width.
 */
const INVITATION = width * 0.85;

/**
 * With `flexGrow` the content fills the height of the page even if there is little in it, which
 * gives the empty state the whole space, and it can still grow beyond that and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(24) },
});
