import { entriesIn } from '../entries.ts';
import { done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { amountText, percentOff } from './amounts.ts';
import { type Product, productById, productNamed, variantOf } from './products.ts';
import { said } from './replies.ts';
import { NO_COLOUR, NO_SIZE } from './texts.ts';

/** A line of a cart: some pieces of a product in one size and colour. */
export interface Line {
  id: number;
  owner: number;
  product: number;
  size: string;
  color: string;
  qty: number;
}

/** From this total on, the delivery is free. Both amounts are in hundredths. */
const FREE_FROM = 500_00;
const DELIVERY = 40_00;

const EMPTY = 'Your cart is empty.';

/** The lines of all carts. An ordered line is removed from here, and keeps its id in the order. */
const lines = new Table<Line>();

export const cartOf = (member: Member) => lines.rows.filter(({ owner }) => owner === member.id);

export const putInCart = (line: Omit<Line, 'id'>) => lines.add(line);
export const takeOutOfCart = lines.remove;

export const shelfOf = ({ product, size, color }: Omit<Line, 'id' | 'owner'>) =>
  variantOf(productById(product), size, color)!;

const pieces = (count: number) => (count === 1 ? '1 piece' : `${count} pieces`);

function shortage({ name }: Product, left: number) {
  return left > 0 ? `Only ${pieces(left)} left of "${name}".` : `"${name}" is sold out.`;
}

/** What a line costs, in hundredths. */
export function sumsOf({ product, qty }: Omit<Line, 'id' | 'owner'>) {
  const { price, listPrice } = productById(product);
  return { sale: price * qty, list: listPrice * qty };
}

export function totalsOf(cart: Line[]) {
  const sums = cart.map(sumsOf);
  const list = sums.reduce((total, sum) => total + sum.list, 0);
  const sale = sums.reduce((total, sum) => total + sum.sale, 0);
  const delivery = sale > 0 && sale < FREE_FROM ? DELIVERY : 0;
  return { list, sale, delivery, payable: sale + delivery };
}

function totalsRecord(cart: Line[]) {
  const { list, sale, delivery, payable } = totalsOf(cart);
  return {
    total_mrp: amountText(list),
    total_saleprice: amountText(sale),
    delivery_charges: amountText(delivery),
    total_payable: amountText(payable),
  };
}

/** Returns the reason why a cart can't be ordered, or null. */
export function cartFault(cart: Line[]): string | null {
  if (cart.length === 0) return EMPTY;
  const short = cart.find((line) => shelfOf(line).left < line.qty);
  return short ? shortage(productById(short.product), shelfOf(short).left) : null;
}

function lineRecord(line: Line) {
  const { id: cart_id, qty, size, color } = line;
  const {
    id: product_id,
    pp_id,
    vendor_id,
    images,
    name,
    price,
    listPrice,
  } = productById(line.product);
  const { sale, list } = sumsOf(line);
  return {
    cart_id,
    product_id,
    pp_id,
    vendor_id,
    qty,
    allqty: shelfOf(line).left,
    size,
    color,
    image_1: images[0],
    product_name: name,
    total_mrp: amountText(list),
    total_sale_price: amountText(sale),
    percentage: percentOff(price, listPrice),
  };
}

interface Wanted {
  id?: unknown;
  pp_id?: unknown;
  selectedQuantity?: unknown;
  color?: string;
  size?: string;
}

/** Sets the number of pieces in the cart. Returns the reason if that isn't possible. */
function setQuantity(member: Member, { id, pp_id, selectedQuantity, ...choice }: Wanted) {
  const { size = NO_SIZE, color = NO_COLOUR } = choice;
  const product = productNamed(id, pp_id);
  if (!product) return 'We no longer have this product.';
  const shelf = variantOf(product, size, color);
  if (!shelf) return `Please choose a size and a colour of "${product.name}".`;
  const qty = Number(selectedQuantity);
  if (!Number.isInteger(qty) || qty < 1) return 'Please choose how many you need.';
  const line = cartOf(member).find(
    (one) => one.product === product.id && one.size === size && one.color === color,
  );
  // A member who has more in the cart than are left can still reduce the number step by step.
  if (qty > shelf.left && !(line && qty < line.qty)) return shortage(product, shelf.left);
  if (line) line.qty = qty;
  else putInCart({ owner: member.id, product: product.id, size, color, qty });
  return null;
}

export const cartPaths = {
  'shop/api/addToCartBulk': forMember(({ member, fields }) => {
    const wanted = entriesIn<Wanted>(fields.request);
    if (wanted.length === 0) return refused('Please choose a product.');
    for (const one of wanted) {
      const fault = setQuantity(member, one);
      if (fault) return refused(fault);
    }
    return said('Your cart is up to date.');
  }),

  'shop/api/viewCart': forMember(({ member }) => {
    const cart = cartOf(member);
    return done({ cartlst: cart.map(lineRecord), ...totalsRecord(cart) });
  }),

  'shop/api/deleteFromCart': forMember(({ member, fields }) => {
    const line = lines.get(fields.cart_id);
    // If the line is missing, the request is repeated after a lost answer.
    if (line && line.owner !== member.id) return refused('This is not in your cart.');
    if (line) takeOutOfCart(line);
    return said('Removed from your cart.');
  }),

  'shop/api/payment_checkout': forMember(({ member }) => {
    const cart = cartOf(member);
    const fault = cartFault(cart);
    return fault ? refused(fault) : done(totalsRecord(cart));
  }),
};
