import { expect, test } from './fixtures';
import { press } from './press';

const configuration = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';

test('every launch shows Home, and the second one goes on with the session of the first', async ({
  page,
  shop,
}) => {
  const launches = () => shop.events('Qualtrics.setString').filter(([key]) => key === 'appOpenCount');
  const home = page.getByRole('button', { name: 'Home', exact: true });

  await page.goto('/');
  await expect(home).toBeVisible();
  await expect(page.locator('#splash')).toHaveCount(0);
  await expect.poll(() => shop.requests(configuration).length).toBe(1);
  expect(shop.requests('startSession')).toHaveLength(1);
  expect(shop.events('Tealium.trackLaunch')).toEqual([[{ humanCookie: 'Human' }]]);

  await page.reload();
  await press(home);
  await expect.poll(() => shop.requests(configuration).length).toBe(2);
  expect(shop.requests('startSession')).toHaveLength(1);
  expect(launches().map(([, count]) => count)).toEqual(['1', '2']);
});

test('services that hang keep nobody out of the shop', async ({ page, shop }) => {
  await page.clock.install();
  shop.reply({ path: configuration, delayMs: 60_000 });
  shop.reply({ path: '/api/engine', delayMs: 60_000 });
  await page.goto('/');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await page.clock.runFor(11_000);
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect(page.getByRole('heading', { name: 'Shop' })).toBeVisible();
});

test('Home stands before the shop behind it does, and loses no tap', async ({ page }) => {
  let isOffline = true;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/\/shop-/, async (route) => {
    if (isOffline) return route.abort();
    await arrival;
    return route.continue();
  });
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  isOffline = false;
  await press(retry);
  await press(page.getByRole('button', { name: 'Store', exact: true }));
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  arrive();
  await expect(page.getByRole('heading', { name: 'Store' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Offers, your store and your orders will be here')).toBeVisible();
});
