import { test as base, expect } from '@playwright/test';
import { start } from '../backend/start';
import { findMisses } from './findMisses';
import { Shop } from './shop';

/** Who has opened this version of the app before is neither welcomed nor invited again. */
export const wasHereBefore = () => {
  // Neither an empty page nor one that the app shows in a closed frame has a storage.
  if (self !== top || location.protocol === 'about:') return;
  localStorage.setItem('storage\\IS_NOT_FIRST_TIME_KEY', 'true');
  localStorage.setItem('storage\\APP_LAST_VERSION', '99.0.0');
};

export const test = base.extend<
  { shop: Shop; isNewHere: boolean },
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
  isNewHere: [false, { option: true }],
  // An error that the page did not catch fails the journey.
  page: async ({ page, isNewHere }, provide) => {
    if (!isNewHere) await page.addInitScript(wasHereBefore);
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await provide(page);
    expect(errors).toEqual([]);
    if (!page.isClosed()) expect(await findMisses(page)).toEqual([]);
  },
});
export { expect };
