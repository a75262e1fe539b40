import { StyleSheet, View } from 'react-native';

import { moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { clockTime, shortDate } from '../texts';
import { CreateEventCommon, type CreateEventCommonProps } from './CreateEventCommon';

interface WhenAndWhereProps extends Pick<CreateEventCommonProps, 'screentype'> {
  event: HostedEvent;
}

/** The day, time and place of an event. */
export const WhenAndWhere = ({ event, screentype }: WhenAndWhereProps) => (
  <>
    <View style={[styles.when, screentype === 'invites' && styles.wide]}>
      <CreateEventCommon
        type="calendar"
        title={shortDate(event.event_date)}
        screentype={screentype}
      />
      <CreateEventCommon type="calendartime" title={clockTime(event)} screentype={screentype} />
    </View>
    <CreateEventCommon type="location" title={event.location} screentype={screentype} />
  </>
);

const styles = StyleSheet.create({
  when: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(8) },
  wide: { columnGap: moderateScale(24) },
});
