import { ScrollView, StyleSheet } from 'react-native';

import { CommonFlatlist } from '@/components/CommonFlatlist';
import { EmptyState } from '@/components/EmptyState';
import { HeaderIcon } from '@/components/HeaderIcon';
import { Pictures } from '@/components/ImageAssets';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { PullToRefresh } from '@/components/PullToRefresh';
import { moderateScale, width } from '@/components/ScreenSizing';
import { SectionTitle } from '@/components/SectionTitle';
import { useReading } from '@/core/hooks/useReading';
import type { HostedEvent } from '@/core/records/events';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';

import { InvitationCard } from './components/InvitationCard';
import { OwnEvents } from './components/OwnEvents';
import { PastCard } from './components/PastCard';
import { UpcomingCard } from './components/UpcomingCard';
import { getCreateEventDashboardData } from './data';

const keyOf = ({ id }: HostedEvent) => String(id);

/** What members give for their friends: the own events, invitations, what comes and what is over. */
export function CreateEventMain() {
  const own = useStore((state) => state.createeventReducer.CreateYourEventListData);
  const invitations = useStore((state) => state.createeventReducer.CreateInviteListData) ?? [];
  const upcoming = useStore((state) => state.createeventReducer.CreateUpComingEventListData) ?? [];
  const past = useStore((state) => state.createeventReducer.CreatePastEventListData) ?? [];
  const { failed, refreshing, refresh } = useReading(getCreateEventDashboardData);
  const isNew = invitations.length > 0;

  return (
    <Page
      title="Events"
      actions={
        <>
          <HeaderIcon
            picture={isNew ? Pictures.event_invite_new : Pictures.email}
            label={isNew ? `Invites: ${invitations.length} new` : 'Invites'}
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
        value={own}
        failed={failed}
        failedText="The events could not be loaded."
        onRetry={refresh}
      >
        {(events) => (
          <ScrollView
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
            contentContainerStyle={styles.page}
          >
            {events.length > 0 && (
              <>
                <SectionTitle title="Your Events" onMore={() => open('YourEventAllList')} />
                <OwnEvents events={events} />
              </>
            )}
            {isNew && (
              <>
                <SectionTitle title="Invites" onMore={() => open('InviteAllList')} />
                <CommonFlatlist
                  data={invitations}
                  keyExtractor={keyOf}
                  renderItem={({ item }) => (
                    <InvitationCard
                      event={item}
                      guests={`+${item.invited_count} more`}
                      guestsBeside="host"
                      width={INVITATION}
                    />
                  )}
                />
              </>
            )}
            {upcoming.length > 0 && (
              <>
                <SectionTitle
                  title="Upcoming Events"
                  text="Explore exciting upcoming events around you"
                />
                <CommonFlatlist
                  data={upcoming}
                  keyExtractor={keyOf}
                  renderItem={({ item }) => <UpcomingCard event={item} />}
                />
              </>
            )}
            {past.length > 0 && (
              <>
                <SectionTitle
                  title="Past events"
                  text="Explore exciting past events you attained"
                />
                <CommonFlatlist
                  data={[...past].reverse()}
                  keyExtractor={keyOf}
                  renderItem={({ item }) => <PastCard event={item} />}
                />
              </>
            )}
            {[events, invitations, upcoming, past].every(({ length }) => length === 0) && (
              <EmptyState picture={Pictures.no_event_data} text="No Events" />
            )}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const INVITATION = width * 0.85;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(24) },
});
