/*
 * Uses the shop as members do, from the cart through the order to delivery or cancellation. The
 * helper `shopper` binds the requests to one signed-in member, so a test can let several members
 * compete for stock or try each other's ids. An order is made from what is in the cart at that
 * time, so `put` and usually `addAddress` must come first. Repeated requests and wrong totals are
 * sent on purpose, to check that they change nothing.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { now, pass, timeOn } from '../times.ts';
import { type Fields, send, signIn } from './community.ts';

/**
 * TypeScript reduces `string & number` to never, which can be assigned to any type. A field of a
 * reply can thus be used as text or as a number without a cast, but nothing checks which of them
 * it really is.
 */
type Row = Record<string, string & number>;

interface Reply {
  status: number;
  message: string;
  data: Row & Row[] & { cartlst: Row[]; products: Row[]; details: Row[] };
  orders_data: (Row & { details: Row[] })[];
  product_detail: {
    productdels: { selected_p_size: string[]; selected_p_color: string[] };
    sizesarr: { size: string; availqty: number }[];
  };
}

/** Signs in a member, and returns functions that use the shop. */
function shopper(name: string) {
  const { headers } = signIn(name);

  const ask = (path: string, fields?: Fields) =>
    send(`shop/api/${path}`, fields, headers) as Promise<Reply>;

  // Finds a product by its exact name. A name that isn't in the shop makes the test fail here,
  // when the missing product is taken apart.
  async function detail(product: string) {
    const { products } = (await ask('allProducts')).data;
    const { id, pp_id } = products.find((one) => one.product_name === product)!;
    const reply = await ask('singleProductDetails', { product_id: id, pp_id });
    return { id, pp_id, ...reply.product_detail };
  }

  // The quantity replaces the one that the cart has for this product, size and colour, and isn't
  // added to it. The defaults are for products that come in only one kind.
  async function put(product: string, qty: number, size = 'No size', color = 'None') {
    const { id, pp_id } = await detail(product);
    const line = { id, pp_id, vendor_id: '', selectedQuantity: qty, color, size };
    return ask('addToCartBulk', { request: JSON.stringify([line]) });
  }

  const addAddress = (more: Fields = {}) =>
    ask('addNewAddress', {
      name,
      mobile: '9000000001',
      pin: '560001',
      address: '3',
      town: 'Quay',
      city: 'Saltmere',
      state_id: 'Saltshore',
      default_address: 0,
      ...more,
    });

  const addresses = async () => (await ask('allAddress')).data as Row[];

  /** Orders the content of the cart. `seen` is the total that the app has shown. */
  async function order(seen?: string) {
    // Only a missing argument makes the helper ask for the real total. An empty string is kept and
    // sent, which the test of wrong totals needs.
    const total = seen ?? (await ask('viewCart')).data.total_payable;
    // The total is sent twice, in Base64 as `tp` and as plain text in the payment details. A
    // member without an address sends an empty id.
    return ask('placeOrder', {
      payment_method: 'COD',
      request_type: 'cart',
      address_id: (await addresses())[0]?.id ?? '',
      payId: 'COD',
      tp: btoa(total),
      paymentDetail: JSON.stringify({ order_total: total, total_payable: total }),
      client_id: 1,
    });
  }

  const orders = async () => (await ask('all_orders')).orders_data;
  const cancel = ({ order_id, cart_id }: Row) =>
    ask('cancel_order', { order_id, cart_id, cancel_reason: 'I no longer need it' });

  return { ask, detail, put, addAddress, addresses, order, orders, cancel };
}

test('if two members order the last piece, one is refused, but can order it when the other cancels', async () => {
  const both = ['daniel', 'ruth'].map(shopper);
  for (const { put, addAddress } of both) {
    await addAddress();
    assert.equal((await put('Clay Oil Lamp', 1)).status, 200);
  }
  // Both orders are sent without waiting for the first answer. Either may win, so the statuses are
  // sorted before they are compared, and the pair is put in order of success afterwards.
  const replies = await Promise.all(both.map(({ order }) => order()));
  assert.deepEqual(replies.map(({ status }) => status).sort(), [200, 404]);
  const [winner, loser] = replies[0].status === 200 ? both : both.toReversed();
  assert.equal(
    replies.find(({ status }) => status === 404)!.message,
    '"Clay Oil Lamp" is sold out.',
  );
  assert.equal((await loser.orders()).length, 0);

  const [{ details }] = await winner.orders();
  assert.equal((await winner.cancel(details[0])).status, 200);
  // The app sends the same request again after a lost answer.
  assert.equal((await winner.cancel(details[0])).status, 200);
  // The first cancellation returns one piece to the stock, and the repeated one must not return a
  // second.
  assert.equal((await loser.detail('Clay Oil Lamp')).sizesarr[0].availqty, 1);
  // The loser doesn't fill the cart again: the lamp is still in it after the refused order.
  assert.equal((await loser.order()).status, 200);
});

