import type { Locator, Page } from '@playwright/test';

/** As fast as a thumb does. */
export async function tapTwice(page: Page, target: Locator) {
  // Once it has come to rest.
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  await target.tap();
  await page.waitForTimeout(100);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
}
