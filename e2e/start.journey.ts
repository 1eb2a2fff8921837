import { expect, test } from './fixtures';

test('the app starts', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toBeVisible();
});
