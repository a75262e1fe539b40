import dayjs, { type Dayjs } from 'dayjs';

import { type Area, done, forAnybody, forMember, paged, refused } from './frame.ts';
import { friendsOf, meets } from './friends/relations.ts';
import { type Member, sampleNamed } from './members.ts';
import { type Privacy, privacyOf } from './profiles/privacy.ts';
import { Table } from './table.ts';
import { localText } from './times.ts';

export interface News {
  from: Member;
  /** "1" to "17": what it is about, and so which screen it opens. */
  type: string;
  subject: string;
  message: string;
  /** The id of what it is about. */
  other: number | string;
  /** That of who did it unless told otherwise. */
  image?: string;
}

interface Notification {
  id: number;
  owner: number;
  /** Who did it. */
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

/** The setting by which a member turns notifications of a type off. */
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

/** Tells a member what somebody else did. The same once more takes the place of what wasn't read yet. */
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
  // With its old id it can still be opened where an older list shows it.
  notifications.add({ ...entry, id: unread?.id, create_date: localText(), view_user_id: 0 });
}

/** Tells members what was done in their own name. */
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

/** Eight of today, eight of yesterday, then one a day. */
function sampleTime(index: number): Dayjs {
  const now = dayjs();
  const today = now.startOf('day');
  if (index < 8) return today.add(now.diff(today) * (1 - (index + 1) / 9), 'ms');
  return today.subtract(Math.max(1, index - 14), 'day').add(20 - (index % 8), 'hour');
}

/** Gives the sample members what the areas have to tell, in turns. */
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
  // Ids out of order, so that whoever takes an id for a place in the list is found out.
  add(sampleNamed('anna'), 45, (index) => 1 + ((13 + index * 17) % 45));
  add(sampleNamed('daniel'), 18, (index) => 63 - index);
}

/** The notifications that a request names and that are the member's own. */
const named = (member: Member, ids = '') =>
  notificationsOf(member).filter(({ id }) => ids.split(',').map(Number).includes(id));

const remove = forMember(({ member, fields }) => {
  const ids = (fields.notification_id ?? '').split(',');
  // One that is gone may have been deleted by this very request, whose answer was lost.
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
