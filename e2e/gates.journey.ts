import { expect, test } from './fixtures';
import { press } from './press';

test('without a network at the start there is a way to try again; later only a note', async ({
  page,
  context,
}) => {
  // The app asks its server for a sign of life, and gets none before the network goes.
  const isProbe = (request: { method: () => string }) => request.method() === 'HEAD';
  await page.route('/', (route) => (isProbe(route.request()) ? undefined : route.continue()));
  await page.route('**/globalConfigs/**', () => {});
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toBeVisible();
  await context.setOffline(true);
  const retry = page.getByRole('button', { name: 'Retry' });
  // The app asks twice who the customer is. Should the network come back in between, the shop opens by itself.
  let questions = 0;
  page.on('requestfailed', (request) => {
    if (request.url().includes('/page/header')) questions += 1;
  });
  await press(retry);
  await expect.poll(() => questions).toBe(2);
  await expect(retry).toBeVisible();

  await page.unrouteAll();
  await context.setOffline(false);
  await press(retry);
  const shopTab = page.getByRole('button', { name: 'Shop', exact: true });
  await press(shopTab);
  const shop = page.getByRole('heading', { name: 'Shop by Category' });
  await expect(shop).toBeVisible();

  const note = page.getByText('Network Error');
  await context.setOffline(true);
  await expect(note).toBeVisible();
  await press(shopTab);
  await context.setOffline(false);
  await expect(note).toBeHidden();
  await expect(shop).toBeVisible();
});

test('a version that is too old leads to the store with the new one, until the server thinks better of it', async ({
  page,
  context,
  shop,
}) => {
  shop.backEnd.set({ config: { MIN_ANDROID_VERSION_NUMBER: '99.0.0' } });
  await page.clock.install();
  await page.goto('/');
  const storePage = context.waitForEvent('request', (request) => request.url().includes('com.kestrova.shop'));
  await press(page.getByRole('button', { name: 'Update' }));
  await storePage;
  await expect(page.getByText('App Update Recommended')).toBeVisible();

  shop.backEnd.set({ config: { MIN_ANDROID_VERSION_NUMBER: null } });
  const turn = (visibility: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    }, visibility);
  await turn('hidden');
  await page.clock.fastForward('31:00');
  await turn('visible');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
});

test('a site that is down closes the shop; a single service that is down does not', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  shop.reply({ path: '/ecomm/b2c/v1/globalConfigs', status: 503 });
  await page.goto('/');
  await expect.poll(() => shop.requests('/robots.txt').length).toBeGreaterThan(0);
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();

  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  const camry = page.getByRole('button', { name: '2018 Toyota Camry' }).first();
  await expect(camry).toBeVisible();
  // The configuration is asked for twice. Should the second answer find the site down, the shop closes without a press.
  await expect.poll(() => shop.requests('/robots.txt').length).toBe(2);
  for (const path of ['/robots.txt', '/ecomm']) shop.reply({ path, status: 503 });
  await press(camry);
  await expect(page.getByText('WE ARE CURRENTLY IN THE SHOP')).toBeVisible();
  await page.waitForTimeout(500); // what has failed would have said so by now
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
