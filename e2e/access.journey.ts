/*
 * Drives the app with the keyboard along a table of paths and makes one test of each. A test puts
 * the back end into the path's situation and then treats the controls in order: wait for the
 * control, check the name that has the focus, look for problems on the screen, move the focus to
 * the control, and type or press Enter. The order matters, because the focus and the screen must
 * be examined before the next key changes them.
 */
import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './fixtures';
import { findLayoutDifferences } from './phoneLayout';
import type { Shop } from './shop';

/** The whole text is one link. */
const signIn =
  'Sign in or Create Account to see your saved vehicles, keep track of your service history and get access to thousands of repair guides for free.';

/**
 * The situation must be one that the shop accepts; everything after it is a control.
 */
type Path = [situation: Parameters<Shop['situation']>[0], ...names: string[]];

const toReviews: Path = [
  'guest',
  'Shop',
  'Tools category',
  'Hand Tools category',
  'Screwdriver Sets category',
  'Hollis & Pike Screwdriver Set, 12 Piece',
  '10 Reviews',
];

/**
 * The three member paths share this start, so only the first of them checks the cart and the
 * checkout for problems.
 */
const toCheckout = (who: 'guest' | 'member'): Path => [
  `${who} ready to check out`,
  'Shop',
  'Cart, 3 items',
  'Checkout',
];

/**
 * The path to each main screen: the situation of the back end, the controls to press in order, and last a control that
 * shows that the screen is open. "Label=text" types into a field. A new screen needs one more line here. The tests use
 * only the keyboard. They check every screen on the path for accessibility problems, and for layouts that differ on a
 * phone.
 */
