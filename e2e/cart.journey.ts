/*
 * Drives the cart as a customer would and compares it with a test back end that the `shop` fixture
 * controls. A test names a situation that fills the cart, sets special answers with `shop.reply`
 * or edits `shop.backEnd.state` behind the app's back, and then presses buttons. Many tests end in
 * `expectCartInSync`, which reads the cart straight from the back end, so a number that was merely
 * changed on the screen isn't enough to pass. Answers and edits must be in place before the press
 * that causes the request, because they don't change what the app has already received.
 */
import type { Page } from '@playwright/test';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { setVisibility } from './visibility';
import { expect, test } from './fixtures';
import { button, openCart, visibleText } from './find';
import { press, pressTwice } from './press';

/**
 * The path serves two purposes: tests delay or reject its answer, and one test calls it directly
 * to play a second device.
 */
const item = '/ecomm/b2c/order/v4/item';
const fluid = /Washer Fluid/;
const pads = /Brake Pads/;
const rotor = /Brake Rotor/;

/**
 * A locator is looked up anew at each use, so it still finds the right line after the lines have
 * changed their order. It matches the name of a link inside the line, not the line's other text.
 */
const line = (page: Page, name: RegExp) =>
  page.getByTestId('cart-line').filter({ has: page.getByRole('link', { name }) });
/**
 * Playwright refuses a locator that matches two fields here, so a caller whose name may fit
 * several lines must add `first()`.
 */
const quantity = (page: Page, name: RegExp) => line(page, name).getByLabel('Enter Quantity');
const increaseButton = (page: Page, name: RegExp) =>
  line(page, name).getByRole('button', { name: 'Increase Quantity' });
/**
 * The search stays inside the line because the button that takes away a promo code also has a name
 * starting with "Removes".
 */
const remove = (page: Page, name: RegExp) => line(page, name).getByRole('button', { name: /^Removes/ });

/**
 * The quantity is a string in the answer, so it can be compared with the value of an input field
 * without conversion.
 */
interface Line {
  itemQuantity: string;
  productInfo: { skuId: string; skuDisplayName: string };
}

/** The lines and the subtotal of the back end's cart. */
const readCart = (page: Page) =>
  page.evaluate(async () => {
    // The request runs inside the page, so the relative path goes to the app's own origin. `omit`
    // sends no cookies and ignores those in the answer, so this read can't alter the cookies that
    // the app works with.
    const { orders, grandOrderPriceInfo } = await (
      await fetch('/ecomm/b2c/order/v4/details', { credentials: 'omit' })
    ).json();
    // Lines are nested in shipments, and shipments in orders. Two orders with one and three lines
    // become a single list of four.
    const lines: Line[] = orders.flatMap((order: { shipmentInfoList: { lineItemList: Line[] }[] }) =>
      order.shipmentInfoList.flatMap(({ lineItemList }) => lineItemList),
    );
    // The price is a number and the page shows text, so 59.9 has to become "$59.90" before the two
    // can be compared.
    return { lines, subtotal: `$${grandOrderPriceInfo.itemTotalPrice.toFixed(2)}` };
  });

/** Waits until the cart shows the same quantities and subtotal as the back end. */
async function expectCartInSync(page: Page) {
  const fields = page.getByLabel('Enter Quantity');
  // Both sides may still be changing, so each attempt reads both again. The block passes when all
  // its checks hold within the same attempt, and fails after ten seconds.
  await expect(async () => {
    const { lines, subtotal } = await readCart(page);
    const shownQuantities = await fields.evaluateAll((all) =>
      all.map((field) => (field as HTMLInputElement).value),
    );
    // Sorting makes the comparison independent of the order of the lines. Duplicates still count:
    // 2, 2, 4 doesn't equal 2, 4.
    expect(shownQuantities.toSorted()).toEqual(lines.map(({ itemQuantity }) => itemQuantity).toSorted());
    // The short timeout leaves the waiting to the outer loop. A longer one would keep comparing
    // with a subtotal that may be outdated by then.
    await expect(page.getByTestId('cart-subtotal')).toHaveText(subtotal, { timeout: 100 });
  }).toPass({ timeout: 10_000 });
}

