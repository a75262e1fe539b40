import dayjs, { type Dayjs } from 'dayjs';

import { feedOf, type Post, postsOf } from './feed/posts.ts';
import { type Area, done, forMember, paged, refused } from './frame.ts';
import { areFriends, friendRequests, type Member, memberByEmail, memberById } from './members.ts';

interface News {
  /** "1" to "17": what it is about, and so which screen it opens. */
  type: string;
  subject: string;
  message: string;
  /** The id of what it is about. */
  other: string;
}

interface Notification extends News {
  id: number;
  owner: number;
  image: string;
  /** In local time, unlike the times of posts. */
  create_date: string;
  view_user_id: 0 | 1;
}

const PAGE = 15;
const GONE = 'This notification is no longer there.';

/** Newest first. */
let notifications: Notification[] = [];

const notificationsOf = (member: Member) =>
  notifications.filter(({ owner }) => owner === member.id);

const localText = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');

/** Tells a member what somebody else did. The same news, such as a like given twice, comes once. */
export function notify(owner: number, from: Member, news: News) {
  const isSame = (known: Notification) =>
    known.owner === owner && known.other === news.other && known.message === news.message;
  if (owner === from.id || !memberById(owner) || notifications.some(isSame)) return;
  notifications.unshift({
    id: 1 + Math.max(0, ...notifications.map(({ id }) => id)),
    owner,
    ...news,
    image: from.profile_image,
    create_date: localText(dayjs()),
    view_user_id: 0,
  });
}

/** One of every type. What is about posts and people is about those that there are. */
function sampleNews(member: Member, own: Post, index: number): [from: Member, news: News][] {
  const shared = feedOf(member).filter(({ author }) => areFriends(author, member.id))[index];
  const comment = own.comments.find(({ author }) => author !== member.id)!;
  const commenter = memberById(comment.author)!;
  const sharer = memberById(shared.author)!;
  const friend = memberById([...own.likes].find((id) => id !== member.id)!)!;
  const request = friendRequests.filter(({ to }) => to === member.id)[index];
  const asking = memberById(request?.from ?? 0) ?? friend;
  const name = friend.full_name;

  const news = (from: Member, type: string, subject: string, message: string, other: unknown = 1) =>
    [from, { type, subject, message, other: String(other) }] as [Member, News];
  return [
    news(commenter, '5', 'New comment', `${commenter.full_name}: ${comment.text}`, own.id),
    news(friend, '4', 'New reaction', `${name} likes your post.`, own.id),
    news(sharer, '9', 'New post', `${sharer.full_name} has shared something new.`, shared.id),
    news(friend, '1', 'New message', `${name} has written to you.`),
    news(friend, '7', 'Event near you', 'Songs by candlelight on Friday. There are seats left.'),
    news(asking, '2', 'Friend request', `${asking.full_name} would like to be your friend.`),
    news(friend, '3', 'New friend', `${name} and you are friends now.`),
    news(friend, '6', 'Book Event', 'Your seats are booked and your ticket is ready.'),
    news(friend, '10', 'Invitation', `${name} invites you to an event.`),
    news(friend, '8', 'A new week', 'Take a quiet minute before it gets loud.'),
    news(friend, '12', 'Bible quiz', 'The results are here. See how you did.'),
    news(friend, '11', 'Your event', `${name} has accepted your invitation.`),
    news(friend, '13', 'Your order', 'Your parcel has left our shop.'),
    news(friend, '14', 'Matrimony', `${name} would like to get to know you.`),
    news(friend, '15', 'Matrimony', `${name} has looked at your profile.`),
    news(friend, '16', 'Matrimony', 'There are new profiles that may suit you.'),
    news(friend, '17', 'Helping together', 'The well that you gave for has water. Thank you!'),
  ];
}

/** Eight of today, eight of yesterday, then one a day. */
function sampleTime(index: number): Dayjs {
  const now = dayjs();
  const today = now.startOf('day');
  if (index < 8) return today.add(now.diff(today) * (1 - (index + 1) / 9), 'ms');
  return today.subtract(Math.max(1, index - 14), 'day').add(20 - (index % 8), 'hour');
}

function addSamples(member: Member, count: number, idAt: (index: number) => number) {
  const news = postsOf(member.id, member)
    .filter(({ comments, likes }) => comments.length > 0 && likes.size > 0)
    .flatMap((own, index) => sampleNews(member, own, index));
  news.slice(0, count).forEach(([from, entry], index) => {
    notifications.push({
      id: idAt(index),
      owner: member.id,
      ...entry,
      image: from.profile_image,
      create_date: localText(sampleTime(index)),
      view_user_id: index < 6 || index % 7 === 0 ? 0 : 1,
    });
  });
}

/** The notifications that a request names and that are the member's own. */
const named = (member: Member, ids = '') =>
  notificationsOf(member).filter(({ id }) => ids.split(',').map(Number).includes(id));

const remove = forMember(({ member, fields }) => {
  const removed = named(member, fields.notification_id);
  if (removed.length === 0) return refused(GONE);
  notifications = notifications.filter((notification) => !removed.includes(notification));
  return done();
});

export const notificationCentre: Area = {
  seed: () => {
    notifications = [];
    // Ids out of order, so that whoever takes an id for a place in the list is found out.
    addSamples(memberByEmail('anna@vellora.test')!, 45, (index) => 1 + ((13 + index * 17) % 45));
    addSamples(memberByEmail('daniel@vellora.test')!, 5, (index) => 50 - index);
  },

  paths: {
    'api/EventNotification': forMember(({ member, fields }) => {
      const { items, ...pages } = paged(notificationsOf(member), fields.page, PAGE);
      return done(
        items.map(({ owner: _owner, ...shown }) => shown),
        pages,
      );
    }),

    'api/EventNotificationCount': forMember(({ member }) =>
      done(notificationsOf(member).filter(({ view_user_id }) => view_user_id === 0).length),
    ),

    /** `type` "2" marks all of them as read. */
    'api/updateNotification': forMember(({ member, fields }) => {
      const isAll = fields.type === '2';
      const read = isAll ? notificationsOf(member) : named(member, fields.notification_id);
      if (read.length === 0 && !isAll) return refused(GONE);
      read.forEach((notification) => (notification.view_user_id = 1));
      return done();
    }),

    'api/deleteNotification': remove,
    'api/deleteMultipleNotification': remove,
  },
};
