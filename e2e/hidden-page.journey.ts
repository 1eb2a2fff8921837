/*
 * Hides and shows the page to check what the app does when a customer comes back to it. Most tests
 * follow one path: open a screen, hide the page, change the state or configuration of the
 * simulated back end, show the page and wait for the change to appear. The change has to happen
 * while the page is hidden, so that only the return can reveal it. Tests that depend on elapsed
 * time install the clock before the app loads.
 */
import type { Page } from '@playwright/test';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { setVisibility } from './visibility';
import { alert, button, openCart, openTab } from './find';
import { expect, test } from './fixtures';
import { press } from './press';

/** When this request is answered, all earlier requests of the page have arrived, too. */
const waitForSentRequests = (page: Page) =>
  page.evaluate(() => fetch('/robots.txt').then((reply) => reply.text()));

test('a hidden page sends no requests, and checks the network when it is visible again', async ({
  page,
  shop,
}) => {
  // It is a function, so that polling reads the log anew each time. An entry looks like "HEAD /".
  const requests = () => shop.backEnd.requests().map(({ method, path }) => `${method} ${path}`);
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
  await page.clock.runFor('02:00');
  await setVisibility(page, 'hidden');
  // The clock runs on for a minute after hiding, so that timers due in that time fire before the
  // log is cleared.
  await page.clock.runFor('01:00');
  // Without this, a request sent earlier could arrive after the log is cleared and count as one
  // from the hidden page.
  await waitForSentRequests(page);

  shop.backEnd.clearRequests();
  await page.clock.runFor('01:00:00');
  await waitForSentRequests(page);
  // The one entry comes from waitForSentRequests itself, so the app has sent nothing during the
  // hour.
  expect(requests()).toEqual(['GET /robots.txt']);

  await setVisibility(page, 'visible');
  await expect.poll(requests).toContain('HEAD /');
});

test('changes from another phone appear when the customer returns to the app', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await expect(page.getByText('2 Vehicles')).toBeVisible();

  await setVisibility(page, 'hidden');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil', quantity: 2 }]);
  const { shoppingData } = shop.backEnd.state.visitor.customer!;
  // The garage goes from two vehicles to one, which the page can learn only by asking the back
  // end.
  shoppingData.garage.pop();
  await setVisibility(page, 'visible');
  await expect(page.getByText('1 Vehicle', { exact: true })).toBeVisible();
  await press(button(page, 'Shop'));
  await expect(button(page, 'Cart, 2 items')).toBeVisible();
});

test('the saved list is reloaded when the customer returns to the app', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await press(page.getByRole('tab', { name: /^Saved for later/ }));
  // The locator is evaluated anew on each use, so after the reload it finds whichever item is
  // first then. The text below is a fixed copy of the old one.
  const first = page.getByTestId('saved-item').first().getByRole('link').first();
  const before = (await first.textContent())!;

  await setVisibility(page, 'hidden');
  // Reversing swaps the first item with the last, so the list keeps its length and only the order
  // shows that it was reloaded.
  shop.backEnd.state.visitor.customer!.shoppingData.savedItems.reverse();
  await setVisibility(page, 'visible');
  await expect(first).not.toHaveText(before);
});

test('open deals close with a message when another phone has chosen another vehicle', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await page.goto('/');
  await press(button(page, 'Oil Filters'));
  await press(page.getByText('1 Deal Available').first());
  await expect(page.getByText('Deals for your 2015 Ford F-150')).toBeVisible();

  await setVisibility(page, 'hidden');
  shop.backEnd.state.visitor.customer!.shoppingData.preferredVehicleId = '90052303';
  await setVisibility(page, 'visible');
  await expect(page.getByText('You are now shopping for 2012 Jeep Wrangler')).toBeVisible();
  await expect(page.getByText(/^Deals for your/)).toBeHidden();
  await expect(page.getByText('Fits your 2012 Jeep Wrangler').first()).toBeVisible();
});

test('the payment changes to card if the selected wallet has been switched off', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  // The configuration is reloaded on each return to the app.
  shop.backEnd.set({ config: { GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES: '0' } });
  await openCart(page);
  await press(button(page, 'Checkout'));
  await press(button(page, 'PayPal payment option'));
  await expect(button(page, 'Checkout with PayPal')).toBeVisible();

  // The setting for the minimum version also takes the string 'false', which switches the wallet
  // off.
  shop.backEnd.set({ config: { MIN_PAYPAL_ANDROID_VERSION: 'false' } });
  // Nothing has to advance the clock between hiding and showing, because the configuration expires
  // after 0 minutes.
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(button(page, 'Complete Purchase')).toBeVisible();
  await expect(page.getByLabel('Card Number')).toBeVisible();
});

test('a product page that was opened at noon promises no same-day delivery in the evening', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  await page.clock.install();
  await page.goto('/');
  await press(button(page, 'Oil Filters'));
  await press(button(page, /Oil Filter/).first());
  const promise = page.getByText(/^order by /);
  await expect(promise).toBeVisible();

  await setVisibility(page, 'hidden');
  // The clock of the page and the time of the store are separate, so both move by six hours, from
  // 12 to 18.
  await page.clock.fastForward('06:00:00');
  shop.setStoreTime(18);
  await setVisibility(page, 'visible');
  await expect(promise).toBeHidden();
  await expect(page.getByRole('radio', { name: 'Same Day Delivery Eligible' })).toBeDisabled();
});

test('a changed total shows an alert when the customer returns to the payment', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  await page.clock.install();
  await openCart(page);
  await press(button(page, 'Checkout'));
  await expect(button(page, 'Complete Purchase')).toBeVisible();

  await setVisibility(page, 'hidden');
  // Twenty minutes pass before the quantity changes, so the return counts as a longer absence and
  // not as a brief switch between apps.
  await page.clock.fastForward('20:00');
  shop.backEnd.state.visitor.customer!.shoppingData.cart[0]!.quantity += 1; // on another phone
  await setVisibility(page, 'visible');
  await expect(alert(page)).toContainText('The total is now $');
});
