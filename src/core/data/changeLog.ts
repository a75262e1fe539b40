import { sameLogin } from '../connection/session';
import { type Id, isSame } from '../records/shape';

export interface Change<Item> {
  id: Id;
  /** Returns the changed record, or null to remove it. */
  next: (item: Item) => Item | null;
  /** The log's time from which on answers include the change; Infinity until the server has taken it. */
  includedSince: number;
  /** False once the login has ended in which the change was made. */
  isSameLogin: () => boolean;
}

/**
 * Remembers changes of records as long as an answer can arrive that doesn't include them, since it was
 * requested earlier. The log has its own time: a counter that grows with each request and each change.
 */
export function changeLog<Item>() {
  const openRequests = new Set<number>();
  let changes: Change<Item>[] = [];
  let time = 0;

  /** Removes the changes that all answers still to come include. */
  function removeOld() {
    const oldestRequest = Math.min(...openRequests);
    const isNeeded = ({ includedSince }: Change<Item>) =>
      includedSince === Infinity || includedSince > oldestRequest;
    changes = changes.filter((change) => isNeeded(change) && change.isSameLogin());
  }

  return {
    tick: () => ++time,
    removeOld,

    add(id: Id, next: Change<Item>['next'], includedSince: number): Change<Item> {
      const change = { id, next, includedSince, isSameLogin: sameLogin() };
      changes = [...changes, change];
      return change;
    },

    remove(change: Change<Item>) {
      changes = changes.filter((other) => other !== change);
    },

    /** The changes of a record that the server hasn't taken yet. */
    pending: (id: Id) =>
      changes.filter((change) => change.includedSince === Infinity && isSame(change.id, id)),

    /**
     * Called before a request is sent. `missed` must be called when it has ended, also without an answer.
     * It returns the changes that the answer doesn't include, the same ones at each call.
     */
    beginRequest() {
      const requestedAt = ++time;
      openRequests.add(requestedAt);
      let missed: Change<Item>[] | undefined;
      return {
        requestedAt,
        missed: () => {
          missed ??= changes.filter(
            ({ includedSince, isSameLogin }) => includedSince > requestedAt && isSameLogin(),
          );
          openRequests.delete(requestedAt);
          removeOld();
          return missed;
        },
      };
    },
  };
}
