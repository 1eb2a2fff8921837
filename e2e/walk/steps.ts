import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { setVisibility } from '../visibility';
import { alert } from '../find';
import { press as pressInTime } from '../press';
import { locate, look, type Thing } from './screen';

/** Draws one of the things; the same seed and step draw the same. */
export type Draw = <Item>(what: string, items: readonly Item[]) => Item;

/** What another phone takes away can't be pressed any more. */
const press = (target: Locator) => pressInTime(target, 2000);

/** The bank refuses the last one. */
const cards = ['4111111111111111', '5555555555554444', '4000000000000002'];
const giftCards = [
  ['6006491200000015', '1111'],
  ['6006491200005000', '2222'],
  ['6006491300000040', '4444'],
] as const;
const streets = [
  ['1402 Farnam St', '68102'],
  ['1816 N 49th Ave', '68104'],
  ['7 Elsewhere Ln', '68102'],
] as const;

async function enterCard(page: Page, target: Locator, draw: Draw) {
  await target.focus();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(`${draw('card', cards)}999123`, { delay: 20 });
}

async function enterGiftCard(page: Page, target: Locator, draw: Draw) {
  const [number, pin] = draw('gift card', giftCards);
  const entry = page.getByTestId('cardNumberFloatingLabelTextFieldInput');
  if (!(await entry.isVisible())) await press(target);
  await entry.fill(number, { timeout: 2000 });
  await page.getByLabel('Pin', { exact: true }).fill(pin);
}

async function enterAddress(page: Page, target: Locator, draw: Draw) {
  const [street, zip] = draw('street', streets);
  await target.fill(street);
  const person = { 'First Name': 'Robin', 'Last Name': 'Vance', 'Phone Number': '4025550142', City: 'Omaha' };
  const texts = Object.entries({ ...person, Email: 'robin@example.com', 'Zip Code': zip });
  const things = await look(page);
  for (const [name, text] of texts) {
    const field = things.find((one) => one.name.startsWith(name) && one.role === 'input');
    if (field && (!field.value || text === zip)) await locate(page, field).fill(text);
  }
  const state = things.find(({ name }) => name === 'State Picker');
  if (!state || (await locate(page, state).innerText()).includes('NE')) return;
  await press(locate(page, state));
  await press(page.getByRole('menuitem', { name: 'NE', exact: true }));
}

interface Step {
  /** How often customers do it, beside the others. */
  often: number;
  name: RegExp;
  /** What they do with it, if they don't just press it. */
  act?: (page: Page, target: Locator, draw: Draw) => Promise<unknown>;
}

/** Whatever can be pressed or filled in on the way from a part to its order. */
const steps: Step[] = [
  { often: 2, name: /^(Home|Shop|Store)$/ },
  { often: 2, name: /^(Motor Oil|Wiper Blades|Batteries|Oil Filters|Brake Pads)$/ },
  { often: 4, name: /^Add (?!new vehicle)/i },
  { often: 1, name: /Deals? Available$|^GET DEAL$/ },
  { often: 6, name: /^Cart, [1-9]/ },
  { often: 1, name: /^(Cart|Saved for later) \d/ },
  { often: 4, name: /^(Increase|Decrease) Quantity$/ },
  { often: 1, name: /^Removes / },
  { often: 1, name: /to (Save for Later|Cart)$/ },
  { often: 3, name: /^Change delivery method/i },
  { often: 4, name: /^(Same Day|Next Day|Home|Standard) Delivery|^In-Store Pickup$/ },
  { often: 6, name: /^(APPLY|UPDATE|CONTINUE|DONE|KEEP THIS ADDRESS)$/ },
  { often: 2, name: /^Change (Selected Store|(Shipping|Billing) Address)$/ },
  { often: 1, name: /^Change( Vehicle)?$|Nearby Stores$|^View Cart$/ },
  { often: 6, name: /^(\w+, )?20\d\d [A-Z]|^shop-without-vehicle$/ },
  { often: 6, name: /\dmi$|^Set Store$/ },
  { often: 16, name: /^Checkout$/ },
  { often: 6, name: /^(Buy with Google Pay button|Checkout with PayPal)$/ },
  { often: 3, name: /(Google Pay|PayPal|Card) payment option$/i },
  { often: 2, name: /^Apply$|^Remove(s (SAVE15|TAKE20))?$/ },
  { often: 30, name: /^Complete Purchase$/ },
  { often: 1, name: /^(Close|Go back|Continue Shopping|Refresh|Try Again)/i },
  { often: 12, name: /^Card Number$/, act: enterCard },
  { often: 2, name: /^Gift Card & Merchandise Credit/, act: enterGiftCard },
  {
    often: 1,
    name: /^Enter Promo Code$/,
    act: (_, target, draw) => target.fill(draw('promo code', ['SAVE15', 'TAKE20', 'SPRING25'])),
  },
  { often: 4, name: /^Address 1/, act: enterAddress },
];

const habits = {
  'goes back': async (page: Page) => {
    await page.goBack();
    await wait(500); // where there is nothing to go back to, the app leaves the page itself
    if (page.url() === 'about:blank') await page.goto('/');
  },
  'ends the app': (page: Page) => page.reload(),
  'leaves for another app': async (page: Page) => {
    await setVisibility(page, 'hidden');
    await wait(1000);
    await setVisibility(page, 'visible');
  },
  waits: () => wait(3000),
};

const isUsed = ({ role }: Thing) => /^(button|link|a|radio|tab|input)$/.test(role);

/** Does one thing that customers do with what is on the screen, and says what. */
export async function takeStep(page: Page, draw: Draw): Promise<string> {
  const habit = draw('habit', [...(Object.keys(habits) as (keyof typeof habits)[]), ...Array<undefined>(40)]);
  if (habit) {
    await habits[habit](page);
    return habit;
  }
  // Nothing else can be pressed while it asks.
  if (await alert(page).isVisible()) {
    const answers = await alert(page).getByRole('button').all();
    const answer = draw('answer', answers);
    const text = await answer.innerText();
    await press(answer);
    return `“${text}”`;
  }
  const things = (await look(page)).filter(isUsed);
  const possible = steps.filter(({ name }) => things.some((one) => name.test(one.name)));
  if (possible.length === 0) {
    await wait(500);
    return 'finds nothing to press';
  }
  const step = draw(
    'step',
    possible.flatMap((one) => Array<Step>(one.often).fill(one)),
  );
  const thing = draw(
    'thing',
    things.filter(({ name }) => step.name.test(name)),
  );
  const target = locate(page, thing);
  await (step.act ? step.act(page, target, draw) : press(target)).catch((error: Error) => {
    throw new Error(`“${thing.name}”: ${error.message}`);
  });
  return `“${thing.name}”`;
}
