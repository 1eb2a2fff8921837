import type { Page } from '@playwright/test';

/** Acts as if the customer switches to another app or comes back. */
export const setVisibility = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  }, visibility);
