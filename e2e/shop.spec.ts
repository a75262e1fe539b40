import {
  button,
  expect,
  expectRoute,
  heading,
  openRoute,
  radio,
  sendElsewhere,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

/** A product with several sizes and colours. */
const SHIRT = 'Loaves and Fishes Shirt';

test('a member chooses the size and colour of a product, and adds it to the cart', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  await tab(page, 'Explore').click();
  await button(page, 'Store').click();
  await button(page, new RegExp(`^${SHIRT}`)).click();
  await expect(heading(page, SHIRT)).toBeVisible();

  const [add, goToCart] = ['Add to Cart', 'Go to Cart'].map((name) => button(page, name));
  await add.click();
  await expect(toast(page)).toHaveText('Please select available size');
  await expect(radio(page, 'M')).toBeInViewport();
  await radio(page, 'M').click();
  await radio(page, 'IVORY').click();
  // The keyboard reaches the button as well.
  await page.keyboard.press('Tab');
  await expect(add).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(goToCart).toBeVisible();
  const [added] = await server.forms('shop/api/addToCartBulk', 1);
  expect(JSON.parse(String(added?.request))).toEqual([
    { id: 20, pp_id: 520, vendor_id: 8, selectedQuantity: '1', color: 'Ivory', size: 'M' },
  ]);

  // Neither another colour of this size nor this colour in another size is in the cart.
  await radio(page, 'SEA').click();
  await expect(add).toBeVisible();
  await radio(page, 'L').click();
  await expect(radio(page, 'SEA')).not.toBeChecked();
  await radio(page, 'IVORY').click();
  await add.click();
  await expect(goToCart).toBeVisible();
  // This is the second half of a double press. The button has another function by now, and must ignore it.
  await goToCart.dispatchEvent('click', { detail: 2 });
  await expectRoute(page, 'ProductDetail');
  await goToCart.click();
  await expectRoute(page, 'Cart');

  // The choice is kept, and its stock is loaded again.
  await page.goBack();
  await expect(radio(page, 'L')).toBeChecked();
  await expect(goToCart).toBeVisible();
});

test('a member adds a product to the wishlist, and removes it', async ({ page, server }) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'ProductDetail', { productId: 20 });
  await button(page, 'Add to wishlist').press('Enter');
  // The button can't be pressed while the request is running, but then has the keyboard's focus again.
  await expect(button(page, 'Remove from wishlist')).toBeFocused();

  await server.rule({
    path: 'shop/api/user_wishlist',
    reply: { status: 400, message: 'Not now.' },
  });
  await openRoute(page, 'WishList');
  await expect(text(page, 'Your wishlist could not be loaded.')).toBeVisible();
  await expect(toast(page)).toHaveText('Not now.');
  await button(page, 'Try again').click();
  await expect(text(page, '1 item')).toBeVisible();
  await button(page, `Remove from wishlist: ${SHIRT}`).click();
  await expect(text(page, 'Sorry ! No Items Found.')).toBeVisible();
  await expect(text(page, '0 item')).toBeVisible();
  const sent = await server.forms('shop/api/addTowishlist');
  const product = { product_id: '20', product_price_id: '520', vendor_id: '8' };
  expect(sent).toEqual([
    { request: '1', ...product },
    { request: '0', ...product },
  ]);
});

test('a busy button doesn’t take the focus back after the member has clicked elsewhere', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  await openRoute(page, 'ProductDetail', { productId: 20 });
  const held = await server.hold('shop/api/addTowishlist');
  await button(page, 'Add to wishlist').press('Enter');
  await expect(button(page, 'Add to wishlist')).toBeDisabled();
  await heading(page, "Product Detail's").click();
  await held.release();
  await expect(button(page, 'Remove from wishlist')).toBeEnabled();
  await expect(button(page, 'Remove from wishlist')).not.toBeFocused();
});

test('after a member removes a product from the wishlist by keyboard, the next one has the focus', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  for (const id of [1, 2, 3, 4]) {
    const product = { product_id: id, product_price_id: 500 + id, vendor_id: 8 };
    await sendElsewhere(page, server, 'shop/api/addTowishlist', { request: 1, ...product });
  }
  await openRoute(page, 'WishList');
  const hearts = button(page, /^Remove from wishlist/);
  await expect(hearts).toHaveCount(4);
  const next = (await hearts.nth(2).getAttribute('aria-label'))!.replace(/^.*: /, '');
  await hearts.nth(1).press('Enter');
  await expect(hearts).toHaveCount(3);
  await expect(page.locator(':focus')).toContainText(next);
  // Nothing follows the last one. The next Enter must not remove another one, or close the page.
  await hearts.last().press('Enter');
  await expect(hearts).toHaveCount(2);
  await expect(page.locator(':focus')).toHaveCount(0);
});
