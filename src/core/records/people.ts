import { type FeedPost, feedPost } from './posts';
import { id, list, number, type Of, optional, record, type Shape, text } from './shape';

/** Shown instead of an unknown name. */
export const UNNAMED = 'A member';

/** Replaces an empty name, which would leave gaps in texts such as "Do you want to block …?". */
const nameToShow: Shape<string> = {
  read: (given) => (text.read(given)?.trim() ? text.read(given) : undefined),
  empty: UNNAMED,
};

const person = { user_id: id, full_name: nameToShow, profile_image: text };

/** A member in a list of people. */
export const friendSummary = record({
  ...person,
  /** Only sent for friends. */
  bio: text,
  /** The number of friends in common, in a list of friends. */
  friends: number,
  /** The number of friends in common, in requests and suggestions. */
  mutual_friends: number,
  /** The day on which the friendship began. */
  date: text,
  /** When a friend request came, in UTC. */
  created_date: text,
  /** 1 if the member accepts friend requests. */
  privacy: number,
});
export interface FriendSummary extends Of<typeof friendSummary> {}

/** A friend of an event's host, with the state of their invitation. */
export const eventGuest = record({
  ...person,
  /** The number of friends in common. */
  mutual: number,
  /** 1 if an invitation was sent. */
  sent: number,
  /** The answer: 0 none yet, 1 accepted, 2 declined. */
  invite_status: number,
  /** Why the guest has declined. */
  reason: text,
});
export interface EventGuest extends Of<typeof eventGuest> {}

/** Friend requests to the member, and people whom the server suggests as friends. */
export const friendRequests = record({
  friend_request: list<FriendSummary>(friendSummary),
  suggesion: list<FriendSummary>(friendSummary),
  /** The number of pages of suggestions. */
  last_page: optional(number),
});
export interface FriendRequests extends Of<typeof friendRequests> {}

const userProfile = record({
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

/** Who may see an entry of a profile, as a code of `audiences`; 0 if the member hasn't chosen. */
const audience = optional<number | ''>({
  read: (given) => (given === '' ? '' : number.read(given)),
});

const workEntry = record({
  id,
  /** The name of the company or office. */
  collage_office: text,
  degree_designation: text,
  start_date: text,
  end_date: text,
  /** 1 if the member works there now. */
  now: number,
  city: text,
  country: text,
  work_visible: audience,
});
export interface WorkEntry extends Of<typeof workEntry> {}

const educationEntry = record({
  id,
  /** 1: school, 2: college or university. */
  school_college: number,
  /** The degree, or the class of a school. */
  degree_designation: text,
  collage_office: text,
  /** 1: finished, from `start_date` to `year`. Otherwise the studies go on and began in `year`. */
  graduated: number,
  start_date: text,
  year: text,
  city: text,
  country: text,
  education_visible: audience,
});
export interface EducationEntry extends Of<typeof educationEntry> {}

const placeEntry = record({
  id,
  city: text,
  state: text,
  country: text,
  lived_visible: audience,
});
export interface PlaceEntry extends Of<typeof placeEntry> {}

/** The audience of the first language counts for all languages. */
const languageEntry = record({ language: text, language_visible: audience });
interface LanguageEntry extends Of<typeof languageEntry> {}

/** The parts of a profile that can have several entries. */
const profileEmits = record({
  work: list<WorkEntry>(workEntry),
  education: list<EducationEntry>(educationEntry),
  lives: list<PlaceEntry>(placeEntry),
  language: list<LanguageEntry>(languageEntry),
});
interface ProfileEmits extends Of<typeof profileEmits> {}

/**
 * A profile with what the viewer may see of it. In the member's own profile, the fields ending with
 * `_visible` are codes of `audiences`. In another profile they are 1 if the viewer may see the entry,
 * otherwise 0.
 */
export const userProfileData = record({
  profile: userProfile as Shape<UserProfile>,
  post: list<FeedPost>(feedPost),
  friendlist: list<FriendSummary>(friendSummary),
  totalfriends: number,
  total_posts: number,
  referral_code: text,
  profile_emits: {
    read: profileEmits.read,
    empty: { work: [], education: [], lives: [], language: [] },
  } as Shape<ProfileEmits>,
  birthday_visible: audience,
  relationship_visible: audience,
  // In another member's profile, the relation to the viewer:
  /** 1 if they are friends. */
  friend_status: number,
  /** "you_0" if the viewer has sent a friend request, "0" if the other member has. */
  friendstatus: text,
  /** "1" if the viewer has blocked the other member. */
  blockstatus: text,
  mutual: number,
  // In another member's profile, what the viewer may see:
  /** 1: the profile is open, 0: it is locked. */
  main_profile_lock: number,
  post_visible: number,
  friend_list: number,
  profile_link: text,
});
export interface UserProfileData extends Of<typeof userProfileData> {}

export const memberPosts = record({ post: list<FeedPost>(feedPost), totalpost: number });
export interface MemberPosts extends Of<typeof memberPosts> {}

/** The server's reply that contains the member's own profile. */
export const ownProfile = record({
  status: number,
  data: userProfileData as Shape<UserProfileData>,
});
export interface OwnProfile extends Of<typeof ownProfile> {}
