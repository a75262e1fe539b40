/*
 * Draws a booking on a diagonal gradient, in three bands: the event with its picture, the tear
 * line, and a stub with venue and number of tickets. The look of paper comes from styles alone, as
 * two circles at the sides are cut in half by the card's edge. Dates are formatted in the device's
 * time zone, day and time on separate lines.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { Booking } from '@/core/records/events';

import { artistsOf, clockTime, longDay, venueOf } from '../texts';

/** The details of a booking, drawn as a paper ticket with a line to tear off its lower part. */
export function TicketCard({ ticket }: { ticket: Booking }) {
  // In a booking, `booked_seat` is the number of seats of this booking. In an event, `seatsOf`
  // subtracts the same field from all seats, so `useBooking` replaces it before it passes an event
  // on as a ticket.
  const { name, event_date, thumb, booked_seat } = ticket;
  // Joined once for both the test and the text. Without artists it is an empty string, and the
  // line is left out so that no gap remains.
  const artists = artistsOf(ticket);
  return (
    <LinearGradient
      colors={[Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <View style={styles.event}>
        <View style={styles.facts}>
          <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium18White}>
            {name}
          </Text>
          {artists !== '' && (
            <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular13White}>
              {artists}
            </Text>
          )}
          <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontRegular13White, styles.day]}>
            {longDay(event_date)}
          </Text>
          <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium15White}>
            {clockTime(event_date)}
          </Text>
        </View>
        <Picture source={thumb} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
      </View>
      <View style={styles.tear}>
        <View style={[styles.notch, styles.left]} />
        <View style={styles.dashes} />
        <View style={[styles.notch, styles.right]} />
      </View>
      <View style={styles.stub}>
        <StubLine name="Venue : " value={venueOf(ticket)} />
        <StubLine name="Total Tickets : " value={booked_seat} />
      </View>
    </LinearGradient>
  );
}

/**
 * The inner `Text` inherits the outer one's style and changes only what its own sets, and both
 * flow as one paragraph. A missing value leaves just the name, while 0 is shown.
 */
const StubLine = ({ name, value = '' }: { name: string; value?: string | number }) => (
  <Text numberOfLines={linesOf(2)} style={CommonStyle.fontRegular13White}>
    {name}
    <Text style={CommonStyle.fontMedium14White}>{value}</Text>
  </Text>
);

const EDGE = moderateScale(18);
/**
 * Diameter of the notches and height of the tear line. Both must be equal for the notches to fill
 * the band exactly.
 */
const NOTCH = moderateScale(22);

/**
 * With a notch of 22, each circle is moved out by 11 and the card's `overflow` hides that half.
 * The dashes are a top border on a box 11 high at the bottom of the band, so they run at 22 - 11 =
 * 11, through the centres of the notches. The notches are painted white, not cut out, so they look
 * like holes only on a white page. `marginTop: 'auto'` moves day and time to the bottom when the
 * picture is taller than the texts.
 */
const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(16), overflow: 'hidden' },
  event: { flexDirection: 'row', gap: moderateScale(12), padding: EDGE, paddingBottom: 0 },
  facts: { flex: 1, gap: moderateScale(4) },
  day: { marginTop: 'auto', paddingTop: moderateScale(8) },
  picture: { width: 100, height: 100, borderRadius: 10 },
  tear: { height: NOTCH, justifyContent: 'flex-end', marginVertical: moderateScale(6) },
  // An iPhone draws all four edges in one go, so it needs a height to keep them apart. Android fills the gaps
  // between the dashes if their colour is transparent.
  dashes: {
    height: NOTCH / 2,
    marginHorizontal: NOTCH,
    borderTopWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Colors.Common_White,
    opacity: 0.5,
  },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: Colors.Common_White,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
  stub: { gap: moderateScale(4), padding: EDGE, paddingTop: 0 },
});
