/*
 * Walks through the cart in a real browser: adding a part from a shelf tile or its product page,
 * changing its quantity and delivery, and removing it. Each test first puts the `shop` fixture
 * into a situation, then sets up a slow, refused or lost reply before the press that should meet
 * it. The page is checked first, and several tests then compare the requests that `shop` recorded,
 * because a duplicate request may leave no trace on the screen. The helpers return locators, which
 * search the page again at each use, so the same call can find another button after a part was
 * added.
 */
import type { Page } from '@playwright/test';
import { allProducts } from '../backend/world/catalogue/products';
import { stockAt, stockOnline } from '../backend/world/catalogue/stock';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { alert, button, openCart, openTab, visibleText } from './find';
import { press, pressTwice } from './press';

const ITEM = '/order/v4/item';

/**
 * Goes through the Shop tab instead of loading an address, so `name` must be visible on that tab.
 */
async function openShelf(page: Page, name: string) {
  await openTab(page, 'Shop');
  await press(visibleText(page, name));
}
/**
 * Matches the buttons of all parts on the screen, so callers take `.first()`. Once a part is
 * added, its button has another name, and `.first()` moves on to the next part.
 */
const addButtons = (page: Page) => page.getByRole('button', { name: /^Add to cart / });
/**
 * The word boundaries keep a count of 1 from matching 10 or 12. "cart" must come before the number
 * in the button's name.
 */
const badge = (page: Page, count: number) =>
  page.getByRole('button', { name: new RegExp(`cart.*\\b${count}\\b`, 'i') }).filter({ visible: true });

test('a double tap on a tile adds the part only once, and the tile then opens the cart', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  // Keeps the first request open for 1.5 seconds, so the second tap arrives while the part is
  // still being added and `aria-busy` can be seen.
  shop.reply({ path: '/ecomm/b2c/order/v4/item', delayMs: 1500, times: 1 });
  await openShelf(page, 'Wiper Blades');
  // Read before the press, because the button is renamed afterwards. The bare name is needed again
  // below to find "View … in cart".
  const name = (await addButtons(page).first().getAttribute('aria-label'))!.replace('Add to cart ', '');

  shop.reply({ path: '/ecomm/b2c/order/v4/details', delayMs: 3000, times: 1 });
  await pressTwice(addButtons(page).first());
  await expect(page.getByRole('button', { name: `Add to cart ${name}` })).toHaveAttribute(
    'aria-busy',
    'true',
  );
  await expect(page.getByText('Added to cart!')).toBeVisible();
  await expect(page.getByText('Qty: 1')).toBeVisible();
  // The sheet opens before its subtotal has loaded.
  await expect(page.getByText('(1 items)')).toBeHidden({ timeout: 1 });
  await expect(page.getByText('(1 items)')).toBeVisible();
  // Compares the whole list, so a second POST from the second tap would fail here even if the page
  // showed one part.
  expect(shop.requests(ITEM).map(({ method, body }) => [method, body])).toEqual([
    [
      'POST',
      expect.objectContaining({
        fulfillmentTypeId: deliveryTypes.pickup,
        quantity: '1',
        storeNumber: '2107',
      }),
    ],
  ]);
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'Add_to_Cart_Shelf',
    expect.objectContaining({ scAdd: 'scAdd', scOpen: 'scOpen', productFullfillmentTypeList: ['BOPUS'] }),
  ]);

  await press(page.getByRole('link', { name: 'Continue Shopping' }));
  await expect(badge(page, 1)).toBeVisible();
  // The tile's button now opens the cart, which covers the shelf. That is why no add button may be
  // visible afterwards.
  await press(page.getByRole('button', { name: `View ${name} in cart` }));
  await expect(addButtons(page).first()).toBeHidden();
});

test('a part is in the cart after a lost answer, but not after a rejection', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Wiper Blades');
  // The same text goes into the reply and is expected in the dialog, which proves that the
  // customer sees the shop's own reason.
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
  // One item confirms both halves: the rejected press added nothing, and the press with the lost
  // answer added exactly one.
  await expect(page.getByText('(1 items)')).toBeVisible();

  // One press adds another part for the same job. The second half of a double tap doesn't open the cart.
  await expect(page.getByRole('heading', { name: 'Complete the Job' })).toBeVisible();
  await pressTwice(addButtons(page).first(), 250);
  await expect(page.getByText('(2 items)')).toBeVisible();
  await expect(page.getByRole('button', { name: /^View .* in cart$/ })).toBeVisible();
});

