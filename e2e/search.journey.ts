import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, openTab, visibleText } from './find';
import { press } from './press';

const field = (page: Page) => page.getByRole('textbox', { name: 'Text input field' });
const openSearch = async (page: Page) => {
  await press(page.getByRole('search', { name: 'Find parts and products' }).filter({ visible: true }));
  await expect(field(page)).toBeVisible();
};
const openShop = async (page: Page) => {
  await openTab(page, 'Shop');
  await openSearch(page);
};
const searchFor = async (page: Page, text: string) => {
  await field(page).fill(text);
  await field(page).press('Enter');
};
const list = (page: Page) => page.getByTestId('shelf-list').filter({ visible: true });

/** The first product in the sample data. */
const part = { sku: '97392634', number: 'gs-693 695f', name: 'Granite Stop Ceramic Brake Pads' };

test('a suggestion opens its parts, and is then a recent search', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShop(page);
  await field(page).pressSequentially('brake pa', { delay: 40 });
  await press(button(page, 'Brake Pads'));
  await expect(list(page)).toContainText(part.name);
  expect(shop.requests('suggestions').length).toBeLessThan(5);

  await openSearch(page);
  await press(button(page, 'Clear search bar text'));
  await expect(page.getByRole('heading', { name: 'Recently Searched' })).toBeVisible();
  await press(button(page, 'Remove item Brake Pads from Recently Searched'));
  await expect(page.getByRole('heading', { name: 'Recently Searched' })).toBeHidden();
  await press(button(page, 'Wiper Blades'));
  await expect(list(page)).toContainText('Wiper Blade');
});

test('late suggestions for an older text never replace newer ones', async ({ page, shop }) => {
  await openShop(page);
  shop.reply({ path: '*suggestions', delayMs: 1500, times: 1 });
  await field(page).fill('oil');
  await expect.poll(() => shop.requests('suggestions').length).toBe(2);
  await field(page).fill('wiper');
  await expect(button(page, 'Wiper Blades')).toBeVisible();
  await page.waitForTimeout(1600);
  await expect(button(page, 'Wiper Blades')).toBeVisible();
  await expect(button(page, 'Oil Filters')).toBeHidden();
});

for (const useACESEndpoints of [true, false])
  test(`a part number opens the product page, and going back skips the search, flag ${useACESEndpoints}`, async ({
    page,
    shop,
  }) => {
    shop.situation('guest with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints } });
    await openShop(page);
    await searchFor(page, part.number);
    await expect(visibleText(page, `SKU #${part.sku}`)).toBeVisible();
    await page.goBack();
    await expect(button(page, 'Tools category')).toBeVisible();
  });

test('only a part that was found by a cross-reference number shows that number', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShop(page);
  await searchFor(page, '97392-634');
  const crossReference = visibleText(page, /^Cross-Reference/);
  await expect(crossReference).toHaveText('Cross-Reference #97392-634');
  await openSearch(page);
  await searchFor(page, 'wiper blades');
  await expect(list(page)).toContainText('Wiper Blade');
  await expect(list(page).getByText(/^SKU/).first()).toBeVisible();
  await expect(crossReference).toBeHidden();
});

test('a search for a category lists its shelves and opens them', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShop(page);
  await searchFor(page, 'Brakes');
  await press(page.getByRole('link', { name: 'Brake Rotors', exact: true }));
  await expect(list(page)).toContainText('Brake Rotor');
});

test('the results for a brand can be filtered, and all its part types listed', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openShop(page);
  await searchFor(page, 'merrow');
  const results = list(page).getByText(/^\d+ Results/);
  const count = await results.innerText();
  await press(button(page, 'On Sale'));
  await expect(results).not.toHaveText(count);
  await press(button(page, 'On Sale, selected'));
  await expect(results).toHaveText(count);
  await press(page.getByRole('link', { name: 'View all categories' }));
  await press(page.getByRole('link', { name: 'Motor Oil', exact: true }));
  await expect(list(page)).toContainText('Motor Oil');
});

test('without the product search, a term opens its shelf, and a failure shows an alert', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.backEnd.set({ config: { SEARCH_PRODUCTS_MIN_VERSION: '99.0' } });
  await openShop(page);
  shop.reply({ path: '*part-types/search', status: 500, times: 1 });
  await searchFor(page, 'wiper blade');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Oops, something went wrong. Please try again.');
  await press(alert.getByRole('button', { name: 'OK', exact: true }));
  await field(page).press('Enter');
  await expect(list(page)).toContainText('Wiper Blade');
});

test('a search without results offers another search', async ({ page }) => {
  await openShop(page);
  for (const text of ['constructor', '__proto__', `50% "off" 🚗's & <b>`, 'very long '.repeat(200)]) {
    await searchFor(page, text);
    await expect(page.getByTestId('no-results').filter({ visible: true })).toContainText(text.trim());
    await openSearch(page);
  }
});

test('the result of a slow search opens in its own tab, not in the tab that is open by then', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openShop(page);
  shop.reply({ path: '*products/search', delayMs: 2000, times: 1 });
  await searchFor(page, part.number);
  await press(button(page, 'Account'));
  await page.waitForTimeout(2500);
  const product = visibleText(page, `SKU #${part.sku}`);
  await expect(product).toBeHidden();
  await press(button(page, 'Shop'));
  await expect(product).toBeVisible();
});
