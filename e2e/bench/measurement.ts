import type { Page } from '@playwright/test';

/** Something on the page, by a CSS selector and, if given, its whole text. */
export interface Target {
  selector: string;
  text?: string;
}

/** What watch.js puts into the page. */
interface Watch {
  see: (target: Target) => Promise<number>;
  press: (button: Target, answer: Target) => Promise<{ pressedAt: number; answeredAt: number }>;
  scroll: (target: Target, frames: number) => Promise<number>;
  throwList: (
    target: Target,
    frames: number,
    points: number,
  ) => Promise<{ late: number; longestBlank: number }>;
}
declare const watch: Watch;

/** Milliseconds, or those of the shop beside those of its bare twin, where both are measured at once. */
export type Figure = number | { shop: number; bare: number };

export interface Measurement {
  name: string;
  /** The same with nothing but the framework, where `measure` knows only the shop. */
  bare?: Measurement;
  /** A file of this folder that is a page of its own. Without it the shop is measured. */
  entry?: string;
  /** The way to what is measured, at full speed and off the clock. Without it the clock runs from the page's start. */
  prepare?: (page: Page) => Promise<unknown>;
  /** Resolves with one figure, or with several by name. */
  measure: (page: Page) => Promise<number | Record<string, Figure>>;
}

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Steers the back end that the page comes from. */
export const control = (page: Page, path: string, data: object) =>
  page.request.post(new URL(`/__control/${path}`, page.url()).href, { data });

/** When a target can first be seen and touched, from the page's start on. */
export const see = (page: Page, target: Target) => page.evaluate((it) => watch.see(it), target);

/** Presses a button as soon as it can be, and waits for the answer. Both times count from the page's start on. */
export const press = (page: Page, button: Target, answer: Target) =>
  page.evaluate(([first, second]) => watch.press(first, second), [button, answer] as const);

/** Scrolls the list around a target for so many frames, and says how long they took. Without a hitch it is 17 ms each. */
export const scroll = (page: Page, target: Target, frames: number) =>
  page.evaluate(([it, count]) => watch.scroll(it, count), [target, frames] as const);

/** Throws a list by so many points at each frame. */
export const throwList = (page: Page, target: Target, frames: number, points: number) =>
  page.evaluate(([it, count, distance]) => watch.throwList(it, count, distance), [
    target,
    frames,
    points,
  ] as const);
