import { button, heading, openTab, visibleText } from './find';
import { expect, test } from './fixtures';
import { press } from './press';

const configuration = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';

test('every launch shows Home, and the second one keeps the session of the first', async ({ page, shop }) => {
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

test('services that do not answer do not block the start', async ({ page, shop }) => {
  await page.clock.install();
  shop.reply({ path: configuration, delayMs: 60_000 });
  shop.reply({ path: '/api/engine', delayMs: 60_000 });
  await page.goto('/');
  const shopTab = page.getByRole('button', { name: 'Shop', exact: true });
  await expect(shopTab).toBeVisible();
  await page.clock.runFor(5000);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  await press(shopTab);
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();
});

test('a screen whose code fails to load can be retried', async ({ page }) => {
  const laterCode = /__common-/;
  await page.route(laterCode, (route) => route.abort());
  await openTab(page, 'Shop');
  const retry = page.getByRole('button', { name: 'Retry', exact: true });
  await expect(retry).toBeVisible();
  await page.unroute(laterCode);
  await press(retry);
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();
});

test('a slow start does not ask for a vehicle or a store that the customer already has', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  await page.goto('/');
  await expect(visibleText(page, /Marcus/)).toBeVisible();
  shop.reply({ path: '/ecomm/b2c/v2/page/header', delayMs: 4000 });
  await page.reload();
  await press(button(page, 'Shop'));
  await expect(heading(page, 'Shop by Category')).toBeVisible();
  expect(await page.getByText('What are you working on?').count()).toBe(0);
  await press(button(page, 'Store'));
  await expect(heading(page, 'Store')).toBeVisible();
  expect(await button(page, 'Set My Store').count()).toBe(0);
  await expect(button(page, 'Get Directions')).toBeVisible();
});

test('a slow start uses the sign-in flow of the last known configuration', async ({ page, shop }) => {
  const signIn = button(page, /^Sign in or create account$/i);
  await page.goto('/');
  await expect(signIn).toBeVisible();
  shop.reply({ path: configuration, delayMs: 60_000 });
  await page.reload();
  await press(signIn);
  await expect(heading(page, 'Sign In or Create Your Account')).toBeVisible();
});

test.describe('on a large screen', () => {
  test.use({ viewport: { width: 1440, height: 900 }, isMobile: false });

  test('the shop has the size of a phone, and the window shows its address and title', async ({ page }) => {
    const shopFrame = page.frameLocator('iframe');
    const openCart = () => press(shopFrame.getByRole('button', { name: /cart/i }));
    await page.goto('/');
    await openCart();
    await expect(page).toHaveTitle('Cart | Kestrova');
    // The keyboard still works after a click beside the shop.
    await page.mouse.click(100, 100);
    await page.keyboard.press('Escape');
    await expect(page).toHaveTitle('Home | Kestrova');

    await openCart();
    await expect(page).toHaveURL(/\/cart$/);
    await page.reload();
    await expect(shopFrame.getByText('Your cart is empty')).toBeVisible();
    expect(await shopFrame.locator('body').boundingBox()).toMatchObject({ width: 412, height: 900 });
    await page.evaluate(() => history.back());
    await expect(page).toHaveTitle('Home | Kestrova');
  });
});
