import { twoDigits } from '@/components/text/playingTime';
import { fromLocal, written } from '@/core/text/time';

/** Quizzes and readings have times of the device's own, unlike posts. */
export const timeOf = (time: string) => fromLocal(time).valueOf();

/** A day in one of the forms of this area; "" where it can't be read. */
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

/** What is left of a time, as a countdown without seconds shows it. */
export const remaining = (ms: number) =>
  parts.map(({ label, ms: unit, most }) => ({
    label,
    text: twoDigits(Math.floor(Math.max(0, ms || 0) / unit) % most),
  }));
