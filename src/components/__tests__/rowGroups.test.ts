/*
 * Follows one list of row keys through several changes and compares the group numbers. `numbersOf`
 * remembers earlier calls, so the order of the steps matters.
 */
import { rowGrouping } from '../list/rowGroups';

/**
 * Counts downwards: `rows(120, 101)` gives 20 keys from '120' to '101'.
 */
const rows = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, index) => String(from - index));

test('rows keep their group when others are added, and the numbers of groups stay in order', () => {
  const numbersOf = rowGrouping();
  const inOrder = (keys: string[]) => {
    const numbers = numbersOf(keys);
    expect(numbers).toEqual([...numbers].sort((a, b) => b - a));
    return numbers;
  };
  const begun = inOrder(rows(120, 101));
  expect(new Set(begun).size).toBe(2);

  const between = [...rows(120, 110), 'late', ...rows(109, 101)];
  // Eleven rows, 120 to 110, stand before 'late', so its index is 11. Without it the numbers must
  // be the same as before.
  expect(inOrder(between).filter((_number, index) => index !== 11)).toEqual(begun);

  const grown = [...rows(140, 121), ...between, ...rows(100, 81)];
  // Twenty new rows stand in front, so the first eleven old ones are now at 20 to 30.
  expect(inOrder(grown).slice(20, 31)).toEqual(begun.slice(0, 11));

  // A message can also move to another place when the server corrects its time.
  inOrder(['late', ...grown.filter((key) => key !== 'late')]);
  inOrder([...grown.filter((key) => key !== '140'), '140']);
});
