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

/** What the answer to a booking may tell of the seats. */
const counts = someOf({ booked_seat: number, user_booked_seat: number });

export type EventReading = Omit<ReturnType<typeof useEvent>, 'event'>;

/** Choosing seats at an event, and booking them. */
export function useSeatBooking(
  event: TicketedEvent,
  { loading, failed, reload, changeData }: EventReading,
  booker: Booker,
) {
  const booking = useBooking(booker);
  const isUnknown = useIsUnknown(booker);
  const [wanted, choose] = useState(0);
  /** After a lost answer: how many seats the person has if the booking was made all the same. */
  const [inDoubt, setInDoubt] = useState<number | null>(null);
  useFocusEffect(useCallback(() => choose(0), []));

  const seats = seatsOf(event);
  // Others may have taken some of them meanwhile.
  const chosen = Math.min(wanted, seats?.most ?? 0);

  const booked = seats?.booked ?? 0;
  // The choice was made without knowing of seats that turn out to be booked already.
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