const paths: Path[] = [
  ['member with a vehicle and a store', 'Store Info', 'get-directions-button'],
  ['guest', 'Shop', 'Tools category', 'Hand Tools category'],
  ['member with many vehicles', 'Shop', 'Brake Pads', 'Filter', 'close'],
  ['member with many vehicles', 'Shop', 'Batteries', 'SEE FULL SPECIFICATION', 'Close Modal'],
  ['guest', 'Shop', 'Find parts and products', 'Brake Pads'],
  [
    'guest with a vehicle and a store',
    'Shop',
    'Wiper Blades',
    'Add to cart Clearlane Silicone Beam Wiper Blade, 26 in.',
    'Continue Shopping',
  ],
  [
    'member who only has to pay',
    'Shop',
    'Cart, 2 items',
    'Checkout',
    'Gift Card & Merchandise Credit',
    'Close Modal',
  ],
  [
    'member who only has to pay',
    'Shop',
    'Cart, 2 items',
    'Buy with Google Pay button',
    'Pay',
    'Complete Purchase',
    'CONTINUE SHOPPING',
  ],
  [...toReviews, 'review-filter-icon-button', 'filter-modal-done-button'],
  [...toReviews, 'Write A Review', 'Press to rate 5 out of 5', 'Close Modal'],
  ['guest', 'Account', 'Track My Order', 'FIND ORDER'],
  [
    'member with a vehicle and a store',
    'Account',
    'Order History',
    'View Details of order 80200113',
    'Write A Review of Purelane Extended Life Oil Filter',
  ],
  ['member with a vehicle and a store', 'Account', 'My Warranties', 'questions or concerns'],
  ['member with many vehicles', 'Account', 'Account options', 'Sign Out'],
  ['member with many vehicles', 'Account', 'View Profile', 'Edit Password', 'Show password'],
  ['member with many vehicles', 'Account', 'View Profile', 'Edit Address', 'UPDATE'],
  ['member with many vehicles', 'Account', 'View Profile', 'Delete Account', 'NO, KEEP ACCOUNT'],
  ['guest', 'Vehicle', 'ADD VEHICLE', 'Input Your Vehicle Information Number', 'Go back'],
  ['guest', 'Vehicle', 'ADD VEHICLE', 'Search by State License Plate', 'state selector', 'WA'],
  [
    'guest',
    'Vehicle',
    'ADD VEHICLE',
    'Search by Year, Make, Model and Engine',
    '2013',
    'Volkswagen',
    'Jetta',
  ],
  [
    'guest',
    'Vehicle',
    signIn,
    'Email Address or Username=marcus.bell@example.com',
    'Continue',
    'Email me a sign-in code',
    'Send Code',
    'Resend Code',
  ],
  [
    'guest',
    'Vehicle',
    signIn,
    'Email Address or Username=noel.park@example.com',
    'Continue',
    'Did you sign up in-store?',
    'Look Up My ID',
    'Cancel',
  ],
  [...toCheckout('guest'), 'First Name required=Ann', 'State Picker', 'NE'],
  [...toCheckout('member'), 'Change Shipping Address', 'UPDATE'],
  [...toCheckout('member'), 'Change Delivery Method', 'more item detail'],
  [...toCheckout('member'), 'View In-Store Pickup Instructions', 'Close bottom sheet'],
  ['guest', 'Store', 'Set My Store', 'Use My Location'],
  ['guest with a vehicle and a store', 'Store', 'Store savings', 'Go back'],
  [
    'guest with a vehicle and a store',
    'Store',
    'Change Selected Store',
    'more-actions-for-3020 N 90th St',
    'View Store Details',
    'get-directions-button',
  ],
  [
    'guest with a vehicle and a store',
    'Shop',
    'Brake Pads',
    'Granite Stop Ceramic Brake Pads, Front',
    'Enlarge the pictures',
    'Show picture 2',
  ],
  [
    'member with many vehicles',
    'Shop',
    'Oil Filters',
    '1 Deal Available',
    'GET DEAL',
    'Swap Item Northway Extended Full Synthetic Motor Oil, 5W-20, 5 Quart',
    'Update Item',
  ],
  ['member with many vehicles', 'Vehicle', 'See more options for Weekend', 'Delete Vehicle'],
  [
    'member with many vehicles',
    'Vehicle',
    'View Details of 2015 Ford F-150 XLT 5.0L V8',
    'Nick Name=Blue Whale',
    'Cancel',
  ],
  [
    'member with many vehicles',
    'Vehicle',
    'Service History',
    'add-service-button',
    'Additional Details (optional)',
    'Brand=Northway',
  ],
  [
    'member with many vehicles',
    'Vehicle',
    'Repair Help',
    'Component Location',
    'ABS Control Unit',
    'Enlarge the picture of ABS Control Unit',
  ],
  [
    'member with many vehicles',
    'Vehicle',
    'Repair Help',
    'Repair Guides',
    'Brakes',
    'Hydraulics',
    'Checking the Brake Fluid',
    'Sections',
  ],
  [
    'member with a full cart',
    'Shop',
    'Cart, 7 items',
    'Change delivery method of Clearlane Bug Remover Washer Fluid, 1 Gallon',
    'APPLY',
  ],
  [
    'member with a full cart',
    'Shop',
    'Cart, 7 items',
    'Saved for later 13 items',
    'Moves Granite Stop Ceramic Brake Pads, Front to Cart',
  ],
  ['member with many vehicles', 'Shop', 'Change', 'shop-without-vehicle'],
  [
    'member with a vehicle and a store',
    'Account',
    'Kestrova Rewards',
    'VIEW PREVIOUS ACTIVITY',
    'Rewards support',
    'Close Modal',
  ],
  ['member', 'Account', 'No, Sign me up', 'Privacy Policy'],
  ['member', 'Account', 'Yes, I have rewards', 'Look up my Id', 'Cancel'],
  ['member', 'Account', 'Yes, I have rewards', 'Enter my Id', 'Skip for now'],
];

/**
 * A control with another role, such as a switch, can't be a step on a path, since `find` tries
 * only these.
 */
const roles = ['button', 'menuitem', 'combobox', 'link', 'search', 'tab', 'radio', 'textbox'] as const;
/**
 * Joins one locator per role into a single locator that matches any of them. The name must be
 * exact, otherwise `Shop` would also find `shop-without-vehicle`.
 */
