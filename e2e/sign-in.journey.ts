import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, field, openTab, visibleText } from './find';
import { press, pressTwice } from './press';
import type { Shop } from './shop';

const marcus = 'marcus.bell@example.com';
const password = 'Torque-2026';

/** The last match, because Home also shows the vehicle. */
const garageCar = (page: Page) =>
  page.getByText('2019 Honda', { exact: true }).filter({ visible: true }).last();
const lastCode = (shop: Shop) => /\d{6}/.exec(shop.backEnd.messages().at(-1)!.text)![0];

async function signInFromGarage(page: Page, login: string) {
  await openTab(page, 'Vehicle');
  await press(page.getByRole('button', { name: /^Sign in or Create Account/ }));
  await field(page, 'Email Address or Username').fill(login);
  await press(button(page, 'Continue'));
}

const noel = {
  'First Name': 'Noel',
  'Last Name': 'Park',
  'ZIP Code': '68104',
  'Phone Number': '+1 402 555 0111',
  Password: 'Wrench-99',
};
async function fillForm(page: Page, form: Record<string, string>) {
  for (const [name, text] of Object.entries(form)) await field(page, name).fill(text);
}

test('a customer signs in with a password from the garage, and sees their vehicle', async ({
  page,
  shop,
}) => {
  await signInFromGarage(page, marcus);
  await press(button(page, 'Sign in'));
  await expect(page.getByText('Password is required.')).toBeVisible();
  await field(page, 'Password').fill('guess');
  await press(button(page, 'Sign in'));
  await expect(page.getByText('Incorrect password.')).toBeVisible();
  await field(page, 'Password').fill(password);
  await press(button(page, 'Sign in'));
  await expect(garageCar(page).filter({ visible: true })).toBeVisible();

  const names = () => shop.events('Tealium.trackEvent').map(([name]) => name);
  await expect.poll(names).toContain('successfulLogin');
  const reports = JSON.stringify(shop.backEnd.events());
  for (const secret of [marcus, password, 'guess']) expect(reports).not.toContain(secret);
});

test('the newest one-time code signs in, even if the password is locked', async ({ page, shop }) => {
  shop.backEnd.state.world.customers.find(({ email }) => email === marcus)!.wrongPasswords = 5;
  await signInFromGarage(page, marcus);
  await field(page, 'Password').fill(password);
  await press(button(page, 'Sign in'));
  await expect(page.getByText(/too many wrong passwords/)).toBeVisible();

  await press(page.getByRole('radio', { name: 'Text code to (***) ***-0128' }));
  await press(button(page, 'Send Code'));
  await expect(page.getByText('A sign-in code has been sent to (***) ***-0128')).toBeVisible();
  const old = lastCode(shop);
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/dynamic-credential', status: 500, times: 1 });
  await press(page.getByRole('link', { name: 'Resend Code' }));
  await expect(page.getByText(/There was a problem with your request/)).toBeVisible();
  await press(page.getByRole('link', { name: 'Resend Code' }));
  await expect(page.getByText(/A new code has been sent again/)).toBeVisible();

  await field(page, 'Verification Code').fill(old);
  await press(button(page, 'Sign in'));
  await expect(page.getByText(/We don’t recognize this verification code/)).toBeVisible();
  await field(page, 'Verification Code').fill(lastCode(shop));
  // The code works only once, but the browser sends it twice.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/v2/loginUser', loseAnswer: true, times: 1 });
  await press(button(page, 'Sign in'));
  await expect(garageCar(page).filter({ visible: true })).toBeVisible();
});

test('no login is sent before the captcha is solved, and a failed captcha shows an error', async ({
  page,
  shop,
}) => {
  shop.backEnd.set({ config: { RECAPTCHA_ENFORCED_FOR_LOGIN: 'true' } });
  const check = '/recaptcha/api2/check';
  shop.reply({ path: check, status: 500, times: 1 });
  await signInFromGarage(page, marcus);
  await expect(page.getByText(/There was a problem with your request/)).toBeVisible();

  shop.reply({ path: check, body: { challenge: true }, times: 1 });
  await press(button(page, 'Continue'));
  const challenge = page.frameLocator('iframe').frameLocator('iframe');
  await expect(challenge.getByRole('button', { name: 'Wrench' })).toBeVisible();
  expect(shop.requests('accountExistenceInformation')).toEqual([]);
  await press(challenge.getByRole('button', { name: 'Wrench' }));
  await field(page, 'Password').fill(password);
  await press(button(page, 'Sign in'));
  await expect(garageCar(page)).toBeVisible();
});

