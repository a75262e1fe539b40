import { fromLocal } from '@/core/time';

/** Quizzes and readings have times of the device's own, unlike posts. */
export const timeOf = (time: string) => fromLocal(time).valueOf();

/** A day in one of the forms of this area; "" where it can't be read. */
export function dayText(
  time: string,
  form: 'DD-MM-YYYY' | 'DD-MMM-YYYY' | 'DD MMM, YYYY' | 'YYYY-MM-DD',
): string {
  const day = fromLocal(time);
  return day.isValid() ? day.format(form) : '';
}
