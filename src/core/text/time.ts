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

/** Writes a time in a form, as all that is shown is written; "" for what is none. */
export const written = (time: Dayjs, form: string): string =>
  time.isValid() ? time.format(form) : '';

/** Writes UTC times in a form, on this person's clock. */
export const localIn = (form: string) => (time: string) => written(fromUtc(time), form);
/** The day and the clock time of an event, such as "2024-12-31" and "09:05 PM". */
export const setDateToLocal = localIn('YYYY-MM-DD');
export const setTimeToLocal = localIn('hh:mm A');

/** This moment as the server writes it. */
export const utcNow = (): string => dayjs.utc().format('YYYY-MM-DD HH:mm:ss');

let latestMoment = 0;

/** This moment in milliseconds, or one shortly after it: each call gets another, so that it can name a file. */
export function uniqueMoment(): number {
  latestMoment = Math.max(Date.now(), latestMoment + 1);
  return latestMoment;
}

function phrase(time: Dayjs): string {
  if (!time.isValid()) return '';
  const now = dayjs();
  // Nothing is told of before it has happened: where it looks so, a clock is wrong.
  const past = time.isAfter(now) ? now : time;
  return past.startOf('second').from(now);
}

/** How long ago a UTC time was, such as "5 minutes ago". */
export function getTimeSlice(time: string | null | undefined): string {
  return time ? phrase(fromUtc(time)).replace('a few seconds ago', 'few seconds ago') : '';
}

export function getTimeSlicewithtimestamp(time: string | number): string {
  return phrase(fromLocal(time));
}

/** "March  2024", with two blanks. */
export const getMonthandYear = (date: string) => written(dayjs(date), 'MMMM  YYYY');

/** The day above a group of a list: "Today", "Yesterday" or a date. */
export function dayName(day: Dayjs, now = dayjs()): string {
  if (day.isSame(now, 'day')) return 'Today';
  if (day.isSame(now.subtract(1, 'day'), 'day')) return 'Yesterday';
  return written(day, 'DD MMM, YYYY');
}
