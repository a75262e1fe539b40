import { startingDate } from '../datePicking';

const day = (text: string) => new Date(`${text}T12:00`);

test.each([
  ['between its limits', '2001-05-06', '2001-05-06'],
  ['after the latest day', '2020-01-01', '2010-01-01'],
  ['before the earliest day', '1999-01-01', '2000-01-01'],
])('a date %s starts at a day that can be picked', (_name, value, start) => {
  const props = { mode: 'date', visible: true, onPick: () => {}, onCancel: () => {} } as const;
  const limits = { minimumDate: day('2000-01-01'), maximumDate: day('2010-01-01') };
  expect(startingDate({ ...props, ...limits, value: day(value) })).toEqual(day(start));
});
