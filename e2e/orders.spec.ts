/*
 * Takes a member through the shop in a browser, from the cart and the address to the payment, the
 * order and its cancellation. Many tests also send requests as another device would, and then
 * compare the screen and the forms that the server received with what the member did. Rules and
 * holds on the server lose, delay or replace answers. They have to be in place before the step
 * that sends the request, or the answer has already gone out.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import { productTexts } from '../server/shop/texts.ts';
import { DAY } from '../server/times.ts';
import {
  button,
  expect,
  expectRoute,
  field,
  fill,
  heading,
  openRoute,
  radio,
  sendElsewhere,
  signedIn,
  test,
  text,
  toast,
} from './app';

const ADD = 'shop/api/addToCartBulk';
const CART = 'shop/api/viewCart';
const CHECKOUT = 'shop/api/payment_checkout';
const ORDER = 'shop/api/placeOrder';
const ORDERS = 'shop/api/all_orders';

/**
 * The message leaves open whether the order arrived. The tests expect it both when the server
 * never got the order and when only the answer was lost, because the app can't tell the two apart.
 */
const UNSEEN = /^We can’t see your order yet/;

const PRINT = 'Lighthouse, Five in the Morning';
const CANDLE = 'Beeswax Pillar Candle';

/**
 * Ids follow the order of the texts and start at 1, so the first product, at index 0, has id 1. A
 * name that isn't in the list gives -1 + 1 = 0.
 */
const idOf = (name: string) => productTexts.findIndex((product) => product.name === name) + 1;
/** How many pieces of a product there are in the cart. */
const pieces = (page: Page, name: string) => page.getByRole('group', { name: `Pieces of ${name}` });

/** Adds candles to the cart, as another device of the member would. */
const addCandles = (page: Page, server: LocalServer, count = 1) =>
  put(page, server, { id: idOf(CANDLE), color: 'Ivory', selectedQuantity: count });
/**
 * The lines travel as JSON text in one form field. The quantity replaces the one in the cart and
 * isn't added to it: after 4 candles and then 1, the cart shows 1.
 */
const put = (page: Page, server: LocalServer, line: object) =>
  sendElsewhere(page, server, ADD, { request: JSON.stringify([line]) });

/** Continues from the cart to the payment, and chooses to pay on delivery. */
async function toPayment(page: Page) {
  await button(page, 'Continue').click();
  await radio(page, 'Cash on delivery').click();
}

test('a member changes the quantity of each item in the cart, up to the number in stock', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await addCandles(page, server);
  await put(page, server, { id: idOf(PRINT), size: '45 x 120 cm', selectedQuantity: 3 });
  await openRoute(page, 'Cart');

  const prints = pieces(page, PRINT);
  const more = button(prints, 'One piece more');
  await more.click();
  await expect(prints.getByRole('status')).toHaveText('4');
  const [, , change] = await server.forms(ADD, 3);
  expect(JSON.parse((change as { request: string }).request)).toEqual([
    expect.objectContaining({
      id: idOf(PRINT),
      selectedQuantity: 4,
      color: 'None',
      size: '45 x 120 cm',
    }),
  ]);
  await more.click();
  await expect(toast(page).filter({ hasText: /^Only/ })).toHaveText(
    'Only 4 items available in stock.',
  );

  // The page's clock can only be moved forward, so it stops a second ahead of now. From here on,
  // the test alone decides how much time passes between the two presses.
  await page.clock.pauseAt(Date.now() + 1000);
  await button(pieces(page, CANDLE), 'One piece less').click();
  await expect(page.getByText(CANDLE)).toHaveCount(0);
  // The second half of a double press, which now meets the other item.
  await page.clock.runFor(300);
  // The event goes straight to the button, without the waiting of a normal click. Only the prints
  // are left, so the label finds a single button. If this press counted, 4 prints would become 3,
  // and the check below would fail.
  await page.getByLabel('One piece less').dispatchEvent('click');
  await page.clock.resume();
  await expect(text(page, '1 item(s)')).toBeVisible();
  await expect(prints.getByRole('status')).toHaveText('4');
  await button(prints, 'One piece less').click();
  await expect(prints.getByRole('status')).toHaveText('3');
  expect(await server.forms('shop/api/deleteFromCart', 1)).toHaveLength(1);

  // The shop may have lowered a quantity to 0.
  const cartlst = [{ cart_id: 77, product_id: 1, qty: 0, product_name: 'Sold Out' }];
  // The cart is loaded again on the way back from the orders, and then gets this answer. One piece
  // less than 0 is no quantity, so the line has to be deleted instead.
  await server.rule({ path: CART, reply: { status: 200, data: { cartlst } } });
  await openRoute(page, 'YourOrders');
  await page.goBack();
  await button(pieces(page, 'Sold Out'), 'One piece less').click();
  await expect(pieces(page, 'Sold Out')).toHaveCount(0);
  expect(await server.forms('shop/api/deleteFromCart')).toContainEqual({ cart_id: '77' });
});

