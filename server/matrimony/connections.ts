import { areFriends, meets, pair } from '../friends/relations.ts';
import { untilReset } from '../table.ts';

/** 0 one has asked the other, 1 connected, 2 refused, 3 no longer connected, 5 never connected. */
export type State = '0' | '1' | '2' | '3' | '5';

interface Connection {
  state: State;
  /** The member who has caused this state. */
  by: number;
  with: number;
}

/** The connections by the pair of members, the last changed one last. */
const connections = untilReset(new Map<string, Connection>());

const between = (a: number, b: number) => connections.get(pair(a, b));

export function setConnection(by: number, other: number, state: State) {
  connections.delete(pair(by, other));
  if (state !== '5') connections.set(pair(by, other), { state, by, with: other });
}

export const connectedFor = (viewer: number, other: number): State | '' =>
  viewer === other ? '' : (between(viewer, other)?.state ?? '5');

/** The id of the member who has sent a request that isn't answered yet. */
export function actionOf(viewer: number, other: number): number | '' {
  const connection = between(viewer, other);
  return connection?.state === '0' ? connection.by : '';
}

/** Ends the connection of two members, or the request for one. */
export function disconnect(by: number, other: number) {
  const state = between(by, other)?.state;
  if (state === '1') setConnection(by, other, '3');
  if (state === '0') setConnection(by, other, '5');
}

/** Whether two members are or were connected only through matrimony. */
export const isMatrimony = (a: number, b: number) =>
  !areFriends(a, b) && ['1', '3'].includes(connectedFor(a, b));

export function hasDisconnected(by: number, other: number): boolean {
  const connection = between(by, other);
  return connection?.state === '3' && connection.by === by;
}

/** The partners in those connections of a member for which `fits` returns true, the latest first. */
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
