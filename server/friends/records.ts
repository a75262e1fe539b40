import { paged } from '../frame.ts';
import { type Member, memberById, members } from '../members.ts';
import { allows, shows } from '../profiles/privacy.ts';
import { searchFor } from '../text.ts';
import {
  areFriends,
  friendsSince,
  meets,
  mutualFriends,
  requestBetween,
  requestsTo,
} from './relations.ts';

/** The record of a member in lists of people. */
export function summaryOf(member: Member, viewer: Member) {
  const mutual = mutualFriends(member.id, viewer.id).length;
  return {
    user_id: member.id,
    full_name: member.full_name,
    profile_image: member.profile_image,
    friends: mutual,
    mutual_friends: mutual,
  };
}

export const friendRecord = (friend: Member, of: Member, viewer: Member) => ({
  ...summaryOf(friend, viewer),
  bio: shows('bio_visible', friend.id, viewer.id) ? friend.bio : '',
  date: friendsSince(friend.id, of.id).slice(0, 10),
});

export function namesFit(search?: string) {
  const fits = searchFor(search);
  return ({ full_name }: Member) => fits(full_name);
}

const mayAsk = (member: Member, other: Member) =>
  !areFriends(member.id, other.id) &&
  !requestBetween(member.id, other.id) &&
  allows('friend_request', { owner: other.id, viewer: member.id });

/** Returns a function that tells whether the member can see another one. */
export const mayMeet = (member: Member) => (other: Member) =>
  other !== member && meets(member.id, other.id);

/** The open requests to a member, with suggestions for new friends or the results of a search. */
export function requestData(member: Member, search = '', page?: string) {
  const found = members.rows
    .filter(mayMeet(member))
    .filter(search.trim() ? namesFit(search) : (other) => mayAsk(member, other));
  const { items, last_page } = paged(found, page, 10);
  return {
    friend_request: requestsTo(member.id).map(({ from, created_date }) => ({
      ...summaryOf(memberById(from)!, member),
      created_date,
    })),
    suggesion: items.map((other) => ({
      ...summaryOf(other, member),
      privacy: mayAsk(member, other) ? 1 : 0,
    })),
    last_page,
  };
}
