import { expect, test } from './fixtures';

test('back closes the sheet, the modal, the tab, and then leaves', async ({ page }) => {
  const garage = page.getByRole('button', { name: 'Add Vehicle' });
  const sheet = page.getByText('Please select an option below');
  const form = page.getByText('Enter VIN');

  await page.goto('about:blank');
  await page.goto('/');
  await page.getByRole('button', { name: 'Go to my garage' }).tap();
  for (const back of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await garage.tap();
    await page.getByText('Type VIN Manually').tap();
    await expect(form.first()).toBeVisible();
    await back();
    await expect(form).toHaveCount(0);
    await expect(sheet).toBeVisible();
    await back();
    await expect(sheet).toHaveCount(0);
    await expect(garage).toBeVisible();
  }
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Go to my garage' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
