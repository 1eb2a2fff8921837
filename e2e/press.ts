import { setTimeout as wait } from 'node:timers/promises';
import { type CDPSession, expect, type Locator, type Page } from '@playwright/test';

type Place = { x: number; y: number };

const HOLD_MS = 100;
/** Nobody presses something else in the same place any sooner after a press… */
const REACTION_MS = 700;
/** …nor after that has come there. */
const SEEING_MS = 400;

/** Somewhere on a button, as parts of its width and height: seldom on the label. */
const places: Place[] = [
  { x: 0.06, y: 0.5 },
  { x: 0.5, y: 0.88 },
  { x: 0.94, y: 0.5 },
  { x: 0.5, y: 0.12 },
  { x: 0.5, y: 0.5 },
];

interface Hand {
  presses: number;
  input: CDPSession;
  last: Place;
  /** When it let go. */
  endedAt: number;
}
const hands = new WeakMap<Page, Promise<Hand>>();

function getHand(page: Page) {
  const hand =
    hands.get(page) ??
    page
      .context()
      .newCDPSession(page)
      .then((input) => ({ presses: 0, input, last: { x: 0, y: 0 }, endedAt: 0 }));
  hands.set(page, hand);
  return hand;
}

/**
 * A busy machine must not make a slow hand of it, which the app would take for a long press: the hand doesn't wait for the
 * page, and the page is told when a finger came and went.
 */
async function hold(press: Promise<unknown>, release: () => Promise<unknown>) {
  await wait(HOLD_MS);
  await Promise.all([press, release()]);
}

async function startTouch(page: Page, place: Place, start = Date.now()) {
  const { input } = await getHand(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: Place[], time: number) =>
    input.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: time / 1000 });
  return { down: touch('touchStart', [place], start), lift: () => touch('touchEnd', [], start + HOLD_MS) };
}

async function pressWithFinger(page: Page, place: Place, start?: number) {
  const { down, lift } = await startTouch(page, place, start);
  await hold(down, lift);
}

async function pressWithMouse(page: Page, place: Place) {
  const { input } = await getHand(page);
  const move = (type: 'mouseMoved' | 'mousePressed' | 'mouseReleased') =>
    input.send('Input.dispatchMouseEvent', {
      type,
      ...place,
      button: type === 'mouseMoved' ? 'none' : 'left',
      clickCount: type === 'mouseMoved' ? 0 : 1,
    });
  await move('mouseMoved');
  await hold(move('mousePressed'), () => move('mouseReleased'));
}

/** Answers once the element has come to rest in sight, and nothing lies over this part of it. Runs in the page. */
async function lookAt(element: Element, part: Place) {
  const { x, y } = element.getBoundingClientRect();
  await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
  const now = element.getBoundingClientRect();
  const position = { x: now.width * part.x, y: now.height * part.y };
  const top = document.elementFromPoint(now.x + position.x, now.y + position.y);
  if (now.x !== x || now.y !== y) return 'It moves.';
  if (element.contains(top)) return { ...position, isFramed: self !== window.top };
  element.scrollIntoView({ block: 'center' });
  return `Over it lies ${top?.outerHTML.slice(0, 200) ?? 'the edge of the screen'}`;
}

/**
 * Where the next press goes, as soon as the target can be pressed. It only looks: a trial tap would reach the app's guard
 * against double taps, which would then take the press for its second half.
 */
async function aim(target: Locator, timeout?: number) {
  const hand = await getHand(target.page());
  const part = places[hand.presses++ % places.length]!;
  let place = { x: 0, y: 0 };
  let cameAt: number | undefined;
  await expect(async () => {
    await target.scrollIntoViewIfNeeded({ timeout: 1000 });
    if (await target.isDisabled({ timeout: 1000 })) throw new Error('It is disabled.');
    const position = await target.evaluate(lookAt, part, { timeout: 1000 });
    if (typeof position === 'string') throw new Error(position);
    const corner = (await target.boundingBox({ timeout: 1000 }))!;
    place = { x: corner.x + position.x, y: corner.y + position.y };
    // A page in a frame hears no second tap, wherever that falls.
    const isNear = position.isFramed || Math.hypot(place.x - hand.last.x, place.y - hand.last.y) < 100;
    cameAt ??= Date.now();
    const isSoon = Date.now() - hand.endedAt < REACTION_MS || Date.now() - cameAt < SEEING_MS;
    if (isNear && isSoon) throw new Error('It has only just come.');
  }).toPass({ intervals: [50], timeout });
  hand.last = place;
  return { hand, place, isFinger: hand.presses % 2 === 1 };
}

/** Presses as people do: anywhere on the target, for a moment, with a finger and with a mouse by turns. */
export async function press(target: Locator, timeout?: number) {
  const { hand, place, isFinger } = await aim(target, timeout);
  await (isFinger ? pressWithFinger : pressWithMouse)(target.page(), place);
  hand.endedAt = Date.now();
}

/** Types as soon as the field has the focus: a finger's press gives it only after the finger has gone. */
export async function enter(field: Locator, text: string) {
  await press(field);
  await expect(field).toBeFocused();
  await field.page().keyboard.type(text, { delay: 30 });
}

/** As fast as a thumb does, or as a slow one, whatever lies there by then. */
export async function pressTwice(target: Locator, pauseMs = 80) {
  const page = target.page();
  const { hand, place } = await aim(target);
  const start = Date.now();
  await pressWithFinger(page, place, start);
  await wait(pauseMs);
  await pressWithFinger(page, place, start + HOLD_MS + pauseMs);
  hand.endedAt = Date.now();
}

/** Something else comes to lie under the finger before it goes. */
export async function pressWhile(target: Locator, comes: () => Promise<unknown>) {
  const { hand, place } = await aim(target);
  const { down, lift } = await startTouch(target.page(), place);
  await down;
  await comes();
  await lift();
  hand.endedAt = Date.now();
}