const find = (page: Page, name: string) =>
  roles
    .map((role) => page.getByRole(role, { name, exact: true }))
    .reduce((either, other) => either.or(other));

const MAX_TAB_PRESSES = 60;

const tabs = ['Home', 'Shop', 'Store', 'Vehicle', 'Account'];

async function tabTo(page: Page, name: string) {
  // The tabs are the last controls of a page, so going backwards is shorter.
  const key = tabs.includes(name) ? 'Shift+Tab' : 'Tab';
  // Matches only while the control has the focus, so the count stays 0 until then.
  const target = find(page, name).and(page.locator(':focus'));
  // A control that already has the focus needs no key. The limit ends the loop if the focus can
  // never reach the control.
  for (let stop = 0; stop < MAX_TAB_PRESSES && !(await target.count()); stop++)
    await page.keyboard.press(key);
  // After 60 presses in vain, the locator still matches nothing, so the failure shows up here. A
  // focused control outside the visible area fails too.
  await expect(target).toBeInViewport();
}

/** Screen readers read this name when a screen opens, so it must be short. */
const MAX_NAME_LENGTH = 60;

/**
 * Reads the name of the element that has the focus. If none has it, the active element is the
 * body, and the text of the whole page counts as the name.
 */
const getName = (page: Page) =>
  page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent ?? '');

/**
 * These options travel into the page as JSON, so they can hold only plain data, no functions.
 */
const settings: axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // The retailer decides on its colours and labels.
  rules: { 'color-contrast': { enabled: false }, 'label-content-name-mismatch': { enabled: false } },
};

async function findProblems(page: Page) {
  // Defines `axe` as a global in the page, which the expression below needs.
  await page.evaluate(axe.source);
  // Screen readers ignore everything behind a dialog.
  const top = '[...document.querySelectorAll("[aria-modal=true]")].at(-1) ?? document';
  // `top` is code that must run in the page, so it goes into the string unquoted. It picks the
  // last open dialog in the document, or the whole document if there is none.
  const { violations } = await page.evaluate<axe.AxeResults>(`axe.run(${top}, ${JSON.stringify(settings)})`);
  // Includes the HTML of the elements, so that a failed test shows where the problem is.
  const barriers = violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`);
  return [...barriers, ...(await findLayoutDifferences(page))];
}

/** A screen that is on several paths is checked only once. */
const isCheckedBefore = (path: Path, steps: number) =>
  paths.find((other) => other.slice(0, steps).join() === path.slice(0, steps).join()) !== path;

for (const path of paths) {
  const [situation, ...names] = path;
  test(`a ${situation} opens ${names.slice(0, -1).join(' > ')}`, async ({ page, shop }) => {
    // Comes before the page loads, so that the first requests already meet this situation.
    shop.situation(situation);
    await page.goto('/');
    for (const [index, step] of names.entries()) {
      // `Brand=Northway` gives the name `Brand` and the text `Northway`. A step without `=` leaves
      // `text` undefined.
      const [name = '', text] = step.split('=');
      // An expectation on several matches would throw, so this takes the first visible one.
      await expect(find(page, name).filter({ visible: true }).first()).toBeVisible({ timeout: 15_000 });
      // Looks at the focus that the previous step left behind, before `tabTo` moves it. The first
      // step has no previous one. The second argument puts the name into the error message.
      if (index > 0) expect((await getName(page)).length, await getName(page)).toBeLessThan(MAX_NAME_LENGTH);
      // `index + 1` counts the situation and the controls used so far, but not the current one.
      // Both paths to the reviews share seven entries, so the second path searches for problems
      // only after `Write A Review` is pressed. Polling gives a screen that is still loading time
      // to settle.
      if (!isCheckedBefore(path, index + 1))
        await expect.poll(() => findProblems(page), { timeout: 15_000 }).toEqual([]);
      await tabTo(page, name);
      // The last control only gets the focus, because it merely proves that the screen is open. If
      // it has a text, that is still typed.
      if (text) await page.keyboard.type(text);
      else if (index < names.length - 1) await page.keyboard.press('Enter');
    }
  });
}
