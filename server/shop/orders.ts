/*
 * Turns carts into orders, reports how far each order has come, and cancels single lines.
 * `placeOrder` checks the cart, the address and the total before `writeOrder` moves the lines from
 * the cart into `orderLines` and takes the pieces from the stock. The stage of an order is not
 * stored: `stateOf` works it out from the time of the order whenever it is needed, and only a
 * cancellation is written down, in the line itself. Records, news and the check before a
 * cancellation all use `stateOf`, so they agree.
 */
import dayjs from 'dayjs';

import { done, forMember } from '../frame.ts';
import type { Member } from '../members.ts';
import { confirm, type News } from '../notifications.ts';
import { Table } from '../table.ts';
import { clockText, now } from '../times.ts';
import { forgetLastForm, writeOnce } from '../writeOnce.ts';
import { type Address, addressOf } from './addresses.ts';
import { amountText, hundredthsIn } from './amounts.ts';
import { cartFault, cartOf, type Line, shelfOf, sumsOf, takeOutOfCart, totalsOf } from './cart.ts';
import { productById } from './products.ts';
import { notFound } from './replies.ts';

interface Order {
  id: number;
  owner: number;
  /** When it was placed. */
  time: number;
  /** In hundredths. */
  delivery: number;
  /** A copy, since the member may change the address later. */
  address: Address;
}

interface OrderLine extends Line {
  order: number;
  cancelledAt?: number;
}

/**
 * These numbers go to the app as `order_status`, and they don't follow the course of an order:
 * PACKED is 5 but comes before SHIPPED, which is 3. Compare them for equality only.
 */
const BOOKED = 1;
const CANCELLED = 2;
const SHIPPED = 3;
const DELIVERED = 4;
const PACKED = 5;

/** The stages of an order, and how many days after the order each one begins. */
const course = [
  { status: PACKED, days: 1 },
  { status: SHIPPED, days: 2 },
  { status: DELIVERED, days: 4 },
];

/**
 * Sent along with each order and compared literally when a line is cancelled, so a changed wording
 * refuses an app that still shows the old one.
 */
const reasons = [
  'I ordered it by mistake',
  'I need another size or colour',
  'It arrives too late',
  'I have found it elsewhere',
  'I no longer need it',
];

const GONE = 'This order is not one of yours.';

const orders = new Table<Order>();
const orderLines = new Table<OrderLine>();

export const linesOf = ({ id }: Order) => orderLines.rows.filter(({ order }) => order === id);
export const ordersOf = (member: Member) =>
  orders.newestFirst.filter(({ owner }) => owner === member.id);

/**
 * Stages begin at midnight, whatever the hour of the order. An order from Monday 15:00 counts as
 * packed from Tuesday 0:00, as shipped from Wednesday and as delivered from Friday.
 */
const timeOf = ({ time }: Order, { days }: (typeof course)[number]) =>
  dayjs(time).startOf('day').add(days, 'day').valueOf();

/** The stage of a line, and when it began. */
function stateOf(order: Order, { cancelledAt }: OrderLine) {
  if (cancelledAt) return { status: CANCELLED, time: cancelledAt };
  // Needs `course` in ascending order of days. On the third day after the order, the steps for 1
  // and 2 days have begun and the one for 4 hasn't, so SHIPPED is found. On the day of the order
  // nothing is found, which means BOOKED.
  const last = course.findLast((step) => timeOf(order, step) <= now());
  return last
    ? { status: last.status, time: timeOf(order, last) }
    : { status: BOOKED, time: order.time };
}

const arrivalOf = (order: Order) => timeOf(order, course.at(-1)!);

function lineRecord(order: Order, line: OrderLine) {
  const { id: cart_id, size, color, qty } = line;
  const { id: product_id, pp_id, name, summary, images } = productById(line.product);
  const { status, time } = stateOf(order, line);
  const { list, sale } = sumsOf(line);
  return {
    order_id: order.id,
    cart_id,
    product_id,
    pp_id,
    image_1: images[0],
    product_name: name,
    description: summary,
    size,
    color,
    order_status: status,
    // For a shipped line, the app shows this as the day of the delivery.
    modified_date: clockText(status === SHIPPED ? arrivalOf(order) : time),
    status_date: clockText(time),
    delivery_date: clockText(arrivalOf(order)),
    cart_qty: qty,
    cart_mrp: amountText(list),
    cart_sale_price: amountText(sale),
    car_final_price: amountText(sale),
    payment_method: 'Cash on delivery',
  };
}

/**
 * `lines` limits the details only; the total counts all lines of the order that are not cancelled.
 * The delivery fee stays as it was when the order was placed: if lines for 300 and 250 were
 * delivered free, cancelling the second leaves 300 to pay, without a new fee.
 */
function orderRecord(order: Order, lines = linesOf(order)) {
  const { address } = order;
  const due = linesOf(order).filter(({ cancelledAt }) => !cancelledAt);
  const sale = due.reduce((total, line) => total + sumsOf(line).sale, 0);
  return {
    id: order.id,
    order_date: clockText(order.time),
    total_payable: amountText(due.length > 0 ? sale + order.delivery : 0),
    delivery_charges: amountText(order.delivery),
    add_name: address.name,
    add_mobile: address.mobile,
    address: address.address,
    add_town: address.town,
    add_city: address.city,
    state_name: address.state,
    add_pin: address.pin,
    landmark: address.landmark,
    cancel_reason: reasons,
    details: lines.map((line) => lineRecord(order, line)),
  };
}

