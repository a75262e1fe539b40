/*
 * Lets the host leaf through their own events, each page being a poster with name, date and place.
 * A press on the poster opens the event in the host's view, and the count in the corner opens the
 * list of invited people. The height follows from the screen width: at 400 it is 250 for a single
 * event and about 272 for several.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';
import { open } from '@/navigation/open';

import { openEvent } from '../openEvent';
import { dateAndTime } from '../texts';
import { CreateEventCommon } from './CreateEventCommon';
import { GuestCount } from './GuestCount';

/** The events that the member hosts, one per page. */
export const OwnEvents = ({ events }: { events: HostedEvent[] }) => (
  <Pager
    pages={events}
    keyOf={({ id }) => String(id)}
    renderPage={(event) => <OwnEvent event={event} />}
    turnsAfter={2}
    dots="red"
    dotsStyle={styles.dots}
    style={{ height: width / (events.length === 1 ? 1.6 : 1.47) }}
  />
);

function OwnEvent({ event }: { event: HostedEvent }) {
  const { id, event_name, image, event_date, location, invited_count } = event;
  // The count is a sibling that lies over the poster, so pressing it does not open the event too.
  // Its label adds the words that a bare number lacks for a screen reader.
  return (
    <View style={styles.page}>
      <PressArea onPress={() => openEvent(event, 'host')} style={styles.fill}>
        <Poster source={image} style={styles.banner}>
          <Text numberOfLines={2} style={CommonStyle.fontMedium16White}>
            {event_name}
          </Text>
          <View style={styles.facts}>
            <CreateEventCommon
              type="calendar"
              title={dateAndTime(event_date)}
              screentype="upcoming"
            />
            <CreateEventCommon type="location" title={location} screentype="upcoming" />
          </View>
        </Poster>
      </PressArea>
      <PressArea
        label={`Invited people: ${invited_count}`}
        onPress={() => open('InvitedpeopleList', { id })}
        style={styles.guests}
      >
        <GuestCount light count={invited_count} />
      </PressArea>
    </View>
  );
}

/**
 * Both the margin of the page and the distance of the count from the page's right edge, which puts
 * the count into the corner of the poster.
 */
const EDGE = moderateScale(15);
/**
 * The least width of the count. The facts keep GUESTS - EDGE free at their right, 60 - 15 = 45 at
 * a scale of 1, so that a long place stays away from the number.
 */
const GUESTS = moderateScale(60);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: EDGE },
  fill: { flex: 1 },
  banner: { flex: 1, borderRadius: moderateScale(14) },
  facts: { gap: moderateScale(5), marginRight: GUESTS - EDGE },
  guests: {
    position: 'absolute',
    right: EDGE,
    bottom: 0,
    minWidth: GUESTS,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: { marginTop: moderateScale(10) },
});
