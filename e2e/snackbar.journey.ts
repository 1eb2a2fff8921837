import type { Locator } from '@playwright/test';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { button, openCart, openTab, visibleText } from './find';
import { press } from './press';

/** Waits until the snackbar has slid in, and expects all of the target above or below it. */
const expectNotCovered = (target: Locator, snackbar: Locator) =>
  expect(async () => {
    const [targetBox, snackbarBox] = [(await target.boundingBox())!, (await snackbar.boundingBox())!];
    expect(
      targetBox.y >= snackbarBox.y + snackbarBox.height || snackbarBox.y >= targetBox.y + targetBox.height,
    ).toBe(true);
  }).toPass({ timeout: 1000 });

test('the snackbar about a new store does not cover the checkout button', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Washer Fluid' }]);
  await openCart(page);
  await press(visibleText(page, /^Store:/));
  await press(page.getByTestId('store-cell-radio-button-touchable').last());
  await press(button(page, 'DONE'));
  const snackbar = page.getByTestId('qz-notification').filter({ hasText: /^Store set to / });
  await expect(snackbar).toBeVisible();
  const checkout = button(page, 'Checkout');
  await expectNotCovered(checkout, snackbar);
  // Presses go through the snackbar to the lines of the cart.
  const takesPresses = await snackbar.evaluate((element) => {
    const { x, y } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + 20, y + 20));
  });
  expect(takesPresses).toBe(false);
  await press(checkout);
  await expect(visibleText(page, 'Payment & Review')).toBeVisible();
});

test('the snackbar about a lost network does not cover the buttons', async ({ page, context, shop }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('In use', 'NotReadableError');
    };
  });
  shop.situation('member with a vehicle and a store');
  const snackbar = page.getByTestId('qz-notification').filter({ hasText: 'Network Error' });

  await openTab(page, 'Shop');
  await press(page.getByTestId('scan-button-container').filter({ visible: true }));
  await expect(button(page, 'TRY AGAIN')).toBeVisible();
  await context.setOffline(true);
  await expect(snackbar).toBeVisible();
  for (const name of ['TRY AGAIN', 'TYPE TO SEARCH']) await expectNotCovered(button(page, name), snackbar);
  await context.setOffline(false);
  await press(button(page, 'Close'));

  await press(button(page, 'Account'));
  await press(button(page, 'View Profile'));
  await expect(snackbar).toHaveCount(0);
  await context.setOffline(true);
  await expect(snackbar).toBeVisible();
  await press(button(page, 'Edit Address'));
  await expect(button(page, 'UPDATE')).toBeVisible();
  await expect(snackbar).toBeHidden();
  await press(button(page, 'Close bottom sheet'));
  await expect(snackbar).toBeVisible();
});