test('a customer resets a forgotten password', async ({ page, shop }) => {
  await signInFromGarage(page, marcus);
  await press(page.getByRole('radio', { name: 'Text code to (***) ***-0128' }));
  await press(button(page, 'Send Code'));
  await press(page.getByRole('link', { name: 'Enter Password Instead' }));
  await press(page.getByRole('link', { name: 'Forgot password' }));
  await press(button(page, 'Send Code'));
  // This code is sent by e-mail, although the last one was a text message.
  await expect(page.getByText('Enter your verification code to sign in.')).toBeVisible();
  await field(page, 'Verification Code').fill(lastCode(shop));
  await press(button(page, 'Continue'));
  await press(page.getByRole('radio', { name: 'Create a new password' }));
  await field(page, 'Password').fill('simple');
  await expect(button(page, 'Reset Password')).toBeDisabled();
  await field(page, 'Password').fill('Wrench-99');
  // The password is set, although the answer is lost. The code can't set another one.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/resetPassword', loseAnswer: true });
  await press(button(page, 'Reset Password'));
  await expect(page.getByText(/Your password has successfully been reset/)).toBeVisible();
  await expect(garageCar(page).filter({ visible: true })).toBeVisible();
  expect(shop.backEnd.state.world.customers.find(({ email }) => email === marcus)!.password).toBe(
    'Wrench-99',
  );
});

test('a new customer creates an account, and a second press does not create another one', async ({
  page,
  shop,
}) => {
  await signInFromGarage(page, 'noel.bark@example.com');
  await fillForm(page, noel);
  await press(page.getByRole('link', { name: 'noel.bark@example.com' }));
  await field(page, 'Email Address or Username').fill('noel.park@example.com');
  await press(button(page, 'Continue'));
  await expect(field(page, 'Phone Number')).toHaveValue('(402) 555-0111');
  await field(page, 'Password').fill(noel.Password);

  const login = '/ecomm/b2c/v1/currentUser/v2/loginUser';
  shop.reply({ path: login, status: 500, times: 1 });
  await press(button(page, 'Join Now'));
  await expect(page.getByText(/There was a problem with your request/)).toBeVisible();
  await press(button(page, 'Join Now'));
  await expect(page.getByRole('heading', { name: 'Welcome Noel!' })).toBeVisible();
  await expect(page.getByText(/^71048\d{11}$/)).toBeVisible();
  await press(button(page, 'KEEP SHOPPING'));
  await expect(page.getByRole('heading', { name: 'Welcome Noel!' })).toBeHidden();
});

test('a new customer is signed in, even if the answer about the new account is lost', async ({
  page,
  shop,
}) => {
  // On a small screen, the error is far above the button.
  await page.setViewportSize({ width: 360, height: 640 });
  await signInFromGarage(page, 'noel.park@example.com');
  await fillForm(page, noel);
  shop.reply({ path: '/ecomm/b2c/v1/currentUser$', method: 'POST', status: 500, times: 1 });
  await press(button(page, 'Join Now'));
  await expect(page.getByRole('group', { name: /^error notification/ })).toBeInViewport();
  // The browser then repeats the request, with a captcha that worked only once.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser$', method: 'POST', loseAnswer: true, times: 1 });
  await press(button(page, 'Join Now'));
  await expect(page.getByRole('heading', { name: 'Welcome Noel!' })).toBeVisible();
});

test('a new account is linked to a rewards account from a store after a security question', async ({
  page,
  shop,
}) => {
  await signInFromGarage(page, 'dana.new@example.com');
  await pressTwice(button(page, 'Did you sign up in-store?'), 200);
  await press(button(page, 'Look Up My ID'));
  await field(page, 'Last Name').fill('Kowalski');
  await field(page, 'Phone Number').fill('4025550199');
  await field(page, 'ZIP Code or Email Address').fill('68133');
  await press(button(page, 'Search'));
  await expect(page.getByText(/We did not find your Rewards account/)).toBeVisible();
  await field(page, 'ZIP Code or Email Address').fill('68132');
  await press(button(page, 'Search'));
  await press(button(page, 'Continue'));
  const chosen = page.getByText('Rewards ID: ************3316').filter({ visible: true });
  await expect(chosen).toBeVisible();
  await press(page.getByRole('link', { name: 'dana.new@example.com' }));
  await press(button(page, 'Continue'));
  await expect(chosen).toBeVisible();

  await fillForm(page, { ...noel, 'First Name': 'Dana', 'Last Name': 'Kowalski' });
  await press(button(page, 'Join Now'));
  await press(page.getByRole('combobox', { name: 'Choose a security question' }));
  await press(page.getByRole('menuitem', { name: 'What is your zip code on file?' }));
  await field(page, 'Answer').fill('68104');
  await press(button(page, 'Link Accounts'));
  await expect(page.getByText(/unable to find a Rewards ID tied to this zip code/)).toBeVisible();
  await field(page, 'Answer').fill('68132');
  // The account exists now and is linked, so the rewards account can't be verified a second time.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser$', method: 'POST', loseAnswer: true });
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/v2/loginUser', status: 500 });
  await press(button(page, 'Link Accounts'));
  await expect(page.getByText(/^There was a problem with your request/)).toBeVisible();
  shop.backEnd.clearReplies();
  await press(button(page, 'Link Accounts'));
  await expect(page.getByRole('heading', { name: 'Welcome Dana!' })).toBeVisible();
  await expect(page.getByText('7104550012873316')).toBeVisible();
  expect(JSON.stringify(shop.backEnd.events())).not.toMatch(/Kowalski|68132|4025550199|Wrench-99/);
});

