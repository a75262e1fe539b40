import { id, number, type Of, record, text } from './shape';

export const notificationEntry = record({
  id,
  /** A number that decides which screen the notification opens, see `notificationRoutes.ts`. */
  type: text,
  /** The id of what the notification is about, such as a post. */
  other: text,
  subject: text,
  message: text,
  image: text,
  create_date: text,
  /** 0 while unread. */
  view_user_id: number,
});
export interface NotificationEntry extends Of<typeof notificationEntry> {}
