import { ApiList } from '@/core/ApiList';
import { type Id, id, record } from '@/core/records/shape';
import type { Question } from '@/core/request';

import { askQuiz } from './data';

const path = ApiList.ADD_READ_HISTORY;

/** Begins a reading for a quiz on the server, which measures it. */
export function beginReading(quiz_id: Id) {
  const begun = askQuiz({
    path,
    fields: { quiz_id, is_started: 1 },
    reads: record({ read_id: id }),
    plain: true,
    quiet: false,
  });
  let ending: Promise<boolean> | undefined;
  let isAnswered = false;

  async function send(how: Partial<Question>) {
    const start = await begun;
    if (start.kind !== 'done') return false;
    const fields = { quiz_id, is_ended: 1, read_id: start.data.read_id };
    const { kind } = await askQuiz({ path, fields, plain: true, ...how });
    isAnswered = kind !== 'noAnswer';
    ending = undefined;
    return kind === 'done';
  }

  return {
    begun,
    /** Says whether the server has ended it. */
    end: () => (ending ??= send({ quiet: false })),
    /** Ends it however it is left, unless its end has been sent. */
    leave: () => {
      if (!isAnswered) ending ??= send({ quiet: true, retry: true, outlivesPage: true });
    },
  };
}
