import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { setVisibility } from '../visibility';
import { alert } from '../find';
import { press as pressElement } from '../press';
import { locate, readElements, type ScreenElement } from './screen';

/** Returns one of the items. The choice depends only on the seed, the step and `what`. */
export type Choose = <Item>(what: string, items: readonly Item[]) => Item;

/** Fails early, because the other phone may have removed the target. */
const press = (target: Locator) => pressElement(target, 2000);

/** The bank declines the last one. */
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

async function enterCard(page: Page, target: Locator, choose: Choose) {
  await target.focus();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(`${choose('card', cards)}999123`, { delay: 20 });
}

async function enterGiftCard(page: Page, target: Locator, choose: Choose) {
  const [number, pin] = choose('gift card', giftCards);
  const entry = page.getByTestId('cardNumberFloatingLabelTextFieldInput');
  if (!(await entry.isVisible())) await press(target);
  await entry.fill(number, { timeout: 2000 });
  await page.getByLabel('Pin', { exact: true }).fill(pin);
}

async function enterAddress(page: Page, target: Locator, choose: Choose) {
  const [street, zip] = choose('street', streets);
  await target.fill(street);
  const person = { 'First Name': 'Robin', 'Last Name': 'Vance', 'Phone Number': '4025550142', City: 'Omaha' };
  const texts = Object.entries({ ...person, Email: 'robin@example.com', 'Zip Code': zip });
  const elements = await readElements(page);
  for (const [name, text] of texts) {
    const field = elements.find((element) => element.role === 'input' && element.name.startsWith(name));
    if (field && (!field.value || text === zip)) await locate(page, field).fill(text);
  }
  const state = elements.find(({ name }) => name === 'State Picker');
  if (!state || (await locate(page, state).innerText()).includes('NE')) return;
  await press(locate(page, state));
  await press(page.getByRole('menuitem', { name: 'NE', exact: true }));
}

interface Step {
  /** How often this step is chosen, compared with the others. */
  weight: number;
  /** Matches the names of the elements. */
  name: RegExp;
  /** By default, the element is pressed. */
  act?: (page: Page, target: Locator, choose: Choose) => Promise<unknown>;
}

/** All steps from finding a part to ordering it, and the way to the customer's vehicles, orders and rewards. */
const steps: Step[] = [
  { weight: 2, name: /^(Home|Shop|Store)$/ },
  { weight: 4, name: /^Vehicle$/ },
  { weight: 8, name: /^Account$/ },
  { weight: 16, name: /^(Order History|Kestrova Rewards|VIEW PREVIOUS ACTIVITY)$/ },
  { weight: 1, name: /^See more options for / },
  { weight: 8, name: /^Delete Vehicle$/ },
  { weight: 2, name: /^(Motor Oil|Wiper Blades|Batteries|Oil Filters|Brake Pads)$/ },
  { weight: 4, name: /^Add (?!new vehicle)/i },
  { weight: 1, name: /Deals? Available$|^GET DEAL$/ },
  { weight: 6, name: /^Cart, [1-9]/ },
  { weight: 1, name: /^Cart \d/ },
  { weight: 4, name: /^Saved for later [1-9]/ },
  { weight: 4, name: /^(Increase|Decrease) Quantity$/ },
  { weight: 1, name: /^Removes / },
  { weight: 2, name: /to (Save for Later|Cart)$/ },
  { weight: 3, name: /^Change delivery method/i },
  { weight: 4, name: /^(Same Day|Next Day|Home|Standard) Delivery|^In-Store Pickup$/ },
  { weight: 6, name: /^(APPLY|UPDATE|CONTINUE|DONE|KEEP THIS ADDRESS)$/ },
  { weight: 2, name: /^Change (Selected Store|(Shipping|Billing) Address)$/ },
  { weight: 1, name: /^Change( Vehicle)?$|Nearby Stores$|^View Cart$/ },
  { weight: 6, name: /^(\w+, )?20\d\d [A-Z]|^shop-without-vehicle$/ },
  { weight: 6, name: /\dmi$|^Set Store$/ },
  { weight: 16, name: /^Checkout$/ },
  { weight: 6, name: /^(Buy with Google Pay button|Checkout with PayPal)$/ },
  { weight: 3, name: /(Google Pay|PayPal|Card) payment option$/i },
  { weight: 2, name: /^Apply$|^Remove(s (SAVE15|TAKE20))?$/ },
  { weight: 30, name: /^Complete Purchase$/ },
  { weight: 1, name: /^(Close|Go back|back-button|Continue Shopping|Refresh|Try Again)/i },
  { weight: 12, name: /^Card Number$/, act: enterCard },
  { weight: 2, name: /^Gift Card & Merchandise Credit/, act: enterGiftCard },
  {
    weight: 1,
    name: /^Enter Promo Code$/,
    act: (_, target, choose) => target.fill(choose('promo code', ['SAVE15', 'TAKE20', 'SPRING25'])),
  },
  { weight: 4, name: /^Address 1/, act: enterAddress },
];

/** What customers may do on any screen. */
const generalSteps = {
  'goes back': async (page: Page) => {
    await page.goBack();
    await wait(500); // on the first screen, this leaves the app
    if (page.url() === 'about:blank') await page.goto('/');
  },
  'restarts the app': (page: Page) => page.reload(),
  'switches to another app and back': async (page: Page) => {
    await setVisibility(page, 'hidden');
    await wait(1000);
    await setVisibility(page, 'visible');
  },
  waits: () => wait(3000),
};

const isControl = ({ role }: ScreenElement) => /^(button|link|a|radio|tab|input|menuitem)$/.test(role);

/** Takes one random step that the screen allows, and returns its description. */
export async function takeStep(page: Page, choose: Choose): Promise<string> {
  const generalStep = choose('general step', [
    ...(Object.keys(generalSteps) as (keyof typeof generalSteps)[]),
    ...Array<undefined>(40),
  ]);
  if (generalStep) {
    await generalSteps[generalStep](page);
    return generalStep;
  }
  // While an alert is open, only its buttons can be pressed.
  if (await alert(page).isVisible()) {
    const answers = await alert(page).getByRole('button').all();
    const answer = choose('answer', answers);
    const text = await answer.innerText();
    await press(answer);
    return `“${text}”`;
  }
  const elements = (await readElements(page)).filter(isControl);
  const possible = steps.filter(({ name }) => elements.some((element) => name.test(element.name)));
  if (possible.length === 0) {
    await wait(500);
    return 'finds nothing to press';
  }
  const step = choose(
    'step',
    possible.flatMap((item) => Array<Step>(item.weight).fill(item)),
  );
  const element = choose(
    'element',
    elements.filter(({ name }) => step.name.test(name)),
  );
  const target = locate(page, element);
  await (step.act ? step.act(page, target, choose) : press(target)).catch((error: Error) => {
    throw new Error(`“${element.name}”: ${error.message}`);
  });
  return `“${element.name}”`;
}
