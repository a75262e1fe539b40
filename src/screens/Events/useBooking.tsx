import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiList } from '@/core/ApiList';
import { useTask } from '@/core/hooks/useTask';
import type { BookingForm, TicketedEvent } from '@/core/records/events';
import { ask } from '@/core/request';
import { showToast } from '@/core/toast';
import { open, resetTo } from '@/navigation/open';

import type { Booker } from './booker';
import { BookingRefusal } from './components/BookingRefusal';

/** Books seats, once however often it is pressed, and opens the ticket. */
export function useBooking({ token, ticket }: Pick<Booker, 'token' | 'ticket'>) {
  const screen = useNavigation();
  const { busy, run } = useTask();
  const [refusal, setRefusal] = useState('');

  /** With the event at hand, the ticket doesn't wait for another answer. */
  const book = (form: BookingForm, event?: TicketedEvent) =>
    run(async (isOpen) => {
      const answer = await ask({
        path: ApiList.EVENT_ORDER_BOOKING,
        fields: { ...form },
        token,
        quiet: 'refusals',
        brings: 'ticket_id',
      });
      const isInFront = isOpen() && screen.isFocused();
      if (answer.kind === 'done') {
        showToast(answer.reply.message);
        const ticket_id = String(answer.reply.ticket_id);
        const ITEMDATA_BOOK = event && { ...event, ticket_id, booked_seat: form.no_seat };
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
    /** Stands on the screen that books. */
    dialog: refusal !== '' && <BookingRefusal message={refusal} onClose={() => setRefusal('')} />,
  };
}
