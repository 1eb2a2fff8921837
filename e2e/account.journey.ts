/*
 * Plays a customer who signs out, edits the profile or deletes the account, and checks both what
 * the app shows and what the back end has stored. `shop.situation` picks the starting data,
 * `shop.reply` makes chosen requests slow or unsuccessful, and `getMarcus` reads the customer's
 * record. Apart from the one for signing out, the tests start with `openProfile`. Faults are set
 * up right before the press that triggers the request, so that earlier requests don't use them up.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, field, openTab } from './find';
import { press } from './press';
import type { Shop } from './shop';

test('signing out removes all data of the customer, even without an answer', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/logout', loseAnswer: true });
  await openTab(page, 'Account');
  await expect(page.getByRole('heading', { name: /^Good .*, Marcus$/ })).toBeVisible();
  await press(button(page, 'Account options'));
  // The next customer uses the app while the session request is still in flight.
  shop.reply({ path: '/ecomm/b2c/v2/page/header', delayMs: 5000, times: 1 });
  await press(page.getByRole('menuitem', { name: 'Sign Out' }));

  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Vehicle'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  // Reloading drops everything in memory, so the app must now find no session in what it stored.
  await page.reload();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  const storedData = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  // The number is the profile ID by which `getMarcus` finds the customer.
  expect(storedData).not.toMatch(/Marcus|700118930/);
});

const currentUser = '/ecomm/b2c/v1/currentUser$';
/** The button of the open sheet. The closed sheets also have one, below the screen. */
const update = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'UPDATE' });
/**
 * Returns the back end's own object, not a copy, so a test can also change the record through it.
 * Once the account is deleted, the result is undefined despite the `!`.
 */
const getMarcus = (shop: Shop) =>
  shop.backEnd.state.world.customers.find(({ profileId }) => profileId === '700118930')!;

async function openProfile(page: Page, shop: Shop) {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Account');
  await press(button(page, 'View Profile'));
}

/**
 * Each edit runs through the same test. What a customer types, what the profile shows and what the
 * back end stores can differ: `+1 402 555 0177` appears as `(402) 555-0177` and is stored as
 * `4025550177`.
 */
const edits: {
  detail: string;
  /** The names of the fields, with the text to type. */
  entries: Record<string, string>;
  shown: string;
  /**
   * Only the properties that may differ from the record before the edit.
   */
  changed: object;
}[] = [
  {
    detail: 'Name',
    entries: { 'First Name required': 'Marc', 'Last Name required': "O'Bell" },
    shown: "Marc O'Bell",
    changed: { firstName: 'Marc', lastName: "O'Bell" },
  },
  {
    detail: 'Phone Number',
    entries: { 'Phone Number required': '+1 402 555 0177' },
    shown: '(402) 555-0177',
    changed: { phone: '4025550177' },
  },
  {
    detail: 'Email',
    entries: { 'Email required': 'marc@example.com' },
    shown: 'marc@example.com',
    changed: { email: 'marc@example.com' },
  },
  {
    detail: 'Password',
    entries: { 'New Password': 'Wrench-99', 'Confirm New Password': 'Wrench-99' },
    shown: '*************',
    changed: { password: 'Wrench-99' },
  },
];

for (const { detail, entries, shown, changed } of edits)
  test(`a customer changes only the ${detail}, after a rejected attempt`, async ({ page, shop }) => {
    await openProfile(page, shop);
    // Without the copy, a change to the record in place would change `before` too, and the
    // comparison would prove nothing.
    const before = structuredClone(getMarcus(shop));
    await press(button(page, `Edit ${detail}`));
    for (const [name, text] of Object.entries(entries)) await field(page, name).fill(text);

    const body = { errorDetails: [{ errorMessageDefault: 'Please choose another one.' }] };
    // Rejects a single request, so the second press of the same button gets through.
    shop.reply({ method: 'PATCH', path: currentUser, status: 400, body, times: 1 });
    await press(update(page));
    await expect(page.getByText('Please choose another one.')).toBeVisible();
    await press(button(page, 'OK'));
    // The rejected attempt must leave the record as it was.
    expect(getMarcus(shop)).toEqual(before);

    // Nothing is typed again, so the sheet must have kept the entries after the error.
    await press(update(page));
    await expect(page.getByText(/^Your .* has been updated$/)).toBeVisible();
    await expect(page.getByText(shown, { exact: true })).toBeVisible();
    await expect(update(page)).toBeHidden();
    // Compares the whole record, so a request that also overwrites another property fails.
    expect(getMarcus(shop)).toEqual({ ...before, ...changed });
  });

test('the phone’s keyboard covers no field of the profile, and the page responds after a sheet has closed', async ({
  page,
  shop,
}) => {
  await openProfile(page, shop);
  for (const [detail, name] of [
    ['Name', 'First Name'],
    ['Address', 'City'],
  ] as const) {
    await press(button(page, `Edit ${detail}`));
    await press(field(page, name));
    // The lower window stands for the space that an open keyboard leaves, 560 of 915 pixels. With
    // a ratio of 1, the whole field must be visible in it.
    await page.setViewportSize({ width: 412, height: 560 });
    await expect(field(page, name)).toBeInViewport({ ratio: 1 });
    await press(button(page, 'Close bottom sheet'));
    await page.setViewportSize({ width: 412, height: 915 });
  }
  // This press works only if the closed sheets no longer cover the page.
  await press(button(page, 'back-button'));
  await expect(button(page, 'View Profile')).toBeVisible();
});

