import type { Page } from '@playwright/test';

/** A text, a field or something to press. */
export interface Thing {
  /** By this `locate` finds it again. */
  mark: number;
  role: string;
  testId: string;
  /** What a screen reader calls it. */
  name: string;
  /** What a field holds. */
  value: string;
}

/** All that the customer sees and can use now, in its order, read at once: the walk looks after each step. */
export const look = (page: Page): Promise<Thing[]> =>
  page.locator('[role], [data-testid], [dir=auto], button, a, input').evaluateAll((all) =>
    all.flatMap((element, mark) => {
      element.removeAttribute('data-mark');
      // Another screen lies over what is hidden, or its sheet is closed.
      if (!element.checkVisibility({ visibilityProperty: true })) return [];
      if (element.closest('[inert], [aria-hidden=true]') || element.matches(':disabled')) return [];
      element.setAttribute('data-mark', String(mark));
      return {
        mark,
        role: element.getAttribute('role') ?? element.localName,
        testId: element.getAttribute('data-testid') ?? '',
        name: element.getAttribute('aria-label') ?? element.textContent,
        value: element instanceof HTMLInputElement ? element.value : '',
      };
    }),
  );

export const locate = (page: Page, { mark }: Thing) => page.locator(`[data-mark="${mark}"]`);
