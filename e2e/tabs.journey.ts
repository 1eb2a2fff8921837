import { expect, test } from './fixtures';

test('each tab shows its part of the shop, and tells who asked for it', async ({ page, shop }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap();
  const views = () => shop.events('Tealium.trackView').map(([name]) => name);

  await page.goto('/');
  for (const name of ['Shop', 'Account']) {
    await press(name);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  await press('Vehicle');
  await expect(page.getByRole('button', { name: 'Add Vehicle' })).toBeVisible();
  await press('Home');
  await expect(page.getByRole('button', { name: 'Choose a vehicle' })).toBeVisible();
  await expect
    .poll(views)
    .toEqual(['Category Page - Level 0', 'AccountScreen', 'VehicleScreen', 'HomeScreen']);
});
