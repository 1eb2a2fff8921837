/*
 * Walks through the nested categories of the shop and checks both what is shown and which requests
 * were sent. The recorded requests tell how often a level was loaded and for which vehicle, which
 * the screen alone can't show. Replies that fail or delay the categories are often set after the
 * first levels have loaded, so that they hit just the next request.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openTab } from './find';
import { press } from './press';

const category = (page: Page, name: string) => page.getByRole('button', { name: `${name} category` });
/**
 * The filter is needed because screens of other tabs and levels can stay in the page while hidden.
 */
const change = (page: Page) =>
  page.getByRole('link', { name: 'Change', exact: true }).filter({ visible: true });

// Runs the same steps with both values of the flag. The customer sees no difference; just the
// endpoint in the last check changes.
for (const useACESEndpoints of [true, false])
  test(`the customer opens nested categories and goes back, flag ${useACESEndpoints}`, async ({
    page,
    shop,
  }) => {
    shop.situation('member with many vehicles');
    shop.backEnd.set({ flags: { useACESEndpoints } });
    await openTab(page, 'Shop');
    await press(category(page, 'Auto Parts'));
    await press(category(page, 'Brakes'));
    await expect(category(page, 'Brake Pads')).toBeVisible();
    await press(page.getByRole('button', { name: 'Go back' }).filter({ visible: true }));
    await expect(category(page, 'Filters')).toBeVisible();
    // One request each for the top level, Auto Parts and Brakes. Going back must not add a fourth.
    expect(shop.requests(useACESEndpoints ? '/browse-categories' : '/navigation-menus')).toHaveLength(3);
  });

test('a tap on the edge of a row opens that row, not the next one', async ({ page }) => {
  await openTab(page, 'Shop');
  const row = category(page, 'Interior Accessories');
  await expect(row).toBeVisible();
  // The position is read once and then tapped as plain coordinates, so the list must have stopped
  // moving before.
  await page.waitForTimeout(1000);
  const { x, y, height } = (await row.boundingBox())!;
  // In a row 60 pixels high, this taps 57 pixels below its top, which is 3 pixels above the next
  // row.
  await page.touchscreen.tap(x + 150, y + height * 0.95);
  await expect(page).toHaveTitle('Interior Accessories | Kestrova');
});

test('an open category reloads for a new vehicle, even one chosen in another tab', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Shop');
  await press(category(page, 'Auto Parts'));
  await expect(category(page, 'Brakes')).toBeVisible();
  const levels = () => shop.requests('/browse-categories').map(({ query }) => query.makeModelYearPath);

  await press(change(page));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  // The top level is requested without a vehicle, Auto Parts with the Ford, and then again with
  // the Jeep.
  await expect.poll(levels).toEqual([undefined, 'Ford/F-150', 'Jeep/Wrangler']);
  await expect(category(page, 'Brakes')).toBeVisible();

  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await press(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(page.getByRole('heading', { name: 'Toyota Camry' })).toBeVisible();
  // Choosing a vehicle in another tab sends nothing yet. The hidden category reloads when its tab
  // is opened, which gives the fourth request below.
  expect(levels()).toHaveLength(3);
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect.poll(levels).toEqual([undefined, 'Ford/F-150', 'Jeep/Wrangler', 'Toyota/Camry']);
});

test('an open category shows the parts for a new vehicle, even if they load while another tab is open', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Shop');
  await press(category(page, 'Auto Parts'));
  await expect(category(page, 'Brakes')).toBeVisible();
  const childCategories = [{ pageType: 'CategoryGrouping', categoryIdPath: '7', categoryName: 'Winches' }];
  const path = '/sls/pd/product-navigation-search/v1/browse-categories';
  // Set after two levels have loaded, so it delays the request for the new vehicle.
  shop.reply({ path, body: { categoryResults: [{ childCategories }] }, delayMs: 2000 });
  await press(change(page));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  // The request must be on its way before the tab changes. Otherwise the test would repeat the
  // case of a vehicle chosen elsewhere.
  await expect.poll(() => shop.requests(path)).toHaveLength(3);
  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  // Longer than the delay of 2000 ms, so the answer arrives while the shop is hidden.
  await page.waitForTimeout(2500);
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect(category(page, 'Winches')).toBeVisible();
});

test('a category that fails to load shows an error and can be retried', async ({ page, shop }) => {
  await openTab(page, 'Shop');
  await press(category(page, 'Auto Parts'));
  await expect(category(page, 'Brakes')).toBeVisible();

  shop.reply({ path: '/sls/pd/product-navigation-search/v1/browse-categories', status: 500 });
  await press(category(page, 'Brakes'));
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Something went wrong. Please try again later');
  await press(alert.getByRole('button', { name: 'OK', exact: true }));

  shop.backEnd.clearReplies();
  // Starts again from the top level, because the failed category has led the customer back there.
  await press(category(page, 'Auto Parts'));
  await press(category(page, 'Brakes'));
  await expect(category(page, 'Brake Pads')).toBeVisible();
});

test('a top category that fails to load leaves the customer in the shop', async ({ page, shop }) => {
  await openTab(page, 'Shop');
  await expect(category(page, 'Auto Parts')).toBeVisible();
  shop.reply({ path: '/sls/pd/product-navigation-search/v1/browse-categories', status: 500 });
  await press(category(page, 'Auto Parts'));
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'OK', exact: true }));
  await expect(category(page, 'Auto Parts')).toBeVisible();
});

test('categories that failed to load at the start are loaded when the shop opens', async ({ page, shop }) => {
  // Fails the request at the start, once. The second request, caused by opening the shop, succeeds
  // and also clears the message on the home screen.
  shop.reply({ path: '/sls/pd/product-navigation-search/v1/browse-categories', status: 500, times: 1 });
  await page.goto('/');
  await expect(page.getByText('There was a problem fetching shop categories')).toBeVisible();
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect.poll(() => shop.requests('/browse-categories').length).toBe(2);
  await press(page.getByRole('button', { name: 'Home', exact: true }));
  await expect(page.getByText('There was a problem fetching shop categories')).toBeHidden();
});
