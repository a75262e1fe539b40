import { sameLogin } from '../connection/session';
import type { Id } from '../records/shape';

export interface Change<Item> {
  id: Id;
  /** null takes the record away. */
  next: (item: Item) => Item | null;
  /** When the server knew of it; Infinity while it is on its way there. */
  known: number;
  /** What a member changed is no business of the next one. */
  isOurs: () => boolean;
}

/**
 * Remembers what was done to records for as long as an answer can come that doesn't know of it: one whose
 * question was sent before. Its time goes up by one with each question and each change.
 */
export function changeLog<Item>() {
  const openQuestions = new Set<number>();
  let changes: Change<Item>[] = [];
  let time = 0;

  /** Drops what no open question can miss any more. */
  function forget() {
    const oldest = Math.min(...openQuestions);
    const isMissed = (known: number) => known === Infinity || known > oldest;
    changes = changes.filter(({ known, isOurs }) => isMissed(known) && isOurs());
  }

  return {
    tick: () => ++time,
    forget,

    note(id: Id, next: Change<Item>['next'], known: number): Change<Item> {
      const change = { id, next, known, isOurs: sameLogin() };
      changes = [...changes, change];
      return change;
    },

    withdraw(change: Change<Item>) {
      changes = changes.filter((other) => other !== change);
    },

    onTheWay: () => changes.filter(({ known }) => known === Infinity),

    /** Begins a question. `missed` ends it, and tells what its answer doesn't know of. */
    ask() {
      const age = ++time;
      openQuestions.add(age);
      let missed: Change<Item>[] | undefined;
      return {
        age,
        missed: () => {
          missed ??= changes.filter(({ known, isOurs }) => known > age && isOurs());
          openQuestions.delete(age);
          forget();
          return missed;
        },
      };
    },
  };
}
