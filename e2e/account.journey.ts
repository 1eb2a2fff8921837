import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { press } from './press';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('who signs out leaves nothing behind, even when no answer comes', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/logout', loseAnswer: true });
  await page.goto('/');
  await press(button(page, 'Account'));
  await expect(page.getByRole('heading', { name: /^Good .*, Marcus$/ })).toBeVisible();
  await press(button(page, 'Account options'));
  await press(page.getByRole('menuitem', { name: 'Sign Out' }));

  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Vehicle'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  await page.reload();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(kept).not.toMatch(/Marcus|700118930/);
});