test('the server calculates the total of an order, and refuses an order with another total', async () => {
  const ruth = shopper('ruth');
  await ruth.addAddress();
  const totals = async () => {
    const { total_mrp, total_saleprice, delivery_charges, total_payable } = (
      await ruth.ask('viewCart')
    ).data;
    return [total_mrp, total_saleprice, delivery_charges, total_payable];
  };
  await ruth.put('Beeswax Pillar Candle', 1, 'No size', 'Honey');
  // One candle costs 249.50 instead of 299, and 40 for delivery makes 289.50. Three cost 3 ×
  // 249.50 = 748.50, and delivery is free.
  assert.deepEqual(await totals(), ['299', '249.50', '40', '289.50']);
  await ruth.put('Beeswax Pillar Candle', 3, 'No size', 'Honey');
  assert.deepEqual(await totals(), ['897', '748.50', '0', '748.50']);
  // Even a total that is only 0.50 too low is refused. The message names the right total, and the
  // cart stays as it was, so the correct order below succeeds.
  for (const seen of ['1', '748', '', 'free']) {
    const { status, message } = await ruth.order(seen);
    assert.deepEqual([seen, status, message.includes('748.50')], [seen, 404, true]);
  }
  assert.equal((await ruth.order('748.50')).status, 200);
  assert.equal((await ruth.orders())[0].total_payable, '748.50');
});

test('a repeated request makes no second order, but the same products can be ordered again', async () => {
  const ruth = shopper('ruth');
  await ruth.addAddress();
  const buy = () => ruth.put('Little Dove Pin', 2);
  await buy();
  assert.equal((await ruth.order('220')).status, 200);
  // The cart has not been filled again, so this counts as a repetition and is answered like the
  // first request. After the next `buy`, the same total makes a new order.
  assert.equal((await ruth.order('220')).status, 200);
  assert.equal((await ruth.orders()).length, 1);
  await buy();
  assert.equal((await ruth.order('220')).status, 200);
  assert.equal((await ruth.orders()).length, 2);
  assert.equal((await ruth.ask('payment_checkout', { request_type: 'cart' })).status, 400);
});

test('the cart has a line for each size and colour, with no more pieces than are in stock', async () => {
  const shirt = 'Loaves and Fishes Shirt';
  const ruth = shopper('ruth');
  await ruth.put(shirt, 1, 'M', 'Clay');
  await ruth.put(shirt, 4, 'L', 'Sea');
  // Changes the first line from 1 to 2 pieces. It keeps its place before the line for L, so the
  // quantities are 2 and 4.
  await ruth.put(shirt, 2, 'M', 'Clay');
  const { selected_p_size, selected_p_color } = (await ruth.detail(shirt)).productdels;
  assert.deepEqual(
    [selected_p_size, selected_p_color],
    [
      ['M', 'L'],
      ['Clay', 'Sea'],
    ],
  );
  const quantities = async () => (await ruth.ask('viewCart')).data.cartlst.map(({ qty }) => qty);
  assert.deepEqual(await quantities(), [2, 4]);

  // Covers a quantity that is too large, combinations and a colour that can't be ordered, none at
  // all, and a fraction. The cart must be unchanged after these refusals.
  for (const [qty, size, color] of [
    [6, 'M', 'Clay'],
    [1, 'L', 'Clay'],
    [1, 'XL', 'Clay'],
    [1, 'M', 'None'],
    [0, 'M', 'Clay'],
    [1.5, 'M', 'Clay'],
  ] as const) {
    assert.equal((await ruth.put(shirt, qty, size, color)).status, 400, `${qty} ${size} ${color}`);
  }
  assert.deepEqual(await quantities(), [2, 4]);

  // Somebody else buys most of the stock. The number in the cart can still be reduced.
  const daniel = shopper('daniel');
  await daniel.addAddress();
  // Six pieces go to Daniel and one is left, while Ruth still has four in her cart.
  await daniel.put(shirt, 6, 'L', 'Sea');
  assert.equal((await daniel.order()).status, 200);
  assert.equal((await ruth.ask('payment_checkout')).message, `Only 1 piece left of "${shirt}".`);
  // Going from 4 to 3 is allowed although only one piece is left, since it lowers the number.
  // Going back to 4 would raise it and is refused.
  assert.equal((await ruth.put(shirt, 3, 'L', 'Sea')).status, 200);
  assert.equal((await ruth.put(shirt, 4, 'L', 'Sea')).status, 400);
});

