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
  await pressTab(4);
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
