import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, field, openTab } from './find';
import { press } from './press';
import type { Shop } from './shop';

test('who signs out leaves nothing behind, even when no answer comes', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/logout', loseAnswer: true });
  await openTab(page, 'Account');
  await expect(page.getByRole('heading', { name: /^Good .*, Marcus$/ })).toBeVisible();
  await press(button(page, 'Account options'));
  // Whoever holds the phone next goes on while the shop still asks who they are.
  shop.reply({ path: '/ecomm/b2c/v2/page/header', delayMs: 5000, times: 1 });
  await press(page.getByRole('menuitem', { name: 'Sign Out' }));

  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Vehicle'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  await page.reload();
  await press(button(page, 'Account'));
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(kept).not.toMatch(/Marcus|700118930/);
});

const currentUser = '/ecomm/b2c/v1/currentUser$';
/** Of the open sheet. The others wait below the screen. */
const update = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'UPDATE' });
const getMarcus = (shop: Shop) =>
  shop.backEnd.state.world.customers.find(({ profileId }) => profileId === '700118930')!;

async function openProfile(page: Page, shop: Shop) {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Account');
  await press(button(page, 'View Profile'));
}

const edits: {
  detail: string;
  /** As the fields are called, and what is typed there. */
  entries: Record<string, string>;
  shown: string;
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
  test(`a customer changes the ${detail}, and nothing else, after a refusal`, async ({ page, shop }) => {
    await openProfile(page, shop);
    const before = structuredClone(getMarcus(shop));
    await press(button(page, `Edit ${detail}`));
    for (const [name, text] of Object.entries(entries)) await field(page, name).fill(text);

    const body = { errorDetails: [{ errorMessageDefault: 'Please choose another one.' }] };
    shop.reply({ method: 'PATCH', path: currentUser, status: 400, body, times: 1 });
    await press(update(page));
    await expect(page.getByText('Please choose another one.')).toBeVisible();
    await press(button(page, 'OK'));
    expect(getMarcus(shop)).toEqual(before);

    await press(update(page));
    await expect(page.getByText(/^Your .* has been updated$/)).toBeVisible();
    await expect(page.getByText(shown, { exact: true })).toBeVisible();
    await expect(update(page)).toBeHidden();
    expect(getMarcus(shop)).toEqual({ ...before, ...changed });
  });

test('an address that is chosen and saved at once is saved whole', async ({ page, shop }) => {
  await openProfile(page, shop);
  await press(button(page, 'Edit Address'));
  await field(page, 'Address 1').fill('102 Main');
  shop.reply({ path: '/Capture/Interactive/Retrieve', delayMs: 1500 });
  await press(button(page, '102 Main St San Diego'));
  await press(update(page));
  await expect(page.getByText(/^Your .* has been updated$/)).toBeVisible();
  expect(getMarcus(shop).address).toMatchObject({ address1: '102 Main St', city: 'San Diego', state: 'CA' });
});

test('the profile shows what another phone has changed', async ({ page, shop }) => {
  await openProfile(page, shop);
  await press(button(page, 'back-button'));
  getMarcus(shop).address!.address1 = '24 Oakland Ave';
  await press(button(page, 'View Profile'));
  await expect(page.getByText('24 Oakland Ave')).toBeVisible();
});

test('a customer moves, and finds the new address while typing it', async ({ page, shop }) => {
  await openProfile(page, shop);
  const before = structuredClone(getMarcus(shop));
  await press(button(page, 'Edit Address'));
  await press(field(page, 'Address 1 required'));
  await field(page, 'Address 1 required').fill('2844 Iris');
  await press(button(page, '2844 Iris Ave Boulder'));
  await expect(field(page, 'Zip Code required')).toHaveValue('80301');
  await field(page, 'Zip Code required').fill('8030');
  await expect(update(page)).toBeDisabled();
  await field(page, 'Zip Code required').fill('80301');

  shop.reply({ method: 'PATCH', path: currentUser, status: 500, times: 1 });
  await press(update(page));
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  await press(button(page, 'OK'));
  await press(update(page));
  await expect(page.getByText('Your address has been updated')).toBeVisible();
  await expect(page.getByText('Boulder, CO 80301')).toBeVisible();
  const address = {
    address1: '2844 Iris Ave',
    address2: '',
    city: 'Boulder',
    state: 'CO',
    postalCode: '80301',
  };
  expect(getMarcus(shop)).toEqual({ ...before, address });
});

test('who wants no promotions gets none, and a refusal puts the switch back', async ({ page, shop }) => {
  await openProfile(page, shop);
  const promotions = page.getByRole('switch', { name: 'Kestrova Promotion & Events' });
  await expect(promotions).toBeChecked();
  shop.reply({ method: 'PATCH', path: currentUser, status: 500, times: 1 });
  await press(promotions);
  await press(button(page, 'OK'));
  await expect(promotions).toBeChecked();
  expect(getMarcus(shop).receivePromoAndSpecialEvents).toBe(true);

  await press(promotions);
  await expect.poll(() => getMarcus(shop).receivePromoAndSpecialEvents).toBe(false);
  await expect(promotions).not.toBeChecked();
});

for (const [ending, loss] of [
  ['', {}],
  [', though no answer comes', { loseAnswer: true }],
  // A browser, or a phone, then sends it once more by itself.
  [', though the connection breaks off', { loseAnswer: true, times: 1 }],
] as const)
  test(`a customer deletes the account, and nothing of it is left${ending}`, async ({ page, shop }) => {
    await openProfile(page, shop);
    await press(button(page, 'Delete Account'));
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
    expect(getMarcus(shop)).toBeUndefined();
    await page.goBack();
    await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
    await expect(page.getByText('Marcus')).toBeHidden();
    await press(button(page, 'Vehicle'));
    await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  });
