import { expect, test } from './fixtures';
import { press } from './press';

test('each tab opens its screen, and reports it to the analytics services', async ({ page, shop }) => {
  const open = (name: string) => press(page.getByRole('button', { name, exact: true }));
  const views = () => shop.events('Tealium.trackView').map(([name]) => name);

  await page.goto('/');
  await expect.poll(views).toEqual(['HomeScreen']);
  await open('Shop');
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();
  await open('Account');
  await expect(page.getByRole('heading', { name: /^Good / })).toBeVisible();
  await open('Vehicle');
  await expect(page.getByRole('button', { name: 'Add Vehicle' })).toBeVisible();
  await open('Home');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
  await expect
    .poll(views)
    .toEqual(['HomeScreen', 'Category Page - Level 0', 'AccountScreen', 'VehicleScreen', 'HomeScreen']);

  // Each screen is reported once, even if its code loads late.
  expect(shop.events('Qualtrics.registerViewVisit').flat()).toEqual(['Shop', 'Account', 'Vehicle', 'Home']);
  const profiled = () =>
    shop
      .events('AppCenter.trackEvent')
      .filter(([name]) => name === 'performance-report-DEV')
      .map(([, report]) => report as { destinationScreen: string; didShowLoadingScreen: string })
      .filter(({ didShowLoadingScreen }) => didShowLoadingScreen === 'false')
      .map(({ destinationScreen }) => destinationScreen);
  await expect.poll(profiled).toEqual(['Home', 'Shop', 'Account', 'Vehicle']);
});

test('a long press also opens a tab', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Shop', exact: true }).click({ delay: 1000 });
  await expect(page.getByRole('heading', { name: 'Shop by Category' })).toBeVisible();
});