test('each press on the quantity counts, even if the store has no more of the part', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.setStoreTime(10);
  // One in the store and more than nine online: the quantity 3 below exceeds the store's stock,
  // but not what home delivery can draw on. If no product qualifies, the next line throws.
  const part = allProducts().find((one) => !one.fits && stockAt(one, '2107') === 1 && stockOnline(one) > 9)!;
  await page.goto(part.path);
  await press(page.getByRole('radio', { name: 'Home Delivery' }));
  await press(addButtons(page).first());
  await press(page.getByRole('link', { name: 'Continue Shopping' }));
  // The part starts at 1, so two counted presses give 3. A swallowed second press would leave 2.
  await pressTwice(page.getByRole('button', { name: 'Increase Quantity In Cart' }), 250);
  await expect(page.getByRole('button', { name: 'Current quantity 3' })).toBeVisible();
});

test('after a rejection, the page shows which delivery methods are still available', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.setStoreTime(10);
  const part = allProducts().find((one) => !one.fits && stockAt(one, '2107') > 1)!;
  await page.goto(part.path);
  const sameDay = page.getByRole('radio', { name: 'Same Day Delivery Eligible' });
  await press(sameDay);
  // The page was loaded at 10 and still offers same-day delivery. Moving the clock only now, after
  // the choice, makes the shop refuse what the page allowed.
  shop.setStoreTime(22);
  await press(addButtons(page).first());
  await press(alert(page).getByRole('button', { name: 'OK' }));
  await expect(sameDay).toBeDisabled();
  // The test chooses no other delivery here, so the page itself must have moved on from the
  // disabled one.
  await press(addButtons(page).first());
  await expect(page.getByText('Added to cart!')).toBeVisible();
});

test('the product page changes the quantity and delivery of a part in the cart, and removes it', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Brake Pads');
  await press(page.getByRole('link', { name: /Brake Pads/ }).first());
  await press(addButtons(page).first());
  await press(page.getByRole('link', { name: 'Continue Shopping' }));

  // Changes the number on the page only. The badge still shows 1 on the next step, and nothing is
  // sent until the "Update" button is pressed, which then sends quantity and delivery together.
  await press(page.getByRole('button', { name: 'Increase Quantity In Cart' }));
  // Opening the cart keeps the new quantity on the page.
  await press(badge(page, 1));
  await press(page.getByRole('button', { name: 'Close cart' }));
  await press(page.getByRole('radio', { name: 'Home Delivery' }));
  // The button then opens the cart, but not for the second half of a double tap.
  await pressTwice(page.getByRole('button', { name: /^Update .* in cart$/ }), 150);
  await expect(page.getByRole('button', { name: /^View .* in cart$/ })).toBeVisible();
  await expect(badge(page, 2)).toBeVisible();

  await press(page.getByRole('button', { name: 'Current quantity 2' }));
  const select = page.getByRole('button', { name: 'Select' });
  // A trial tap does all the checks of a tap without tapping. It waits until the sheet has stopped
  // moving, so the box measured next is the final one.
  await select.tap({ trial: true });
  const { x, y } = (await select.boundingBox())!;
  // The wheel scrolls whatever is under the mouse, so the mouse must first be over the list, which
  // lies above the button.
  await page.mouse.move(x + 100, y - 100);
  // A negative distance scrolls up, from 2 to the smaller quantity 1.
  await page.mouse.wheel(0, -60);
  await page.waitForTimeout(500); // until the list has stopped
  await press(select);
  await press(page.getByRole('button', { name: /^Update .* in cart$/ }));
  await expect(badge(page, 1)).toBeVisible();
  // Going from 1 to 0 removes the part at once, without "Update". It is the last PATCH in the list
  // below, with quantity "0".
  await press(page.getByRole('button', { name: 'Decrease Quantity In Cart' }));
  await expect(addButtons(page).first()).toBeVisible();

  expect(
    shop.requests(ITEM).map(({ method, body }) => {
      const { quantity, fulfillmentTypeId } = body as Record<string, unknown>;
      return [method, quantity, fulfillmentTypeId];
    }),
  ).toEqual([
    ['POST', '1', deliveryTypes.pickup],
    ['PATCH', '2', deliveryTypes.home],
    ['PATCH', '1', deliveryTypes.home],
    ['PATCH', '0', deliveryTypes.home],
  ]);
  // Two of the four requests add something: the POST with 1 and the PATCH from 1 to 2. Those that
  // lower it to 1 and 0 must not be reported.
  const reports = shop.events('Tealium.trackEvent').filter(([name]) => name === 'Add_to_Cart_PDP');
  expect(reports, 'only what was added').toHaveLength(2);

  // Recommendations are cached for a while, but each view of them is reported.
  const getRecommendationReports = () =>
    shop.requests('/decide/').filter(({ body }) => JSON.stringify(body).includes('recImpressions'));
  // Counted before the press, since the sheet opened earlier in this test and its views are
  // already in the list.
  const before = getRecommendationReports().length;
  shop.reply({ path: '/ecomm/b2c/order/v4/details', delayMs: 3000, times: 1 });
  await press(addButtons(page).first());
  await expect.poll(() => getRecommendationReports().length).toBe(before + 1);
  // The sheet must not show the subtotal of an earlier cart with the same number of parts.
  await expect(page.getByText('(1 items)')).toBeHidden({ timeout: 1 });
  await expect(page.getByText('(1 items)')).toBeVisible();
});