test('members can’t use the carts, addresses and orders of others', async () => {
  const anna = shopper('anna');
  const ruth = shopper('ruth');
  await anna.put('Second Cup Mug', 1, 'No size', 'Sea');
  const { cart_id } = (await anna.ask('viewCart')).data.cartlst[0];
  const [{ id: address_id }] = await anna.addresses();
  // Anna already has an order and an address in the sample data, so there is something for Ruth to
  // try.
  const line = (await anna.orders())[0].details[0];

  assert.equal((await ruth.ask('deleteFromCart', { cart_id })).status, 400);
  for (const path of ['deleteAddress', 'chooseAddress', 'editAddress']) {
    assert.equal((await ruth.ask(path, { address_id })).status, 404, path);
  }
  assert.equal((await ruth.ask('user_order_details', line)).status, 404);
  assert.equal((await ruth.cancel(line)).status, 404);
  // Ruth has no address of her own, so her order must fail instead of going to Anna's.
  await ruth.put('Second Cup Mug', 1, 'No size', 'Sea');
  assert.equal((await ruth.order()).message, 'Please choose an address to deliver to.');
  // A refusal alone isn't enough: Anna's cart still has its line, and her order is still at its
  // first stage.
  assert.equal((await anna.ask('viewCart')).data.cartlst.length, 1);
  assert.equal((await anna.ask('user_order_details', line)).data.details[0].order_status, 1);
});

test('the default address changes only when the member chooses another one', async () => {
  const ruth = shopper('ruth');
  const defaultTowns = async () =>
    (await ruth.addresses())
      .filter(({ default_address }) => default_address)
      .map(({ town }) => town);
  await ruth.addAddress();
  // The app sends the same address again after a lost answer.
  await ruth.addAddress();
  // The first address became the default although it was sent with default_address 0. A further
  // one doesn't take its place.
  await ruth.addAddress({ town: 'Hill' });
  assert.deepEqual(await defaultTowns(), ['Quay']);
  const [quay, hill] = await ruth.addresses();
  await ruth.ask('chooseAddress', { address_id: hill.id });
  // The server returns the field as `state` but expects it as `state_id`, so it is renamed before
  // the address is sent back.
  const { state: state_id, ...form } = hill;
  // The 0 doesn't take the default away from this address, as the next check shows.
  const edited = { ...form, state_id, address_id: hill.id, town: 'Hilltop', default_address: 0 };
  assert.equal((await ruth.ask('editAddress', edited)).status, 200);
  assert.deepEqual(await defaultTowns(), ['Hilltop']);
  assert.equal((await ruth.ask('editAddress', { ...edited, pin: '12' })).status, 404);
  // Deleting the default address doesn't pass this role on to the one that is left. That only one
  // is left also shows that the repeated address was not stored twice.
  await ruth.ask('deleteAddress', { address_id: hill.id });
  assert.deepEqual(await defaultTowns(), []);
  assert.deepEqual(
    (await ruth.addresses()).map(({ id }) => id),
    [quay.id],
  );
});

/** Sets the clock forward to noon of a later day. When the clocks change, a day doesn't have 24 hours. */
const passDays = (days: number) => pass(timeOn(days, '12:00') - now());

test('an order moves to its next stages day by day, and can be cancelled until it is shipped', async () => {
  const ruth = shopper('ruth');
  await ruth.addAddress();
  await ruth.put('Little Dove Pin', 1);
  await ruth.put('Eight Cards for No Reason', 1);
  await ruth.order();
  const states = async () => (await ruth.orders())[0].details.map((line) => line.order_status);
  assert.deepEqual(await states(), [1, 1]);
  passDays(1);
  // Both lines go from 1 to 5 after a day, and can still be cancelled in this state.
  assert.deepEqual(await states(), [5, 5]);
  const [{ details }] = await ruth.orders();
  await ruth.cancel(details[0]);
  // Cancelling one line leaves the rest of the order in place, with a lower total.
  assert.equal((await ruth.orders())[0].total_payable, '200');
  passDays(1);
  // The cancelled line stays at 2 from now on. The other goes to 3, where cancelling is refused,
  // and two days later to 4.
  assert.deepEqual(await states(), [2, 3]);
  assert.equal((await ruth.cancel(details[1])).status, 404);
  passDays(2);
  assert.deepEqual(await states(), [2, 4]);
});
