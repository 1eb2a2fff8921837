/*
 * Follows orders after the purchase: finding, tracking and cancelling them, the order history and
 * the warranties. A guest reaches an order by email and number through findOrder, a member through
 * the history. While the app is open, the tests move orders on in the back end or make its replies
 * fail, and then check that the screens catch up. The pickup barcode is photographed and decoded
 * by scan, so that check covers what is drawn, not just the data behind it.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { expect, test } from './fixtures';
import { alert, button, openTab, visibleText, signIn } from './find';
import { press } from './press';

/** Reads the barcode on the screen, as a store's scanner does. */
async function scan(page: Page) {
  // By default, zxing-wasm fetches its binary over the network. The installed file is handed over
  // instead, which must happen before readBarcodes.
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: wasmBinary.buffer } });
  const picture = await page.getByTestId('barcode').screenshot();
  // Without a readable code the list is empty and the result undefined, so a caller can poll until
  // the barcode is drawn.
  const [code] = await readBarcodes(picture, { formats: ['Code128'] });
  return code?.text;
}

/**
 * Expects the search form to be open, and leaves waiting for the result to the caller.
 */
async function findOrder(page: Page, email: string, orderId: string) {
  await page.getByLabel('Email Address required').fill(email);
  await page.getByLabel('Order Number required').fill(orderId);
  await press(button(page, 'FIND ORDER'));
}

test('a guest buys a part and tracks the order until it is picked up', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Wiper Blades' }]);
  await page.goto('/');
  // Another order is still open in the account tab.
  await press(button(page, 'Account'));
  await press(button(page, 'Track My Order'));
  await findOrder(page, 'jordan.lee@example.com', '80200111');
  await expect(visibleText(page, 'Order #80200111')).toBeVisible();

  await press(button(page, 'Shop'));
  await press(button(page, /^Cart, /));
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await expect(page.getByText('Payment & Review')).toBeVisible();
  // The approval from the cart only led to the payment page. This second press places the order.
  await press(button(page, 'Checkout with PayPal'));
  const orderId = (await page.getByTestId('orderConf-orderNumber').textContent())!;

  await press(button(page, 'Track My Order'));
  await expect(visibleText(page, `Order #${orderId}`)).toBeVisible();
  await press(button(page, 'View Pick Up Barcode'));
  // The code is a fixed prefix and the order number: order 80200111 would read ECORD80200111.
  await expect.poll(() => scan(page)).toBe(`ECORD${orderId}`);
  await press(button(page, 'Close Modal'));

  // The state changes behind the app. Leaving the tab and coming back must be enough to show it,
  // without a new search.
  shop.backEnd.moveOrder(orderId, 'COMPLETE');
  await press(button(page, 'Home'));
  await press(button(page, 'Account'));
  await expect(visibleText(page, 'Picked Up')).toBeVisible();
  // Each press on this button removes one layer: first the new order, then the older one from the
  // start of the test, which uncovers the search form.
  await press(button(page, 'back-button'));
  await expect(visibleText(page, 'Order #80200111')).toBeVisible();
  await press(button(page, 'back-button'));
  await findOrder(page, 'robin.vanaalst@example.com', orderId);
  await expect(visibleText(page, 'Picked Up')).toBeVisible();
});

test('signing in from the order search opens the order history', async ({ page }) => {
  await openTab(page, 'Account');
  await press(button(page, 'Track My Order'));
  await press(button(page, /entire order history/));
  await signIn(page, 'marcus.bell@example.com');
  await expect(visibleText(page, 'Order History')).toBeVisible();
});

test('a guest corrects the order search, finds an order and cancels it', async ({ page, context, shop }) => {
  shop.backEnd.moveOrder('80200111', 'PROCESSING');
  await openTab(page, 'Account');
  await press(button(page, 'Track My Order'));
  await page.getByLabel('Email Address required').fill('jordan.lee');
  // One press must report both faults, the incomplete address and the empty number.
  await press(button(page, 'FIND ORDER'));
  await expect(visibleText(page, 'Please enter a valid Email address.')).toBeVisible();
  await expect(visibleText(page, 'This field is required.')).toBeVisible();
  // The blank at the end must not keep the order from being found.
  await page.getByLabel('Email Address required').fill('jordan.lee@example.com ');
  await page.getByLabel('Order Number required').fill('1');
  await press(button(page, 'FIND ORDER'));
  await expect(visibleText(page, "Sorry, we can't find an order with those details.")).toBeVisible();
  await page.getByLabel('Order Number required').fill('80200111');
  await press(button(page, 'FIND ORDER'));
  await expect(button(page, /^Cancel Order/)).toBeVisible();

  // The cancellation succeeds, but the app learns that only when the network is back.
  shop.reply({ path: '/ecomm/b2c/v1/order/cancelOrder/', loseAnswer: true, times: 1 });
  shop.reply({ path: '/ecomm/b2c/v1/order/lookup', status: 500, times: 2 });
  await press(button(page, /^Cancel Order/));
  await press(alert(page).getByRole('button', { name: 'Cancel Order' }));
  await expect(alert(page)).toContainText('We couldn’t find out whether your order was cancelled.');
  await press(alert(page).getByRole('button', { name: 'OK' }));
  // Both failures must be used up before the network goes off. One that is left over would answer
  // the lookup after its return.
  await expect
    .poll(() => shop.requests('/order/lookup').filter(({ status }) => status === 500))
    .toHaveLength(2);
  await context.setOffline(true);
  // Waits until the app has noticed the loss. If the network came back sooner, the app might see
  // no change to react to.
  await expect(visibleText(page, 'Network Error')).toBeVisible();
  await context.setOffline(false);
  await expect(visibleText(page, 'CANCELLED')).toBeVisible();
  await expect(button(page, /^Cancel Order/)).toHaveCount(0);
});

