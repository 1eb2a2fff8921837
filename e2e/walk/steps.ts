import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { setVisibility } from '../away';
import { alert, button, field } from '../find';
import { press as pressInTime } from '../press';

/** Draws one of the things; the same seed and step draw the same. */
export type Draw = <Item>(what: string, items: readonly Item[]) => Item;

/** What another phone takes away can't be pressed any more. */
const press = (target: Locator) => pressInTime(target, 5000);

interface Step {
  /** How often customers do it, beside the others. */
  often: number;
  target: (page: Page) => Locator;
  /** What they do with it, if they don't just press it. */
  act?: (page: Page, target: Locator, draw: Draw) => Promise<unknown>;
}

const toPress = (often: number, role: 'button' | 'link' | 'radio' | 'tab', name: RegExp): Step => ({
  often,
  target: (page) => page.getByRole(role, { name }),
});

/** The last two are refused: by the bank, and by the card's processor. */
const cards = ['4111111111111111', '5555555555554444', '4000000000000002', '4000000000000127'];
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

/** Neither on a screen beneath nor in a sheet that is closed. */
export const usable = (target: Locator) => target.and(target.page().locator(':visible:not([inert] *)'));

async function fillAddress(page: Page, street: Locator, draw: Draw) {
  const fields = (name: string) => usable(page.getByRole('textbox', { name })).first();
  const [address1, zip] = draw('street', streets);
  await street.fill(address1);
  await fields('Zip Code').fill(zip);
  const person = { 'First Name': 'Robin', 'Last Name': 'Vance', 'Phone Number': '4025550142', City: 'Omaha' };
  for (const [name, text] of Object.entries({ ...person, Email: 'robin@example.com' }))
    if (!(await fields(name).inputValue())) await fields(name).fill(text);
  const state = usable(page.getByRole('combobox', { name: 'State Picker' }));
  if ((await state.innerText()).includes('NE')) return;
  await press(state);
  await press(page.getByRole('menuitem', { name: 'NE', exact: true }));
}

/** Whatever can be pressed or filled in on the way from a part to its order. */
const steps: Step[] = [
  toPress(2, 'button', /^(Home|Shop|Store)$/),
  toPress(2, 'button', /^(Motor Oil|Wiper Blades|Batteries|Oil Filters|Brake Pads)$/),
  toPress(4, 'button', /^Add (?!vehicle)/i),
  toPress(1, 'button', /Deals? Available$|^GET DEAL$/),
  toPress(6, 'button', /^Cart, [1-9]/),
  toPress(1, 'tab', /^(Cart|Saved for later) /),
  toPress(4, 'button', /^(Increase|Decrease) Quantity$/),
  toPress(1, 'button', /^Removes /),
  toPress(1, 'button', /to (Save for Later|Cart)$/),
  toPress(3, 'button', /^Change delivery method/i),
  toPress(4, 'radio', /Deliver|Pickup|You Wrote|We Recommend/i),
  toPress(6, 'button', /^(APPLY|UPDATE|CONTINUE|DONE)$/),
  toPress(2, 'button', /^Change (Selected Store|(Shipping|Billing) Address)$/),
  toPress(1, 'link', /^Change( Vehicle)?$|Nearby Stores$/),
  toPress(3, 'button', /^((20\d\d) [A-Z]\w+ \w+|Set Store)$/),
  toPress(12, 'button', /^Checkout$/),
  toPress(2, 'button', /^(Buy with Google Pay button|Checkout with PayPal)$/),
  toPress(3, 'button', /(Google Pay|PayPal|Card) payment option$/i),
  toPress(2, 'button', /^(Apply|Remove)$/),
  toPress(30, 'button', /^Complete Purchase$/),
  toPress(1, 'button', /^(Close|Go back|Continue Shopping|Refresh|Try Again)/i),
  {
    often: 3,
    target: (page) => page.getByTestId('store-cell-radio-button-touchable'),
  },
  {
    often: 6,
    target: (page) => page.getByLabel('Card Number'),
    act: async (page, target, draw) => {
      await press(target);
      await page.keyboard.press('ControlOrMeta+A');
      await page.keyboard.type(`${draw('card', cards)}999123`, { delay: 20 });
    },
  },
  {
    often: 2,
    target: (page) => button(page, /^Gift Card & Merchandise Credit/),
    act: async (page, target, draw) => {
      const [number, pin] = draw('gift card', giftCards);
      const entry = page.getByTestId('cardNumberFloatingLabelTextFieldInput');
      if (!(await entry.isVisible())) await press(target);
      await entry.fill(number, { timeout: 3000 });
      await page.getByLabel('Pin', { exact: true }).fill(pin);
    },
  },
  {
    often: 1,
    target: (page) => page.getByLabel('Enter Promo Code'),
    act: (_, target, draw) => target.fill(draw('promo code', ['SAVE15', 'TAKE20', 'SPRING25'])),
  },
  { often: 4, target: (page) => field(page, 'Address 1'), act: fillAddress },
];

/** Which of the elements a finger would hit, once they are scrolled into sight. Runs in the page. */
const findReachable = (elements: Element[]) =>
  elements.flatMap((element, index) => {
    if (element.matches('[aria-disabled=true], :disabled')) return [];
    element.scrollIntoView({ block: 'center' });
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2)) ? [index] : [];
  });

const habits = {
  'goes back': async (page: Page) => {
    await page.goBack();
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

/** Does one thing that customers do with what is on the screen, and says what. */
export async function takeStep(page: Page, draw: Draw): Promise<string> {
  const habit = draw('habit', [...(Object.keys(habits) as (keyof typeof habits)[]), ...Array<undefined>(40)]);
  if (habit) {
    await habits[habit](page);
    return habit;
  }
  // Nothing else can be pressed while it asks.
  const isAsked = await alert(page).isVisible();
  const left = isAsked
    ? [{ often: 1, target: () => alert(page).getByRole('button') }]
    : steps.flatMap((step) => Array<Step>(step.often).fill(step));
  while (left.length > 0) {
    const step: Step = draw(`step ${left.length}`, left);
    const target = usable(step.target(page));
    const reachable = await target.evaluateAll(findReachable);
    if (reachable.length > 0) {
      const one = target.nth(draw('which', reachable));
      const name = (await one.getAttribute('aria-label')) ?? (await one.innerText());
      await (step.act ? step.act(page, one, draw) : press(one));
      return `“${name.replaceAll('\n', ' ')}”`;
    }
    for (let at = left.indexOf(step); at >= 0; at = left.indexOf(step)) left.splice(at, 1);
  }
  await wait(1000);
  return 'finds nothing to press';
}
