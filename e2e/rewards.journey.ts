import type { Page } from '@playwright/test';
import { addActivity } from '../backend/world/rewards';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { setVisibility } from './visibility';
import { alert, button, field, heading, visibleByRole, openTab, signIn } from './find';
import { enter, press } from './press';
import type { Shop } from './shop';

test('a customer joins the rewards programme with a prefilled form', async ({ page, shop }) => {
  shop.situation('member');
  await page.goto('/rewards');
  await press(button(page, 'No, Sign me up'));
  await expect(field(page, 'Phone Number')).toHaveValue('(402) 555-0163');
  await expect(button(page, 'JOIN NOW')).toBeDisabled();

  // These are the details of a rewards account from a store.
  await field(page, 'Last Name').fill('Kowalski');
  await field(page, 'Phone Number').fill('4025550199');
  await field(page, 'ZIP Code').fill('68132');
  await press(button(page, 'JOIN NOW'));
  await expect(page.getByText('You already have a Rewards account.').first()).toBeVisible();

  // A customer who leaves before the answer still sees the error.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/createRewardAccount', delayMs: 3000, times: 1 });
  await press(button(page, 'JOIN NOW'));
  await press(button(page, 'Cancel'));
  await expect(alert(page)).toContainText('You already have a Rewards account.');
  await press(button(page, 'OK'));
  await press(button(page, 'No, Sign me up'));

  await field(page, 'ZIP Code').fill('68132');
  await press(button(page, 'JOIN NOW'));
  await expect(heading(page, 'Congrats!')).toBeVisible();
  // Going back doesn't open the form again.
  await page.goBack();
  await expect(heading(page, 'Congrats!')).toBeHidden();
  await expect(heading(page, 'Sign Me Up for Rewards')).toBeHidden();

  await page.goto('/rewards');
  await expect(page.getByText('$0.00')).toBeVisible();
  await expect(page.getByText('5 credits')).toBeVisible();
});

test('a customer finds a rewards account from a store, answers a security question and links it', async ({
  page,
  shop,
}) => {
  shop.situation('member with rewards to link');
  await openTab(page, 'Account');
  await press(button(page, 'Kestrova Rewards'));
  await press(button(page, 'Yes, I have rewards'));
  await press(button(page, 'Look up my Id'));

  await field(page, 'Last Name').fill('Kowalski');
  await field(page, 'Phone Number').fill('4025550199');
  await field(page, 'ZIP Code or Email Address').fill('68100');
  shop.reply({ path: '/ecomm/b2c/customer/v1/search', status: 500, times: 1 });
  await press(button(page, 'Search'));
  // The search itself failed.
  await expect(page.getByText('There was a problem with your request.')).toBeVisible();
  await press(button(page, 'Search'));
  await expect(page.getByText('Rewards ID Not Found')).toBeVisible();
  await field(page, 'ZIP Code or Email Address').fill('Dana.Kowalski@example.com');
  await press(button(page, 'Search'));
  await expect(page.getByText('dana kowalski')).toBeVisible();
  await press(button(page, 'Confirm'));

  await press(page.getByLabel('Choose a security question'));
  await press(page.getByText('What is your zip code on file?'));
  await field(page, 'Answer').fill('68100');
  await press(button(page, 'Confirm'));
  await expect(page.getByText('tied to this zip code.')).toBeVisible();
  await field(page, 'Answer').fill('68132');
  // The account is linked, but the answer is lost, and the next two requests fail.
  shop.reply({ path: '*/validateSecurityQuestion', loseAnswer: true, times: 1 });
  shop.reply({ path: '*/page/header', status: 500, times: 2 });
  await press(button(page, 'Confirm'));
  await expect(heading(page, 'Congrats!')).toBeVisible();
  await press(button(page, 'Keep Shopping'));
  await expect(heading(page, 'Shop by Category')).toBeVisible();

  await page.goto('/rewards');
  await expect(page.getByText('7104550012873316')).toBeVisible();
});

