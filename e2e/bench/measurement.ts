import type { Page } from '@playwright/test';

/** An element on the page: its CSS selector and, if given, its whole text. */
export interface Target {
  selector: string;
  text?: string;
}

/** The functions that watch.js adds to the page. */
interface Watch {
  waitUntilVisible: (target: Target) => Promise<number>;
  press: (button: Target, answer: Target) => Promise<{ pressedAt: number; answeredAt: number }>;
  scroll: (target: Target, frames: number) => Promise<number>;
  flingList: (
    target: Target,
    frames: number,
    points: number,
  ) => Promise<{ late: number; longestBlank: number }>;
}
declare const watch: Watch;

/** In milliseconds. Includes the baseline if both are measured together. */
export type Figure = number | { shop: number; baseline: number };

export interface Measurement {
  name: string;
  /** Measures the baseline, if `measure` returns only the times of the shop. */
  baseline?: Measurement;
  /** A file in this folder that is a page of its own. By default, the shop is measured. */
  entry?: string;
  /** Opens the screen to measure, at full speed and not timed. Without it, the time starts with the page. */
  prepare?: (page: Page) => Promise<unknown>;
  /** Resolves with one figure, or with several by name. */
  measure: (page: Page) => Promise<number | Record<string, Figure>>;
}

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Controls the back end of the page. */
export const control = (page: Page, path: string, data: object) =>
  page.request.post(new URL(`/__control/${path}`, page.url()).href, { data });

/** Waits until the target is visible and can be pressed. The time starts with the page. */
export const waitUntilVisible = (page: Page, target: Target) =>
  page.evaluate((selected) => watch.waitUntilVisible(selected), target);

/** Presses a button as soon as possible, and waits for the response. Both times start with the page. */
export const press = (page: Page, button: Target, answer: Target) =>
  page.evaluate(([first, second]) => watch.press(first, second), [button, answer] as const);

/**
 * Scrolls the list around a target for a number of frames, and returns how long they took. A smooth frame takes 17 ms.
 */
export const scroll = (page: Page, target: Target, frames: number) =>
  page.evaluate(([selected, count]) => watch.scroll(selected, count), [target, frames] as const);

/** Flings a list by a number of points in each frame. */
export const flingList = (page: Page, target: Target, frames: number, points: number) =>
  page.evaluate(([selected, count, distance]) => watch.flingList(selected, count, distance), [
    target,
    frames,
    points,
  ] as const);
