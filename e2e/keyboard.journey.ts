import { expect, test } from './fixtures';

test('the keyboard stays in the screen on top, and goes on below where it was', async ({ page }) => {
  const pressTab = async (times = 1) => {
    for (let press = 0; press < times; press++) await page.keyboard.press('Tab');
  };
  const addVehicle = page.getByRole('button', { name: 'Add Vehicle' });
  const typeVin = page.getByRole('button', { name: 'Input Your Vehicle Information Number' });

  await page.goto('/');
  await page.getByRole('button', { name: 'Vehicle', exact: true }).press('Enter');
  await addVehicle.press('Enter');
  await expect(page).toHaveTitle('Add Vehicle | Kestrova');
  await expect(typeVin).toBeVisible();
  await pressTab(3);
  await expect(typeVin).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(page).toHaveTitle('Enter VIN | Kestrova');
  await pressTab();
  await expect(page.getByRole('button', { name: 'Go back' })).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(typeVin).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(addVehicle).toBeFocused();
});

test('arrow keys go through a menu, which opens at what is chosen', async ({ page }) => {
  const stateField = page.getByRole('combobox', { name: 'state selector' });
  const state = (name: string) => page.getByRole('menuitem', { name, exact: true });

  await page.goto('/');
  await page.getByRole('button', { name: 'Vehicle', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Add Vehicle' }).press('Enter');
  await page.getByRole('button', { name: 'Search by State License Plate' }).press('Enter');
  await stateField.press('Enter');
  await expect(state('AK')).toBeFocused();
  for (const key of ['ArrowUp', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
  await expect(stateField).toContainText('WV');

  await stateField.press('Enter');
  await expect(state('WV')).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await expect(state('WY')).toBeFocused();
});

test('what covers a list while it is busy stops keys as it stops fingers', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  shop.reply({ path: '/ecomm/b2c/*/ymme/updatePreferredVehicle', delayMs: 1500 });

  await page.goto('/');
  await page.getByRole('button', { name: 'Shop', exact: true }).press('Enter');
  await page.getByRole('link', { name: 'Change', exact: true }).press('Enter');
  await page.getByRole('button', { name: '2018 Toyota Camry' }).first().press('Enter');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Close modal' })).not.toBeFocused();
  await expect(page.getByText('You are now shopping for 2018 Toyota Camry')).toBeVisible();
});