test('pressing a button before the cart is loaded again changes nothing that the member hasn’t seen', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ProductDetail', { productId: idOf(CANDLE) });
  await radio(page, 'IVORY').click();
  await openRoute(page, 'YourOrders');
  await addCandles(page, server, 4);
  // The product's answer is held back, so the screen still offers Add to Cart while the cart has 4
  // candles already. Waiting for the request to arrive makes sure that the reload has begun before
  // the press.
  const product = await server.hold('shop/api/singleProductDetails');
  await page.goBack();
  await product.arrived();
  await button(page, 'Add to Cart').click();
  await expect(toast(page)).toHaveText('This is in your cart already.');
  await button(page, 'Go to Cart').click();

  const count = pieces(page, CANDLE).getByRole('status');
  await expect(count).toHaveText('4');
  await addCandles(page, server, 1);
  await page.goBack();
  await button(page, 'Go to Cart').click();
  await expect(count).toHaveText('1');
  await openRoute(page, 'YourOrders');
  await addCandles(page, server, 5);
  // The screen still shows 1 piece, while the cart has 5. Acting on the old number would delete
  // the item, since 1 less 1 is 0. The press may only bring the new number to the screen.
  const cart = await server.hold(CART);
  await page.goBack();
  await cart.arrived();
  await button(pieces(page, CANDLE), 'One piece less').click();
  await expect(toast(page)).toHaveText('Your cart has changed. Please look at it again.');
  await expect(count).toHaveText('5');

  await openRoute(page, 'YourOrders');
  await addCandles(page, server, 2);
  const again = await server.hold(CART);
  await page.goBack();
  await again.arrived();
  await button(page, 'Continue').click();
  await expect(count).toHaveText('2');
  await expectRoute(page, 'Cart');
  await Promise.all([product, cart, again].map(({ release }) => release()));
  expect(await server.forms(CHECKOUT)).toEqual([]);
  expect(await server.forms('shop/api/deleteFromCart')).toEqual([]);
  // These are the four calls of addCandles, with 4, 1, 5 and 2 pieces. One more would mean that a
  // press on an outdated screen had changed the cart.
  expect(await server.forms(ADD)).toHaveLength(4);
});

