/*
 * Checks the date arithmetic of the reading plan at fixed moments, so the results don't depend on
 * the day the tests run.
 */
import dayjs from 'dayjs';

import { readingPlan } from '@/core/records/bible';
import { quizRecord } from '@/core/records/quiz';

import { daysUntil, isReadingDay, monthCells, planDays } from '../readingPlan';

test('a plan has every day up to today, with all that was read on it', () => {
  const reading = (start_time: string, end_time: string, total_time: unknown) => ({
    start_time,
    end_time,
    total_time,
  });
  // The rows are not in order of time. For 30 December, 5 + 25 minutes make 30, just enough for
  // "more", and the text '25' has to become a number for that. The reading that passes midnight
  // counts wholly for 1 January, and the one of 1 December lies before the plan.
  const history = readingPlan.read([
    reading('2024-12-30 16:05:00', '2024-12-30 16:30:00', '25'),
    reading('2024-12-30 08:00:00', '2024-12-30 08:05:00', 5),
    reading('2025-01-01 23:50:00', '2025-01-02 00:19:59', 29),
    reading('2024-12-01 08:00:00', '2024-12-01 09:00:00', 60),
  ])!;
  const today = dayjs('2025-01-02 00:30');
  const days = planDays(history, '2024-12-30', today);
  expect(
    days.map(({ day, outcome, minutes, from, to }) =>
      [day.format('DD MMM'), outcome, minutes, from, to].join(' '),
    ),
  ).toEqual([
    '30 Dec more 30 08:00 AM 04:30 PM',
    '31 Dec skipped 0 00:00 00:00',
    '01 Jan less 29 11:50 PM 12:19 AM',
    '02 Jan skipped 0 00:00 00:00',
  ]);
  // Without history there are no days. A start on 3 January, one day after today, gives -1 + 1 = 0
  // days.
  expect(planDays([], '2024-12-30', today)).toEqual([]);
  expect(planDays(history, '2025-01-03', today)).toEqual([]);
  expect(planDays(history, '', today)).toEqual([]);
});

// 1 May 2025 is a Thursday, so three places stay empty: (4 + 6) % 7 = 3.
test.each([
  ['2025-05', 3, 31],
  ['2025-06', 6, 30],
  ['2025-09', 0, 30],
  ['2024-02', 3, 29],
])('the weeks of %s begin with %i empty places', (month, ahead, length) => {
  const cells = monthCells(dayjs(`${month}-15`));
  expect(cells.findIndex(Boolean)).toBe(ahead);
  expect(cells.slice(ahead).map((day) => day!.date())).toEqual(
    Array.from({ length }, (_, index) => index + 1),
  );
});

// Both end days count in full: the plan starts at 08:00, yet midnight before it is accepted.
test.each([
  ['2025-03-09 23:59', false],
  ['2025-03-10 00:00', true],
  ['2025-03-12 23:59', true],
  ['2025-03-13 00:00', false],
])('at %s a reading counts: %s', (now, counts) => {
  const plan = { start_reading: '2025-03-10 08:00:00', end_reading: '2025-03-12' };
  expect(isReadingDay(quizRecord.read({ id: 1, ...plan })!, dayjs(now))).toBe(counts);
});

// Parts of a day are cut off towards zero. toBe tells 0 from -0, so -10 hours must not give a
// negative zero.
test.each([
  [38, 1],
  [10, 0],
  [-10, 0],
  [-25, -1],
])('%i hours are %i whole days', (hours, days) => {
  const now = dayjs('2025-03-10 12:00');
  expect(daysUntil(now.add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss'), now)).toBe(days);
});
