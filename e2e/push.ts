import type { Page } from '@playwright/test';

/** The payload of a push message with a link. */
export const createPushPayload = (link: string) => JSON.stringify({ client_app_data: { deep_link: link } });

export const openPushMessage = (page: Page, link: string) =>
  page.evaluate(
    (detail) => globalThis.dispatchEvent(new CustomEvent('vendor:pushOpened', { detail })),
    createPushPayload(link),
  );