test('the total is correct after fast changes in several lines', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await expect(quantity(page, rotor)).toHaveValue('2');
  // Forgets the requests made while the cart opened, so that the quantities checked below come
  // from the taps.
  shop.backEnd.clearRequests();
  // The rotor goes from 2 to 4 and the fluid from 3 to 4. No check stands between the taps, so
  // that they follow each other quickly.
  for (const name of [rotor, fluid, rotor]) await increaseButton(page, name).tap();
  await expect(quantity(page, rotor)).toHaveValue('4');
  await expect(quantity(page, fluid)).toHaveValue('4');
  // On a busy machine, the first change may be sent separately.
  const getSentQuantities = (last: number) =>
    shop
      .requests('/order/v4/item')
      .slice(-last)
      .map(({ body }) => (body as { quantity: number }).quantity);
  // If the first tap on the rotor was sent separately, the quantities are 3, 4, 4. Looking at the
  // last two accepts that case as well as a single request per line.
  await expect.poll(() => getSentQuantities(2)).toEqual([4, 4]);
  await expectCartInSync(page);

  // A cleared field changes nothing, and shows its number again.
  await quantity(page, rotor).fill('');
  // Leaving the field ends the edit. The empty text must then give way to the 4 from before.
  await quantity(page, rotor).blur();
  await expect(quantity(page, rotor)).toHaveValue('4');

  // The change is sent even if the customer closes the cart at once.
  await increaseButton(page, fluid).tap();
  await press(page.getByRole('button', { name: 'Close cart' }));
  // The last three are the two earlier changes and the new one. This also proves that the cleared
  // field sent nothing, because its request would stand between them.
  await expect.poll(() => getSentQuantities(3)).toEqual([4, 4, 5]);
  // The number counts pieces, not lines: 4 rotors, 5 fluids, and one piece in each of the two
  // other lines make 11. The filter skips copies of the button that are in the page but hidden.
  await expect(page.getByRole('button', { name: 'Cart, 11 items' }).filter({ visible: true })).toBeVisible();
});

test('every quick press counts, even while another line is being updated', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await press(increaseButton(page, rotor));
  // Gives the change of the rotor time to get under way, so that the next presses meet a cart that
  // is already being updated.
  await page.waitForTimeout(600);
  await pressTwice(increaseButton(page, fluid), 400);
  // The fluid starts at 3, so 5 means that both presses counted.
  await expect(quantity(page, fluid)).toHaveValue('5');
  await press(remove(page, /Battery/));
  await expect(line(page, /Battery/)).toBeHidden();
  // Checked again after the removal, because an answer that was prepared before the two presses
  // would bring back a smaller number.
  await expect(quantity(page, fluid)).toHaveValue('5');
  await expectCartInSync(page);
});

test('a new delivery method keeps the latest quantity, even one from another phone', async ({
  page,
  shop,
}) => {
  shop.situation('member with a full cart');
  await openCart(page);
  // Holds back the answer to the quantity change for two seconds, so that the new delivery method
  // is chosen while that change is still open. Later changes are answered normally.
  shop.reply({ path: item, method: 'PATCH', delayMs: 2000, times: 1 });
  await press(increaseButton(page, fluid));
  await press(line(page, fluid).getByRole('button', { name: /^Change delivery method/ }));
  await press(page.getByRole('radio', { name: /^In-Store Pickup/ }));
  await press(button(page, 'APPLY'));
  await expect(line(page, fluid)).toContainText('In-Store Pickup');
  // The press raised the quantity from 3 to 4. A method change based on the older cart would show
  // 3 here.
  await expect(quantity(page, fluid)).toHaveValue('4');
  await expectCartInSync(page);

  await press(line(page, fluid).getByRole('button', { name: /^Change delivery method/ }));
  // Accepts either kind of delivery, so the test doesn't depend on which one is offered.
  await press(page.getByRole('radio', { name: /^(Next Day|Home) Delivery/ }));
  const { cart } = shop.backEnd.state.visitor.customer!.shoppingData;
  // At this point the fluid is the line with 4 pieces, so the quantity is enough to find it. The
  // sheet is already open and the app still shows 4.
  cart.find(({ quantity }) => quantity === 4)!.quantity = 5; // on another phone
  await press(button(page, 'APPLY'));
  await expect(line(page, fluid)).not.toContainText('In-Store Pickup');
  // A 5 shows that applying the method didn't write the app's outdated 4 back.
  await expect(quantity(page, fluid)).toHaveValue('5');
  await expectCartInSync(page);
});