test('a suggested address is saved completely, even before its details have loaded', async ({
  page,
  shop,
}) => {
  await openProfile(page, shop);
  await press(button(page, 'Edit Address'));
  await field(page, 'Address 1').fill('102 Main');
  // Delays the details of the address by 1.5 seconds, so the press on `UPDATE` comes before they
  // arrive.
  shop.reply({ path: '/Capture/Interactive/Retrieve', delayMs: 1500 });
  await press(button(page, '102 Main St San Diego'));
  await press(update(page));
  await expect(page.getByText(/^Your .* has been updated$/)).toBeVisible();
  // The test never types the city or the state, so they can come only from the delayed details.
  expect(getMarcus(shop).address).toMatchObject({ address1: '102 Main St', city: 'San Diego', state: 'CA' });
});

test('the profile shows changes from another phone', async ({ page, shop }) => {
  await openProfile(page, shop);
  await press(button(page, 'back-button'));
  // Changes the record behind the app's back, so the profile shows it only if it loads the data
  // again on opening.
  getMarcus(shop).address!.address1 = '24 Oakland Ave';
  await press(button(page, 'View Profile'));
  await expect(page.getByText('24 Oakland Ave')).toBeVisible();
});

test('a customer completes a new address from the suggestions', async ({ page, shop }) => {
  await openProfile(page, shop);
  const before = structuredClone(getMarcus(shop));
  await press(button(page, 'Edit Address'));
  await press(field(page, 'Address 1 required'));
  await field(page, 'Address 1 required').fill('2844 Iris');
  await press(button(page, '2844 Iris Ave Boulder'));
  await expect(field(page, 'Zip Code required')).toHaveValue('80301');
  // Four digits are no complete zip code, so the button must be disabled until the fifth is back.
  await field(page, 'Zip Code required').fill('8030');
  await expect(update(page)).toBeDisabled();
  await field(page, 'Zip Code required').fill('80301');

  // Only the first request fails; the second press sends the same address again.
  shop.reply({ method: 'PATCH', path: currentUser, status: 500, times: 1 });
  await press(update(page));
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  await press(button(page, 'OK'));
  await press(update(page));
  await expect(page.getByText('Your address has been updated')).toBeVisible();
  await expect(page.getByText('Boulder, CO 80301')).toBeVisible();
  // Replaces the old address as a whole, with an empty second line, while the rest of the record
  // stays equal.
  const address = {
    address1: '2844 Iris Ave',
    address2: '',
    city: 'Boulder',
    state: 'CO',
    postalCode: '80301',
  };
  expect(getMarcus(shop)).toEqual({ ...before, address });
});

test('the list of states opens at its field and shows the selected state', async ({ page, shop }) => {
  // A small window leaves little room for the list, yet the selected state must be completely
  // visible.
  await page.setViewportSize({ width: 360, height: 640 });
  await openProfile(page, shop);
  await press(button(page, 'Edit Address'));
  // An open menu can hide the rest of the page from roles, and the field is still measured then.
  const state = page.getByRole('combobox', { name: 'State Picker', includeHidden: true });
  await press(state);
  await expect(page.getByRole('menuitem', { name: 'NE' })).toBeInViewport({ ratio: 1 });
  const menu = (await page.getByRole('menu').boundingBox())!;
  // A precision of -1 allows a difference of less than 5 pixels between the bottom of the menu and
  // the top of the field.
  expect(menu.y + menu.height).toBeCloseTo((await state.boundingBox())!.y, -1);
});

test('a customer turns promotions off, and a failed request resets the switch', async ({ page, shop }) => {
  await openProfile(page, shop);
  const promotions = page.getByRole('switch', { name: 'Kestrova Promotion & Events' });
  await expect(promotions).toBeChecked();
  // Fails once, so the switch must return to on, while the next press succeeds.
  shop.reply({ method: 'PATCH', path: currentUser, status: 500, times: 1 });
  await press(promotions);
  await press(button(page, 'OK'));
  await expect(promotions).toBeChecked();
  expect(getMarcus(shop).receivePromoAndSpecialEvents).toBe(true);

  await press(promotions);
  // The switch may move before the back end has handled the request, so this polls the record.
  await expect.poll(() => getMarcus(shop).receivePromoAndSpecialEvents).toBe(false);
  await expect(promotions).not.toBeChecked();
});

// The cases differ only in how the successful deletion loses its answer: not at all, each time, or
// once.
for (const [ending, loss] of [
  ['', {}],
  [', even without an answer', { loseAnswer: true }],
  // A browser or a phone then repeats the request by itself.
  [', even if the connection breaks', { loseAnswer: true, times: 1 }],
] as const)
  test(`a customer deletes the account, and no data remains${ending}`, async ({ page, shop }) => {
    await openProfile(page, shop);
    await press(button(page, 'Delete Account'));
    // The first attempt fails after a delay, and the account must survive it.
    shop.reply({ method: 'DELETE', path: currentUser, status: 500, delayMs: 700, times: 1 });
    await press(button(page, 'YES, DELETE ACCOUNT'));
    await press(button(page, 'Delete'));
    await expect(page.getByText(/Something went wrong with account deletion/)).toBeVisible();
    await press(button(page, 'OK'));
    expect(getMarcus(shop)).toBeDefined();

    shop.reply({ method: 'DELETE', path: currentUser, ...loss });
    await press(button(page, 'YES, DELETE ACCOUNT'));
    await press(button(page, 'Delete'));
    await expect(page.getByRole('heading', { name: 'We’re sad to see you go' })).toBeVisible();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    // The back end has deleted the record even in the cases where the app got no answer.
    expect(getMarcus(shop)).toBeUndefined();
    // Going back from the farewell must not bring up the profile again.
    await page.goBack();
    await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
    await expect(page.getByText('Marcus')).toBeHidden();
    await press(button(page, 'Vehicle'));
    await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  });
