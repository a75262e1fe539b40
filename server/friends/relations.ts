import { isHere, isPresent, type Member, members } from '../members.ts';
import { untilReset } from '../table.ts';
import { utcText } from '../times.ts';

/** The relations between members. Each key consists of two ids. */

export const pair = (a: number, b: number) => (a < b ? `${a}-${b}` : `${b}-${a}`);
const from = (by: number, other: number) => `${by}-${other}`;

/** The time since which two members have been friends. */
const friendships = untilReset(new Map<string, string>());
/** Ended friendships: who has ended them, and with whom. */
const partings = untilReset(new Set<string>());
/** Blocks: who has blocked, and whom. */
const blocks = untilReset(new Set<string>());

export interface FriendRequest {
  from: number;
  to: number;
  /** UTC */
  created_date: string;
}

/** Friend requests without an answer, by the pair of members. */
const requests = untilReset(new Map<string, FriendRequest>());

export const areFriends = (a: number, b: number) => friendships.has(pair(a, b));
export const friendsSince = (a: number, b: number) => friendships.get(pair(a, b)) ?? '';
export const friendsOf = (id: number) =>
  members.rows.filter((other) => isPresent(other) && areFriends(id, other.id));

/** The friends of `owner` whom the viewer can see. */
export const friendsShownTo = (viewer: number, owner: number) =>
  friendsOf(owner).filter(({ id }) => meets(viewer, id));

export function mutualFriends(a: number, b: number): Member[] {
  return friendsOf(a).filter(({ id }) => areFriends(id, b));
}

export function befriend(a: number, b: number, date = utcText()) {
  requests.delete(pair(a, b));
  [from(a, b), from(b, a)].forEach((parting) => partings.delete(parting));
  friendships.set(pair(a, b), date);
}

export function unfriend(by: number, other: number) {
  if (friendships.delete(pair(by, other))) partings.add(from(by, other));
}

export const hasParted = (by: number, other: number) => partings.has(from(by, other));

export const requestBetween = (a: number, b: number) => requests.get(pair(a, b));
/** The open requests to a member, the newest first. */
export const requestsTo = (member: number) =>
  [...requests.values()].filter((one) => one.to === member && isHere(one.from)).reverse();

export function askToBeFriends(by: number, other: number, created_date = utcText()) {
  requests.set(pair(by, other), { from: by, to: other, created_date });
}

export const endRequest = (a: number, b: number) => requests.delete(pair(a, b));

export function block(by: number, other: number) {
  unfriend(by, other);
  endRequest(by, other);
  blocks.add(from(by, other));
}

export const unblock = (by: number, other: number) => blocks.delete(from(by, other));
export const hasBlocked = (by: number, other: number) => blocks.has(from(by, other));
/** Whether one of two members has blocked the other. */
export const areApart = (a: number, b: number) => hasBlocked(a, b) || hasBlocked(b, a);
/** Whether a member can see another one in the app: in lists, posts, comments and likes. */
export const meets = (viewer: number, other: number) => isHere(other) && !areApart(viewer, other);

/** Whether the viewer is in an audience: 1 friends of friends, 2 friends, 3 everyone, 4 only the owner. */
export function isFor(audience: number, owner: number, viewer: number): boolean {
  if (owner === viewer) return true;
  if (audience === 4 || !meets(viewer, owner)) return false;
  if (audience === 3 || areFriends(owner, viewer)) return true;
  return audience === 1 && mutualFriends(owner, viewer).length > 0;
}
