import dayjs, { type ConfigType } from 'dayjs';
import utc from 'dayjs/plugin/utc.js';

import { untilReset } from './table.ts';

dayjs.extend(utc);

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const FORMAT = 'YYYY-MM-DD HH:mm:ss';

/** The format of most times: in UTC. */
export const utcText = (time?: ConfigType) => dayjs(time).utc().format(FORMAT);

/** The format of times in the shop and for talents: in the time zone of the server. */
export const clockText = (time?: ConfigType) => dayjs(time).format(FORMAT);

/**
 * The format of times in notifications, referrals and quizzes: in the time zone of the server, which is
 * included.
 */
export const localText = (time?: ConfigType) => dayjs(time).format();

export const dateText = (time?: ConfigType) => dayjs(time).format('YYYY-MM-DD');

let ahead = 0;
untilReset({ clear: () => (ahead = 0) });

/** The present time. Tests can set it forward with `pass`. */
export const now = () => Date.now() + ahead;

/** Sets the clock forward by some milliseconds. */
export const pass = (time: number) => void (ahead += time);

/** A time of day such as "18:30", some days from today. A negative number of days is in the past. */
export function timeOn(day: number, time: string): number {
  const [hour, minute] = time.split(':').map(Number);
  return dayjs(now()).startOf('day').add(day, 'day').hour(hour).minute(minute).valueOf();
}
