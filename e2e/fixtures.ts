import { test as base, expect } from '@playwright/test';
import { start } from '../backend/start';
import { Shop } from './shop';

export const test = base.extend<{ shop: Shop }, { backEnd: Awaited<ReturnType<typeof start>> }>({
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
  // An error that the page did not catch fails the journey.
  page: async ({ page }, provide) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await provide(page);
    expect(errors).toEqual([]);
  },
});
export { expect };