test('a customer whose rewards are being linked sees a note', async ({ page, shop }) => {
  shop.situation('member whose rewards are being linked');
  await page.goto('/rewards');
  await expect(page.getByText(/^Your Rewards account is being linked/)).toBeVisible();
});

test('a member filters the rewards activity and opens the details of an entry', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  await page.goto('/rewards');
  await expect(page.getByText('$11.50', { exact: true })).toBeVisible();
  await press(button(page, 'VIEW PREVIOUS ACTIVITY'));
  await expect(page.getByText('- $8.50')).toBeVisible();

  await press(page.getByLabel('Purchase Type'));
  await press(page.getByText('Returns', { exact: true }));
  await expect(page.getByText('- $8.50')).toBeHidden();
  await press(page.getByRole('button', { name: 'In-Store Return' }));
  await expect(page.getByText('$31.02')).toBeVisible();
});

test('news of the rewards programme is shown until the member confirms it', async ({ page, shop }) => {
  shop.situation('member with news of the rewards programme');
  // The configuration names the alert. It may load after the customer.
  shop.reply({ path: '/ecomm/b2c/v1/globalConfigs', delayMs: 2000, times: 1 });
  await page.goto('/');
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'Okay' }));
  await expect(page.getByText('Kestrova Rewards Program Update')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(heading(page, 'More value, more Rewards')).toBeVisible();
  await press(button(page, 'Okay'));
  await expect(heading(page, 'More value, more Rewards')).toBeHidden();
  await expect.poll(() => shop.requests('rewards/acknowledge').length).toBe(2);

  await page.reload();
  await expect(button(page, 'Account')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(heading(page, 'More value, more Rewards')).toBeHidden();
});

test('on a phone in landscape, a sheet scrolls to its end', async ({ page }) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await page.goto('/home/SignInSignUpRewards');
  const later = page.getByText('Maybe Later');
  await expect(heading(page, 'Join Kestrova Rewards')).toBeVisible();
  await expect(later).not.toBeInViewport();
  await page.mouse.move(370, 250);
  // The sheet may still be opening.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(later).toBeInViewport({ timeout: 500 });
  }).toPass();
  await press(later);
  await expect(heading(page, 'Join Kestrova Rewards')).toBeHidden();
});

test('a guest reads about the rewards in the cart, signs in and is asked to link an account', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await page.goto('/cart');
  await press(visibleByRole(page, 'link', 'sign in or create account'));
  await press(page.getByRole('link', { name: 'Learn More' }));
  await expect(page.getByText('Find Repair Guides')).toBeVisible();
  await press(button(page, 'SIGN IN OR CREATE ACCOUNT'));
  await signIn(page, 'dana.whitfield@example.com');

  await expect(heading(page, 'More Benefits In One Place')).toBeVisible();
  await press(page.getByRole('link', { name: 'Skip for now' }));
  await expect(heading(page, 'Kestrova Rewards are waiting!')).toBeHidden();
  await expect(page.getByTestId('cart-line')).toBeVisible();
});

async function payByCard(page: Page) {
  await enter(page.getByLabel('Card Number'), '4111111111111111999123');
  await press(page.getByTestId('payment-complete-purchase-button'));
  await expect(page.getByText('Thank you for your order!')).toBeVisible();
}

const lastActivity = ({ backEnd }: Shop, rewardsId: string) =>
  backEnd.state.world.memberships.find((one) => one.rewardsId === rewardsId)!.activity.at(-1);

