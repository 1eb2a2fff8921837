import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { press } from './press';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const alert = (page: Page) => page.getByRole('alertdialog');
const seen = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

test('a guest buys something, follows it, finds it again and cancels it', async ({ page, shop }) => {
  test.slow();
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([
    { type: 108, shelf: 'Wiper Blades' },
    { type: 101, shelf: 'Motor Oil' },
  ]);
  await page.goto('/');
  await press(button(page, 'Shop'));
  await press(button(page, /^Cart, /));
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await expect(page.getByText('1408 Farnam St')).toBeVisible();
  await press(button(page, 'Checkout with PayPal'));
  await expect(page.getByTestId('orderConf-email')).toHaveText('robin.vanaalst@example.com');
  const numbers = (await page.getByTestId('orderConf-orderNumber').textContent())!.split(' & ');

  await press(button(page, 'Track My Order'));
  await expect(seen(page, `Order #${numbers[0]}`)).toBeVisible();
  await press(button(page, 'View Pick Up Barcode'));
  await expect(page.getByTestId('barcode')).toBeVisible();
  await press(button(page, 'Close Modal'));
  await press(button(page, 'back-button'));

  await press(button(page, 'Track My Order'));
  await page.getByLabel('Email Address required').fill('robin.vanaalst');
  await press(button(page, 'FIND ORDER'));
  await expect(seen(page, 'Please enter a valid Email address.')).toBeVisible();
  await expect(seen(page, 'This field is required.')).toBeVisible();
  await page.getByLabel('Email Address required').fill('robin.vanaalst@example.com ');
  await page.getByLabel('Order Number required').fill('1');
  await press(button(page, 'FIND ORDER'));
  await expect(seen(page, "Sorry, we can't find an order with those details.")).toBeVisible();
  await page.getByLabel('Order Number required').fill(numbers[1]!);
  await press(button(page, 'FIND ORDER'));

  await expect(seen(page, `Order #${numbers[1]}`)).toBeVisible();
  await press(button(page, 'Cancel Order'));
  await press(alert(page).getByRole('button', { name: 'Cancel Order' }));
  await expect(seen(page, 'CANCELLED')).toBeVisible();
  await expect(button(page, 'Cancel Order')).toHaveCount(0);
});
