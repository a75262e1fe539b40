import type { Id } from '../records/shape';

/** Answers come in any order: only one to a later question than the shown one was for still counts. */
export function latestWins() {
  let asked = 0;
  let shown = 0;
  return {
    /** Begins a question. */
    ask: () => {
      const mine = ++asked;
      return {
        isLatest: () => mine === asked,
        /** Says whether its answer, which has come, is to be shown. */
        counts: () => {
          const counts = mine > shown;
          if (counts) shown = mine;
          return counts;
        },
      };
    },
    /** Tells later on whether the answer of this moment is still shown. */
    sameAnswer: () => {
      const now = shown;
      return () => now === shown;
    },
  };
}

/** The same for questions about some of many records, where each answer tells only of its own. */
export function latestWinsForEach() {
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