/** Whether a press could hit a line at the moment when the lines change their order. */
const couldHitMovingLine = (page: Page) =>
  page.evaluate(() => {
    // The text of the first line stands for the order of the lines. When it changes, another line
    // has moved to the top.
    const readFirst = () => document.querySelector('[data-testid="cart-line"]')?.textContent;
    const before = readFirst();
    return new Promise((resolve) => {
      const checkFrame = () => {
        // Checks once per frame, so the point is tested in the first frame that sees the new
        // order. While something covers the lines there, `closest` finds no line and the result is
        // false. Without a change the promise stays open, and the time limit of the test ends it.
        if (readFirst() === before) requestAnimationFrame(checkFrame);
        else resolve(!!document.elementFromPoint(200, 300)?.closest('[data-testid="cart-line"]'));
      };
      checkFrame();
    });
  });

test('a line stays at the same place on the screen when its delivery method changes', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  // The motor oil comes first, so a new delivery method has to move it past two other lines to the
  // end.
  shop.fillCart(
    ['Motor Oil', 'Wiper Blades', 'Oil Filters'].map((shelf) => ({ type: deliveryTypes.pickup, shelf })),
  );
  await openCart(page);
  const lines = page.getByTestId('cart-line');
  await press(line(page, /Motor Oil/).getByRole('button', { name: /^Change delivery method/ }));
  await press(page.getByRole('radio', { name: /^(Next Day|Home) Delivery/ }));
  // Finds the line by its text, because its index changes from first to last during the test.
  const getTop = async () => (await lines.filter({ hasText: 'Motor Oil' }).boundingBox())!.y;
  const top = await getTop();
  // Deliberately not awaited. The watch has to read the old order before APPLY is pressed, and
  // waiting here would block the press that ends it.
  const isHit = couldHitMovingLine(page);
  await press(button(page, 'APPLY'));
  expect(await isHit).toBe(false);
  await expect(lines.last()).toContainText('Motor Oil');
  // The line is now last in the list but has the same distance from the top of the screen, so the
  // list must have scrolled by as much as the line moved.
  expect(await getTop()).toBe(top);
});

test('a double tap removes one line, and does not press the line that moves up', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  // After the first tap, the button for one less removes the line.
  await pressTwice(line(page, rotor).getByRole('button', { name: 'Decrease Quantity' }));
  // One counted tap takes the rotor from 2 to 1. A second one would have removed the line.
  await expect(quantity(page, rotor)).toHaveValue('1');
  await expectCartInSync(page);
  await pressTwice(remove(page, /Battery/), 300);
  await expect(line(page, /Battery/)).toBeHidden();
  // The checks below expect that nothing happened, and would pass at once. The pause gives a wrong
  // press time to show its effect.
  await page.waitForTimeout(1000);
  // A tap that hit a link in the line moving up would have opened another page with its own title.
  await expect(page).toHaveTitle('Cart | Kestrova');
  await expect(page.getByTestId('cart-line')).toHaveCount(3);
});

