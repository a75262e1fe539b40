import type { Id } from '../records/shape';

/** Drops outdated answers: once a request has been answered, answers to earlier ones no longer count. */
export function latestWins() {
  let asked = 0;
  let shown = 0;
  return {
    /** Called before each request. */
    ask: () => {
      const mine = ++asked;
      return {
        isLatest: () => mine === asked,
        /** Called when the answer has come: whether it may be shown. */
        counts: () => {
          const counts = mine > shown;
          if (counts) shown = mine;
          return counts;
        },
      };
    },
    /** Returns a function that tells whether the answer of this moment is still the one that is shown. */
    sameAnswer: () => {
      const now = shown;
      return () => now === shown;
    },
  };
}

/**
 * Like `latestWins`, for requests that each ask for some records of a larger set. An answer can be outdated
 * for some of its records only. Call the returned function before each request.
 */
export function latestWinsForEach() {
  /** For each open request, the oldest first: the ids that newer answers have already brought. */
  const open = new Set<Id[]>();
  return () => {
    const overtaken: Id[] = [];
    open.add(overtaken);
    /** Called with the ids that the answer brings, if one came. Returns those for which it is too old. */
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