/** Turns the cart of a member into an order, and reduces the stock. */
export function writeOrder(member: Member, address: Address, { time = now(), id }: Partial<Order>) {
  const cart = cartOf(member);
  const { delivery } = totalsOf(cart);
  const order = orders.add({ id, owner: member.id, time, delivery, address: { ...address } });
  // `cart` is a filtered copy, so removing lines from the table doesn't make the loop skip any.
  // The stock isn't checked here; `placeOrder` does that first with `cartFault`.
  for (const line of cart) {
    shelfOf(line).left -= line.qty;
    takeOutOfCart(line);
    orderLines.add({ ...line, order: order.id });
  }
  return order;
}

/** Cancels a line of an order, and returns its pieces to the stock. */
export function cancel(line: OrderLine, time: number) {
  line.cancelledAt = time;
  // Each call adds the pieces again, so a line may be cancelled only once; `cancel_order` looks at
  // the status first.
  shelfOf(line).left += line.qty;
}

/** The total that the app has shown, in hundredths. The form contains it twice. */
function totalsSeen({ tp = '', paymentDetail = '' }: Record<string, string | undefined>) {
  try {
    // Text that isn't JSON, an empty one included, throws and leads to an empty list, which
    // `placeOrder` treats as a mismatch. A missing total becomes NaN, which equals no amount.
    const { total_payable } = JSON.parse(paymentDetail) as { total_payable?: unknown };
    return [Buffer.from(tp, 'base64').toString(), total_payable].map(hundredthsIn);
  } catch {
    return [];
  }
}

function newsOf(order: Order, text: string): Omit<News, 'from'> {
  // The first line stands for the whole order, so the lines have to be stored before this is
  // called.
  const { name, images } = productById(linesOf(order)[0].product);
  const message = `"${name}" ${text}`;
  return {
    type: '13',
    subject: 'Your order',
    message,
    other: order.id,
    image: `shop/${images[0]}`,
  };
}

const texts: Record<number, string> = {
  [BOOKED]: 'is ordered. We’ll tell you when it leaves our shop.',
  [PACKED]: 'is being packed.',
  [SHIPPED]: 'has left our shop.',
  [DELIVERED]: 'was delivered.',
  [CANCELLED]: 'is cancelled.',
};

export function orderNews(member: Member, round: number): News[] {
  // Round 0 is the newest order and round 1 the one before it; beyond the oldest order there is no
  // news.
  const order = ordersOf(member)[round];
  if (!order) return [];
  const { status } = stateOf(order, linesOf(order)[0]);
  return [{ from: member, ...newsOf(order, texts[status]) }];
}

/** Finds one of the member's orders, and a line in it. */
function lineNamed(member: Member, { order_id, cart_id }: Record<string, string | undefined>) {
  // A missing id becomes NaN, which equals nothing, so no order is found.
  const order = ordersOf(member).find(({ id }) => id === Number(order_id));
  const line = order && linesOf(order).find(({ id }) => id === Number(cart_id));
  return line && { order, line };
}

export const orderPaths = {
  'shop/api/placeOrder': forMember((call) => {
    const { member, fields } = call;
    const cart = cartOf(member);
    // If the cart isn't empty, this is a new order, even if the form equals the last one.
    if (cart.length > 0) forgetLastForm(member.id);
    const write = () => {
      const fault = cartFault(cart);
      if (fault) return fault;
      const address = addressOf(member, fields.address_id);
      if (!address) return 'Please choose an address to deliver to.';
      if (fields.payment_method !== 'COD') return 'We take cash on delivery only.';
      const { payable } = totalsOf(cart);
      const seen = totalsSeen(fields);
      if (seen.length === 0 || seen.some((total) => total !== payable)) {
        return `The total is Rs. ${amountText(payable)} now. Please look at your cart again.`;
      }
      const order = writeOrder(member, address, {});
      confirm(member, newsOf(order, texts[BOOKED]));
      return order;
    };
    const reply = writeOnce(call, member.id, orders, write, 'Thank you! Your order is placed.');
    return reply.status === 200 ? reply : notFound(reply.message!);
  }),

  'shop/api/all_orders': forMember(({ member, headers }) => {
    const own = ordersOf(member);
    return {
      ...(own.length > 0 ? done() : notFound('You have not ordered anything yet.')),
      orders_data: own.map((order) => orderRecord(order)),
      base_url: `http://${headers.host}/shop/`,
    };
  }),

  'shop/api/user_order_details': forMember(({ member, fields }) => {
    const found = lineNamed(member, fields);
    return found ? done(orderRecord(found.order, [found.line])) : notFound(GONE);
  }),

  'shop/api/cancel_order': forMember(({ member, fields }) => {
    const found = lineNamed(member, fields);
    if (!found) return notFound(GONE);
    const { order, line } = found;
    if (!reasons.includes(fields.cancel_reason ?? '')) {
      return notFound('Please choose one of the reasons.');
    }
    const { status } = stateOf(order, line);
    // BOOKED and PACKED lines can still be cancelled: for an order from Monday, until the end of
    // Tuesday.
    if (status === SHIPPED || status === DELIVERED) {
      return notFound('It has already left our shop and can’t be cancelled any more.');
    }
    // The request may be repeated after a lost answer.
    if (status !== CANCELLED) cancel(line, now());
    return done('', { message: 'Your order is cancelled.' });
  }),
};
