import { sameLogin } from '../connection/session';
import type { Id } from '../records/shape';

/** Tells of several answers to one question which still count: those newer than what is shown. */
export function inTurn() {
  let asked = 0;
  let shown = 0;
  return {
    /** Begins a question; the function that it gives says whether its answer is to be shown. */
    ask: () => {
      const mine = ++asked;
      return () => {
        const counts = mine > shown;
        if (counts) shown = mine;
        return counts;
      };
    },
    /** What is known now is newer than every answer on its way. */
    overtake: () => void (shown = ++asked),
  };
}

/** The same for questions about some of many records, where each answer tells only of its own. */
export function inTurnOfEach() {
  /** Of each question that waits, the oldest first: what newer ones have been answered about. */
  const open = new Set<Id[]>();
  return () => {
    const overtaken: Id[] = [];
    open.add(overtaken);
    /** Takes the ids that an answer tells of, if any came, and gives those that it comes too late for. */
    return (ids: Id[]) => {
      for (const older of open) {
        if (older === overtaken) break;
        older.push(...ids);
      }
      open.delete(overtaken);
      return overtaken;
    };
  };
}

/** Shows what an earlier run has kept, unless something newer is shown by then. */
export async function showCopy<Value>(
  copy: { read: () => Promise<Value | null> },
  isMissing: () => boolean,
  show: (value: Value) => unknown,
) {
  const isSameLogin = sameLogin();
  const value = await copy.read();
  if (value !== null && isSameLogin() && isMissing()) show(value);
}
