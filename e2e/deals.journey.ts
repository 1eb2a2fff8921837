import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button } from './find';
import { press } from './press';

const item = (page: Page, name: RegExp) =>
  page.getByTestId('deal-item').filter({ visible: true, hasText: name });

/** Fits the Honda Civic. */
const filterPage = '/auto-parts/filters/oil-filters/p/x/92521173_0_0';

async function openDeals(page: Page) {
  await page.goto(filterPage);
  await press(button(page, '1 Deal Available'));
}

test('a deal with a swapped part has the promised price in the cart', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openDeals(page);
  await expect(page.getByText('Deals for your 2019 Honda Civic')).toBeVisible();
  const description = await page.getByText(/^\$[\d.]+ for an oil change/).textContent();
  const [price] = /^\$[\d.]+/.exec(description!)!;
  await press(button(page, 'GET DEAL'));
  await expect(item(page, /Fuel System Cleaner/)).toContainText('FREE');

  await press(button(page, 'Swap Item Dustwell Oil Filter'));
  // The whole card can be pressed.
  await press(item(page, /Purelane Extended Life/));
  await press(button(page, 'Update Item'));
  await expect(item(page, /Purelane Extended Life/)).toBeVisible();
  await expect(item(page, /Dustwell/)).toBeHidden();

  const add = '/ecomm/b2c/order/v4/skus';
  shop.reply({ path: add, status: 500, times: 1 });
  await press(button(page, 'Add to cart'));
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  // The answer is lost, but the cart shows that the deal was added.
  shop.reply({ path: add, loseAnswer: true, times: 1 });
  await press(button(page, 'Add to cart'));
  await expect(page.getByTestId('cart-subtotal')).toHaveText(price);
  await expect(page.getByTestId('cart-line').filter({ hasText: 'Purelane Extended Life' })).toBeVisible();
  await expect(page.getByText('Oil Change Bundle')).toBeAttached();
  expect(shop.events('Tealium.trackEvent').flat()).toContain('Add_to_Cart_Deals');

  // The screens of the deal have closed.
  await press(button(page, 'Close cart'));
  await expect(page.getByRole('heading', { name: 'Dustwell Oil Filter' })).toBeVisible();
});

test('a rejected deal shows its error until the customer swaps a part', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openDeals(page);
  await press(button(page, 'GET DEAL'));
  await press(button(page, 'Swap Item Dustwell Oil Filter'));
  await press(item(page, /Purelane Extended Life/));
  shop.reply({ path: '/ecomm/b2c/browse/v3/skus/*/constraint-skus', status: 500, times: 1 });
  await press(button(page, 'Update Item'));
  const tryAgain = button(page, 'Try again');
  await expect(tryAgain).toBeVisible();

  const refusal = page.getByText('Dustwell Oil Filter is sold out.');
  const body = { errorMessageDefault: 'Dustwell Oil Filter is sold out.' };
  shop.reply({ path: '/ecomm/b2c/order/v4/skus', status: 409, body, times: 1 });
  await press(button(page, 'Add to cart'));
  await expect(refusal).toBeVisible();
  await press(tryAgain);
  await expect(item(page, /Purelane Extended Life/)).toBeVisible();
  await expect(refusal).toBeHidden();
});

test('an expired deal and a list that fails to load show an error', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openDeals(page);
  await expect(button(page, 'GET DEAL')).toBeVisible();
  shop.endDeals();
  await press(button(page, 'GET DEAL'));
  await expect(page.getByText(/^This deal is currently unavailable/)).toBeVisible();
  await press(button(page, 'Close Modal'));

  shop.reply({ path: '/ecomm/b2c/browse/v3/skus/*/deals$', status: 500 });
  await press(button(page, '1 Deal Available'));
  await expect(page.getByText('There was a problem with your request.')).toBeVisible();
  await expect(button(page, 'GET DEAL')).toBeHidden();
});
