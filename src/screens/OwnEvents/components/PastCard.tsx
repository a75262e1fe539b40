import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { openEvent } from '../openEvent';
import { clockTime, shortDate } from '../texts';
import { Banner } from './Banner';
import { CreateEventCommon } from './CreateEventCommon';

/** An event that is over. */
export function PastCard({ event }: { event: HostedEvent }) {
  const { event_name, image, event_date, location } = event;
  return (
    <PressArea onPress={() => openEvent(event, 'was')} style={styles.card}>
      <Banner image={image} style={styles.banner}>
        <Text numberOfLines={1} style={CommonStyle.fontMedium14White}>
          {event_name}
        </Text>
        <View style={styles.when}>
          <CreateEventCommon type="calendar" title={shortDate(event_date)} screentype="upcoming" />
          <CreateEventCommon type="calendartime" title={clockTime(event)} screentype="upcoming" />
        </View>
        <CreateEventCommon type="location" title={location} screentype="upcoming" />
      </Banner>
      <Text style={styles.over}>Finished</Text>
    </PressArea>
  );
}

const RADIUS = moderateScale(14);

const styles = StyleSheet.create({
  card: { width: 200, borderRadius: RADIUS, backgroundColor: Colors.Light_Gray },
  banner: { height: 160, borderRadius: RADIUS },
  when: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(8) },
  over: { ...CommonStyle.fontMedium13Grey, padding: moderateScale(10), textAlign: 'center' },
});
