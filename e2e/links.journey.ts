import { alert, button, heading, openCart, openTab, seen } from './find';
import { expect, test } from './fixtures';
import { enter, press, pressWhile } from './press';
import { openPushed, pushWith } from './push';

const pads = 'Granite Stop Ceramic Brake Pads, Front';
const padsPage = '/auto-parts/brakes/brake-pads/p/granite-stop-ceramic-brake-pads-front/16617157_0_0';
const notSupported = 'This link is not supported within the app';

test('links that start the app open what they name, above where it belongs', async ({ page }) => {
  const goBack = page.getByRole('button', { name: 'Go back' });

  // A guest has no rewards, but can join.
  await page.goto('/rewards');
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  await expect(heading(page, 'About The Program')).toBeHidden();

  await page.goto('/cart');
  await expect(heading(page, 'Your cart is empty')).toBeVisible();
  await press(page.getByRole('button', { name: 'Close cart' }));
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();

  await page.goto(padsPage);
  await expect(heading(page, pads)).toBeVisible();
  await press(goBack);
  await expect(heading(page, 'Shop by Category')).toBeVisible();

  await page.goto('/home/OrderConfirmationModal');
  await expect(page.getByText(notSupported)).toBeVisible();
  await press(page.getByRole('link', { name: 'Cancel' }));
  await expect(page.getByText(notSupported)).toBeHidden();
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
});

test('so do push messages, at the start and in the running app', async ({ page, shop }) => {
  shop.reply({
    path: '/ask/Vibes/getInitialNotification',
    body: { answer: pushWith('https://www.kestrova.example/search-tips/circular') },
  });
  await page.goto('/');
  await expect(heading(page, 'Deals & Savings')).toBeVisible();

  await openPushed(page, 'https://www.kestrova.example/diy/change-your-oil?step=2&from=push');
  await expect(page.getByTitle('Web page')).toHaveAttribute(
    'src',
    'https://www.kestrova.example/diy/change-your-oil?step=2&from=push',
  );

  // Somebody else's page must not look like ours.
  await openPushed(page, 'https://evil.example/diy/change-your-password');
  await expect(page.getByText(notSupported)).toBeVisible();
  await press(page.getByRole('button', { name: 'Open in browser' }));
  await expect(page.getByTitle('Web page')).toHaveCount(1);
  await expect(page.getByTitle('Web page')).toHaveAttribute('src', 'https://www.kestrova.example/');
});

test('a link closes what would lie over its screen', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  await press(page.getByRole('link', { name: 'Change', exact: true }));
  await expect(heading(page, 'Change Vehicle')).toBeVisible();
  await openPushed(page, `https://www.kestrova.example${padsPage}`);
  await expect(heading(page, pads)).toBeVisible();
  await expect(heading(page, 'Change Vehicle')).toBeHidden();

  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await press(page.getByRole('button', { name: 'More actions for Honda Civic' }));
  await expect(page.getByRole('menuitem', { name: 'Delete Vehicle' })).toBeVisible();
  await openPushed(page, 'https://www.kestrova.example/cart');
  await press(page.getByRole('button', { name: 'Close cart' }));
  await expect(page.getByRole('menuitem', { name: 'Delete Vehicle' })).toBeHidden();
});

test('a finger that is down as a link opens presses nothing of it', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  await page.goto('/');
  // Where the tab bar was, the cart has its buttons for paying.
  await pressWhile(button(page, 'Store'), async () => {
    await openPushed(page, 'https://www.kestrova.example/cart');
    await expect(button(page, 'Checkout with PayPal')).toBeVisible();
  });
  await page.waitForTimeout(500);
  await expect(alert(page)).toBeHidden();
  await press(button(page, 'Close cart'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
});

test('the Back key closes what a link has opened, and not the sheet of the tab that it left', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  // To somebody who is signed in, that's a link to Home.
  await page.goto('/home/StreamlinedLogin');
  await press(button(page, 'Account'));
  await press(button(page, 'View Profile'));
  await press(button(page, 'Edit Name'));
  await expect(heading(page, 'Full Name')).toBeVisible();
  await openPushed(page, 'https://www.kestrova.example/cart');
  await expect(heading(page, 'Your cart is empty')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Your cart is empty')).toBeHidden();
});

test('a link leads nobody away from an order that is being placed, and asks before another one', async ({
  page,
  shop,
}) => {
  shop.situation('member who only has to pay');
  await openCart(page);
  await press(button(page, 'Checkout'));
  await enter(page.getByLabel('Card Number'), '4000000000000002999123');
  shop.reply({ path: '/ecomm/b2c/order/v3/commit', delayMs: 2000 });
  await press(button(page, 'Complete Purchase'));
  await openPushed(page, `https://www.kestrova.example${padsPage}`);
  await expect(alert(page)).toContainText('Your card was declined');
  await press(button(page, 'OK'));
  await expect(button(page, 'Complete Purchase')).toBeVisible();
  await expect(alert(page)).toBeHidden();
  await openPushed(page, `https://www.kestrova.example${padsPage}`);
  await expect(alert(page)).toContainText('Exiting Checkout?');
  // The question comes once.
  await openPushed(page, 'https://www.kestrova.example/rewards');
  await press(button(page, 'Go Back'));
  await expect(heading(page, pads)).toBeVisible();
  await expect(alert(page)).toBeHidden();
});

test('who stays in the checkout goes on typing where they were', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  const change = button(page, 'Change Shipping Address');
  await page.goto('/cart');
  await press(button(page, 'Checkout'));
  await expect(change).toBeVisible();
  // Now the browser has all screens at hand, as a phone does.
  await page.reload();
  await press(button(page, 'Checkout'));
  await press(change);
  const sheet = page.getByRole('dialog', { name: 'Shipping Address' });
  await enter(sheet.getByRole('textbox', { name: 'Address 2' }), 'Apt 5');
  await openPushed(page, `https://www.kestrova.example${padsPage}`);
  await press(alert(page).getByRole('button', { name: 'Cancel' }));
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await expect(page.getByText('Apt 5').first()).toBeVisible();
});

test('nor does a link lead away from PayPal’s page', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  shop.backEnd.set({
    config: { BRAINTREE_PAYPAL_ANDROID_VERSION: '99.0' },
    flags: { useBraintree: false },
  });
  await openCart(page);
  await press(button(page, 'Checkout'));
  await press(button(page, 'PayPal payment option'));
  await press(button(page, 'Checkout with PayPal'));
  const approval = page.frameLocator('iframe[title=PayPal]').getByRole('button', { name: 'Agree and pay' });
  await expect(approval).toBeVisible();
  await openPushed(page, `https://www.kestrova.example${padsPage}`);
  await press(approval);
  await expect(page.getByText('Thank you for your order!')).toBeVisible();
});

test('the address bar names what is open, for a reload and for friends', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await page.goto(padsPage);
  await expect(heading(page, pads)).toBeVisible();
  const alternator = 'Corvane New Alternator';
  await press(seen(page, alternator));
  await expect(heading(page, alternator)).toBeVisible();
  await expect(page).toHaveURL(/corvane-new-alternator/);
  await page.reload();
  await expect(heading(page, alternator)).toBeVisible();
  await press(button(page, 'Home'));
  await expect(page).toHaveURL(/\d\/$/);
});
