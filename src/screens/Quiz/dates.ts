import { twoDigits } from '@/components/text/playingTime';
import { fromLocal, written } from '@/core/text/time';

/** A time of a quiz or a reading in ms. Unlike the times of posts, these are in local time. */
export const timeOf = (time: string) => fromLocal(time).valueOf();

/** The date of a time, or "" if the time is invalid. */
export function dayText(
  time: string,
  form: 'DD-MM-YYYY' | 'DD-MMM-YYYY' | 'DD MMM, YYYY' | 'YYYY-MM-DD',
): string {
  return written(fromLocal(time), form);
}

const parts = [
  { label: 'DAYS', ms: 86_400_000, most: Infinity },
  { label: 'HRS', ms: 3_600_000, most: 24 },
  { label: 'MIN', ms: 60_000, most: 60 },
];

/** The days, hours and minutes of a countdown. */
export const remaining = (ms: number) =>
  parts.map(({ label, ms: unit, most }) => ({
    label,
    text: twoDigits(Math.floor(Math.max(0, ms || 0) / unit) % most),
  }));
