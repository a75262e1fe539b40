import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { type Id, id, record } from '@/core/records/shape';

import { askQuiz } from '../data';

const path = ApiList.ADD_READ_HISTORY;

/** The pauses in ms between tries to end a reading. The server measures the time until one has worked. */
const PAUSES = [1_000, 5_000, 20_000, 60_000];

/** Begins a reading for a quiz. The server measures how long it lasts. */
export function beginReading(quiz_id: Id) {
  const begun = askQuiz({
    path,
    fields: { quiz_id, is_started: 1 },
    reads: record({ read_id: id }),
    urlencoded: true,
  });
  const isSameLogin = sameLogin();
  /** The request to end the reading, if it is running. */
  let ending: Promise<boolean> | undefined;
  /** True if there is nothing left to send, because the reading has ended or has never begun. */
  let isAnswered = false;

  async function send(how?: Partial<Question>) {
    const start = await begun;
    isAnswered = start.kind !== 'done';
    if (start.kind !== 'done') return false;
    const fields = { quiz_id, is_ended: 1, read_id: start.data.read_id };
    const { kind } = await askQuiz({ path, fields, urlencoded: true, ...how });
    isAnswered = kind !== 'noAnswer';
    ending = undefined;
    return kind === 'done';
  }

  return {
    begun,
    /** Ends the reading. Resolves to true if the server has ended it. */
    end: () => (ending ??= send()),
    /** Called when the member leaves the screen. Tries several times to end the reading. */
    leave: async () => {
      for (const pause of [...PAUSES, 0]) {
        if (isAnswered || !isSameLogin()) return;
        await (ending ??= send({ quiet: true, outlivesPage: true }));
        if (!isAnswered) await new Promise((resolve) => setTimeout(resolve, pause));
      }
    },
  };
}
