/*
 * Checks the search for products by the starts of their words.
 */
import { filterItems } from '../wordStartSearch';

const products = ['Beeswax Candle', 'A candle-lit evening', 'Scandal at Supper', 'Set of 2 Cups'];
const items = products.map((product_name) => ({ product_name }));

// "CAND" skips "Scandal", where it is inside a word, while "lit" matches after the hyphen. The
// numbers are indexes in `items`.
test.each([
  ['', [0, 1, 2, 3]],
  ['CAND', [0, 1]],
  ['lit', [1]],
  ['candle ', []],
  ['a c', [1]],
  ['2 c', [3]],
  ['candle-lit', []],
  ['.', []],
  ['a|b', []],
])('"%s" finds products with a word that starts with it', (text, found) => {
  expect(filterItems(items, text)).toEqual(found.map((index) => items[index]));
});
