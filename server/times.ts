import dayjs, { type ConfigType } from 'dayjs';
import utc from 'dayjs/plugin/utc.js';

import { untilReset } from './table.ts';

dayjs.extend(utc);

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const FORMAT = 'YYYY-MM-DD HH:mm:ss';

/** A time as most records have it. */
export const utcText = (time?: ConfigType) => dayjs(time).utc().format(FORMAT);

/** The same on the server's clock, as the shop and the talents have it. */
export const clockText = (time?: ConfigType) => dayjs(time).format(FORMAT);

/** A time as notifications, referrals and quizzes have it: on the server's clock, with its zone. */
export const localText = (time?: ConfigType) => dayjs(time).format();

export const dateText = (time?: ConfigType) => dayjs(time).format('YYYY-MM-DD');

let ahead = 0;
untilReset({ clear: () => (ahead = 0) });

/** The time for what lasts; tests don't wait for it. */
export const now = () => Date.now() + ahead;

/** Has so many milliseconds pass at once. */
export const pass = (time: number) => void (ahead += time);

/** A time such as "18:30" on the server's clock, so many days after today; before it, where they are below 0. */
export function timeOn(day: number, time: string): number {
  const [hour, minute] = time.split(':').map(Number);
  return dayjs(now()).startOf('day').add(day, 'day').hour(hour).minute(minute).valueOf();
}
