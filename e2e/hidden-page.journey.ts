import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const setVisibility = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  }, visibility);

/** By its reply, whatever the page has sent before has arrived too. */
const sendMark = (page: Page) => page.evaluate(() => fetch('/robots.txt').then((reply) => reply.text()));

test('a page that nobody sees leaves the shop in peace, and looks around once it is seen', async ({
  page,
  shop,
}) => {
  const requests = () => shop.backEnd.requests().map(({ method, path }) => `${method} ${path}`);
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
  await page.clock.runFor('02:00');
  await setVisibility(page, 'hidden');
  await page.clock.runFor('01:00');
  await sendMark(page);

  shop.backEnd.clearRequests();
  await page.clock.runFor('01:00:00');
  await sendMark(page);
  expect(requests()).toEqual(['GET /robots.txt']);

  await setVisibility(page, 'visible');
  await expect.poll(requests).toContain('HEAD /');
});