test('the cart and the checkout are usable on a phone in landscape', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  // Set before the cart opens, so that the cart is laid out for the low screen from the start.
  await page.setViewportSize({ width: 740, height: 360 });
  await openCart(page);
  await press(increaseButton(page, /Motor Oil/));
  await expect(quantity(page, /Motor Oil/)).toHaveValue('3');
  await press(button(page, 'Checkout'));
  await expect(page).toHaveTitle('Payment & Review | Kestrova');
});

test('the error of one store disappears when another store has the part', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  // `exact` is needed because a plain name also matches longer names that contain it in any case,
  // such as "Close checkout".
  await press(page.getByRole('button', { name: 'Checkout', exact: true }));
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  // The message comes from the rejected checkout, which is why the test presses Checkout before it
  // looks at the line.
  await expect(line(page, pads)).toContainText('your preferred store does not have');
  await press(line(page, pads).getByRole('button', { name: /^Change delivery method/ }));
  await press(
    page
      .getByRole('link', { name: /Nearby Stores$/ })
      .filter({ visible: true })
      .last(),
  );
  await press(button(page, 'Set Store').first());
  // Waiting for this text first matters. It shows that the answer for the new store has arrived,
  // so the check below for missing errors isn't made too early.
  await expect(line(page, pads)).toContainText('In Stock');
  // The sheet has closed, because its options were for the old store.
  await expect(page.getByRole('radio', { name: /^In-Store Pickup/ })).toBeHidden();
  await expect(line(page, pads)).not.toContainText(/preferred store|exceeding/);
});

test('the cart scrolls to the line that blocks the checkout', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  const shelves = ['Batteries', 'Alternators', 'Starters', 'Oil Filters', 'Spark Plugs', 'Wiper Blades'];
  // These lines are added to those of the situation, which makes the cart long enough that its end
  // lies outside the screen.
  shop.fillCart(
    shelves.concat('Motor Oil', 'Headlight Bulbs').map((shelf) => ({ type: deliveryTypes.pickup, shelf })),
  );
  const { cart } = shop.backEnd.state.visitor.customer!.shoppingData;
  // `splice` takes out the second line and `push` appends it, so a, b, c becomes a, c, b. This
  // must happen before the cart opens, because the app shows the lines as it reads them.
  cart.push(...cart.splice(1, 1)); // the pads, which are sold out
  await openCart(page);
  await press(button(page, 'Checkout'));
  await press(button(page, 'OK'));
  await expect(line(page, pads)).toBeInViewport();
});

test('a sold-out line blocks the checkout until it is removed', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  const checkout = page.getByRole('button', { name: 'Checkout', exact: true });
  await press(checkout);
  await expect(page.getByRole('alertdialog')).toContainText('Some items in your cart need your attention.');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await expect(line(page, pads)).toContainText('your preferred store does not have');

  // Fails the first removal and lets the second one through. Removing a line uses another path
  // than changing its quantity.
  shop.reply({ path: '/ecomm/b2c/order/v2/item', status: 500, body: {}, times: 1 });
  await press(remove(page, pads));
  await expect(page.getByRole('alertdialog')).toContainText('product could not be removed');
  // Takes the data of the latest reported view. Without such an event the result is undefined, and
  // the poll below simply tries again.
  const lastView = () => shop.events('Tealium.trackView').at(-1)?.[1];
  await expect
    .poll(lastView)
    .toMatchObject({ errorMsg: expect.stringContaining('product could not be removed') });
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await press(remove(page, pads));
  await expect(line(page, pads)).toBeHidden();
  await expectCartInSync(page);

  // The latest change is sent before the checkout opens.
  shop.backEnd.clearRequests();
  // The two taps follow each other without a check, so that the checkout is requested while the
  // new quantity may still be waiting to be sent.
  await increaseButton(page, rotor).tap();
  await checkout.tap();
  await expect(page.getByText('Payment & Review')).toBeVisible();
  const methods = shop.requests('/order/').map(({ method }) => method);
  // The first request after the tap must be the quantity change. Otherwise the checkout would have
  // been verified with the old quantity.
  expect(methods[0]).toBe('PATCH');
  expect(shop.requests('/verifyForCheckout')).toHaveLength(1);

  await press(page.getByRole('button', { name: 'Close checkout' }));
  await press(page.getByRole('button', { name: 'Go Back' }));
  await expect(quantity(page, rotor)).toHaveValue('3');
  await expectCartInSync(page);
});

