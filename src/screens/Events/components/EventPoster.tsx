/*
 * Lays an event's name, artists, date and venue over its picture. It adds no behaviour of its own:
 * whatever can be pressed comes in through `children`, as the booking button of `Trendingpopup`
 * does. The facts use the "modal" look so that they are white on the picture.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';

import { Poster } from '@/components/picture/Poster';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { artistsOf, dayAndTime, venueOf } from '../texts';
import { EventCommon } from './EventCommon';

interface EventPosterProps {
  event: TicketedEvent;
  /** Shown below the facts. */
  children?: ReactNode;
  /**
   * Goes to the `Poster` unchanged. The caller sets the size with it, for example `flex: 1` to
   * fill the space that is left.
   */
  style?: StyleProp<ViewStyle>;
}

/** An event's picture, with the main facts at its lower edge. */
export const EventPoster = ({ event, children, style }: EventPosterProps) => (
  <Poster source={event.thumb} style={style}>
    <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18White}>
      {event.name}
    </Text>
    <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular13White}>
      {`Artist: ${artistsOf(event)}`}
    </Text>
    <EventCommon type="calendar" title={dayAndTime(event.event_date)} screentype="modal" />
    <EventCommon type="location" title={venueOf(event)} screentype="modal" />
    {children}
  </Poster>
);
