/*
 * Shows one booking as a card with the picture and the facts of the event above, and a line with
 * its state below. The status of the booking alone decides whether the card can be pressed, how
 * strongly it is drawn and what the badge says. The texts for artists, time and venue come from
 * the shared helpers, and the press is left to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { Booking } from '@/core/records/events';

import { artistsOf, dayAndTime, venueOf } from '../texts';

/**
 * onPress gets no argument, so the list that draws the card has to bind the booking itself.
 */
interface BookingCardProps {
  booking: Booking;
  onPress: () => void;
}

/** A booking in a list. It can be opened until its event is over. */
export function BookingCard({ booking, onPress }: BookingCardProps) {
  const { name, thumb, event_date, booked_seat, status } = booking;
  // This goes by the status in the record, not by the clock as isOver in the texts does. Only the
  // number 0 counts as over; with any other value, or none, the card reads "Confirmed" and can be
  // opened. An event may thus have ended by the clock while its card can still be pressed, until a
  // record with status 0 arrives.
  const isOver = status === 0;
  return (
    <PressArea disabled={isOver} onPress={onPress} style={[styles.card, isOver && styles.over]}>
      <View style={styles.event}>
        <Picture source={thumb} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
        <View style={styles.facts}>
          <Text numberOfLines={linesOf(3)} style={CommonStyle.fontMedium15}>
            {name}
          </Text>
          <Text numberOfLines={linesOf(1)} style={styles.detail}>
            {artistsOf(booking)}
          </Text>
          <Text numberOfLines={linesOf(2)} style={styles.detail}>
            {dayAndTime(event_date)}
          </Text>
          <Text numberOfLines={linesOf(2)} style={styles.detail}>
            Venue : <Text style={styles.value}>{venueOf(booking)}</Text>
          </Text>
          <Text numberOfLines={linesOf(1)} style={styles.detail}>
            Total Tickets : <Text style={styles.value}>{booked_seat}</Text>
          </Text>
        </View>
      </View>
      <View style={styles.foot}>
        <Text style={[CommonStyle.fontRegular12, styles.wish]}>Enjoy your show</Text>
        <View style={styles.status}>
          <Text style={[styles.badge, isOver && styles.completed]}>
            {isOver ? 'Completed' : 'Confirmed'}
          </Text>
        </View>
      </View>
    </PressArea>
  );
}

/**
 * Later entries in a style array win, so "completed" only swaps the badge's background and keeps
 * the rest, and "over" fades the whole card. The badge needs the hidden overflow because iOS
 * otherwise doesn't clip the background of a text to its round corners.
 */
const styles = StyleSheet.create({
  card: {
    padding: moderateScale(10),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Common_White,
  },
  over: { opacity: 0.5 },
  event: { flexDirection: 'row', gap: moderateScale(12) },
  picture: { width: 100, height: 120, borderRadius: 10 },
  facts: { flex: 1, gap: moderateScale(3) },
  detail: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
  value: { ...CommonStyle.fontMedium12, color: Colors.TabActivate },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: moderateScale(10),
    paddingTop: moderateScale(8),
    borderTopWidth: 1,
    borderColor: Colors.LineGreyColor,
  },
  wish: { flex: 1, color: Colors.GREY4A4A },
  status: {
    minWidth: '40%',
    paddingLeft: moderateScale(8),
    alignItems: 'center',
    borderLeftWidth: 1,
    borderColor: Colors.LineGreyColor,
  },
  badge: {
    ...CommonStyle.fontMedium12White,
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(6),
    backgroundColor: '#2F951E',
    overflow: 'hidden',
  },
  completed: { backgroundColor: Colors.Background_Red },
});