test('a cart that fails to load is not shown as empty', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  // Without `times`, the failure lasts until the replies are cleared, so the first retry fails as
  // well.
  shop.reply({ path: '/ecomm/b2c/order/v4/details', status: 500 });
  await openCart(page);
  const tryAgain = page.getByRole('button', { name: 'Refresh' });
  await press(tryAgain);
  const cover = page.getByTestId('cart-screen-loading');
  // The button to retry is visible from the first failure on. Seeing the cover come and go proves
  // that the retry really ran before the button is checked again.
  await expect(cover).toBeVisible();
  await expect(cover).toBeHidden();
  await expect(tryAgain).toBeVisible();
  shop.backEnd.clearReplies();
  await press(tryAgain);
  await expect(line(page, rotor)).toBeVisible();

  // The cart also stays when its check before the checkout fails.
  shop.reply({ path: '/ecomm/b2c/', status: 500 });
  // The failing path is now a mere beginning, so it affects the other calls below it too, and not
  // just the reading of the cart.
  await press(page.getByRole('button', { name: 'Checkout', exact: true }));
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'OK' }));
  await expect(cover).toBeHidden();
  await expect(line(page, rotor)).toBeVisible();
  shop.backEnd.clearReplies();

  // Removes the four lines of the situation. Now that the cart is really empty, the message that
  // must not appear after a failure is correct.
  for (const name of [rotor, fluid, pads, /Battery/]) await press(remove(page, name));
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});

test('going back from a part returns to the cart or to the saved list', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  const goBack = page.getByRole('button', { name: 'Go back' });
  await press(line(page, pads).getByRole('link', { name: pads }).first());
  // The store has no more of this part.
  await expect(button(page, 'Increase Quantity In Cart')).toBeDisabled();
  await press(goBack);
  await press(page.getByRole('tab', { name: 'Saved for later 13 items' }));
  const savedItem = page.getByTestId('saved-item').first();
  await press(savedItem.getByRole('link').first());
  await press(goBack);
  // Going back must restore the tab with the saved list, not just the cart screen with its first
  // tab.
  await expect(savedItem).toBeVisible();
  await press(page.getByRole('button', { name: 'Close cart' }));
  // Closing the cart must not lead to one of the part pages that were opened from it.
  await expect(page.getByText('Shop by Category')).toBeVisible();
});

test('a saved list that has a count but no items can be reloaded', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  // The answer contradicts itself: it counts 13 items but lists none. The app must treat this as
  // an error and offer a reload.
  shop.reply({
    path: '/ecomm/b2c/order/v2/saved-order',
    method: 'GET',
    status: 200,
    body: { lineItemQuantity: 13, lineItems: [] },
  });
  await openCart(page);
  await press(page.getByRole('tab', { name: 'Saved for later 13 items' }));
  await expect(page.getByText('Sorry, there was an issue on our end.')).toBeVisible();
  shop.backEnd.clearReplies();
  await press(button(page, 'Refresh'));
  await expect(page.getByTestId('saved-item').first()).toBeVisible();
});

