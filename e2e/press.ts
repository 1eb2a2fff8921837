import { setTimeout as wait } from 'node:timers/promises';
import { type CDPSession, expect, type Locator, type Page } from '@playwright/test';

type Point = { x: number; y: number };

const HOLD_MS = 100;
/** The shortest time between two presses that are meant for different controls at the same point. */
const REACTION_MS = 700;
/** The shortest time in which somebody notices a new control and presses it. */
const SEEING_MS = 400;

/** Where to press a button, as fractions of its width and height. Most of these points are beside the label. */
const pressPoints: Point[] = [
  { x: 0.06, y: 0.5 },
  { x: 0.5, y: 0.88 },
  { x: 0.94, y: 0.5 },
  { x: 0.5, y: 0.12 },
  { x: 0.5, y: 0.5 },
];

interface Pointer {
  presses: number;
  input: CDPSession;
  last: Point;
  /** When the last press ended. */
  endedAt: number;
}
const pointers = new WeakMap<Page, Promise<Pointer>>();

function getPointer(page: Page) {
  const pointer =
    pointers.get(page) ??
    page
      .context()
      .newCDPSession(page)
      .then((input) => ({ presses: 0, input, last: { x: 0, y: 0 }, endedAt: 0 }));
  pointers.set(page, pointer);
  return pointer;
}

/**
 * A busy machine must not turn this into a long press. So the release doesn't wait for the page, and touches have
 * timestamps.
 */
async function hold(press: Promise<unknown>, release: () => Promise<unknown>) {
  await wait(HOLD_MS);
  await Promise.all([press, release()]);
}

async function startTouch(page: Page, point: Point, start = Date.now()) {
  const { input } = await getPointer(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: Point[], time: number) =>
    input.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: time / 1000 });
  return { down: touch('touchStart', [point], start), lift: () => touch('touchEnd', [], start + HOLD_MS) };
}

async function pressWithTouch(page: Page, point: Point, start?: number) {
  const { down, lift } = await startTouch(page, point, start);
  await hold(down, lift);
}

async function pressWithMouse(page: Page, point: Point) {
  const { input } = await getPointer(page);
  const move = (type: 'mouseMoved' | 'mousePressed' | 'mouseReleased') =>
    input.send('Input.dispatchMouseEvent', {
      type,
      ...point,
      button: type === 'mouseMoved' ? 'none' : 'left',
      clickCount: type === 'mouseMoved' ? 0 : 1,
    });
  await move('mouseMoved');
  await hold(move('mousePressed'), () => move('mouseReleased'));
}

/**
 * Runs in the page. Returns the point to press, or why it can't be pressed: the element moves, or something covers the
 * point.
 */
async function checkPoint(element: Element, part: Point) {
  const { x, y } = element.getBoundingClientRect();
  await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
  const box = element.getBoundingClientRect();
  const position = { x: box.width * part.x, y: box.height * part.y };
  const top = document.elementFromPoint(box.x + position.x, box.y + position.y);
  if (box.x !== x || box.y !== y) return 'It is moving.';
  if (element.contains(top)) return { ...position, isFramed: self !== window.top };
  element.scrollIntoView({ block: 'center' });
  return `It is covered by ${top?.outerHTML.slice(0, 200) ?? 'the edge of the screen'}`;
}

/**
 * Waits until the target can be pressed, and returns the point to press. It doesn't use Playwright's trial tap: the app
 * would take the actual press for the second half of a double tap.
 */
async function findPressPoint(target: Locator, timeout?: number) {
  const pointer = await getPointer(target.page());
  const part = pressPoints[pointer.presses++ % pressPoints.length]!;
  let point = { x: 0, y: 0 };
  let appearedAt: number | undefined;
  await expect(async () => {
    await target.scrollIntoViewIfNeeded({ timeout: 1000 });
    if (await target.isDisabled({ timeout: 1000 })) throw new Error('It is disabled.');
    const position = await target.evaluate(checkPoint, part, { timeout: 1000 });
    if (typeof position === 'string') throw new Error(position);
    const corner = (await target.boundingBox({ timeout: 1000 }))!;
    point = { x: corner.x + position.x, y: corner.y + position.y };
    // A page in a frame ignores a second tap, wherever it is.
    const isNear = position.isFramed || Math.hypot(point.x - pointer.last.x, point.y - pointer.last.y) < 100;
    appearedAt ??= Date.now();
    const isSoon = Date.now() - pointer.endedAt < REACTION_MS || Date.now() - appearedAt < SEEING_MS;
    if (isNear && isSoon) throw new Error('It has only just appeared.');
  }).toPass({ intervals: [50], timeout });
  pointer.last = point;
  return { pointer, point, isTouch: pointer.presses % 2 === 1 };
}

/** Presses like a person: at different points of the target, for a moment, with touch and mouse in turn. */
export async function press(target: Locator, timeout?: number) {
  const { pointer, point, isTouch } = await findPressPoint(target, timeout);
  await (isTouch ? pressWithTouch : pressWithMouse)(target.page(), point);
  pointer.endedAt = Date.now();
}

/** Presses a field and types. A touch gives the focus only after it has ended. */
export async function enter(field: Locator, text: string) {
  await press(field);
  await expect(field).toBeFocused();
  await field.page().keyboard.type(text, { delay: 30 });
}

/** Presses the same point twice, whatever is there the second time. By default, as fast as a double tap. */
export async function pressTwice(target: Locator, pauseMs = 80) {
  const page = target.page();
  const { pointer, point } = await findPressPoint(target);
  const start = Date.now();
  await pressWithTouch(page, point, start);
  await wait(pauseMs);
  await pressWithTouch(page, point, start + HOLD_MS + pauseMs);
  pointer.endedAt = Date.now();
}

/** Holds a touch while something else appears under it. */
export async function pressWhile(target: Locator, change: () => Promise<unknown>) {
  const { pointer, point } = await findPressPoint(target);
  const { down, lift } = await startTouch(target.page(), point);
  await down;
  await change();
  await lift();
  pointer.endedAt = Date.now();
}
