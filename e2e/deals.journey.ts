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

test('an oil change with another filter costs in the cart what the deal promised', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openDeals(page);
  await expect(page.getByText('Deals for your 2019 Honda Civic')).toBeVisible();
  const description = await page.getByText(/^\$[\d.]+ for an oil change/).textContent();
  const [price] = /^\$[\d.]+/.exec(description!)!;
  await press(button(page, 'GET DEAL'));
  await expect(item(page, /Fuel System Cleaner/)).toContainText('FREE');

  await press(button(page, 'Swap Item Dustwell Oil Filter'));
  // Anywhere on its card will do.
  await press(item(page, /Purelane Extended Life/));
  await press(button(page, 'Update Item'));
  await expect(item(page, /Purelane Extended Life/)).toBeVisible();
  await expect(item(page, /Dustwell/)).toBeHidden();

  const add = '/ecomm/b2c/order/v4/skus';
  shop.reply({ path: add, status: 500, times: 1 });
  await press(button(page, 'Add to cart'));
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  // Its answer is lost, but the cart knows better.
  shop.reply({ path: add, loseAnswer: true, times: 1 });
  await press(button(page, 'Add to cart'));
  await expect(page.getByTestId('cart-subtotal')).toHaveText(price);
  await expect(page.getByTestId('cart-line').filter({ hasText: 'Purelane Extended Life' })).toBeVisible();
  await expect(page.getByText('Oil Change Bundle')).toBeAttached();
  expect(shop.events('Tealium.trackEvent').flat()).toContain('Add_to_Cart_Deals');

  // The deals are behind the customer.
  await press(button(page, 'Close cart'));
  await expect(page.getByRole('heading', { name: 'Dustwell Oil Filter' })).toBeVisible();
});

test('a deal that was refused says so until it holds another part', async ({ page, shop }) => {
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

test('a deal that has just ended says so, and so does a list that does not load', async ({ page, shop }) => {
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
