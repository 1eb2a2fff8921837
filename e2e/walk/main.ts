import { setTimeout as wait } from 'node:timers/promises';
import { type Browser, chromium } from '@playwright/test';
import { start } from '../../backend/start';
import { seededRandom, seededChoice } from '../../backend/world/seededRandom';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import type { SituationName } from '../../backend/world/situations';
import config from '../../playwright.config';
import { openCart } from '../find';
import { Shop } from '../shop';
import { createOtherPhone } from './otherPhone';
import { kindNames, mishapNames, openPhone } from './phone';
import { type Draw, takeStep } from './steps';
import { Truth } from './truth';

const STEPS = 40;
/** So many seconds after the last step, customers have heard of their orders. */
const PATIENCE = 30;

const situations: SituationName[] = [
  'member who only has to pay',
  'member ready to check out',
  'member with many vehicles',
  'guest ready to check out',
];

/**
 * Somebody shops on two phones, over a network that loses requests and answers. The screen has to agree with the back end,
 * what was placed with what was shown, and what the customer hears of an order with what has become of it. Gives all that
 * has happened, and whether the shop has contradicted itself.
 */
async function walk(seed: number, browser: Browser, shop: Shop) {
  const situation = seededChoice(`${seed}`, situations);
  shop.situation(situation);
  shop.setStoreTime(12);
  shop.fillCart([
    { type: deliveryTypes.sameDay, shelf: 'Washer Fluid' },
    { type: deliveryTypes.pickup, shelf: 'Wiper Blades' },
  ]);
  const { world, visitor } = shop.backEnd.state;
  const story: string[] = [situation];
  let isTrue = true;
  const contradict = (text: string) => {
    story.push(`!! ${text}`);
    isTrue = false;
  };

  /** When the other phone last did something. */
  let news = 0;
  // A guest's other phone would be another guest.
  const other = visitor.customer && createOtherPhone(shop, visitor.customer.belongings);
  const truth = new Truth(world, other?.orderIds);
  const phone = await openPhone(browser, shop, {
    hear: (text) => {
      story.push(`   reads “${text}”`);
      truth.hear(text);
      if (news === 0 && text.includes('order has changed')) contradict('Nobody has changed the order');
    },
    send: (shown) => truth.send(shown),
    fail: (error) => contradict(`The page has failed: ${error.message}`),
  });
  const { page } = phone;
  const check = async () => {
    for (const text of await phone.findContradictions(news)) contradict(text);
    for (const text of truth.findLies()) contradict(text);
  };

  await page.goto('/');
  for (let n = 0; n < STEPS && isTrue; n++) {
    const draw: Draw = (what, items) => seededChoice(`${seed} ${n} ${what}`, items);
    const happens = (what: string, share: number) => seededRandom(`${seed} ${n} whether ${what}`) < share;
    // Some don't wait for anything.
    await (happens('patience', 0.6) ? check() : phone.look());
    if (happens('mishap', 0.25)) {
      const mishap = draw('mishap', mishapNames);
      const kind = draw('kind', kindNames);
      story.push(`   ${kind}, ${mishap}`);
      await phone.loseNext(kind, mishap);
    }
    const turnToOther = async () => {
      if (!other || !happens('other phone', 0.25)) return;
      await wait(draw('moment', [0, 300, 1000]));
      news = Infinity; // until it is done
      const act = await other.act(draw);
      news = Date.now();
      story.push(`   another phone ${act}`);
    };
    const step = takeStep(page, draw).catch((error: Error) => `couldn't: ${error.message.split('\n')[0]}`);
    await Promise.all([step.then((text) => story.push(text)), turnToOther()]);
  }

  await page.unrouteAll({ behavior: 'ignoreErrors' });
  for (let second = 0; second < PATIENCE && truth.findUntold().length > 0; second++) {
    if (second === PATIENCE / 2) await page.goto('/');
    await wait(1000);
  }
  for (const id of truth.findUntold()) contradict(`Nobody has told the customer that ${id} was placed`);
  if (isTrue) await openCart(page).then(check);
  await phone.close();
  return { isTrue, story };
}

/** The first number is that of a walk: alone, it goes that way again, though a busy machine may take another turn. */
async function main() {
  const [first = 1, minutes = 0] = process.argv.slice(2).map(Number);
  const end = Date.now() + minutes * 60_000;
  const backEnd = await start(Number(process.env.PORT ?? 0));
  const browser = await chromium.launch(config.use!.launchOptions);
  for (let seed = first; seed === first || Date.now() < end; seed++) {
    const { isTrue, story } = await walk(seed, browser, new Shop(backEnd));
    console.log(isTrue && minutes > 0 ? `${seed}: all true` : `${seed}:\n${story.join('\n')}`);
  }
  await browser.close();
  await backEnd.stop();
}

void main();
