import { type BrowserContext, test as base, expect } from '@playwright/test';
import { start } from '../backend/start';
import { findMisses } from './findMisses';
import { Shop } from './shop';

/** Returning customers see neither the welcome screen nor the invitation to join. */
export const markAsReturningCustomer = () => {
  // An empty page and a sandboxed frame have no storage.
  if (self !== top || location.protocol === 'about:') return;
  localStorage.setItem('storage\\IS_NOT_FIRST_TIME_KEY', 'true');
  localStorage.setItem('storage\\APP_LAST_VERSION', '99.0.0');
};

/** Reports uncaught errors, and errors while a screen is drawn: React catches those and only logs them. */
export function watchErrors(context: BrowserContext, onError: (error: Error) => void) {
  context.on('weberror', (event) => onError(event.error()));
  context.on('console', (message) => {
    if (message.type() === 'error' && /^\w*Error: /.test(message.text())) onError(new Error(message.text()));
  });
}

export const test = base.extend<
  { shop: Shop; isFirstLaunch: boolean },
  { backEnd: Awaited<ReturnType<typeof start>> }
>({
  // Each worker has a back end of its own, on free ports.
  backEnd: [
    // oxlint-disable-next-line no-empty-pattern -- the runner reads this pattern
    async ({}, provide) => {
      const backEnd = await start(0);
      await provide(backEnd);
      await backEnd.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ backEnd }, provide) => provide(backEnd.url),
  shop: [
    async ({ backEnd }, provide) => {
      backEnd.situation('guest');
      await provide(new Shop(backEnd));
    },
    { auto: true },
  ],
  isFirstLaunch: [false, { option: true }],
  page: async ({ page, isFirstLaunch }, provide) => {
    if (!isFirstLaunch) await page.addInitScript(markAsReturningCustomer);
    const errors: Error[] = [];
    watchErrors(page.context(), (error) => errors.push(error));
    await provide(page);
    if (!page.isClosed()) expect(await findMisses(page)).toEqual([]);
    // Checked last, because the last press may cause an error with some delay.
    expect(errors).toEqual([]);
  },
});
export { expect };
