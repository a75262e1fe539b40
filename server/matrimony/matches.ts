import { paged } from '../frame.ts';
import { meets } from '../friends/relations.ts';
import type { Member } from '../members.ts';
import { DAY, now } from '../times.ts';
import { fits, preferenceOf } from './preferences.ts';
import { isApproved, matchEntry, type Profile, profiles } from './profiles.ts';

const DAILY_MATCHES = 5;

/** The profiles that a member can see, the newest first. */
export function othersFor(member: Member): Profile[] {
  const own = profiles.get(member.id);
  const gender = Number(own?.gender ?? member.gender);
  return profiles.rows
    .filter((other) => Number(other.gender) !== gender && isApproved(other))
    .filter(({ id }) => id !== member.id && meets(member.id, id))
    .sort((a, b) => b.created - a.created);
}

/** The profiles that fit the member's preferences. */
function fittingFor(member: Member): Profile[] {
  const own = profiles.get(member.id);
  if (!own) return [];
  const preference = preferenceOf(own);
  return othersFor(member).filter((other) => fits(preference, other));
}

/** A selection that changes every day. */
function ofToday(all: Profile[]): Profile[] {
  const first = (Math.floor(now() / DAY) * DAILY_MATCHES) % Math.max(1, all.length);
  return [...all.slice(first), ...all.slice(0, first)].slice(0, DAILY_MATCHES);
}

/** The profiles from the member's state, with those from the same city first. */
function nearOf(member: Member): Profile[] {
  const own = profiles.get(member.id);
  if (!own) return [];
  const near = othersFor(member).filter(
    ({ state_id, country_id }) => state_id === own.state_id && country_id === own.country_id,
  );
  const isNext = ({ city_id }: Profile) => city_id === own.city_id;
  return [...near.filter(isNext), ...near.filter((other) => !isNext(other))];
}

const lists = {
  new: othersFor,
  /** The profiles with many details. */
  featured: (member: Member) =>
    othersFor(member).filter(
      ({ family, hobbies, pictures }) => family && hobbies.length > 2 && pictures.length > 1,
    ),
  mine: fittingFor,
  daily: (member: Member) => ofToday(fittingFor(member)),
  near: nearOf,
};

/** A page of a list, with the number of its pages. */
export function matches(list: keyof typeof lists, member: Member, page?: string) {
  const { items, last_page } = paged(lists[list](member), page);
  return { data: items.map((other) => matchEntry(other, member.id)), total_page: last_page };
}
