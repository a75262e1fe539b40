import { number, type Of, record } from './shape';

/** The member's settings. The value 0 means that the member hasn't chosen. */
const privacy = record({
  // 1: on, 2: off
  login_alert: number,
  comment_alert: number,
  reminder_alert: number,
  friend_request_alert: number,
  birthday_alert: number,
  video: number,
  events: number,
  article: number,
  other: number,
  profile_lock: number,
  active_status: number,
  // Who may see it. 1: friends of friends, 2: friends, 3: everybody, 4: only the member, 5: nobody
  my_posts: number,
  profile: number,
  friend_list: number,
  friend_request: number,
  email_visible: number,
  phone_visible: number,
  birthday_visible: number,
  location_visible: number,
  relationship_visible: number,
  bio_visible: number,
  faith_visible: number,
});
export interface Privacy extends Of<typeof privacy> {}

export const privacyRecord = record({ privacy });
export interface PrivacyRecord extends Of<typeof privacyRecord> {}
