import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiList } from '@/core/ApiList';
import { useTask } from '@/core/hooks/useTask';
import type { BookingForm } from '@/core/records/events';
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

  const book = (form: BookingForm) =>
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
        if (isInFront) open(ticket, { ticket_id: String(answer.reply.ticket_id) });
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
