import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, openTab, visibleText } from './find';
import { press } from './press';

const LOCATOR = '/v2/accounts/me/locations/geosearch';

const search = async (page: Page, place: string) => {
  await page.getByLabel('Enter City, State or Zip Code').fill(place);
  await page.keyboard.press('Enter');
};
const stores = (page: Page) => page.getByTestId('store-cell-radio-button-touchable');

test('a guest chooses a first store, and then another one', async ({ page, shop }) => {
  await openTab(page, 'Store');
  await press(button(page, 'Set My Store'));
  await expect(page.getByRole('heading', { name: 'Select A Store' })).toBeVisible();
  await search(page, 'Lincoln, NE');
  await expect(page.getByRole('heading', { name: 'Stores near "Lincoln, NE"' })).toBeVisible();
  await press(stores(page).filter({ hasText: '4740 O St' }));
  await press(button(page, 'DONE'));
  await expect(page.getByText('Store set to 4740 O St')).toBeVisible();
  await expect(visibleText(page, '4740 O ST')).toBeVisible();
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'set_store_completed',
    expect.objectContaining({ setStoreMethod: 'Type to Search', searchMethod: 'Lincoln, NE' }),
  ]);

  // The stores near the first one are listed at once. Setting another one fails the first time.
  shop.reply({ path: '/ecomm/b2c/v1/store/preferredStore', status: 500, times: 1 });
  await press(button(page, 'Change Selected Store'));
  await press(stores(page).filter({ hasText: '2801 Pine Lake Rd' }));
  await press(button(page, 'DONE'));
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  await press(button(page, 'OK'));
  // If the customer chooses again while a store is being set, the last choice counts.
  shop.reply({ path: '/ecomm/b2c/v1/store/preferredStore', delayMs: 4000, times: 1 });
  await press(stores(page).filter({ hasText: '20110 W Dodge Rd' }));
  await press(button(page, 'DONE'));
  await press(stores(page).filter({ hasText: '2801 Pine Lake Rd' }));
  await press(button(page, 'DONE'));
  await expect(page.getByText('Store set to 2801 Pine Lake Rd')).toBeVisible();

  await page.reload();
  await press(button(page, 'Store'));
  await expect(visibleText(page, '2801 PINE LAKE RD')).toBeVisible();
  expect(shop.requests('/page/header').at(-1)?.headers.cookie).toContain('preferredStoreId=2141');
});

test('a part without a price asks for a store, and lists the nearby stores that have it', async ({
  page,
  shop,
}) => {
  await openTab(page, 'Shop');
  for (const name of ['Auto Parts', 'Brakes', 'Brake Pads'])
    await press(button(page, `${name} category`).filter({ visible: true }));
  await press(button(page, 'local-pricing').first());
  await search(page, '68114');
  await press(stores(page).first());
  await press(button(page, 'DONE'));
  await expect(page.getByText('Store set to 7310 Dodge St')).toBeVisible();
  await expect(button(page, 'local-pricing')).toHaveCount(0);

  const nearby = page.getByTestId('nearby-stores-link').first();
  const count = Number((await nearby.innerText()).match(/\d+/)?.[0]);
  shop.reply({ path: '/ecomm/b2c/v1/store/sisterStores', status: 500, times: 1 });
  await press(nearby);
  await press(page.getByRole('link', { name: 'Try again' }));
  await expect(page.getByText('Nearby stores with available item')).toBeVisible();
  expect(count).toBeGreaterThan(1);
  const [first] = await page.getByTestId(/^nearby-store-item/).all();
  const address = (await first!.innerText()).split('\n').find((line) => /^\d+ \D/.test(line))!;
  await press(button(page, 'Set Store').first());
  await expect(page.getByText(/Store set to/).last()).toContainText(address, { ignoreCase: true });
});

test('a search shows its errors, and a late answer never replaces a newer one', async ({ page, shop }) => {
  await openTab(page, 'Store');
  await press(button(page, 'Set My Store'));
  await search(page, '6811');
  await expect(page.getByText('Zip code must be 5 digits')).toBeVisible();
  expect(shop.requests(LOCATOR)).toHaveLength(0);

  const body = { meta: { errors: [{ message: 'No such place' }] } };
  shop.reply({ path: LOCATOR, status: 400, body, times: 1 });
  await search(page, 'Nowhere');
  await expect(page.getByText('No Results')).toBeVisible();
  await expect(button(page, 'DONE')).toBeHidden();

  shop.reply({ path: LOCATOR, status: 500, times: 1 });
  await search(page, 'Omaha');
  await press(page.getByRole('link', { name: 'Try again' }));
  await expect(stores(page).first()).toContainText('7310 Dodge St');

  shop.reply({ path: LOCATOR, delayMs: 1500, times: 1 });
  await search(page, 'Denver');
  await search(page, 'Dallas');
  await expect(stores(page).first()).toContainText('Dallas');
  await expect.poll(() => shop.requests(LOCATOR).length).toBe(5);
  await page.waitForTimeout(1500);
  await expect(stores(page).first()).toContainText('Dallas');
});

test('a guest finds the stores near them after sharing the location', async ({ page, context }) => {
  await openTab(page, 'Store');
  await press(button(page, 'Set My Store'));
  await press(button(page, 'Use My Location'));
  await expect(page.getByText('Share your location')).toBeVisible();
  await press(button(page, 'next'));
  await expect(page.getByText('Kestrova may not use your location.')).toBeVisible();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 33.415, longitude: -111.856 });
  await press(button(page, 'Use My Location'));
  await expect(page.getByRole('heading', { name: 'Stores near Your Location' })).toBeVisible();
  await expect(stores(page).first()).toContainText('1220 W Main St');
});

test('the weekly ad opens products, shelves and searches', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Store');
  await press(button(page, 'Store savings'));
  const ad = page.frameLocator('iframe');
  await expect(ad.getByText('At 7310 Dodge St, Omaha')).toBeVisible();
  const offer = ad.getByRole('listitem').first();
  const name = (await offer.innerText()).split('\n').at(-1)!.trim();
  await press(offer);
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await press(button(page, 'Go back').filter({ visible: true }));
  await press(ad.getByText('Save on brake pads'));
  await expect(page.getByText('14 Results')).toBeVisible();
  await press(button(page, 'Go back').filter({ visible: true }));
  await press(ad.getByText('Everything for your oil change'));
  await expect(page.getByText(/Results for "motor oil"/)).toBeVisible();
  await press(button(page, 'Go back').filter({ visible: true }));
  await expect(ad.getByText('Everything for your oil change')).toBeVisible();
});
