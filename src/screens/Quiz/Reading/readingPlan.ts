import dayjs, { type Dayjs } from 'dayjs';

import { Colors } from '@/components/theme/Colors';
import type { ReadingPlanEntry } from '@/core/records/bible';
import type { QuizRecord } from '@/core/records/quiz';
import { fromLocal, written } from '@/core/text/time';

/** How much can be read on a day of the plan, with the colour and the texts for it. */
export const outcomes = {
  more: { color: Colors.GREEN, legend: 'Read > 30 mins', row: 'Read Bible more than 30 mins' },
  less: { color: Colors.YELLOW, legend: 'Read < 30 mins', row: 'Read Bible less than 30 mins' },
  skipped: { color: Colors.NEW_RED, legend: 'Skipped', row: 'Skipped reading' },
} as const;

/** In minutes. */
const FULL_READING = 30;

export interface PlanDay {
  day: Dayjs;
  outcome: keyof typeof outcomes;
  minutes: number;
  /** When the first reading began and the last one ended, such as "04:05 PM". "00:00" if nothing was read. */
  from: string;
  to: string;
}

function outcomeOf(readings: ReadingPlanEntry[], minutes: number): PlanDay['outcome'] {
  if (readings.length === 0) return 'skipped';
  return minutes < FULL_READING ? 'less' : 'more';
}

const DAY = 'YYYY-MM-DD';
export const dayKey = (day: Dayjs) => day.format(DAY);

const clockTime = (time: string) => written(fromLocal(time), 'hh:mm A') || '00:00';

const earliestFirst = (a: ReadingPlanEntry, b: ReadingPlanEntry) =>
  a.start_time.localeCompare(b.start_time);

/** The days of a plan up to today. Several readings on one day count together. */
export function planDays(history: ReadingPlanEntry[], start: string, today: Dayjs): PlanDay[] {
  const first = fromLocal(start).startOf('day');
  const length = history.length > 0 ? today.startOf('day').diff(first, 'day') + 1 : 0;
  const readings = new Map<string, ReadingPlanEntry[]>();
  for (const entry of [...history].sort(earliestFirst)) {
    const key = dayKey(fromLocal(entry.start_time));
    readings.set(key, [...(readings.get(key) ?? []), entry]);
  }
  return Array.from({ length }, (_, index) => {
    const day = first.add(index, 'day');
    const pieces = readings.get(dayKey(day)) ?? [];
    const minutes = pieces.reduce((sum, { total_time = 0 }) => sum + total_time, 0);
    return {
      day,
      outcome: outcomeOf(pieces, minutes),
      minutes,
      from: clockTime(pieces[0]?.start_time ?? ''),
      to: clockTime(pieces.at(-1)?.end_time ?? ''),
    };
  });
}

/** 0 for Monday to 6 for Sunday. */
export const placeInWeek = (day: Dayjs) => (day.day() + 6) % 7;

/** The days of a month, for weeks that begin on Monday. The places before the first day are undefined. */
export function monthCells(month: Dayjs): (Dayjs | undefined)[] {
  const first = month.startOf('month');
  const ahead = placeInWeek(first);
  return Array.from({ length: ahead + first.daysInMonth() }, (_, index) =>
    index < ahead ? undefined : first.add(index - ahead, 'day'),
  );
}

/** Whether a reading counts today: only from the first to the last day of the plan. */
export function isReadingDay({ start_reading, end_reading }: QuizRecord, today = dayjs()) {
  const [first, last] = [fromLocal(start_reading), fromLocal(end_reading)].map(dayKey);
  return first <= dayKey(today) && dayKey(today) <= last;
}

/** Whole days until a time, negative if it has passed. 38 hours are one day, and five hours are none. */
export const daysUntil = (time: string, now = dayjs()) => fromLocal(time).diff(now, 'day') || 0;
