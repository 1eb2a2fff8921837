import type { Page } from '@playwright/test';
import { press } from './press';

/** Of what the customer sees now: screens beneath and tabs beside it have things of the same name. */
export const named = (page: Page, role: 'button' | 'link' | 'heading' | 'textbox', name: string | RegExp) =>
  page.getByRole(role, { name, exact: typeof name === 'string' }).filter({ visible: true });
export const button = (page: Page, name: string | RegExp) => named(page, 'button', name);
export const heading = (page: Page, name: string | RegExp) => named(page, 'heading', name);
/** Some fields say in their name that they are required. */
export const field = (page: Page, name: string) =>
  named(page, 'textbox', new RegExp(`^${name}( required)?$`));
/** The system's alert, one at a time. */
export const alert = (page: Page) => page.getByRole('alertdialog');

export async function openCart(page: Page) {
  await page.goto('/');
  await press(button(page, 'Shop'));
  await press(button(page, /^Cart, /));
}
