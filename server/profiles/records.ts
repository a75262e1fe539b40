import { postsOf } from '../feed/posts.ts';
import { postPage } from '../feed/records.ts';
import { done, type Reply } from '../frame.ts';
import { friendRecord } from '../friends/records.ts';
import {
  areFriends,
  friendsShownTo,
  hasBlocked,
  mutualFriends,
  requestBetween,
} from '../friends/relations.ts';
import type { Member } from '../members.ts';
import { aboutOf } from './about.ts';
import { languagesFor } from './languages.ts';
import { isOpenTo, privacyOf, shows } from './privacy.ts';

/** How many friends a profile shows. */
const STRIP = 6;

/** The state of a friend request: "1" friends, "you_0" sent by the viewer, "0" sent by the member. */
function requestState(member: number, viewer: number) {
  const request = requestBetween(member, viewer);
  if (!request) return areFriends(member, viewer) ? '1' : '';
  return request.from === viewer ? 'you_0' : '0';
}

/** Empty values for the fields that the viewer must not see. */
function hiddenFrom(viewer: number, member: number): Partial<Member> {
  const hides = (part: Parameters<typeof shows>[0]) => !shows(part, member, viewer);
  return {
    ...(!isOpenTo(member, viewer) && { work: '' }),
    ...(hides('email_visible') && { email: '' }),
    ...(hides('phone_visible') && { phone: '', country_code: '' }),
    ...(hides('birthday_visible') && { dob: '' }),
    ...(hides('location_visible') && { address: '' }),
    ...(hides('relationship_visible') && { relationship: 0 }),
    ...(hides('bio_visible') && { bio: '' }),
    ...(hides('faith_visible') && { faith: '' }),
  };
}

/** A member's profile as the viewer may see it. */
export function profileOf(member: Member, viewer: Member) {
  const {
    password: _password,
    signsInBy: _by,
    step: _step,
    referredBy: _referrer,
    referral_code,
    ...profile
  } = member;
  const isOwn = member === viewer;
  const isOpen = isOpenTo(member.id, viewer.id);
  const hasFriendList = shows('friend_list', member.id, viewer.id);
  const friends = hasFriendList ? friendsShownTo(viewer.id, member.id) : [];
  const { birthday_visible, relationship_visible } = privacyOf(member.id);
  return {
    profile: { ...profile, ...hiddenFrom(viewer.id, member.id) },
    friendlist: friends.slice(0, STRIP).map((friend) => friendRecord(friend, member, viewer)),
    totalfriends: friends.length,
    mutual: hasFriendList ? mutualFriends(member.id, viewer.id).length : 0,
    referral_code: isOwn ? referral_code : '',
    profile_emits: { ...aboutOf(member.id, viewer.id), language: languagesFor(viewer, member) },
    friend_status: areFriends(member.id, viewer.id) ? 1 : 0,
    friendstatus: requestState(member.id, viewer.id),
    blockstatus: hasBlocked(viewer.id, member.id) ? '1' : '0',
    main_profile_lock: isOpen ? 1 : 0,
    post_visible: isOpen ? 1 : 0,
    friend_list: hasFriendList ? 1 : 0,
    // The member sees the chosen audience, and others whether they may see it.
    birthday_visible: isOwn
      ? birthday_visible
      : Number(shows('birthday_visible', member.id, viewer.id)),
    relationship_visible: isOwn
      ? relationship_visible
      : Number(shows('relationship_visible', member.id, viewer.id)),
  };
}

/** A profile with one page of the member's posts. */
export function withPosts(member: Member, viewer: Member, page?: string) {
  const posts = postsOf(member.id, viewer);
  const { data: post, page_no } = postPage(posts, viewer, page);
  return { page_no, record: { ...profileOf(member, viewer), post, total_posts: posts.length } };
}

/** The answer to each change of a member's own profile. It contains the whole profile. */
export const saved = (member: Member): Reply => done(withPosts(member, member).record);