test('a member without an address adds one to place an order, and Back doesn’t return to the form', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  await addCandles(page, server);
  // The server may answer 404 for an empty list.
  const reply = { status: 404, message: 'You have no address.' };
  await server.rule({ path: 'shop/api/allAddress', times: 3, reply });
  await openRoute(page, 'SelectAddress');
  await expect(button(page, '+ Add New Address')).toBeVisible();
  await page.goBack();
  await openRoute(page, 'Cart');
  await button(page, 'Continue').click();
  await expect(text(page, 'Please add delivery address to continue')).toBeVisible();
  expect(await server.forms(CHECKOUT)).toEqual([]);

  await button(page, 'Add Address').click();
  await fill(page, {
    'Your Name*': 'Daniel Osei',
    'Phone Number': '9000000002',
    'Pin Code*': '560033',
    City: 'Larkmere',
    State: 'Greenvale',
    'Flat no./ Building no.': '3 b',
  });
  await button(page, 'Save Address').click();
  await expect(field(page, 'Locality / Area / Street')).toBeFocused();
  await field(page, 'Locality / Area / Street').fill('Quay Street');
  await radio(page, 'Home').click();
  await button(page, 'Save Address').click();
  await expectRoute(page, 'SelectAddress');
  // The names in the form differ from those on the screen. The street is sent as town, the state
  // by its name as state_id, and Home as 1. The email isn't typed in here, so the app has to add
  // it.
  expect(await server.forms('shop/api/addNewAddress')).toEqual([
    expect.objectContaining({
      address_type: '1',
      email: 'daniel@vellora.test',
      pin: '560033',
      state_id: 'Greenvale',
      town: 'Quay Street',
    }),
  ]);

  await expect(button(page, 'Deliver to this Address')).toHaveCount(0);
  await page.goBack();
  await expectRoute(page, 'Cart');
  await button(page, 'Change').click();
  await radio(page, /Quay Street/).click();
  await button(page, 'Deliver to this Address').click();
  await expect(text(page, 'Deliver to Daniel Osei (Home)')).toBeVisible();
  expect(await server.forms('shop/api/chooseAddress')).toHaveLength(1);
  // Back leads from the cart to the dashboard, so neither the form nor the list of addresses may
  // be left in the history.
  await page.goBack();
  await expectRoute(page, 'Dashboard');
});

test('an order is placed once for the address that was chosen last, and Back doesn’t return to the payment', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await addCandles(page, server, 2);
  await openRoute(page, 'Cart');
  await button(page, 'Change').click();
  await radio(page, /^Office/).click();
  // The cart still shows the old address when "Continue" is pressed.
  const late = await server.hold('shop/api/allAddress');
  await button(page, 'Deliver to this Address').click();
  await late.arrived();
  await button(page, 'Continue').click();
  await late.release();
  await expect(text(page, 'Deliver to Anna Berg (Office)').last()).toBeVisible();

  await button(page, 'Place Order').click();
  await expect(text(page, 'Please select a payment option to continue.')).toBeVisible();
  await radio(page, 'Cash on delivery').click();
  await button(page, 'Place Order').dblclick();
  await expect(heading(page, 'Order Placed successfully!')).toBeVisible();

  expect(await server.forms(CHECKOUT)).toEqual([
    { request_type: 'cart' },
    { request_type: 'cart' },
  ]);
  // The chosen form is spread into the expected fields, so the order must have the same address.
  // The total is sent twice, as base64 text in tp and within the JSON of paymentDetail. Two
  // candles come to 539.
  const [chosen] = (await server.forms('shop/api/chooseAddress', 1)) as { address_id: string }[];
  const orders = (await server.forms(ORDER)) as Record<string, string>[];
  expect(orders).toHaveLength(1);
  expect(orders[0]).toMatchObject({ ...chosen, payment_method: 'COD', client_id: '1' });
  expect(atob(orders[0].tp)).toBe('539');
  expect(JSON.parse(orders[0].paymentDetail)).toMatchObject({ order_total: '539', products: '0' });

  await page.goBack();
  await expectRoute(page, 'StoreMain');
  await page.goBack();
  await expectRoute(page, 'Dashboard');
  await openRoute(page, 'Cart');
  await expect(text(page, 'Sorry! No Items In Cart.')).toBeVisible();
});

