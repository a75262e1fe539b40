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

/** How many seats are taken now; an answer may leave them out. */
const counts = someOf({ booked_seat: number, user_booked_seat: number });

export type EventLoading = Omit<ReturnType<typeof useEvent>, 'event'>;

/** The seats that somebody chooses at an event, and their way to a ticket. */
export function useSeatBooking(
  event: TicketedEvent,
  { loading, failed, reload, changeData }: EventLoading,
  booker: Booker,
) {
  const { busy, book, dialog } = useBooking(booker);
  const isUnknown = useIsUnknown(booker);
  const [wanted, choose] = useState(0);
  /** How many seats they have if a booking was made whose answer is lost, until the server has told. */
  const [inDoubt, setInDoubt] = useState<number | null>(null);
  useFocusEffect(useCallback(() => choose(0), []));

  const seats = seatsOf(event);
  // Others may have taken some of them meanwhile.
  const chosen = Math.min(wanted, seats?.most ?? 0);

  const booked = seats?.booked ?? 0;
  // Whoever turns out to have seats already, such as by a slow answer, chooses anew.
  useEffect(() => choose(0), [booked]);

  const isSettled = inDoubt !== null && !loading && !failed;
  useEffect(() => {
    if (!isSettled) return;
    setInDoubt(null);
    if (booked < inDoubt) return;
    showToast('Your seats are booked. The ticket is in your booking history.');
  }, [isSettled, inDoubt, booked]);

  async function press() {
    const { id: event_id, name: event_name, no_seat: total_seat = 0 } = event;
    const form = { event_id, no_seat: chosen, total_seat, event_name };
    if (isUnknown) return open('GuestRegister', { formData: form });
    const answer = await book(form, event);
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
    busy,
    book: press,
    dialog,
    isInDoubt: inDoubt !== null,
  };
}
