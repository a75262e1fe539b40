/*
 * Checks the month grouping with two dates twenty minutes apart across a month's end, and with the
 * same month in two different years.
 */
import { organizeDataByMonthAndYear } from '../referralSections';

it('groups referred members by month, in the order of the list', () => {
  const joined = ['2025-02-01 00:10:00', '2025-01-31 23:50:00', '2024-02-03 08:00:00'];
  const members = joined.map((created_date) => ({
    full_name: 'Samuel',
    email: 's@vellora.test',
    profile_image: '',
    created_date,
  }));
  const sections = organizeDataByMonthAndYear(members);
  expect(sections.map(({ date }) => date)).toEqual([
    'February 2025',
    'January 2025',
    'February 2024',
  ]);
});
