/*
 * Decides what stands below an event: a notice that it is too late, a question about a booking in
 * doubt, or the choice of seats. BookingBar takes the state of the choice from useSeatBooking and
 * the state of the load from the reading, and hands both to SeatChoice. SeatChoice then shows the
 * counter and the button, or the reason why no seat can be booked. The dialog of the hook is shown
 * beside any of these.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Counter } from '@/components/form/Counter';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Loaded } from '@/components/status/Loaded';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useEachMinute } from '@/core/hooks/useNow';
import type { TicketedEvent } from '@/core/records/events';

import type { Booker } from '../booker';
import type { Seats } from '../seats';
import { hasBegun, isOver } from '../texts';
import { type EventReading, useSeatBooking } from '../useSeatBooking';

interface BookingBarProps {
  event: TicketedEvent;
  reading: EventReading;
  booker: Booker;
}

/** The bar below an event, in which seats are chosen and booked. */
export function BookingBar({ event, reading, booker }: BookingBarProps) {
  const { loading, failed, reload } = reading;
  // The bar itself needs the first three; the rest, with chosen, choose, busy and book, goes on to
  // SeatChoice.
  const { seats, isInDoubt, dialog, ...choice } = useSeatBooking(event, reading, booker);
  // The record with which the screen was opened may be older than the person's last booking.
  const isUpToDate = !loading && !failed;
  // The end is asked for first, because an event that is over has also begun and would otherwise
  // get the second text. An event of 90 minutes from 19:00 shows "begun" at 20:00 and "ended" from
  // 20:30.
  const tooLate = useEachMinute(() => {
    if (isOver(event)) return 'Event has been ended!';
    return hasBegun(event.event_date) ? 'This event has begun. Booking is closed.' : null;
  });
  // The order matters. Lateness outranks everything, and while a booking is in doubt there is no
  // Book button, so the same seats can't be booked twice from here before the doubt is settled.
  const content = () => {
    if (tooLate) return <Notice>{tooLate}</Notice>;
    if (isInDoubt) {
      return (
        <>
          <Notice>We don't know yet whether your seats are booked.</Notice>
          <ButtonComp title="Ask again" disabled={loading} onPress={() => void reload()} />
        </>
      );
    }
    // After a failed load the seats are withheld even if older numbers are known. Once loading has
    // ended, missing seats count as a failure, also when the load worked but the seats couldn't be
    // counted; during loading they don't.
    return (
      <Loaded
        inline
        value={failed ? null : seats}
        failed={!loading}
        failedText="The seats could not be loaded."
        onRetry={reload}
      >
        {(known) => (
          <SeatChoice {...choice} seats={known} isUpToDate={isUpToDate} booker={booker} />
        )}
      </Loaded>
    );
  };
  return (
    <View style={styles.bar}>
      {content()}
      {dialog}
    </View>
  );
}

/**
 * Taken from the hook's return type, so that a change there shows up here as a type error.
 */
interface SeatChoiceProps extends Pick<
  ReturnType<typeof useSeatBooking>,
  'chosen' | 'choose' | 'busy' | 'book'
> {
  seats: Seats;
  isUpToDate: boolean;
  booker: Booker;
}

function SeatChoice({ seats, isUpToDate, chosen, choose, busy, book, booker }: SeatChoiceProps) {
  // With 60 left, 2 booked and 3 allowed, most is 3 and the counter appears. With none left only
  // the sold-out notice is shown, even if the person has also used up their own seats. Since
  // booked + allowed is the limit per person, the count reads 2/5.
  const { left, allowed, booked, most } = seats;
  // During a reload the choice stays visible, but the button is disabled until the numbers are
  // current again.
  const isReady = isUpToDate && chosen > 0;
  const had = booker.token === 'member' ? 'Already You Booked Seats' : 'Already Booked Seats';
  return (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={CommonStyle.fontMedium15Grey}>Number of Seats</Text>
          {booked > 0 && allowed > 0 && <Count of={had} part={booked} all={booked + allowed} />}
          {most > 0 && <Count of="Maximum seats you can book" part={chosen} all={most} />}
        </View>
        {most > 0 && (
          <Counter label="Seats to book" unit="seat" count={chosen} most={most} onChange={choose} />
        )}
      </View>
      {left <= 0 && <Notice>All seats have already booked</Notice>}
      {left > 0 && allowed <= 0 && (
        <Notice>{`You have already booked your seats! ${booked}/${booked + allowed}`}</Notice>
      )}
      {most > 0 && (
        <ButtonComp
          title={busy ? 'Booking …' : 'Book'}
          // The button stays enabled during the booking. Otherwise it would lose the keyboard's focus.
          disabled={!isReady}
          onPress={() => void book()}
          btnContainerStyle={[styles.book, (!isReady || busy) && styles.off]}
        />
      )}
    </>
  );
}

interface CountProps {
  of: string;
  part: number;
  all: number;
}

const Count = ({ of, part, all }: CountProps) => (
  <View style={styles.count}>
    <Text style={styles.label}>{of}</Text>
    <Text style={CommonStyle.fontMedium14Grey}>{`${part}/${all}`}</Text>
  </View>
);

/**
 * Takes one single string, which is why the notice with numbers is built as a template and not
 * from several pieces.
 */
const Notice = ({ children }: { children: string }) => (
  <LiveText role="status" style={styles.notice}>
    {children}
  </LiveText>
);

const styles = StyleSheet.create({
  bar: {
    gap: moderateScale(10),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(14),
    borderTopLeftRadius: moderateScale(20),
    borderTopRightRadius: moderateScale(20),
    backgroundColor: Colors.Common_White,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.10)',
  },
  row: inRow(12),
  texts: { flex: 1, gap: moderateScale(3) },
  count: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  label: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
  notice: { ...CommonStyle.fontMedium15Grey, textAlign: 'center' },
  book: { marginTop: 0, minHeight: 48, borderRadius: 24 },
  off: { opacity: 0.5 },
});
