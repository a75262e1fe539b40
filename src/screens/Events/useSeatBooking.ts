import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { showToast } from '@/core/device/toast';
import type { TicketedEvent } from '@/core/records/events';
import { number, someOf } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { type Booker, useIsUnknown } from './booker';
import { seatsOf } from './seats';
import { useBooking } from './useBooking';
import type { useEvent } from './useEvent';

/** The numbers of seats that the answer to a booking can contain. */
const counts = someOf({ booked_seat: number, user_booked_seat: number });

export type EventReading = Omit<ReturnType<typeof useEvent>, 'event'>;

/** The choice of seats at an event, and their booking. */
export function useSeatBooking(
  event: TicketedEvent,
  { loading, failed, reload, changeData }: EventReading,
  booker: Booker,
) {
  const booking = useBooking(booker);
  const isUnknown = useIsUnknown(booker);
  const [wanted, choose] = useState(0);
  /**
   * Set when no answer to a booking came: the number of seats that the person has if the booking was made.
   */
  const [inDoubt, setInDoubt] = useState<number | null>(null);
  useFocusEffect(useCallback(() => choose(0), []));

  const seats = seatsOf(event);
  // Other people may have booked some of the seats meanwhile.
  const chosen = Math.min(wanted, seats?.most ?? 0);

  const booked = seats?.booked ?? 0;
  // Clears the choice when the number of the person's booked seats changes, because it was made without
  // knowing this.
  useEffect(() => choose(0), [booked]);

  const isSettled = inDoubt !== null && !loading && !failed;
  useEffect(() => {
    if (!isSettled) return;
    setInDoubt(null);
    if (booked < inDoubt) return;
    showToast('Your seats are booked. The ticket is in your booking history.');
  }, [isSettled, inDoubt, booked]);

  async function book() {
    const { id: event_id, name: event_name, no_seat: total_seat = 0 } = event;
    const form = { event_id, no_seat: chosen, total_seat, event_name };
    if (isUnknown) return open('GuestRegister', { formData: form });
    const answer = await booking.book(form, event);
    if (answer?.kind === 'done' || answer?.kind === 'refused') {
      changeData((now) => ({ ...now, ...counts.read(answer.reply) }));
    } else if (answer?.kind === 'noAnswer') {
      setInDoubt(booked + chosen);
      await reload();
    }
  }

  return {
    seats,
    chosen,
    choose,
    busy: booking.busy,
    book,
    dialog: booking.dialog,
    isInDoubt: inDoubt !== null,
  };
}
