/*
 * Checks what `variantOf` says about a chosen size and colour: whether it is sold out, what stops
 * it from being added, and whether it is in the cart already. Each case describes its stock as a
 * small table, which `product` turns into a raw record and passes through
 * `storeProductDetail.read`, so the reader is exercised together with the rules.
 */
import { storeProductDetail } from '@/core/records/shop';

import { NOTHING, variantOf } from '../variants';

interface Given {
  /**
   * Pieces in stock by size, then by colour. An undefined number stands for an unknown stock.
   */
  sizes: Record<string, Record<string, number | undefined>>;
  /** The sizes and colours of this product that are in the cart. */
  inCart?: [size: string, color: string][];
  colors?: string[];
}

/**
 * The pairs of `inCart` become two parallel lists, in which the same index means the same cart
 * line. The stock of a size is the sum over its colours, with an unknown one counted as 0: M has 2
 * + 1 = 3 pieces.
 */
const product = ({ sizes, inCart = [], colors = ['Red', 'Blue'] }: Given) =>
  storeProductDetail.read({
    productdels: {
      id: 1,
      colors,
      selected_p_size: inCart.map(([size]) => size),
      selected_p_color: inCart.map(([, color]) => color),
    },
    sizesarr: Object.entries(sizes).map(([size, colours]) => ({
      size,
      availqty: Object.values(colours).reduce((sum = 0, qty = 0) => sum + qty, 0),
      color: Object.entries(colours).map(([color, qty]) => ({ color, qty })),
    })),
  })!;

/**
 * L is sold out in one colour only, XL as a whole. "None" is the colour of a size that has no
 * colours.
 */
const shirt: Given['sizes'] = { M: { Red: 2, Blue: 1 }, L: { Red: 0, Blue: 4 }, XL: { None: 0 } };
/**
 * "No size" is the one size of a product without sizes, for which the choice keeps an empty size.
 */
const candle: Given['sizes'] = { 'No size': { Red: 0, Blue: 3 } };
const OUT = 'This item is currently out of stock';
const COLOUR = 'Please select available color';

test.each([
  ['a product with sizes', shirt, NOTHING, null, 'Please select available size'],
  ['a size without a colour', shirt, { size: 'M', color: '' }, null, COLOUR],
  ['a size and a colour', shirt, { size: 'M', color: 'Red' }, null, null],
  [
    'a sold out colour',
    shirt,
    { size: 'L', color: 'Red' },
    'This combination is Out of Stock',
    OUT,
  ],
  // The app doesn't refuse this one, because the server checks its stock.
  ['a sold out size', shirt, { size: 'XL', color: '' }, 'This Size Is Out Of Stock', null],
  ['colours without sizes', candle, NOTHING, null, COLOUR],
  [
    'a sold out colour without sizes',
    candle,
    { size: '', color: 'Red' },
    'This Product Is Out Of Stock',
    OUT,
  ],
  [
    'a sold out product without sizes and colours',
    { 'No size': { None: 0 } },
    NOTHING,
    'This Product Is Out Of Stock',
    null,
  ],
  ['an unknown stock', { M: { Red: undefined } }, { size: 'M', color: 'Red' }, null, null],
])('shows whether this can be added to the cart: %s', (_name, sizes, choice, soldOut, fault) => {
  // `toMatchObject` compares just these two properties, so `isInCart` plays no part here.
  expect(variantOf(product({ sizes }), choice)).toMatchObject({ soldOut, fault });
});

test('a variant is in the cart if one line has both its size and its colour', () => {
  const inCart: Given['inCart'] = [
    ['M', 'Red'],
    ['L', 'Blue'],
    ['XL', 'None'],
  ];
  const detail = product({ sizes: shirt, inCart });
  // Leaving out the colour makes it an empty text, which has to match the cart line with the
  // colour "None".
  const isInCart = (size: string, color = '') => variantOf(detail, { size, color }).isInCart;
  expect([isInCart('M', 'Red'), isInCart('L', 'Blue'), isInCart('XL')]).toEqual([true, true, true]);
  // M and Blue are both in the cart, but on different lines, so looking them up separately would
  // wrongly find a match.
  expect([isInCart(''), isInCart('M'), isInCart('M', 'Blue')]).toEqual([false, false, false]);
  const plain = product({ sizes: { 'No size': { None: 5 } }, inCart: [['No size', 'None']] });
  expect(variantOf(plain, NOTHING).isInCart).toBe(true);
});