test('a part is saved for later and moved back, and an unavailable one shows an error', async ({
  page,
  shop,
}) => {
  shop.situation('member with a full cart');
  await openCart(page);
  const tab = (name: string) => page.getByRole('tab', { name });
  const savedItem = (name: RegExp) => page.getByTestId('saved-item').filter({ hasText: name });

  // The answer is lost, but the saved list shows that the request has succeeded.
  shop.reply({ path: '/ecomm/b2c/order/v2/saved-order', method: 'POST', loseAnswer: true });

  // The saved list starts with 13 items and grows by one per part, although three pieces of the
  // fluid were in the cart. Both answers get lost, since the reply above has no `times`.
  for (const [name, count] of [
    [fluid, 14],
    [pads, 15],
  ] as const) {
    await press(line(page, name).getByRole('button', { name: /to Save for Later$/ }));
    await expect(page.getByText('Moved to Saved for Later')).toBeVisible();
    await expect(line(page, name)).toBeHidden();
    await expect(tab(`Saved for later ${count} items`)).toBeVisible();
  }
  await press(tab('Saved for later 15 items'));
  await press(savedItem(/Tarrow/).getByRole('button', { name: /to Cart$/ }));
  await expect(savedItem(/Tarrow/)).toContainText('This item is currently unavailable');

  // Rejects the next move to the cart once, with a text that the dialog must repeat. The second
  // press then succeeds.
  shop.reply({ path: item, status: 409, body: { errorMessageDefault: 'Not today.' }, times: 1 });
  const moveFluid = savedItem(fluid).getByRole('button', { name: /to Cart$/ });
  await press(moveFluid);
  await expect(page.getByRole('alertdialog')).toContainText('Not today.');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await press(moveFluid);
  await expect(page.getByText('Moved to cart')).toBeVisible();
  await expect(savedItem(fluid)).toBeHidden();
  // Two rotors, one battery and one fluid make 4. The fluid had 3 pieces before it was saved and
  // comes back with 1.
  await press(tab('Cart 4 items'));
  await expect(quantity(page, fluid)).toHaveValue('1');
  await expectCartInSync(page);
});

test('a promo code is applied or shows why not, and a suggested part is added', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await expect(page.getByText('This purchase qualifies for a $20 Reward.')).toBeVisible();
  const field = page.getByLabel('Enter Promo Code');
  const claim = async (code: string) => {
    await field.fill(code);
    await press(page.getByRole('button', { name: 'APPLY' }));
  };
  // Has to start before the code is sent, because `waitForResponse` doesn't see responses that
  // arrived earlier. It is awaited further down.
  const secondRead = page.waitForResponse(/order\/v4\/availability/);
  await claim('SPRING25');
  await expect(field).toHaveValue('');
  // The cart is read again after a rejection, and the reason stays.
  await secondRead;
  await expectCartInSync(page);
  await expect(page.getByText('This promo code has expired.')).toBeVisible();
  // The answer is lost, but the cart shows that the code was applied.
  shop.reply({ path: '/ecomm/b2c/v1/coupons/claimCoupon', loseAnswer: true, times: 1 });
  // Typed in lower case on purpose: the cart shows the code as the back end writes it.
  await claim('save15');
  await expect(page.getByText('Promo Code: SAVE15')).toBeVisible();
  await expect(page.getByText('This promo code has expired.')).toBeHidden();
  await expectCartInSync(page);
  await claim('TAKE20');
  await expect(page.getByText(/Can't be combined with SAVE15/)).toBeVisible();
  await press(page.getByRole('button', { name: 'Removes SAVE15' }));
  await expect(page.getByText('Applied Savings')).toBeHidden();

  await press(page.getByRole('button', { name: /^Add Cabinwell/ }));
  await expect(page.getByText('Item added to cart')).toBeVisible();
  await expect(quantity(page, /Cabinwell/).first()).toHaveValue('1');
  await expectCartInSync(page);
  // The part just added is the last line of the cart. The app still believes that its quantity is
  // 1.
  shop.backEnd.state.visitor.customer!.shoppingData.cart.at(-1)!.quantity = 3; // on another phone
  await press(page.getByRole('button', { name: /^Add Cabinwell/ }));
  // One is added to the 3 of the back end. Counting from the app's own number would give 2.
  await expect(quantity(page, /Cabinwell/).first()).toHaveValue('4');
  await expectCartInSync(page);
});

test('the cart shows the pickup store that was chosen on another device', async ({ page, shop }) => {
  shop.situation('member ready to check out');
  await page.goto('/');
  await expect(button(page, 'Change Selected Store')).toBeVisible();
  // The store changes while the page is hidden, and nothing tells the app about it. It has to
  // notice after it becomes visible again.
  await setVisibility(page, 'hidden');
  shop.backEnd.state.visitor.customer!.shoppingData.storeNumber = '2115';
  await setVisibility(page, 'visible');
  await press(button(page, 'Shop'));
  await press(button(page, /^Cart, /));
  await expect(page.getByRole('link', { name: '4815 L St' })).toBeVisible();
  await expect(visibleText(page, /7310 Dodge St/)).toHaveCount(0);
});

test('after a rejection, the cart uses the store that was chosen on another device', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  // Fixes the clock of the store, so that the line shows its "order by" time whenever the test
  // runs.
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Motor Oil' }]);
  await openCart(page);
  await expect(page.getByTestId('cart-line')).toContainText(/order by/);
  // The page stays visible here, so the app learns of the new store through the rejected checkout.
  shop.backEnd.state.visitor.customer!.shoppingData.storeNumber = '2127';
  await press(button(page, 'Checkout'));
  await press(button(page, 'OK'));
  await expect(page.getByRole('link', { name: '20110 W Dodge Rd' })).toBeVisible();
  await expect(page.getByTestId('cart-line')).toContainText('Not Available');
});

