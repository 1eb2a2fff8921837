import type { Page } from '@playwright/test';
import { allProducts } from '../backend/world/catalogue/products';
import { stockAt, stockOnline } from '../backend/world/catalogue/stock';
import { expect, test } from './fixtures';
import { alert, button, openCart, openTab, seen } from './find';
import { press, pressTwice } from './press';

const ITEM = '/order/v4/item';

async function openShelf(page: Page, name: string) {
  await openTab(page, 'Shop');
  await press(seen(page, name));
}
const addButtons = (page: Page) => page.getByRole('button', { name: /^Add to cart / });
const badge = (page: Page, count: number) =>
  page.getByRole('button', { name: new RegExp(`cart.*\\b${count}\\b`, 'i') }).filter({ visible: true });

test('a part goes into the cart from its tile, once, and the customer goes on to the cart or the shop', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.reply({ path: '/ecomm/b2c/order/v4/item', delayMs: 1500, times: 1 });
  await openShelf(page, 'Wiper Blades');
  const name = (await addButtons(page).first().getAttribute('aria-label'))!.replace('Add to cart ', '');

  shop.reply({ path: '/ecomm/b2c/order/v4/details', delayMs: 3000, times: 1 });
  await pressTwice(addButtons(page).first());
  await expect(page.getByRole('button', { name: `Add to cart ${name}` })).toHaveAttribute(
    'aria-busy',
    'true',
  );
  await expect(page.getByText('Added to cart!')).toBeVisible();
  await expect(page.getByText('Qty: 1')).toBeVisible();
  // Nobody waits for the sum.
  await expect(page.getByText('(1 items)')).toBeHidden({ timeout: 1 });
  await expect(page.getByText('(1 items)')).toBeVisible();
  expect(shop.requests(ITEM).map(({ method, body }) => [method, body])).toEqual([
    ['POST', expect.objectContaining({ fulfillmentTypeId: 108, quantity: '1', storeNumber: '2107' })],
  ]);
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'Add_to_Cart_Shelf',
    expect.objectContaining({ scAdd: 'scAdd', scOpen: 'scOpen', productFullfillmentTypeList: ['BOPUS'] }),
  ]);

  await press(page.getByRole('link', { name: 'Continue Shopping' }));
  await expect(badge(page, 1)).toBeVisible();
  await press(page.getByRole('button', { name: `View ${name} in cart` }));
  await expect(addButtons(page).first()).toBeHidden();
});

test('what the network loses on the way is in the cart all the same; what the shop refuses is not', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Wiper Blades');
  const refusal = 'Only 2 available at your store.';
  shop.reply({
    path: '/ecomm/b2c/order/v4/item',
    status: 409,
    body: { errorMessageDefault: refusal },
    times: 1,
  });
  await press(addButtons(page).first());
  await expect(page.getByRole('alertdialog')).toContainText(refusal);
  await press(page.getByRole('button', { name: 'OK', exact: true }));

  shop.reply({ path: '/ecomm/b2c/order/v4/item', loseAnswer: true, times: 1 });
  await press(addButtons(page).first());
  await expect(page.getByText('Added to cart!')).toBeVisible();
  await expect(page.getByText('(1 items)')).toBeVisible();

  // What else the job takes goes along with one more press. A double tap doesn't go on to the cart.
  await expect(page.getByRole('heading', { name: 'Complete the Job' })).toBeVisible();
  await pressTwice(addButtons(page).first(), 250);
  await expect(page.getByText('(2 items)')).toBeVisible();
  await expect(page.getByRole('button', { name: /^View .* in cart$/ })).toBeVisible();
});

test('each press on a number counts, also when the store has no more', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.makeIt(10);
  const part = allProducts().find((one) => !one.fits && stockAt(one, '2107') === 1 && stockOnline(one) > 9)!;
  await page.goto(part.path);
  await press(page.getByRole('radio', { name: 'Home Delivery' }));
  await press(addButtons(page).first());
  await press(page.getByRole('link', { name: 'Continue Shopping' }));
  await pressTwice(page.getByRole('button', { name: 'Increase Quantity In Cart' }), 250);
  await expect(page.getByRole('button', { name: 'Current quantity 3' })).toBeVisible();
});

test('after a refusal the page says how the part is to be had by now', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.makeIt(10);
  const part = allProducts().find((one) => !one.fits && stockAt(one, '2107') > 1)!;
  await page.goto(part.path);
  const sameDay = page.getByRole('radio', { name: 'Same Day Delivery Eligible' });
  await press(sameDay);
  shop.makeIt(22);
  await press(addButtons(page).first());
  await press(alert(page).getByRole('button', { name: 'OK' }));
  await expect(sameDay).toBeDisabled();
  await press(addButtons(page).first());
  await expect(page.getByText('Added to cart!')).toBeVisible();
});

