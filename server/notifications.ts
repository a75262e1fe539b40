import dayjs, { type Dayjs } from 'dayjs';

import { type Area, done, forAnybody, forMember, paged, refused } from './frame.ts';
import { friendsOf, meets } from './friends/relations.ts';
import { type Member, sampleNamed } from './members.ts';
import { type Privacy, privacyOf } from './profiles/privacy.ts';
import { Table } from './table.ts';
import { localText } from './times.ts';

export interface News {
  from: Member;
  /** A number that decides which screen it opens, see src/navigation/notificationRoutes.ts. */
  type: string;
  subject: string;
  message: string;
  /** The id of what the notification is about, such as a post. */
  other: number | string;
  /** By default the picture of `from`. */
  image?: string;
}

interface Notification {
  id: number;
  owner: number;
  /** The id of the member who caused the notification. */
  from: number;
  type: string;
  subject: string;
  message: string;
  other: string;
  image: string;
  /** In local time, unlike the times of posts. */
  create_date: string;
  view_user_id: 0 | 1;
}

const PAGE = 15;
const GONE = 'This notification is no longer there.';

const notifications = new Table<Notification>();

const notificationsOf = (member: Member) =>
  notifications.newestFirst.filter(
    ({ owner, from }) => owner === member.id && meets(member.id, from),
  );

/** The privacy setting that turns off the notifications of each type. For all other types it is `other`. */
const alerts: Record<string, keyof Privacy> = {
  '2': 'friend_request_alert',
  '3': 'friend_request_alert',
  '5': 'comment_alert',
  '6': 'events',
  '7': 'events',
  '8': 'login_alert',
  '10': 'events',
  '11': 'events',
};

const entryOf = (owner: number, { from, other, ...news }: News) => ({
  image: from.profile_image,
  ...news,
  owner,
  from: from.id,
  other: String(other),
});

const wants = (owner: number, { type }: Pick<News, 'type'>) =>
  privacyOf(owner)[alerts[type] ?? 'other'] === 1;

/**
 * Notifies a member of what somebody else has done. An equal notification that is still unread is replaced.
 */
export function notify(owner: number, news: News) {
  if (owner === news.from.id || !wants(owner, news)) return;
  const entry = entryOf(owner, news);
  const unread = notifications.rows.find(
    (known) =>
      known.view_user_id === 0 &&
      known.owner === owner &&
      known.other === entry.other &&
      known.message === entry.message,
  );
  if (unread) notifications.remove(unread);
  // It keeps its id, so that it can still be opened from a list that the app has loaded before.
  notifications.add({ ...entry, id: unread?.id, create_date: localText(), view_user_id: 0 });
}

/** Notifies members of something that they have done themselves, such as an order. */
export function confirm(member: Member, news: Omit<News, 'from'>) {
  if (!wants(member.id, news)) return;
  const entry = entryOf(member.id, { ...news, from: member });
  notifications.add({ ...entry, create_date: localText(), view_user_id: 0 });
}

export function notifyOfLogin(member: Member, device: string | undefined) {
  const message = `Somebody has signed in to your account on ${device || 'another device'}.`;
  confirm(member, { type: '8', subject: 'Login', message, other: 0 });
}

const tellOfTheWeek: NonNullable<Area['news']> = (member, round) =>
  round > 0
    ? []
    : [
        {
          from: friendsOf(member.id)[0],
          type: '8',
          subject: 'A new week',
          message: 'Take a quiet minute before it gets loud.',
          other: 1,
        },
      ];

/** The time of a sample notification: eight are from today, eight from yesterday, then one from each day. */
function sampleTime(index: number): Dayjs {
  const now = dayjs();
  const today = now.startOf('day');
  if (index < 8) return today.add(now.diff(today) * (1 - (index + 1) / 9), 'ms');
  return today.subtract(Math.max(1, index - 14), 'day').add(20 - (index % 8), 'hour');
}

/** Creates the notifications of the sample members, taking one from each area in turn. */
export function seedNotifications(areas: Area[]) {
  const tellers = [...areas.flatMap(({ news }) => news ?? []), tellOfTheWeek];
  const add = (member: Member, count: number, idAt: (index: number) => number) => {
    const news: News[] = [];
    for (let round = 0; news.length < count; round++) {
      news.push(...tellers.flatMap((tell) => tell(member, round)));
    }
    for (let index = count - 1; index >= 0; index--) {
      notifications.add({
        id: idAt(index),
        ...entryOf(member.id, news[index]),
        create_date: localText(sampleTime(index)),
        view_user_id: index < 6 || index % 7 === 0 ? 0 : 1,
      });
    }
  };
  // The ids are mixed, to reveal code that confuses an id with a position in the list.
  add(sampleNamed('anna'), 45, (index) => 1 + ((13 + index * 17) % 45));
  add(sampleNamed('daniel'), 18, (index) => 63 - index);
}

/** Finds the notifications with the given ids. Returns only those that belong to the member. */
const named = (member: Member, ids = '') =>
  notificationsOf(member).filter(({ id }) => ids.split(',').map(Number).includes(id));

const remove = forMember(({ member, fields }) => {
  const ids = (fields.notification_id ?? '').split(',');
  // Ids that aren't found are ignored: the request may be repeated after a lost answer.
  const found = ids.flatMap((id) => notifications.get(id) ?? []);
  if (found.some(({ owner }) => owner !== member.id)) return refused(GONE);
  found.forEach(notifications.remove);
  return done();
});

export const notificationCentre: Area = {
  paths: {
    'api/EventNotification': forMember(({ member, fields }) => {
      const { items, ...pages } = paged(notificationsOf(member), fields.page, PAGE);
      return done(
        items.map(({ owner: _owner, from: _from, ...shown }) => shown),
        pages,
      );
    }),

    'api/EventNotificationCount': forAnybody(({ viewer }) => {
      const all = viewer ? notificationsOf(viewer) : [];
      return done(all.filter(({ view_user_id }) => view_user_id === 0).length);
    }),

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
