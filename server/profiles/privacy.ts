import { areFriends, isFor } from '../friends/relations.ts';
import { untilReset } from '../table.ts';

/** The settings that are switches: 1 is on, 2 is off. */
const switches = {
  login_alert: 2,
  comment_alert: 1,
  reminder_alert: 1,
  friend_request_alert: 1,
  birthday_alert: 1,
  video: 1,
  events: 1,
  article: 1,
  other: 1,
  profile_lock: 2,
  active_status: 1,
};

/** The settings for audiences. For the codes, see `isFor`. */
const audiences = {
  my_posts: 3,
  profile: 3,
  friend_list: 3,
  friend_request: 3,
  email_visible: 4,
  phone_visible: 4,
  birthday_visible: 2,
  location_visible: 3,
  relationship_visible: 3,
  bio_visible: 3,
  faith_visible: 3,
  language_visible: 3,
};

const defaults = { ...switches, ...audiences };
export type Privacy = typeof defaults;

const changed = untilReset(new Map<number, Partial<Privacy>>());

export const privacyOf = (member: number): Privacy => ({ ...defaults, ...changed.get(member) });

/** Changes some settings. Returns false if one has an unknown name or a wrong value. */
export function setPrivacy(member: number, settings: Record<string, unknown>): boolean {
  const entries = Object.entries(settings).map(([name, value]) => [name, Number(value)] as const);
  const isKnown = ([name, value]: readonly [string, number]) =>
    (Object.hasOwn(switches, name) && [1, 2].includes(value)) ||
    (Object.hasOwn(audiences, name) && [1, 2, 3, 4].includes(value));
  if (entries.length === 0 || !entries.every(isKnown)) return false;
  changed.set(member, { ...changed.get(member), ...Object.fromEntries(entries) });
  return true;
}

/** Whether a setting of `owner` allows something to `viewer`. */
export const allows = (
  setting: keyof typeof audiences,
  { owner, viewer }: { owner: number; viewer: number },
) => isFor(privacyOf(owner)[setting], owner, viewer);

/** Whether the viewer may see the whole profile of a member, with the posts. Only friends see a locked one. */
export function isOpenTo(owner: number, viewer: number): boolean {
  const isLocked = privacyOf(owner).profile_lock === 1;
  if (isLocked && owner !== viewer && !areFriends(owner, viewer)) return false;
  return allows('profile', { owner, viewer });
}

/** Whether the viewer may see a part of a member's profile. */
export const shows = (part: keyof typeof audiences, owner: number, viewer: number) =>
  isOpenTo(owner, viewer) && allows(part, { owner, viewer });

/** Whether others can see that a member is online. */
export const showsActivity = (member: number) => privacyOf(member).active_status === 1;