test('a sold-out part cannot be added, and a part that is being added cannot be added twice', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  for (const name of ['Tools', 'Hand Tools', 'Screwdriver Sets'])
    await press(page.getByRole('button', { name: `${name} category` }));
  const soldOut = 'Kestrova Select Screwdriver Set, 12 Piece';
  await expect(page.getByRole('button', { name: `Add to cart ${soldOut}` })).toBeDisabled();

  // Twelve seconds leave time to press on the product page, go back and press again on the shelf,
  // all during the first request. The badge below therefore needs a timeout longer than that.
  shop.reply({ path: '/ecomm/b2c/order/v4/item', delayMs: 12_000 });
  // Skips sold-out parts, whose buttons are disabled.
  const addButton = page.getByRole('button', { name: /^Add to cart /, disabled: false }).first();
  const name = (await addButton.getAttribute('aria-label'))!;
  // The exact name finds this part's button on the shelf as well as on its product page, and the
  // filter keeps the copy on the screen in front.
  const add = page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await press(page.getByRole('link', { name: name.replace('Add to cart ', ''), exact: true }));
  await press(add);
  await press(page.getByRole('button', { name: 'Go back' }));
  await expect(add).toHaveAttribute('aria-busy', 'true');
  await press(add);
  await expect(badge(page, 1)).toBeVisible({ timeout: 20_000 });
  expect(shop.requests(ITEM)).toHaveLength(1);
});

test('quick presses on the quantity choose no other delivery, even if the layout moves', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.setStoreTime(12);
  // With one part less, next-day delivery is possible. Its longer text moves the layout.
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Oil Filters', quantity: 13 }]);
  await openCart(page);
  await press(page.getByRole('link', { name: 'Purelane Extended Life Oil Filter' }).first());
  await pressTwice(button(page, 'Decrease Quantity In Cart'), 150);
  // Only the first press counts: 13 becomes 12 and the layout moves. The second press must then
  // change neither the quantity nor the delivery.
  await expect(button(page, 'Current quantity 12')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'In-Store Pickup' })).toBeChecked();
});

test('a dot flies from the button into the cart', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShelf(page, 'Brake Pads');
  await press(page.getByRole('link', { name: /Brake Pads/ }).first());
  const add = page.getByTestId('qty-cart-btn').filter({ visible: true }).first();
  await expect(add).toBeVisible();
  // Not awaited here on purpose: the watching has to start before the press, or the first frames
  // of the flight would be missed. The result is collected after the press.
  const flight = page.getByTestId('dot').evaluate(async (dot) => {
    const seenAt: { x: number; y: number }[] = [];
    const isDrawn = () => Number(getComputedStyle(dot).opacity) > 0.1;
    // Runs on while the dot hasn't appeared yet, and ends once it has been seen and has faded.
    // Without a flight, it would run until the test times out.
    while (!seenAt.length || isDrawn()) {
      if (isDrawn()) seenAt.push(dot.getBoundingClientRect());
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
    return seenAt.map(({ x, y }) => ({ x: x + 8, y: y + 8 }));
  });
  await press(add);
  const start = (await add.boundingBox())!;
  const cart = (await page.getByTestId('basket-root').filter({ visible: true }).boundingBox())!;
  const positions = await flight;
  const [first, last] = [positions[0]!, positions.at(-1)!];
  // Coordinates grow downwards, so the flight starts above the button's lower edge.
  expect(first.y).toBeLessThan(start.y + start.height);
  expect(last.x).toBeGreaterThan(cart.x);
  expect(last.y).toBeGreaterThan(cart.y);
  expect(last.y).toBeLessThan(cart.y + cart.height);
  // Checks every recorded frame, not just the last, so the dot may not overshoot the cart's right
  // edge on its way.
  expect(Math.max(...positions.map(({ x }) => x))).toBeLessThan(cart.x + cart.width);
});
