import type { Page } from '@playwright/test';

/** A text, a field or a control. */
export interface ScreenElement {
  /** `locate` finds the element by this number. */
  mark: number;
  role: string;
  testId: string;
  /** The label for screen readers, or the text. */
  name: string;
  /** The text in a field. */
  value: string;
}

const matchNames = (elements: ScreenElement[], pattern: RegExp) =>
  elements.flatMap(({ name }) => pattern.exec(name)?.[1] ?? []);

/** The content of the screen at one moment. */
export class Screen {
  constructor(readonly elements: ScreenElement[]) {}

  has = (name: RegExp) => this.elements.some((element) => name.test(element.name));
  readText = (testId: string) => this.elements.find((element) => element.testId === testId)?.name;
  /** Returns the first capture group of each match. */
  match = (pattern: RegExp) => matchNames(this.elements, pattern);
  /** The same for the elements directly above each landmark. */
  matchAbove = (landmark: RegExp, pattern: RegExp) => {
    const isAbove = (index: number) => landmark.test(this.elements[index + 1]?.name ?? '');
    return matchNames(
      this.elements.filter((_, index) => isAbove(index)),
      pattern,
    );
  };
  /** The same for the next three elements below each landmark. */
  matchBelow = (landmark: RegExp, pattern: RegExp) =>
    this.elements.flatMap(({ name }, index) =>
      landmark.test(name) ? matchNames(this.elements.slice(index + 1, index + 4), pattern) : [],
    );
}

let reads = 0;

/** Everything that the customer can see and use, in its order on the screen. One call reads it all, for speed. */
export const readElements = (page: Page): Promise<ScreenElement[]> =>
  page.locator('[role], [data-testid], [dir=auto], button, a, input').evaluateAll(
    (all, firstMark) =>
      all.flatMap((element, index) => {
        // Hidden elements belong to a screen below, or to a closed sheet.
        if (!element.checkVisibility({ visibilityProperty: true })) return [];
        if (element.closest('[inert], [aria-hidden=true]') || element.matches(':disabled')) return [];
        const mark = firstMark + index;
        element.setAttribute('data-mark', String(mark));
        const role = element.getAttribute('role') ?? element.localName;
        // The texts in a container are elements of their own.
        const isContainer = role === 'div' && element.querySelector('[dir=auto]');
        const text = element.textContent.replace(/[\uE000-\uF8FF]/g, ''); // without icons
        return {
          mark,
          role,
          testId: element.getAttribute('data-testid') ?? '',
          name: element.getAttribute('aria-label') ?? (isContainer ? '' : text.trim()),
          value: element instanceof HTMLInputElement ? element.value : '',
        };
      }),
    ++reads * 10_000,
  );

export const locate = (page: Page, { mark }: ScreenElement) => page.locator(`[data-mark="${mark}"]`);
