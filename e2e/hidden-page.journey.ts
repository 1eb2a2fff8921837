import type { Page } from '@playwright/test';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { setVisibility } from './away';
import { alert, button, openCart, openTab } from './find';
import { expect, test } from './fixtures';
import { press } from './press';

/** By its reply, whatever the page has sent before has arrived too. */
const sendMark = (page: Page) => page.evaluate(() => fetch('/robots.txt').then((reply) => reply.text()));

test('a page that nobody sees leaves the shop in peace, and looks around once it is seen', async ({
  page,
  shop,
}) => {
  const requests = () => shop.backEnd.requests().map(({ method, path }) => `${method} ${path}`);
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
  await page.clock.runFor('02:00');
  await setVisibility(page, 'hidden');
  await page.clock.runFor('01:00');
  await sendMark(page);

  shop.backEnd.clearRequests();
  await page.clock.runFor('01:00:00');
  await sendMark(page);
  expect(requests()).toEqual(['GET /robots.txt']);

  await setVisibility(page, 'visible');
  await expect.poll(requests).toContain('HEAD /');
});

test('what a customer has changed on another phone is there once they look at this one', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await expect(page.getByText('2 Vehicles')).toBeVisible();

  await setVisibility(page, 'hidden');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil', quantity: 2 }]);
  const { belongings } = shop.backEnd.state.visitor.customer!;
  belongings.garage.pop();
  await setVisibility(page, 'visible');
  await expect(page.getByText('1 Vehicle', { exact: true })).toBeVisible();
  await press(button(page, 'Shop'));
  await expect(button(page, 'Cart, 2 items')).toBeVisible();
});

test('what is kept for later is as it is today for who comes back to it', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  await openCart(page);
  await press(page.getByRole('tab', { name: /^Saved for later/ }));
  const first = page.getByTestId('saved-item').first().getByRole('link').first();
  const before = (await first.textContent())!;

  await setVisibility(page, 'hidden');
  shop.backEnd.state.visitor.customer!.belongings.savedItems.reverse();
  await setVisibility(page, 'visible');
  await expect(first).not.toHaveText(before);
});

test('who looks at a deal is told that another phone has chosen another vehicle, and gets no parts for the old one', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await page.goto('/');
  await press(button(page, 'Oil Filters'));
  await press(page.getByText('1 Deal Available').first());
  await expect(page.getByText('Deals for your 2015 Ford F-150')).toBeVisible();

  await setVisibility(page, 'hidden');
  shop.backEnd.state.visitor.customer!.belongings.preferredVehicleId = '90052303';
  await setVisibility(page, 'visible');
  await expect(page.getByText('You are now shopping for 2012 Jeep Wrangler')).toBeVisible();
  await expect(page.getByText(/^Deals for your/)).toBeHidden();
  await expect(page.getByText('Fits your 2012 Jeep Wrangler').first()).toBeVisible();
});

test('who has chosen a wallet that is switched off meanwhile pays by card', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  // Each return to the app asks for the configuration anew.
  shop.backEnd.set({ config: { GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES: '0' } });
  await openCart(page);
  await press(button(page, 'Checkout'));
  await press(button(page, 'PayPal payment option'));
  await expect(button(page, 'Checkout with PayPal')).toBeVisible();

  shop.backEnd.set({ config: { MIN_PAYPAL_ANDROID_VERSION: 'false' } });
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(button(page, 'Complete Purchase')).toBeVisible();
  await expect(page.getByLabel('Card Number')).toBeVisible();
});

test('a part that was looked at in the morning is promised for today no more in the evening', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.makeIt(12);
  await page.clock.install();
  await page.goto('/');
  await press(button(page, 'Oil Filters'));
  await press(button(page, /Oil Filter/).first());
  const promise = page.getByText(/^order by /);
  await expect(promise).toBeVisible();

  await setVisibility(page, 'hidden');
  await page.clock.fastForward('06:00:00');
  shop.makeIt(18);
  await setVisibility(page, 'visible');
  await expect(promise).toBeHidden();
  await expect(page.getByRole('radio', { name: 'Same Day Delivery Eligible' })).toBeDisabled();
});

test('who comes back to a payment is told of another total before they press', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  await page.clock.install();
  await openCart(page);
  await press(button(page, 'Checkout'));
  await expect(button(page, 'Complete Purchase')).toBeVisible();

  await setVisibility(page, 'hidden');
  await page.clock.fastForward('20:00');
  shop.backEnd.state.visitor.customer!.belongings.cart[0]!.quantity += 1; // on another phone
  await setVisibility(page, 'visible');
  await expect(alert(page)).toContainText('The total is now $');
});