test('an order isn’t placed if the price has changed, and isn’t placed twice after a lost answer', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await addCandles(page, server, 2);
  await openRoute(page, 'Cart');
  await toPayment(page);
  await addCandles(page, server, 3);
  // The screen shows the total for 2 candles, but the cart now has 3. One candle comes to 289.50
  // and two to 539, which is 249.50 more. Three come to 3 × 249.50 = 748.50, without the extra 40
  // that the smaller orders contain.
  await button(page, 'Place Order').click();
  await expect(page.getByRole('alert')).toHaveText(/^The total is Rs\. 748\.50 now/);
  await expect(text(page, 'Rs. 748.50')).toBeVisible();
  expect(await server.forms(ORDER)).toEqual([]);

  // The order never arrives, and the cart stays as it was.
  await server.rule({ path: ORDER, drop: true });
  await button(page, 'Place Order').click();
  await expect(page.getByRole('alert')).toHaveText(UNSEEN);

  // The order arrives, but its answer is lost, and the orders can't be loaded at first either.
  const lost = await server.hold(ORDER, { lose: true });
  await button(page, 'Place Order').click();
  await lost.arrived();
  // This rule has to be set while the order is still held. Once its answer is lost, the app looks
  // for the order in the list, and that first look is meant to fail.
  await server.rule({ path: ORDERS, drop: true });
  await lost.release();
  await expect(page.getByRole('alert')).toHaveText(UNSEEN);
  await button(page, 'Place Order').click();
  await expect(heading(page, 'Order Placed successfully!')).toBeVisible();
  // One order was dropped, and one arrived without an answer. The last press found the second one
  // in the list and sent nothing more.
  expect(await server.forms(ORDER)).toHaveLength(2);
});

test('an order that the server places after the connection broke isn’t placed again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await addCandles(page, server);
  await openRoute(page, 'Cart');
  await toPayment(page);
  // The request is stopped within the browser, so the server never counts it. Its body is kept, so
  // that the same order can be sent later as if it had only been delayed.
  let order = '';
  await page.route(
    `**/${ORDER}`,
    (route) => {
      order = route.request().postData()!;
      return route.abort('internetdisconnected');
    },
    { times: 1 },
  );
  await button(page, 'Place Order').click();
  await expect(page.getByRole('alert')).toHaveText(UNSEEN);

  // The server places it just after the app has looked for it.
  const look = await server.hold(ORDERS);
  await button(page, 'Place Order').click();
  await look.arrived();
  await sendElsewhere(page, server, ORDER, Object.fromEntries(new URLSearchParams(order)));
  await look.release();
  await expect(heading(page, 'Order Placed successfully!')).toBeVisible();
  expect(await server.forms(ORDER)).toHaveLength(1);
});

test('after a lost answer, the app doesn’t take an order of another phone for its own', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await addCandles(page, server);
  await openRoute(page, 'Cart');
  await toPayment(page);
  // Another device orders that cart, and then adds something else at the same price.
  await sendElsewhere(page, server, ORDER, {
    payment_method: 'COD',
    address_id: 1,
    tp: btoa('289.50'),
    paymentDetail: JSON.stringify({ total_payable: '289.50' }),
  });
  // The Honey candle costs the same as the Ivory one, so both orders come to 289.50. The total
  // alone can't show whether the order in the list is the app's own.
  await put(page, server, { id: idOf(CANDLE), color: 'Honey', selectedQuantity: 1 });
  await server.rule({ path: ORDER, drop: true });
  await button(page, 'Place Order').click();
  await expect(page.getByRole('alert')).toHaveText(UNSEEN);

  await server.rule({ path: ORDER, lose: true });
  await button(page, 'Place Order').click();
  await expect(heading(page, 'Order Placed successfully!')).toBeVisible();
  // The three are the order of the other device, the one that was dropped and the one whose answer
  // was lost. Had the app taken the first for its own, there would be only two.
  expect(await server.forms(ORDER)).toHaveLength(3);
});

test('an address that another phone has deleted is no longer offered', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'SelectAddress');
  await radio(page, /^Office/).click();
  await sendElsewhere(page, server, 'shop/api/deleteAddress', { address_id: 2 });
  await button(page, 'Deliver to this Address').click();
  await expect(toast(page)).toHaveText('This address is no longer there.');
  await expect(radio(page, /^Office/)).toHaveCount(0);
  await expect(button(page, 'Deliver to this Address')).toHaveCount(0);
});