test('a new account is linked to a rewards account, even if the first request fails', async ({
  page,
  shop,
}) => {
  await signInFromGarage(page, 'dana.kowalski@example.com');
  await press(button(page, 'Did you sign up in-store?'));
  await press(button(page, 'Look Up My ID'));
  const dana = { 'Last Name': 'Kowalski', 'Phone Number': '4025550199' };
  await fillForm(page, { ...dana, 'ZIP Code or Email Address': '68132' });
  await press(button(page, 'Search'));
  await press(button(page, 'Continue'));
  await fillForm(page, { ...noel, ...dana, 'First Name': 'Dana' });
  shop.reply({ path: '/ecomm/b2c/v1/currentUser$', method: 'POST', status: 500, times: 1 });
  await press(button(page, 'Join Now'));
  await expect(page.getByRole('group', { name: /^error notification/ })).toBeVisible();
  await press(button(page, 'Join Now'));
  await expect(page.getByText('7104550012873316')).toBeVisible();
});

test.describe('at the first launch', () => {
  test.use({ isFirstLaunch: true });

  test('the app shows the benefits of an account only once, and opens the sign-in', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('Earn a $20 Reward after every 5 purchases')).toBeInViewport();
    await press(button(page, 'SIGN IN OR CREATE ACCOUNT'));
    await field(page, 'Email Address or Username').fill(marcus);
    await press(button(page, 'Continue'));
    await field(page, 'Password').fill(password);
    await press(button(page, 'Sign in'));
    await expect(button(page, 'Vehicle')).toBeInViewport();
    await expect(page.getByText('Earn a $20 Reward after every 5 purchases')).toBeHidden();

    await page.reload();
    await expect(button(page, 'Vehicle')).toBeInViewport();
    await page.waitForTimeout(2000);
    await expect(page.getByText('Skip', { exact: true })).toBeHidden();
  });
});

const inApp = 'IN_APP_STREAMLINED_FLOW_VERSION';
const onWebPage = 'MOBILE_APP_STREAMLINED_FLOW_VERSION';

async function signInOnWebPage(page: Page, secret: string) {
  const webPage = page.frameLocator('iframe');
  await webPage.getByLabel('Email').fill(marcus);
  await webPage.getByLabel('Password').fill(secret);
  await press(webPage.getByRole('button', { name: 'Sign in' }));
  return webPage;
}

for (const [name, ...switchedOff] of [
  ['page', inApp],
  ['older page', inApp, onWebPage],
] as const)
  test(`a customer signs in on the ${name} of the web site`, async ({ page, shop }) => {
    shop.backEnd.set({ config: Object.fromEntries(switchedOff.map((key) => [key, null])) });
    await openTab(page, 'Vehicle');
    await press(button(page, /^Sign in/i));
    const webPage = await signInOnWebPage(page, 'guess');
    await expect(webPage.getByRole('alert')).toBeVisible();
    await signInOnWebPage(page, password);
    await expect(garageCar(page)).toBeVisible();
  });

test('an account that was created on the older page of the web site is reported only once', async ({
  page,
  shop,
}) => {
  shop.backEnd.set({ config: { [inApp]: null, [onWebPage]: null } });
  await openTab(page, 'Vehicle');
  await press(button(page, /Create One$/));
  const webPage = page.frameLocator('iframe');
  const form = { ...noel, 'Phone Number': '4025550111', Email: 'noel.park@example.com' };
  for (const [name, text] of Object.entries(form)) await webPage.getByLabel(name).fill(text);
  await press(webPage.getByRole('button', { name: 'Create account' }));
  await expect(page.getByRole('heading', { name: 'Welcome Noel!' })).toBeVisible();
  await page.waitForTimeout(2000);
  expect(shop.events('AppsFlyer.logEvent')).toHaveLength(1);
});

test('a part is saved for later after the guest has signed in for that', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  await press(visibleText(page, 'Wiper Blades'));
  await press(page.getByRole('button', { name: /^Add to cart / }).first());
  await press(button(page, /^View cart/i));
  await press(page.getByRole('button', { name: /to Save for Later$/ }));
  await press(button(page, 'SIGN IN OR CREATE ACCOUNT'));
  await field(page, 'Email Address or Username').fill(marcus);
  await press(button(page, 'Continue'));
  await press(page.getByRole('radio', { name: 'Email me a sign-in code' }));
  await press(button(page, 'Send Code'));
  await expect(field(page, 'Verification Code')).toBeVisible();
  await field(page, 'Verification Code').fill(lastCode(shop));
  await press(button(page, 'Sign in'));
  await expect(page.getByText('1 saved item')).toBeVisible();
});
