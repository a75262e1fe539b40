import { meets, pair } from '../friends/relations.ts';
import { untilReset } from '../table.ts';

/** 0 one has asked the other, 1 connected, 2 refused, 3 parted, 5 strangers. */
export type State = '0' | '1' | '2' | '3' | '5';

interface Connection {
  state: State;
  /** Who did the last step. */
  by: number;
  with: number;
}

/** By the pair of ids; the latest step last. */
const connections = untilReset(new Map<string, Connection>());

const between = (a: number, b: number) => connections.get(pair(a, b));

export function setConnection(by: number, other: number, state: State) {
  connections.delete(pair(by, other));
  if (state !== '5') connections.set(pair(by, other), { state, by, with: other });
}

export const connectedFor = (viewer: number, other: number): State | '' =>
  viewer === other ? '' : (between(viewer, other)?.state ?? '5');

/** Who asked, while a request waits. */
export function actionOf(viewer: number, other: number): number | '' {
  const connection = between(viewer, other);
  return connection?.state === '0' ? connection.by : '';
}

/** Who has ended the connection of two members. */
export function endedBy(a: number, b: number): number | undefined {
  const connection = between(a, b);
  return connection?.state === '3' ? connection.by : undefined;
}

/** The others with whom a member stands like this, the latest first. */
function othersOf(member: number, fits: (connection: Connection) => boolean): number[] {
  return [...connections.values()]
    .filter((connection) => [connection.by, connection.with].includes(member) && fits(connection))
    .map((connection) => (connection.by === member ? connection.with : connection.by))
    .filter((other) => meets(member, other))
    .reverse();
}

export const connectedWith = (member: number) => othersOf(member, ({ state }) => state === '1');
export const askedBy = (member: number) =>
  othersOf(member, ({ state, by }) => state === '0' && by === member);
export const askingFor = (member: number) =>
  othersOf(member, ({ state, by }) => state === '0' && by !== member);
