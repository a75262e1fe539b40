/** A number as the server sends it: some paths write it as text. */
export type Count = number | string;

export interface PostFile {
  id: Count;
  /** The file's ending: "mp3" is audio; "mp4", "avi" and "mkv" are videos; anything else a picture. */
  file_type: string;
  image: string;
  thumbnail: string;
}

export interface FeedPost {
  id: Count;
  user_id: Count;
  full_name: string;
  profile_image: string;
  /** UTC */
  created_date: string;
  type: Count;
  subject?: string;
  description: string;
  video_url?: string;
  share_with?: Count;
  files?: PostFile[] | null;
  like: Count;
  you_like: Count;
  comment: Count;
  share: Count;
  saved: Count;
  comment_list?: PostComment[];
  ref_id?: Count;
  /** On the first post of a page: the number of the list's last page. */
  last_page?: number;
}

/** A comment on a post, or a reply to one. */
export interface PostComment {
  id: Count;
  user_id: Count;
  full_name: string;
  profile_image: string;
  comment: string;
  /** UTC */
  created_date: string;
  like_on_comment: Count;
  you_like_on_comment: Count;
  /** A reply has none. */
  reply?: PostComment[];
}

/** A comment of the member's, or a reply, that isn't known to have arrived. */
export interface UnsentComment {
  /** Its name on the way to the server, the same at every try. */
  number: number;
  post_id: Count;
  /** The comment that it answers. */
  comment_id?: Count;
  comment: string;
  created_date: string;
  /** False while it is on its way. */
  failed: boolean;
  /** How many comments of the member's said the same there when it was written. */
  alike: number;
}

export interface FriendSummary {
  user_id: Count;
  full_name: string;
  profile_image: string;
  friends?: Count;
  mutual_friends?: Count;
}

export interface UserProfile {
  id: Count;
  full_name: string;
  email?: string;
  phone?: string;
  profile_image: string;
  background_image?: string;
  address?: string;
  joined_date?: string;
  gender?: Count;
  dob?: string;
  faith?: string;
  bio?: string;
  work?: string;
  relationship?: Count;
  looking_for?: Count;
  relationship_visibility?: Count;
}

export interface UserProfileData {
  profile: UserProfile;
  post?: FeedPost[];
  friendlist?: FriendSummary[];
  totalfriends?: Count;
  total_posts?: Count;
  referral_code?: string;
  profile_emits?: unknown[];
  friend_status?: Count;
}

/** Another member's posts. */
export interface MemberPosts {
  post: FeedPost[];
  totalpost: Count;
}

export interface CountryRow {
  country_code: string;
  country_name: string;
  country_image: string;
  std_code: string;
  mobile_digit: Count;
}

export interface NotificationEntry {
  id: Count;
  type: Count;
  /** The id of what the notification is about. */
  other: string;
  subject: string;
  message: string;
  image: string;
  create_date: string;
  /** 0 while unread. */
  view_user_id: Count;
}

export interface ReferredUser {
  full_name: string;
  email: string;
  profile_image: string;
  /** When they registered, in the server's own time. */
  created_date: string;
}

/** Who registered with the member's code, and the dollars earned by it. */
export interface ReferralList {
  referral_user_list?: ReferredUser[];
  remain_amount?: Count;
}
