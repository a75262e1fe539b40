import dayjs, { type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

dayjs.extend(relativeTime);
dayjs.extend(utc);

// The server sends the times of posts, comments and requests in UTC, those of notifications and news and
// the last-seen time in local time, and those of chats in Unix seconds.
export const fromUtc = (time: string): Dayjs => dayjs.utc(time).local();
export const fromLocal = (time: string | number): Dayjs => dayjs(time);
export const fromUnix = (seconds: string | number): Dayjs => dayjs.unix(Number(seconds));

/** Formats a time for the screen; "" for an invalid time. */
export const written = (time: Dayjs, form: string): string =>
  time.isValid() ? time.format(form) : '';

/** Returns a function that formats UTC times in the device's time zone. */
export const localIn = (form: string) => (time: string) => written(fromUtc(time), form);
/** The day and the clock time of an event, such as "2024-12-31" and "09:05 PM". */
export const setDateToLocal = localIn('YYYY-MM-DD');
export const setTimeToLocal = localIn('hh:mm A');

/** The present time in the server's format. */
export const utcNow = (): string => dayjs.utc().format('YYYY-MM-DD HH:mm:ss');

let latestMoment = 0;

/** The present time in ms, but different at each call, so that it can be used as the name of a file. */
export function uniqueMoment(): number {
  latestMoment = Math.max(Date.now(), latestMoment + 1);
  return latestMoment;
}

function phrase(time: Dayjs): string {
  if (!time.isValid()) return '';
  const now = dayjs();
  // A time in the future means that one of the clocks is wrong. It is shown as "few seconds ago".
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

/** Such as "March  2024", with two spaces. */
export const getMonthandYear = (date: string) => written(dayjs(date), 'MMMM  YYYY');

/** The heading for the rows of one day in a list: "Today", "Yesterday" or a date. */
export function dayName(day: Dayjs, now = dayjs()): string {
  if (day.isSame(now, 'day')) return 'Today';
  if (day.isSame(now.subtract(1, 'day'), 'day')) return 'Yesterday';
  return written(day, 'DD MMM, YYYY');
}
