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
/** The first of such texts. */
export const seen = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, { exact: typeof text === 'string' })
    .filter({ visible: true })
    .first();
/** The system's alert, one at a time. */
export const alert = (page: Page) => page.getByRole('alertdialog');

/** Starts the app, and goes on to one of its tabs. */
export async function openTab(page: Page, name: 'Shop' | 'Store' | 'Vehicle' | 'Account') {
  await page.goto('/');
  await press(button(page, name));
}
export async function openCart(page: Page) {
  await openTab(page, 'Shop');
  await press(button(page, /^Cart, /));
}

/** In the app's own steps, which are open already. */
export async function signIn(page: Page, login: string) {
  await field(page, 'Email Address or Username').fill(login);
  await press(button(page, 'Continue'));
  await field(page, 'Password').fill('Torque-2026');
  await press(button(page, 'Sign in'));
}
