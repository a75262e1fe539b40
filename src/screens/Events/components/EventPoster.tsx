import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { artistsOf, dayAndTime, venueOf } from '../texts';
import { EventCommon } from './EventCommon';

interface EventPosterProps {
  event: TicketedEvent;
  /** Below the facts. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** An event's picture with its facts at the foot. */
export const EventPoster = ({ event, children, style }: EventPosterProps) => (
  <View style={[styles.poster, style]}>
    <Picture
      source={event.thumb}
      placeholder={Pictures.dummy_wallimage}
      style={StyleSheet.absoluteFill}
    />
    <LinearGradient colors={SHADE} locations={[0, 0.35, 1]} style={styles.facts}>
      <Text numberOfLines={2} style={styles.name}>
        {event.name}
      </Text>
      <Text numberOfLines={1} style={CommonStyle.fontRegular13White}>
        {`Artist: ${artistsOf(event)}`}
      </Text>
      <EventCommon type="calendar" title={dayAndTime(event.event_date)} screentype="modal" />
      <EventCommon type="location" title={venueOf(event)} screentype="modal" />
      {children}
    </LinearGradient>
  </View>
);

const SHADE = ['rgba(0, 0, 0, 0)', Colors.Common_BLACK_60, Colors.Common_BLACK_80] as const;

const styles = StyleSheet.create({
  poster: { justifyContent: 'flex-end', overflow: 'hidden' },
  facts: {
    gap: moderateScale(5),
    paddingTop: moderateScale(40),
    paddingHorizontal: moderateScale(18),
    paddingBottom: moderateScale(16),
  },
  name: CommonStyle.fontMedium18White,
});
