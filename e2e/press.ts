import type { CDPSession, Locator, Page } from '@playwright/test';

type Place = { x: number; y: number };

const HOLD_MS = 100;
/** Nobody sees what has come, and presses it in the same place, any sooner. */
const REACTION_MS = 700;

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
  touch: CDPSession;
  last: Place;
}
const hands = new WeakMap<Page, Promise<Hand>>();

function getHand(page: Page) {
  const hand =
    hands.get(page) ??
    page
      .context()
      .newCDPSession(page)
      .then((touch) => ({ presses: 0, touch, last: { x: 0, y: 0 } }));
  hands.set(page, hand);
  return hand;
}

/** The page is told when the finger came and went: a busy machine would make a slow hand of it. */
async function pressWithFinger(page: Page, place: Place, start = Date.now()) {
  const { touch } = await getHand(page);
  const touchPoints = [place];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp: start / 1000 });
  await page.waitForTimeout(HOLD_MS);
  const timestamp = (start + HOLD_MS) / 1000;
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
}

async function pressWithMouse(page: Page, { x, y }: Place) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.waitForTimeout(HOLD_MS);
  await page.mouse.up();
}

/** Waits until the target has come to rest, in sight and in reach, and answers where the next press goes. */
async function aim(target: Locator) {
  const hand = await getHand(target.page());
  const part = places[hand.presses++ % places.length]!;
  await target.tap({ trial: true });
  const { width, height } = (await target.boundingBox())!;
  const position = { x: width * part.x, y: height * part.y };
  await target.tap({ trial: true, position });
  const corner = (await target.boundingBox())!;
  const place = { x: corner.x + position.x, y: corner.y + position.y };

  const isNear = Math.hypot(place.x - hand.last.x, place.y - hand.last.y) < 100;
  // The trials are taps as well: to the app, one that follows at once might be their second half.
  if (isNear) await target.page().waitForTimeout(REACTION_MS);
  hand.last = place;
  return { place, isFinger: hand.presses % 2 === 1 };
}

/** Presses as people do: anywhere on the target, for a moment, with a finger and with a mouse by turns. */
export async function press(target: Locator) {
  const { place, isFinger } = await aim(target);
  await (isFinger ? pressWithFinger : pressWithMouse)(target.page(), place);
}

/** As fast as a thumb does, or as a slow one, whatever lies there by then. */
export async function pressTwice(target: Locator, pauseMs = 80) {
  const page = target.page();
  const { place } = await aim(target);
  const start = Date.now();
  await pressWithFinger(page, place, start);
  await page.waitForTimeout(pauseMs);
  await pressWithFinger(page, place, start + HOLD_MS + pauseMs);
}