test('a signed-in customer finds an order that they placed as a guest', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Account');
  await press(visibleText(page, 'Order History'));
  await press(button(page, 'Ordered as a guest? Track My Order'));
  await findOrder(page, 'jordan.lee@example.com', '80200111');
  await expect(visibleText(page, 'Order #80200111')).toBeVisible();
});

test('a customer opens a shipment from the order history and cancels it', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Account');
  await press(visibleText(page, 'Order History'));
  await press(button(page, /^PROCESSING/).first());
  await expect(visibleText(page, 'Order Details')).toBeVisible();
  await press(button(page, 'Cancel Order of Granite Stop Ceramic Brake Pads, Front'));
  await press(alert(page).getByRole('button', { name: 'Cancel Order' }));
  await expect(visibleText(page, 'CANCELLED')).toBeVisible();
  // A single shipment has its own request, unlike the whole order that the guest cancels above,
  // and it must be sent just once.
  expect(shop.requests('cancelOrderShippingGroup')).toHaveLength(1);
  // Completes a pickup while the details are open, so the list has two changes to catch up with:
  // one made in the app and one made outside it.
  const pickup = shop.backEnd.state.world.orders.findLast(({ kind }) => kind === 'pickup')!;
  shop.backEnd.moveOrder(pickup.orderId, 'COMPLETE');
  await press(button(page, 'back-button'));

  // The list shows the cancellation, and also a pickup in a store.
  await expect(button(page, /^CANCELLED/).first()).toBeVisible();
  await expect(button(page, /^Picked Up/)).toBeVisible();
  // The year comes from the return itself, so the filter fits whatever dates the test data has.
  const { date } = shop.backEnd.state.world.orders.find(({ kind }) => kind === 'return')!;
  await press(page.getByRole('combobox', { name: 'filter by year' }));
  await press(page.getByText(String(date.getFullYear()), { exact: true }).last());
  await press(page.getByRole('combobox', { name: 'filter by order status' }));
  await press(page.getByText('Returns', { exact: true }));
  await expect(visibleText(page, /^In-Store Return #/)).toBeVisible();
  await expect(button(page, /^PROCESSING/)).toHaveCount(0);
});

test('an order history that fails in the background loads again on return, and then closes with an alert', async ({
  page,
  shop,
}) => {
  const path = '/ecomm/b2c/v3/currentUser/orders';
  shop.situation('member with a vehicle and a store');
  shop.reply({ path, status: 500, delayMs: 3000 }); // longer than a busy machine needs for the way Home
  // The wait starts before the history is opened, because a response that arrives before the wait
  // begins would be missed.
  const rejection = page.waitForResponse((reply) => reply.url().includes(path), { timeout: 30_000 });
  await openTab(page, 'Account');
  await press(visibleText(page, 'Order History'));
  await press(button(page, 'Home'));
  // From here on, the first failure has arrived while Home was in front.
  await rejection;
  await press(button(page, 'Account'));
  // The reply has no limit on its uses, so the load on return fails too. This time the customer is
  // looking at the list, and OK leads back to the account menu.
  await expect(alert(page)).toContainText('Oooops, something went wrong when fetching orders');
  await press(button(page, 'OK'));
  await expect(visibleText(page, 'My Warranties')).toBeVisible();
});

test('a customer finds the warranty of a battery', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Account');
  await press(visibleText(page, 'My Warranties'));
  await expect(visibleText(page, /^\d+ Records$/)).toBeVisible();
  // The words come from different fields, the vehicle and the description, and the second is just
  // the beginning of a word.
  await page.getByPlaceholder('Item description, Vehicle, Purchase Date').fill('civic batter');
  await expect(visibleText(page, '3 Records')).toBeVisible();
  await press(button(page, /Warranty Status: ACTIVE/).last());
  await expect(visibleText(page, 'Warranty Expiring Soon')).toBeVisible();
  await expect(visibleText(page, '3-Year Warranty')).toBeVisible();
});
