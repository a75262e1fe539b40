import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { tokenOf } from '@/core/connection/tokens';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { BookingForm, TicketedEvent } from '@/core/records/events';
import { open, resetTo } from '@/navigation/open';

import type { Booker } from './booker';
import { BookingRefusal } from './components/BookingRefusal';

const order = (form: BookingForm, token: Booker['token']) =>
  ask({
    path: ApiList.EVENT_ORDER_BOOKING,
    fields: { ...form },
    token,
    quiet: 'refusals',
    brings: 'ticket_id',
  });

/** Bookings that wait for their answer, by person and event. They continue when the screen closes. */
const underway = new Map<string, { seats: number; answer: ReturnType<typeof order> }>();

/**
 * Sends a booking. While one for the same event waits for its answer, no second one is sent, and both get
 * this answer.
 */
function orderOnce(form: BookingForm, token: Booker['token']) {
  const event = `${tokenOf(token)} ${form.event_id}`;
  const known = underway.get(event);
  if (known) return known;
  const answer = order(form, token).finally(() => underway.delete(event));
  const booking = { seats: form.no_seat, answer };
  underway.set(event, booking);
  return booking;
}

/**
 * Books seats and opens the ticket. If the button is pressed several times, the seats are booked only once.
 */
export function useBooking({ token, ticket }: Pick<Booker, 'token' | 'ticket'>) {
  const screen = useNavigation();
  const { busy, run } = useTask();
  const [refusal, setRefusal] = useState('');

  /** With `event`, the ticket can be shown before it is loaded. */
  const book = (form: BookingForm, event?: TicketedEvent) =>
    run(async (isOpen) => {
      const booking = orderOnce(form, token);
      const answer = await booking.answer;
      const isInFront = isOpen() && screen.isFocused();
      if (answer.kind === 'done') {
        showToast(answer.reply.message);
        const ticket_id = String(answer.reply.ticket_id);
        const ITEMDATA_BOOK = event && { ...event, ticket_id, booked_seat: booking.seats };
        if (isInFront) open(ticket, { ticket_id, ITEMDATA_BOOK });
      } else if (answer.kind === 'refused') {
        if (isInFront) setRefusal(answer.reply.message!);
        else showToast(answer.reply.message);
      } else if (answer.kind === 'loginOver' && token === 'guest') {
        showToast(answer.reply.message);
        resetTo('Login');
      }
      return answer;
    });

  return {
    busy,
    book,
    /** Shows why a booking was refused. The screen has to draw it. */
    dialog: refusal !== '' && <BookingRefusal message={refusal} onClose={() => setRefusal('')} />,
  };
}
