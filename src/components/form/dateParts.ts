import { type DateTimePickerProps, EARLIEST } from '@/platform/views/datePicking';

import { twoDigits } from '../text/playingTime';

/** A part of a date, such as the month, with the options for its wheel. */
interface DatePart {
  label: string;
  value: number;
  options: number[];
  nameOf: (option: number) => string;
  /** The date after this option has been selected. */
  dateWith: (option: number) => Date;
}

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();
const monthName = (month: number) =>
  new Date(2000, month, 1).toLocaleDateString('en', { month: 'long' });

/** How many years ahead can be selected if there is no latest date. */
const AHEAD = 20;

/** The wheels for a day, with options within the limits only. Short months take their last day instead. */
export function dayParts(
  date: Date,
  limits: Pick<DateTimePickerProps, 'minimumDate' | 'maximumDate'>,
): DatePart[] {
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  const earliest = limits.minimumDate ?? EARLIEST;
  const latest = limits.maximumDate ?? new Date(new Date().getFullYear() + AHEAD, 11, 31);

  const dateOn = (toYear: number, toMonth: number, toDay: number) => {
    const other = new Date(date);
    other.setFullYear(toYear, toMonth, Math.min(toDay, daysIn(toYear, toMonth)));
    return other;
  };
  /** The first or last month and day that can be selected in the present year and month. */
  const edge = (limit: Date, otherwise: [month: number, day: number]) => {
    const inYear = year === limit.getFullYear();
    const inMonth = inYear && month === limit.getMonth();
    return [inYear ? limit.getMonth() : otherwise[0], inMonth ? limit.getDate() : otherwise[1]];
  };
  const [firstMonth, firstDay] = edge(earliest, [0, 1]);
  const [lastMonth, lastDay] = edge(latest, [11, daysIn(year, month)]);

  return [
    {
      label: 'Day',
      value: day,
      options: range(firstDay, lastDay),
      nameOf: String,
      dateWith: (option) => dateOn(year, month, option),
    },
    {
      label: 'Month',
      value: month,
      options: range(firstMonth, lastMonth),
      nameOf: monthName,
      dateWith: (option) => dateOn(year, option, day),
    },
    {
      label: 'Year',
      value: year,
      options: range(earliest.getFullYear(), latest.getFullYear()),
      nameOf: String,
      dateWith: (option) => dateOn(option, month, day),
    },
  ];
}

export function timeParts(date: Date): DatePart[] {
  const [hour, minute] = [date.getHours(), date.getMinutes()];
  const dateAt = (toHour: number, toMinute: number) => {
    const other = new Date(date);
    other.setHours(toHour, toMinute, 0, 0);
    return other;
  };
  return [
    {
      label: 'Hour',
      value: hour,
      options: range(0, 23),
      nameOf: twoDigits,
      dateWith: (option) => dateAt(option, minute),
    },
    {
      label: 'Minute',
      value: minute,
      options: range(0, 59),
      nameOf: twoDigits,
      dateWith: (option) => dateAt(hour, option),
    },
  ];
}
