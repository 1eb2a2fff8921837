import type { Page } from '@playwright/test';

/** What comes with a push message that leads somewhere. */
export const pushWith = (link: string) => JSON.stringify({ client_app_data: { deep_link: link } });

export const openPushed = (page: Page, link: string) =>
  page.evaluate(
    (detail) => globalThis.dispatchEvent(new CustomEvent('vendor:pushOpened', { detail })),
    pushWith(link),
  );