test('number and way of delivery are changed where the part is, and it is taken out again', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Brake Pads');
  await press(page.getByRole('link', { name: /Brake Pads/ }).first());
  await press(addButtons(page).first());
  await press(page.getByRole('link', { name: 'Continue Shopping' }));

  await press(page.getByRole('button', { name: 'Increase Quantity In Cart' }));
  // A look at the cart takes nothing back.
  await press(badge(page, 1));
  await press(page.getByRole('button', { name: 'Close cart' }));
  await press(page.getByRole('radio', { name: 'Home Delivery' }));
  // It then leads to the cart, but not with the second half of a double tap.
  await pressTwice(page.getByRole('button', { name: /^Update .* in cart$/ }), 150);
  await expect(page.getByRole('button', { name: /^View .* in cart$/ })).toBeVisible();
  await expect(badge(page, 2)).toBeVisible();

  await press(page.getByRole('button', { name: 'Current quantity 2' }));
  const select = page.getByRole('button', { name: 'Select' });
  await select.tap({ trial: true });
  const { x, y } = (await select.boundingBox())!;
  await page.mouse.move(x + 100, y - 100);
  await page.mouse.wheel(0, -60);
  await page.waitForTimeout(500); // until it rests
  await press(select);
  await press(page.getByRole('button', { name: /^Update .* in cart$/ }));
  await expect(badge(page, 1)).toBeVisible();
  await press(page.getByRole('button', { name: 'Decrease Quantity In Cart' }));
  await expect(addButtons(page).first()).toBeVisible();

  expect(
    shop.requests(ITEM).map(({ method, body }) => {
      const { quantity, fulfillmentTypeId } = body as Record<string, unknown>;
      return [method, quantity, fulfillmentTypeId];
    }),
  ).toEqual([
    ['POST', '1', 108],
    ['PATCH', '2', 101],
    ['PATCH', '1', 101],
    ['PATCH', '0', 101],
  ]);
  const reports = shop.events('Tealium.trackEvent').filter(([name]) => name === 'Add_to_Cart_PDP');
  expect(reports, 'only what was added').toHaveLength(2);

  // What is recommended beside an added part is kept for a while, but each look at it counts.
  const looks = () =>
    shop.requests('/decide/').filter(({ body }) => JSON.stringify(body).includes('recImpressions'));
  const before = looks().length;
  shop.reply({ path: '/ecomm/b2c/order/v4/details', delayMs: 3000, times: 1 });
  await press(addButtons(page).first());
  await expect.poll(() => looks().length).toBe(before + 1);
  // The sum of the last cart with as many parts says nothing of this one.
  await expect(page.getByText('(1 items)')).toBeHidden({ timeout: 1 });
  await expect(page.getByText('(1 items)')).toBeVisible();
});

test('what is sold out stays on the shelf, and a part that is on its way into the cart is added nowhere else', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  for (const name of ['Tools', 'Hand Tools', 'Screwdriver Sets'])
    await press(page.getByRole('button', { name: `${name} category` }));
  const soldOut = 'Kestrova Select Screwdriver Set, 12 Piece';
  await expect(page.getByRole('button', { name: `Add to cart ${soldOut}` })).toBeDisabled();

  shop.reply({ path: '/ecomm/b2c/order/v4/item', delayMs: 12_000 });
  const free = page.getByRole('button', { name: /^Add to cart /, disabled: false }).first();
  const name = (await free.getAttribute('aria-label'))!;
  const add = page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await press(page.getByRole('link', { name: name.replace('Add to cart ', ''), exact: true }));
  await press(add);
  await press(page.getByRole('button', { name: 'Go back' }));
  await expect(add).toHaveAttribute('aria-busy', 'true');
  await press(add);
  await expect(badge(page, 1)).toBeVisible({ timeout: 20_000 });
  expect(shop.requests(ITEM)).toHaveLength(1);
});

test('quick presses on the number of a part choose no other delivery, though its texts move', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.makeIt(12);
  // One less can come on the next day, which takes more words.
  shop.fillCart([{ type: 108, shelf: 'Oil Filters', quantity: 13 }]);
  await openCart(page);
  await press(page.getByRole('link', { name: 'Purelane Extended Life Oil Filter' }).first());
  await pressTwice(button(page, 'Decrease Quantity In Cart'), 150);
  await expect(button(page, 'Current quantity 12')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'In-Store Pickup' })).toBeChecked();
});

test('a dot flies from the button into the cart', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Brake Pads');
  await press(page.getByRole('link', { name: /Brake Pads/ }).first());
  const add = page.getByTestId('qty-cart-btn').filter({ visible: true }).first();
  await expect(add).toBeVisible();
  const flight = page.getByTestId('dot').evaluate(async (dot) => {
    const seenAt: { x: number; y: number }[] = [];
    const isDrawn = () => Number(getComputedStyle(dot).opacity) > 0.1;
    while (!seenAt.length || isDrawn()) {
      if (isDrawn()) seenAt.push(dot.getBoundingClientRect());
      await new Promise((go) => requestAnimationFrame(go));
    }
    return seenAt.map(({ x, y }) => ({ x: x + 8, y: y + 8 }));
  });
  await press(add);
  const start = (await add.boundingBox())!;
  const cart = (await page.getByTestId('basket-root').filter({ visible: true }).boundingBox())!;
  const places = await flight;
  const [first, last] = [places[0]!, places.at(-1)!];
  expect(first.y).toBeLessThan(start.y + start.height);
  expect(last.x).toBeGreaterThan(cart.x);
  expect(last.y).toBeGreaterThan(cart.y);
  expect(last.y).toBeLessThan(cart.y + cart.height);
  expect(Math.max(...places.map(({ x }) => x))).toBeLessThan(cart.x + cart.width);
});
