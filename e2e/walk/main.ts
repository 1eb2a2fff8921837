import { setTimeout as wait } from 'node:timers/promises';
import { type Browser, chromium } from '@playwright/test';
import { start } from '../../backend/start';
import { seededRandom, seededChoice } from '../../backend/world/seededRandom';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import type { SituationName } from '../../backend/world/situations';
import config from '../../playwright.config';
import { openCart } from '../find';
import { Shop } from '../shop';
import { comparisonCounts } from './comparisons';
import { OrderChecker } from './orderChecker';
import { createOtherPhone } from './otherPhone';
import { networkFaultNames, openPhone, requestKindNames } from './phone';
import { type Choose, takeStep } from './steps';

const STEPS = 40;
/** How long the app may take after the last step to confirm all placed orders. */
const CONFIRMATION_SECONDS = 30;

const situations: SituationName[] = [
  'member who only has to pay',
  'member ready to check out',
  'member with many vehicles',
  'guest ready to check out',
];

/**
 * Simulates a customer who shops at random, over a network that loses requests and answers. A signed-in customer also uses
 * a second phone. The walk fails if the screen contradicts the back end, if an order differs from the screen on which it
 * was sent, or if the app says something wrong about an order.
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
  const universalParts = world.products.filter(({ fits }) => !fits);
  // Guests can't save parts.
  if (visitor.customer)
    visitor.customer.shoppingData.savedItems = universalParts.slice(0, 2).map(({ sku }) => ({ sku }));
  const log: string[] = [situation];
  let hasPassed = true;
  const fail = (text: string) => {
    log.push(`!! ${text}`);
    hasPassed = false;
  };

  // Only members have a second phone. A guest's would belong to another guest.
  const otherPhone = visitor.customer && createOtherPhone(shop, visitor.customer.shoppingData);
  const orderChecker = new OrderChecker(world, otherPhone?.orderIds);
  const phone = await openPhone(browser, shop, {
    onMessage: (text) => {
      log.push(`   reads “${text}”`);
      orderChecker.onMessage(text);
      if (phone.getLastRemoteChange() === 0 && text.includes('order has changed'))
        fail('Nobody has changed the order');
    },
    onOrderSent: (order) => orderChecker.onOrderSent(order),
    onPageError: (error) => fail(`Error in the page: ${error.message}`),
  });
  const { page } = phone;
  const check = async () => {
    for (const text of await phone.findContradictions()) fail(text);
    for (const text of orderChecker.findContradictions(phone.getLastRemoteChange())) fail(text);
  };

  await page.goto('/');
  for (let n = 0; n < STEPS && hasPassed; n++) {
    const choose: Choose = (what, items) => seededChoice(`${seed} ${n} ${what}`, items);
    const happens = (what: string, probability: number) =>
      seededRandom(`${seed} ${n} whether ${what}`) < probability;
    // The check waits for all requests. Impatient customers take the next step earlier.
    await (happens('patience', 0.6) ? check() : phone.updateScreen());
    if (happens('network fault', 0.25)) {
      const fault = choose('network fault', networkFaultNames);
      const kind = choose('request kind', requestKindNames);
      log.push(`   next ${kind}: ${fault}`);
      await phone.disturbNextRequest(kind, fault);
    }
    const actOnOtherPhone = async () => {
      if (!otherPhone || !happens('other phone', 0.25)) return;
      await wait(choose('delay', [0, 300, 1000]));
      const action = await phone.makeRemoteChange(() => otherPhone.act(choose));
      log.push(`   other phone: ${action}`);
    };
    const step = takeStep(page, choose).catch((error: Error) => `couldn't: ${error.message.split('\n')[0]}`);
    await Promise.all([step.then((text) => log.push(text)), actOnOtherPhone()]);
  }

  await page.unrouteAll({ behavior: 'ignoreErrors' });
  const findUnconfirmed = () => orderChecker.findUnconfirmedPurchases();
  for (let second = 0; second < CONFIRMATION_SECONDS && findUnconfirmed().length > 0; second++) {
    // The app also confirms orders when it starts.
    if (second === CONFIRMATION_SECONDS / 2) await page.goto('/');
    await wait(1000);
  }
  for (const id of findUnconfirmed()) fail(`The app never said that ${id} was placed`);
  if (hasPassed) await openCart(page).then(check);
  await phone.close();
  return { hasPassed, log };
}

/**
 * Arguments: the seed of the first walk, and for how many minutes to start further walks. The same seed makes the same
 * choices, but a busy machine may change the course of a walk.
 */
async function main() {
  const [firstSeed = 1, minutes = 0] = process.argv.slice(2).map(Number);
  const end = Date.now() + minutes * 60_000;
  const backEnd = await start(Number(process.env.PORT ?? 0));
  const browser = await chromium.launch(config.use!.launchOptions);
  for (let seed = firstSeed; seed === firstSeed || Date.now() < end; seed++) {
    const { hasPassed, log } = await walk(seed, browser, new Shop(backEnd));
    console.log(hasPassed && minutes > 0 ? `${seed}: passed` : `${seed}:\n${log.join('\n')}`);
    if (!hasPassed) process.exitCode = 1;
  }
  const counts = [...comparisonCounts].map(([name, count]) => `${name} ${count}`);
  console.log(`Comparisons: ${counts.join(', ')}`);
  await browser.close();
  await backEnd.stop();
}

void main();
