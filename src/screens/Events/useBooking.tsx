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

/** The orders without an answer yet, by person and event. They outlive the screen that sent them. */
const underway = new Map<string, { seats: number; answer: ReturnType<typeof order> }>();

/** Another order for the same event meanwhile gets the answer to the first. */
function orderOnce(form: BookingForm, token: Booker['token']) {
  const event = `${tokenOf(token)} ${form.event_id}`;
  const known = underway.get(event);
  if (known) return known;
  const answer = order(form, token).finally(() => underway.delete(event));
  const booking = { seats: form.no_seat, answer };
  underway.set(event, booking);
  return booking;
}

/** Books seats, only once however often the button is pressed, and opens the ticket. */
export function useBooking({ token, ticket }: Pick<Booker, 'token' | 'ticket'>) {
  const screen = useNavigation();
  const { busy, run } = useTask();
  const [refusal, setRefusal] = useState('');

  /** If the event is given, the ticket shows without having to be loaded. */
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
    /** To be drawn by the screen that books. */
    dialog: refusal !== '' && <BookingRefusal message={refusal} onClose={() => setRefusal('')} />,
  };
}
