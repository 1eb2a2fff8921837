/*
 * Checks the browser's Back and the app's own back arrow. Each Back should close just the topmost
 * layer, and a second tap on the arrow must not reach the screen below.
 */
import { expect, test } from './fixtures';
import { openTab } from './find';
import { press, pressTwice } from './press';

test('Back closes the form, the sheets and the tab, and then leaves the app', async ({ page }) => {
  const addVehicle = page.getByRole('button', { name: 'ADD VEHICLE' });
  const sheet = page.getByText('Please select an option below');
  const form = page.getByText('Enter VIN');

  // Gives the history an entry before the app, so that leaving it can be checked at the end.
  await page.goto('about:blank');
  await openTab(page, 'Vehicle');
  await press(page.getByRole('button', { name: 'Add Vehicle' }));
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await page.goBack();

  await press(addVehicle);
  await press(page.getByText('Type VIN Manually'));
  await expect(form.first()).toBeVisible();
  // The form lies on top of the sheet, so it has to close first.
  for (const closed of [form, sheet]) {
    await page.goBack();
    await expect(closed).toHaveCount(0);
  }
  await expect(addVehicle).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a double tap on the back arrow goes back once, and presses nothing on the screen below', async ({
  page,
}) => {
  await openTab(page, 'Shop');
  await press(page.getByRole('button', { name: 'Brake Pads' }));
  await pressTwice(page.getByRole('button', { name: 'Go back' }), 200);
  await expect(page.getByText('Shop by Category')).toBeVisible();
  // An absence check passes at once, so a late effect of the second tap needs time to show.
  await page.waitForTimeout(1000);
  await expect(page.getByText('Most Popular Searches')).toHaveCount(0);
});
