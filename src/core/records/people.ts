import { type FeedPost, feedPost } from './posts';
import { anything, id, list, number, type Of, optional, record, type Shape, text } from './shape';

/** Nobody is asked whether to block or to remove a blank. */
const nameToShow: Shape<string> = {
  read: (given) => (text.read(given)?.trim() ? text.read(given) : undefined),
  empty: 'A member',
};

/** A member as lists of people show them. */
export const friendSummary = record({
  user_id: id,
  full_name: nameToShow,
  profile_image: text,
  /** Friends in common, among the friends of somebody. */
  friends: number,
  /** Friends in common, among those who are no friends yet. */
  mutual_friends: number,
  /** The day on which the friendship began. */
  date: text,
  /** UTC; when a request came. */
  created_date: text,
  /** 1: may be asked to be friends. */
  privacy: number,
});
export interface FriendSummary extends Of<typeof friendSummary> {}

/** Who asks the member to be friends, and who could be asked. */
export const friendRequests = record({
  friend_request: list<FriendSummary>(friendSummary),
  suggesion: list<FriendSummary>(friendSummary),
  /** Of the suggestions. */
  last_page: optional(number),
});
export interface FriendRequests extends Of<typeof friendRequests> {}

export const userProfile = record({
  id,
  full_name: text,
  email: text,
  phone: text,
  profile_image: text,
  background_image: text,
  address: text,
  joined_date: text,
  gender: number,
  dob: text,
  faith: text,
  bio: text,
  work: text,
  relationship: number,
  looking_for: number,
  relationship_visibility: number,
});
export interface UserProfile extends Of<typeof userProfile> {}

export const userProfileData = record({
  profile: userProfile as Shape<UserProfile>,
  post: list<FeedPost>(feedPost),
  friendlist: list<FriendSummary>(friendSummary),
  totalfriends: number,
  total_posts: number,
  referral_code: text,
  /** Work, education, places and languages, each a list of its own. */
  profile_emits: anything,
  friend_status: number,
});
export interface UserProfileData extends Of<typeof userProfileData> {}

/** Another member's posts. */
export const memberPosts = record({ post: list<FeedPost>(feedPost), totalpost: number });
export interface MemberPosts extends Of<typeof memberPosts> {}

/** The whole reply that brought the member's own profile. */
export const ownProfile = record({
  status: number,
  data: userProfileData as Shape<UserProfileData>,
});
export interface OwnProfile extends Of<typeof ownProfile> {}
