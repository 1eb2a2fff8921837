import type { CDPSession, Locator, Page } from '@playwright/test';

type Place = { x: number; y: number };

const HOLD_MS = 100;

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
}
const hands = new WeakMap<Page, Promise<Hand>>();

function getHand(page: Page) {
  const hand =
    hands.get(page) ??
    page
      .context()
      .newCDPSession(page)
      .then((touch) => ({ presses: 0, touch }));
  hands.set(page, hand);
  return hand;
}

async function pressWithFinger(page: Page, place: Place) {
  const { touch } = await getHand(page);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  await page.waitForTimeout(HOLD_MS);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function pressWithMouse(page: Page, { x, y }: Place) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.waitForTimeout(HOLD_MS);
  await page.mouse.up();
}

/** Waits until the target has come to rest, in sight and in reach, and says where the next press goes. */
async function aim(target: Locator) {
  const hand = await getHand(target.page());
  const { x, y } = places[hand.presses % places.length]!;
  const isFinger = hand.presses % 2 === 0;
  hand.presses += 1;
  await target.tap({ trial: true });
  const box = (await target.boundingBox())!;
  await target.tap({ trial: true, position: { x: box.width * x, y: box.height * y } });
  const { x: left, y: top } = (await target.boundingBox())!;
  return { place: { x: left + box.width * x, y: top + box.height * y }, isFinger };
}

/** Presses as people do: anywhere on the target, for a moment, with a finger and with a mouse by turns. */
export async function press(target: Locator) {
  const { place, isFinger } = await aim(target);
  await (isFinger ? pressWithFinger : pressWithMouse)(target.page(), place);
}

/** As fast as a thumb does, whatever lies there by then. */
export async function pressTwice(target: Locator) {
  const page = target.page();
  const { place } = await aim(target);
  await page.touchscreen.tap(place.x, place.y);
  await page.waitForTimeout(HOLD_MS);
  await page.touchscreen.tap(place.x, place.y);
}
