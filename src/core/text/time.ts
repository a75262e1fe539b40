import dayjs, { type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

dayjs.extend(relativeTime);
dayjs.extend(utc);

/** Times of posts, comments and requests come in UTC; notifications, news and last-seen in local time. */
export const fromUtc = (time: string): Dayjs => dayjs.utc(time).local();
export const fromLocal = (time: string | number): Dayjs => dayjs(time);
/** Those of chats come in seconds. */
export const fromUnix = (seconds: string | number): Dayjs => dayjs.unix(Number(seconds));

/** Writes UTC times in a form, on this person's clock; "" for what is none. */
export const localIn =
  (form: string) =>
  (time: string): string => {
    const local = fromUtc(time);
    return local.isValid() ? local.format(form) : '';
  };
/** The day and the clock time of an event, such as "2024-12-31" and "09:05 PM". */
export const setDateToLocal = localIn('YYYY-MM-DD');
export const setTimeToLocal = localIn('hh:mm A');

/** This moment as the server writes it. */
export const utcNow = (): string => dayjs.utc().format('YYYY-MM-DD HH:mm:ss');

/** Nothing is told of before it has happened: where it looks so, a clock is wrong. */
const phrase = (time: Dayjs, now = dayjs()) =>
  time.isValid() ? (time.isAfter(now) ? now : time).startOf('second').from(now) : '';

/** How long ago a UTC time was, such as "5 minutes ago". */
export function getTimeSlice(time: string | null | undefined): string {
  return time ? phrase(fromUtc(time)).replace('a few seconds ago', 'few seconds ago') : '';
}

export function getTimeSlicewithtimestamp(time: string | number): string {
  return phrase(fromLocal(time));
}

/** "March  2024", with two blanks. */
export function getMonthandYear(date: string): string {
  const day = dayjs(date);
  return day.isValid() ? day.format('MMMM  YYYY') : '';
}

/** The day above a group of a list: "Today", "Yesterday" or a date. */
export function dayName(day: Dayjs, now = dayjs()): string {
  if (!day.isValid()) return '';
  if (day.isSame(now, 'day')) return 'Today';
  if (day.isSame(now.subtract(1, 'day'), 'day')) return 'Yesterday';
  return day.format('DD MMM, YYYY');
}
