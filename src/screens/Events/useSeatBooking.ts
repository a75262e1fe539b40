import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import type { TicketedEvent } from '@/core/records/events';
import { number, someOf } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { showToast } from '@/core/toast';
import { open } from '@/navigation/open';

import type { Booker } from './booker';
import { seatsOf } from './seats';
import { useBooking } from './useBooking';
import type { useEvent } from './useEvent';

/** How many seats are taken now; an answer may leave them out. */
const counts = someOf({ booked_seat: number, user_booked_seat: number });

/** The seats that somebody chooses at an event, and their way to a ticket. */
export function useSeatBooking(
  event: TicketedEvent,
  { reload, changeData }: Pick<ReturnType<typeof useEvent>, 'reload' | 'changeData'>,
  booker: Booker,
) {
  const { busy, book, dialog } = useBooking(booker);
  const isUnknownGuest = useStore(
    ({ guestLoginReducer }) => booker.token === 'guest' && !guestLoginReducer.guestLoginInfo,
  );
  const [wanted, choose] = useState(0);
  /** How many seats they had when the answer to a booking was lost, until the server has told. */
  const [hadInDoubt, setInDoubt] = useState<number | null>(null);
  useFocusEffect(useCallback(() => choose(0), []));

  const seats = seatsOf(event);
  // Others may have taken some of them meanwhile.
  const chosen = Math.min(wanted, seats?.most ?? 0);

  async function lookAgain(had: number) {
    setInDoubt(had);
    const now = await reload();
    if (!now) return;
    setInDoubt(null);
    if ((now.user_booked_seat ?? 0) <= had) return;
    choose(0);
    showToast('Your seats are booked. The ticket is in your booking history.');
  }

  async function press() {
    const { id: event_id, name: event_name, no_seat: total_seat = 0 } = event;
    const form = { event_id, no_seat: chosen, total_seat, event_name };
    if (isUnknownGuest) return open('GuestRegister', { formData: form });
    const answer = await book(form, event);
    if (answer?.kind === 'done' || answer?.kind === 'refused') {
      changeData((now) => ({ ...now, ...counts.read(answer.reply) }));
    } else if (answer?.kind === 'noAnswer') {
      await lookAgain(seats?.booked ?? 0);
    }
  }

  return {
    seats,
    chosen,
    choose,
    busy,
    book: press,
    dialog,
    lookAgain: hadInDoubt === null ? null : () => lookAgain(hadInDoubt),
  };
}
