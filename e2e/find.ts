import type { Page } from '@playwright/test';
import { press } from './press';

/** Finds only visible elements. The screens below and the other tabs may contain elements with the same name. */
export const visibleByRole = (
  page: Page,
  role: 'button' | 'link' | 'heading' | 'textbox',
  name: string | RegExp,
) => page.getByRole(role, { name, exact: typeof name === 'string' }).filter({ visible: true });
export const button = (page: Page, name: string | RegExp) => visibleByRole(page, 'button', name);
export const heading = (page: Page, name: string | RegExp) => visibleByRole(page, 'heading', name);
/** Required fields have names such as "First Name required". */
export const field = (page: Page, name: string) =>
  visibleByRole(page, 'textbox', new RegExp(`^${name}( required)?$`));
/** The first visible match. */
export const visibleText = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, { exact: typeof text === 'string' })
    .filter({ visible: true })
    .first();
/** An option in the sheet "Choose Your Delivery Option". */
export const shippingMethod = (page: Page, method: string) =>
  page.getByTestId(`change-shipping-method-${method}`);
export const alert = (page: Page) => page.getByRole('alertdialog');

/** Starts the app and opens one of its tabs. */
export async function openTab(page: Page, name: 'Shop' | 'Store' | 'Vehicle' | 'Account') {
  await page.goto('/');
  await press(button(page, name));
}
export async function openCart(page: Page) {
  await openTab(page, 'Shop');
  await press(button(page, /^Cart, /));
}

/** Signs in on the app's own screens, which must be open. */
export async function signIn(page: Page, login: string) {
  await field(page, 'Email Address or Username').fill(login);
  await press(button(page, 'Continue'));
  await field(page, 'Password').fill('Torque-2026');
  await press(button(page, 'Sign in'));
}
