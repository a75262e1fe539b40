/*
 * Shows a finished event as a narrow card, with name, time and place on a poster and a note below.
 * A press anywhere on it opens the event as a past one.
 */
import { StyleSheet, Text } from 'react-native';

import { Poster } from '@/components/picture/Poster';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { openEvent } from '../openEvent';
import { WhenAndWhere } from './WhenAndWhere';

/** A past event. */
export function PastCard({ event }: { event: HostedEvent }) {
  return (
    <PressArea onPress={() => openEvent(event, 'was')} style={styles.card}>
      <Poster source={event.image} style={styles.banner}>
        <Text numberOfLines={2} style={CommonStyle.fontMedium14White}>
          {event.event_name}
        </Text>
        <WhenAndWhere event={event} screentype="upcoming" />
      </Poster>
      <Text style={styles.over}>Finished</Text>
    </PressArea>
  );
}

/**
 * Card and poster share this radius, so their upper corners coincide.
 */
const RADIUS = moderateScale(14);

/**
 * The width is fixed. If a card is stretched to the height of a taller neighbour, the poster grows
 * and the note stays at the foot.
 */
const styles = StyleSheet.create({
  card: { width: 200, borderRadius: RADIUS, backgroundColor: Colors.Light_Gray },
  banner: { flexGrow: 1, minHeight: 160, borderRadius: RADIUS },
  over: { ...CommonStyle.fontMedium13Grey, padding: moderateScale(10), textAlign: 'center' },
});