test('the cart matches the back end after a change on another device and an expired session', async ({
  page,
  shop,
}) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await expect(quantity(page, rotor)).toHaveValue('2');
  // Calls the back end without the app's code, so the app doesn't know of the change. Unlike
  // `readCart`, it sends the cookies of the page and so acts for the same customer.
  const callFromOtherPhone = (method: string, path: string, body?: object) =>
    page.evaluate(([url, options]) => fetch(url, options).then(({ status }) => status), [
      path,
      { method, body: body && JSON.stringify(body), headers: { 'Content-Type': 'application/json' } },
    ] as const);
  const { lines } = await readCart(page);
  const { skuId } = lines.find(({ productInfo }) => rotor.test(productInfo.skuDisplayName))!.productInfo;
  // A quantity of 0 removes the line. Checking the status makes a failed preparation visible here
  // instead of in a later step.
  expect(
    await callFromOtherPhone('PATCH', item, { skuId, quantity: 0, fulfillmentTypeId: deliveryTypes.home }),
  ).toBe(200);

  // The line no longer exists in the back end, so a new quantity is rejected and the cart is updated.
  await increaseButton(page, rotor).tap();
  await expect(page.getByRole('alertdialog')).toContainText('This item is no longer in your cart.');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await expect(line(page, rotor)).toBeHidden();

  shop.backEnd.expireSession();
  await quantity(page, fluid).fill('4');
  // Looks at the latest request, so an earlier attempt with the expired session does no harm.
  await expect.poll(() => shop.requests('/order/v4/item').at(-1)?.body).toMatchObject({ quantity: 4 });
  await expectCartInSync(page);
});

test('the cart can be changed before its rewards have loaded, and does not move when they appear', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Washer Fluid' }]);
  const eligibility = '**/rewards/eligibility';
  // The handler neither answers nor continues the requests, so the rewards stay open for as long
  // as the route exists.
  await page.route(eligibility, () => {});
  await openCart(page);
  await press(increaseButton(page, fluid));
  await expect(quantity(page, fluid)).toHaveValue('2');
  const position = await line(page, fluid).boundingBox();
  await page.unroute(eligibility); // the blocked requests continue
  await expect(page.getByText("You're almost there!")).toBeVisible();
  // Compares the position and the size exactly, so a shift by a single pixel fails.
  expect(await line(page, fluid).boundingBox()).toEqual(position);
});