test('a member who cancels an item too late is told that it has left the shop', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'YourOrders');
  await button(page, /Processing/)
    .first()
    .click();
  await button(page, 'Cancel Order').click();
  await radio(page, 'It arrives too late').click();
  // The day has to pass after the form is open, because Cancel Order is no longer offered once the
  // item is shipped.
  await server.pass(DAY);
  await button(page, 'Cancel Order').click();
  await expect(toast(page)).toHaveText(/^It has already left our shop/);
  await page.goBack();
  await expect(page.getByText(/^Shipped On/)).toBeVisible();
  await expect(button(page, 'Cancel Order')).toHaveCount(0);
});

test('an item that came without its ids can be cancelled, and long remarks aren’t sent', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const details = [{ product_name: CANDLE, order_status: 1 }];
  // The item has neither an order id nor a cart id. The cart_id of 6 that is expected at the end
  // can only come from the route that is opened below.
  const data = { id: 5, cancel_reason: ['It arrives too late'], details };
  await server.rule({
    path: 'shop/api/user_order_details',
    times: 9,
    reply: { status: 200, data },
  });
  await openRoute(page, 'OrderDetails', { order_id: 5, cart_id: 6 });
  await button(page, 'Cancel Order').click();
  await radio(page, 'It arrives too late').click();
  const remarks = field(page, 'Remarks (Optional)');
  // The text has 10 × 200 = 2000 letters, far more than 250. The single form at the end shows that
  // it wasn't sent.
  await remarks.fill('Too late. '.repeat(200));
  await button(page, 'Cancel Order').click();
  await expect(remarks).toBeFocused();
  await expect(toast(page)).toHaveText('Only 250 letters fit here.');
  await remarks.fill('Too late.');
  await button(page, 'Cancel Order').click();
  const cancel = () => server.forms('shop/api/cancel_order');
  await expect.poll(cancel).toEqual([
    {
      order_id: '5',
      cart_id: '6',
      cancel_reason: 'It arrives too late',
      cancel_remarks: 'Too late.',
    },
  ]);
});

test('a member searches for an ordered item, and cancels it with a reason', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'YourOrders');
  // "book" only occurs within a word.
  await field(page, 'Search Orders').fill('book');
  await expect(text(page, 'Sorry ! No Items Found For Your Search')).toBeVisible();
  // The search has to match from the start of a word: note begins Notebook, while book stands at
  // its end.
  await field(page, 'Search Orders').fill('note');
  await expect(heading(page, 'All Orders')).toBeVisible();
  await button(page, /Booked/).click();
  await button(page, 'Cancel Order').click();

  // The first button of this name opens the form, and this one sends it. Without a reason it only
  // shows the message. Of the two reasons chosen next, the last one counts.
  await button(page, 'Cancel Order').click();
  await expect(text(page, 'Please select a reason to cancel your order.')).toBeVisible();
  await radio(page, 'I ordered it by mistake').click();
  await radio(page, 'It arrives too late').click();
  await field(page, 'Remarks (Optional)').fill('Next time ');
  await button(page, 'Cancel Order').click();
  await expect(heading(page, 'Order cancelled!')).toBeVisible();
  expect(await server.forms('shop/api/cancel_order')).toEqual([
    {
      order_id: expect.stringMatching(/^\d+$/),
      cart_id: expect.stringMatching(/^\d+$/),
      cancel_reason: 'It arrives too late',
      cancel_remarks: 'Next time ',
    },
  ]);

  await button(page, 'Back To Home').click();
  await openRoute(page, 'YourOrders');
  await field(page, 'Search Orders').fill('note');
  await expect(button(page, /The Thank-You Notebook.*Cancelled/)).toBeVisible();
});
