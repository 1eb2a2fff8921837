/*
 * Walks the app through conditions that close it or its shop: no network, a version below the
 * minimum, and a site that answers 503. The tests change the browser context or the simulated back
 * end while the page is open, then expect a screen to give way to another or to stay. Requests are
 * counted before a condition changes, because a late answer would otherwise open or close a screen
 * without the press under test.
 */
import { expect, test } from './fixtures';
import { press } from './press';
import { setVisibility } from './visibility';

test('without a network, the start shows a retry button, and later screens only a note', async ({
  page,
  context,
}) => {
  // The health check of the app gets no answer before the network goes off.
  const isProbe = (request: { method: () => string }) => request.method() === 'HEAD';
  // A handler that neither continues, fulfills nor aborts leaves its request pending. The HEAD
  // request hangs this way, while the GET request for the page itself goes through.
  await page.route('/', (route) => (isProbe(route.request()) ? undefined : route.continue()));
  await page.route('**/globalConfigs/**', () => {});
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toBeVisible();
  await context.setOffline(true);
  const retry = page.getByRole('button', { name: 'Retry' });
  // The app requests the session twice. If the network came back in between, the shop would open by itself.
  let sessionRequests = 0;
  // The listener has to exist before the press, or a quick failure would not be counted.
  page.on('requestfailed', (request) => {
    if (request.url().includes('/page/header')) sessionRequests += 1;
  });
  await press(retry);
  await expect.poll(() => sessionRequests).toBe(2);
  await expect(retry).toBeVisible();

  // The handlers would keep their requests pending even with a network, so they go first.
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
  // The note must not block the screen: the tab can still be pressed while it shows.
  await press(shopTab);
  await context.setOffline(false);
  await expect(note).toBeHidden();
  await expect(shop).toBeVisible();
});

test('an outdated version links to the app store, until the server accepts it again', async ({
  page,
  context,
  shop,
}) => {
  shop.backEnd.set({ config: { MIN_ANDROID_VERSION_NUMBER: '99.0.0' } });
  await page.clock.install();
  await page.goto('/');
  // The wait starts before the press, because the request could go out during it. Listening on the
  // context also catches a request from a new tab.
  const storePage = context.waitForEvent('request', (request) => request.url().includes('com.kestrova.shop'));
  await press(page.getByRole('button', { name: 'Update' }));
  await storePage;
  await expect(page.getByText('App Update Recommended')).toBeVisible();

  shop.backEnd.set({ config: { MIN_ANDROID_VERSION_NUMBER: null } });
  await setVisibility(page, 'hidden');
  // This means 31 minutes, which pass while the page is hidden, so the return finds an old
  // configuration.
  await page.clock.fastForward('31:00');
  await setVisibility(page, 'visible');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
});

test('the shop closes when the whole site is down, but not for a single service', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  shop.reply({ path: '/ecomm/b2c/v1/globalConfigs', status: 503 });
  await page.goto('/');
  // Before this request the app has not yet looked at the rest of the site, and an open shop would
  // prove nothing.
  await expect.poll(() => shop.requests('/robots.txt').length).toBeGreaterThan(0);
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();

  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  const camry = page.getByRole('button', { name: '2018 Toyota Camry' }).first();
  await expect(camry).toBeVisible();
  // The configuration is requested twice. If the second answer came while the site is down, the shop would close
  // without a press.
  await expect.poll(() => shop.requests('/robots.txt').length).toBe(2);
  for (const path of ['/robots.txt', '/ecomm']) shop.reply({ path, status: 503 });
  await press(camry);
  await expect(page.getByText('WE ARE CURRENTLY IN THE SHOP')).toBeVisible();
  await page.waitForTimeout(500); // an alert about the failure would be open by now
  // This passes at once when there is no alert, so it means something only after the pause.
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