test('a guest finds their rewards account at checkout, and the other results are not stored', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Batteries' }]);
  await page.goto('/cart');
  await press(button(page, 'Checkout'));
  const person = {
    'First Name': 'Carla',
    'Last Name': 'Novak',
    'Phone Number': '4025550177',
    Email: 'carla@example.com',
    'Address 1': '7 Elsewhere Ln',
    City: 'Omaha',
    'Zip Code': '68104',
  };
  for (const [name, text] of Object.entries(person)) await field(page, name).fill(text);
  await press(page.getByRole('combobox', { name: 'State Picker' }));
  await press(page.getByRole('menuitem', { name: 'NE', exact: true }));
  await press(button(page, 'CONTINUE'));

  await press(button(page, 'Open Add Kestrova Rewards'));
  // A last name may have two words. The space that a phone's keyboard adds at the end is ignored.
  await enter(field(page, 'Last Name').last(), 'de Novak');
  await expect(field(page, 'Last Name').last()).toHaveValue('de Novak');
  await field(page, 'Last Name').last().fill('Novak ');
  await field(page, 'Phone Number').last().fill('4025550177');
  await field(page, 'ZIP Code').last().fill('68104');
  shop.reply({ path: '/ecomm/b2c/customer/v1/search', status: 500, times: 1 });
  await press(button(page, 'search-button'));
  await expect(page.getByText(/lookup is not available at this time/)).toBeVisible();

  // A slow search doesn't switch the tab back.
  shop.reply({ path: '/ecomm/b2c/customer/v1/search', delayMs: 2500, times: 1 });
  const answer = page.waitForResponse(/customer\/v1\/search/);
  await press(button(page, 'search-button'));
  await press(page.getByRole('menuitem', { name: 'Enter My ID' }));
  await answer;
  await press(page.getByRole('menuitem', { name: 'Lookup My ID' }));
  await press(button(page, 'search-button'));

  // The account is on the last of three pages.
  const last = page.getByRole('radio', { name: /7104\d+$/ }).last();
  await expect(async () => {
    await page.getByRole('radio').last().scrollIntoViewIfNeeded();
    await expect(page.getByText('.25@novak-garage.example')).toBeVisible({ timeout: 300 });
  }).toPass();
  const id = /\d+$/.exec((await last.getAttribute('aria-label'))!)![0];
  await press(last);
  await press(button(page, 'use-this-account-button'));
  await expect(page.getByTestId('rewards-applied-rewardID')).toHaveText(id);

  const storedData = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));
  expect(storedData + page.url() + JSON.stringify(shop.backEnd.events())).not.toMatch(
    /novak-garage|7104\d{12}/i,
  );
  await payByCard(page);
  expect(lastActivity(shop, id)).toMatchObject({ kind: 'pickup', credits: 1 });
});

test('a member pays with rewards, and sees that in the activity', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/rewards', status: 500 });
  await page.goto('/cart');
  await press(button(page, 'Checkout'));
  await expect(page.getByText("We couldn't load your rewards.")).toBeVisible();
  shop.backEnd.clearReplies();
  await press(page.getByRole('link', { name: 'Try again' }));
  await press(page.getByTestId('rewards-action-button'));
  await expect(page.getByTestId('rewards-action-button')).toHaveText('Remove');
  await payByCard(page);
  await press(button(page, 'CONTINUE SHOPPING'));
  await press(button(page, 'Home'));
  const balance = (amount: string) =>
    button(page, `Welcome Marcus. Current Kestrova Rewards Balance is ${amount}`);
  await expect(balance('$0.00')).toBeVisible();

  // The customer makes two purchases in a store and returns to the app.
  await setVisibility(page, 'hidden');
  const { memberships } = shop.backEnd.state.world;
  const account = memberships.find(({ rewardsId }) => rewardsId === '7104820036114528')!;
  for (const transactionNumber of ['1', '2'])
    addActivity(account, { transactionNumber, date: new Date(), kind: 'inStore', qualifyingAmount: 25 });
  await setVisibility(page, 'visible');
  await expect(balance('$20.00')).toBeVisible();

  await press(balance('$20.00'));
  await expect(page.getByText('$20.00', { exact: true }).last()).toBeVisible();
  await press(button(page, 'VIEW PREVIOUS ACTIVITY'));
  await expect(page.getByText('- $11.50')).toBeVisible();
});
