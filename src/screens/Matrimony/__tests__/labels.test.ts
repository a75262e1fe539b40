/*
 * Checks that a checkbox press toggles an item by its id, and that codes without a diet give an
 * empty text.
 */
import { getDietStatus, handleCheckboxPress } from '../MatrimonyLabels';

test('a press adds an item at the end or removes it, and does nothing without `change`', () => {
  let chosen = [{ id: 2 }, { id: 1 }];
  const press = (id: number) =>
    handleCheckboxPress({ id }, chosen, (next) => (chosen = next(chosen)));
  press(3);
  press(2);
  expect(chosen).toEqual([{ id: 1 }, { id: 3 }]);
  expect(() => handleCheckboxPress({ id: 1 }, chosen)).not.toThrow();
});

// Each plain object inherits `constructor` and `__proto__`, so these codes fail if inherited keys
// are found.
test.each([
  [2, 'Eggeterian'],
  ['2', 'Eggeterian'],
  ['', ''],
  ['__proto__', ''],
  ['constructor', ''],
])('the diet %p is shown as %p', (code, text) => {
  expect(getDietStatus(code)).toBe(text);
});
