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

let looks = 0;

/** All that the customer sees and can use now, in its order, read at once: the walk looks after each step. */
export const look = (page: Page): Promise<Thing[]> =>
  page.locator('[role], [data-testid], [dir=auto], button, a, input').evaluateAll(
    (all, first) =>
      all.flatMap((element, index) => {
        // Another screen lies over what is hidden, or its sheet is closed.
        if (!element.checkVisibility({ visibilityProperty: true })) return [];
        if (element.closest('[inert], [aria-hidden=true]') || element.matches(':disabled')) return [];
        const mark = first + index;
        element.setAttribute('data-mark', String(mark));
        const role = element.getAttribute('role') ?? element.localName;
        // A box is no text of its own.
        const isBox = role === 'div' && element.querySelector('[dir=auto]');
        return {
          mark,
          role,
          testId: element.getAttribute('data-testid') ?? '',
          name: element.getAttribute('aria-label') ?? (isBox ? '' : element.textContent),
          value: element instanceof HTMLInputElement ? element.value : '',
        };
      }),
    ++looks * 10_000,
  );

export const locate = (page: Page, { mark }: Thing) => page.locator(`[data-mark="${mark}"]`);
