/*
 * Fills the shop with sample data for one member: two addresses, five orders and three wishes. The
 * products are seeded first, because orders and wishes look them up by name. Each order takes the
 * same path, into the member's cart and then through `writeOrder`, and one line of the second
 * order is cancelled at the end.
 */
import { type Member, sampleNamed } from '../members.ts';
import { DAY, now } from '../times.ts';
import { addAddress, type Address } from './addresses.ts';
import { putInCart } from './cart.ts';
import { cancel, linesOf, writeOrder } from './orders.ts';
import { productsIn, seedProducts } from './products.ts';
import { NO_COLOUR, NO_SIZE } from './texts.ts';
import { wishFor } from './wishes.ts';

/**
 * The name has to match the one in `productTexts` exactly. A misspelt name gives `undefined`
 * despite the `!`, and seeding stops with an error when its `id` is read.
 */
const productCalled = (name: string) => productsIn().find((product) => product.name === name)!;

const wishes = ['Second Cup Mug', 'Seven Stars and a Road', 'Soup for Whoever Comes'];

const contact = { name: 'Anna Berg', mobile: '9000000000', city: 'Larkmere', state: 'Greenvale' };

const addresses = [
  {
    ...contact,
    address: '12 Mill Lane',
    town: 'Old Town',
    pin: '560014',
    landmark: 'Blue door beside the bakery',
    address_type: '1',
  },
  {
    ...contact,
    address: 'Larkmere Primary School',
    town: 'Orchard Road',
    pin: '560021',
    landmark: '',
    address_type: '2',
  },
];

/**
 * A colour without a size needs `NO_SIZE` in the third place, as for the candle. Places left out
 * at the end get their defaults in `seedOrders`.
 */
type Bought = [product: string, qty: number, size?: string, color?: string];

/** How many days ago each order was placed, so that there is an order at each stage of delivery. */
const orders: [days: number, ...bought: Bought[]][] = [
  [23, ['Beeswax Pillar Candle', 3, NO_SIZE, 'Ivory'], ['Ruth and the Very Long Field', 1]],
  [9, ['Choir Hoodie', 1, 'M'], ['Loaves and Fishes Shirt', 1, 'M', 'Ivory']],
  [3, ['Lighthouse, Five in the Morning', 1, '30 x 80 cm']],
  [1, ['Room for One More Bag', 2, NO_SIZE, 'Moss'], ['Eight Cards for No Reason', 1]],
  [0, ['The Thank-You Notebook', 1, NO_SIZE, 'Sea']],
];

/** The number of the first order. */
const FIRST_ORDER = 20411;

function seedOrders(member: Member, address: Address) {
  const placed = orders.map(([days, ...bought], index) => {
    for (const [name, qty, size = NO_SIZE, color = NO_COLOUR] of bought) {
      putInCart({ owner: member.id, product: productCalled(name).id, size, color, qty });
    }
    // `writeOrder` is handed no goods, so the cart has to be filled before this call. The ids run
    // from 20411 to 20415.
    return writeOrder(member, address, { id: FIRST_ORDER + index, time: now() - days * DAY });
  });
  // Goes by position: the second line of the order from nine days ago. Rearranging `orders` would
  // cancel something else.
  const [, shirt] = linesOf(placed[1]);
  cancel(shirt, placed[1].time + DAY / 8);
}

export function seedShop() {
  seedProducts();
  const anna = sampleNamed('anna');
  const [home] = addresses.map((address) => addAddress(anna, address));
  seedOrders(anna, home);
  wishes.forEach((name) => wishFor(anna, productCalled(name)));
}
