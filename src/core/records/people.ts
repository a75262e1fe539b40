import { type FeedPost, feedPost } from './posts';
import { id, list, number, type Of, optional, record, type Shape, text } from './shape';

/** What somebody is called whose name isn't known. */
export const UNNAMED = 'A member';

/** Nobody is asked whether to block or to remove a blank. */
const nameToShow: Shape<string> = {
  read: (given) => (text.read(given)?.trim() ? text.read(given) : undefined),
  empty: UNNAMED,
};

const person = { user_id: id, full_name: nameToShow, profile_image: text };

/** A member as lists of people show them. */
export const friendSummary = record({
  ...person,
  /** Only friends have one here. */
  bio: text,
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

/** A friend of a host, and how they stand to one event. */
export const eventGuest = record({
  ...person,
  /** Friends whom both know. */
  mutual: number,
  /** 1: an invitation is out. */
  sent: number,
  /** 0 no answer yet, 1 comes, 2 doesn't. */
  invite_status: number,
  /** Why a guest doesn't come. */
  reason: text,
});
export interface EventGuest extends Of<typeof eventGuest> {}

/** Who asks the member to be friends, and who could be asked. */
export const friendRequests = record({
  friend_request: list<FriendSummary>(friendSummary),
  suggesion: list<FriendSummary>(friendSummary),
  /** Of the suggestions. */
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

/** For whom one item of a profile is, as the audiences of `Privacy`; 0 where nothing was chosen. */
const audience = optional<number | ''>({
  read: (given) => (given === '' ? '' : number.read(given)),
});

const workEntry = record({
  id,
  /** The office. */
  collage_office: text,
  degree_designation: text,
  start_date: text,
  end_date: text,
  /** 1: the present work. */
  now: number,
  city: text,
  country: text,
  work_visible: audience,
});
export interface WorkEntry extends Of<typeof workEntry> {}

const educationEntry = record({
  id,
  /** 1 a school, 2 a college or university. */
  school_college: number,
  /** The degree, or the class of a school. */
  degree_designation: text,
  collage_office: text,
  /** 1: the studies are finished, from `start_date` to `year`; else they go on since `year`. */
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

/** The audience of the first language is that of all. */
const languageEntry = record({ language: text, language_visible: audience });
interface LanguageEntry extends Of<typeof languageEntry> {}

/** What a profile has several of. */
const profileEmits = record({
  work: list<WorkEntry>(workEntry),
  education: list<EducationEntry>(educationEntry),
  lives: list<PlaceEntry>(placeEntry),
  language: list<LanguageEntry>(languageEntry),
});
interface ProfileEmits extends Of<typeof profileEmits> {}

/**
 * A member as somebody may see them. In the own profile `birthday_visible`, `relationship_visible` and
 * those of the entries are audiences; in another's they are 1 where the viewer may see it, else 0.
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
  // How another member and the viewer stand to each other:
  /** 1: they are friends. */
  friend_status: number,
  /** "you_0" where the viewer has asked to be friends, "0" where the other has. */
  friendstatus: text,
  /** "1": the viewer has blocked the other. */
  blockstatus: text,
  mutual: number,
  // What the viewer may see of another:
  /** 1 open, 0 locked. */
  main_profile_lock: number,
  post_visible: number,
  friend_list: number,
  profile_link: text,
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
