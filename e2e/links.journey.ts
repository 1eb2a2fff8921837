/*
 * Follows links into the app in two ways: as the address that starts it, through page.goto, and as
 * a push message that reaches it while it runs, through openPushMessage. The tests first bring the
 * app into a state with open tabs, sheets or a checkout, then send the link and check both the new
 * screen and what is left below it. An unsuitable link ends in the notSupported text, and a
 * checkout can hold a link back or ask first. The last test goes the other way, from the open
 * screen to the address bar.
 */
import { alert, button, heading, openCart, openTab, visibleText } from './find';
import { expect, test } from './fixtures';
import { enter, press, pressWhile } from './press';
import { openPushMessage, createPushPayload } from './push';

const pads = 'Granite Stop Ceramic Brake Pads, Front';
/**
 * Loaded alone by page.goto and appended to the site's origin in the push tests, so it must begin
 * with a slash and hold no host.
 */
const padsPage = '/auto-parts/brakes/brake-pads/p/granite-stop-ceramic-brake-pads-front/16617157_0_0';
const notSupported = 'This link is not supported within the app';

test('a link that starts the app opens its screen, with the right screen below it', async ({ page }) => {
  const goBack = page.getByRole('button', { name: 'Go back' });

  // A guest has no rewards, but can join.
  await page.goto('/rewards');
  await expect(button(page, 'SIGN IN OR CREATE ACCOUNT')).toBeVisible();
  // An absent heading also counts as hidden, so this check means something only after the one
  // above has waited for the screen.
  await expect(heading(page, 'About The Program')).toBeHidden();

  await page.goto('/cart');
  await expect(heading(page, 'Your cart is empty')).toBeVisible();
  await press(page.getByRole('button', { name: 'Close cart' }));
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();

  await page.goto(padsPage);
  await expect(heading(page, pads)).toBeVisible();
  // The page was loaded directly at the part, so the category list that Back reveals must have
  // been put there by the app.
  await press(goBack);
  await expect(heading(page, 'Shop by Category')).toBeVisible();

  await page.goto('/home/OrderConfirmationModal');
  await expect(page.getByText(notSupported)).toBeVisible();
  await press(page.getByRole('link', { name: 'Cancel' }));
  await expect(page.getByText(notSupported)).toBeHidden();
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
});

test('a push message opens its screen, at the start and in the running app', async ({ page, shop }) => {
  // This must be set before page.goto, because the app asks for its first message while it starts.
  shop.reply({
    path: '/ask/Vibes/getInitialNotification',
    body: { answer: createPushPayload('https://www.kestrova.example/search-tips/circular') },
  });
  await page.goto('/');
  await expect(heading(page, 'Deals & Savings')).toBeVisible();

  await openPushMessage(page, 'https://www.kestrova.example/diy/change-your-oil?step=2&from=push');
  // The whole address is compared, so a query that is cut off or rewritten on its way to the frame
  // fails here.
  await expect(page.getByTitle('Web page')).toHaveAttribute(
    'src',
    'https://www.kestrova.example/diy/change-your-oil?step=2&from=push',
  );

  // A page of another site must not open inside the app, where it would look like ours.
  await openPushMessage(page, 'https://evil.example/diy/change-your-password');
  await expect(page.getByText(notSupported)).toBeVisible();
  await press(page.getByRole('button', { name: 'Open in browser' }));
  // The count rules out a second frame, and the src shows that the one frame holds the site's
  // root, not the address of the message.
  await expect(page.getByTitle('Web page')).toHaveCount(1);
  await expect(page.getByTitle('Web page')).toHaveAttribute('src', 'https://www.kestrova.example/');
});

test('a link closes the sheets and menus that would cover its screen', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  await press(page.getByRole('link', { name: 'Change', exact: true }));
  await expect(heading(page, 'Change Vehicle')).toBeVisible();
  await openPushMessage(page, `https://www.kestrova.example${padsPage}`);
  await expect(heading(page, pads)).toBeVisible();
  // Playwright calls an element visible even when another one covers it, so the heading of the
  // part alone doesn't prove that the sheet has closed.
  await expect(heading(page, 'Change Vehicle')).toBeHidden();

  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await press(page.getByRole('button', { name: 'More actions for Honda Civic' }));
  await expect(page.getByRole('menuitem', { name: 'Delete Vehicle' })).toBeVisible();
  await openPushMessage(page, 'https://www.kestrova.example/cart');
  // Closing the cart uncovers the tab again, where a menu that was merely hidden behind the cart
  // would reappear.
  await press(page.getByRole('button', { name: 'Close cart' }));
  await expect(page.getByRole('menuitem', { name: 'Delete Vehicle' })).toBeHidden();
});

test('a touch that starts before a link opens presses nothing on the new screen', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  await page.goto('/');
  // The payment buttons of the cart appear where the tab bar was.
  await pressWhile(button(page, 'Store'), async () => {
    await openPushMessage(page, 'https://www.kestrova.example/cart');
    await expect(button(page, 'Checkout with PayPal')).toBeVisible();
  });
  // A wrong press would show its alert a little later, while toBeHidden passes at once if there is
  // none yet. Hence the fixed wait.
  await page.waitForTimeout(500);
  await expect(alert(page)).toBeHidden();
  await press(button(page, 'Close cart'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
});

test('Back closes the screen that a link has opened, not the sheet in the tab below', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  // For a signed-in customer, this link opens Home.
  await page.goto('/home/StreamlinedLogin');
  await press(button(page, 'Account'));
  await press(button(page, 'View Profile'));
  await press(button(page, 'Edit Name'));
  await expect(heading(page, 'Full Name')).toBeVisible();
  await openPushMessage(page, 'https://www.kestrova.example/cart');
  await expect(heading(page, 'Your cart is empty')).toBeVisible();
  // This is the browser's Back, so the cart needs a history entry of its own. Otherwise Back would
  // act on the name sheet in the Account tab.
  await page.goBack();
  await expect(heading(page, 'Your cart is empty')).toBeHidden();
});

test('a link is ignored while an order is being placed, and asks before it leaves the checkout', async ({
  page,
  shop,
}) => {
  shop.situation('member who only has to pay');
  await openCart(page);
  await press(button(page, 'Checkout'));
  // The last six digits are the expiration date (09/99) and the CVV. The focus moves there by itself.
  await enter(page.getByLabel('Card Number'), '4000000000000002999123');
  // Keeps the order open for two seconds, so that the link arrives in the middle of it. No status
  // is set, so the decline comes from the card number.
  shop.reply({ path: '/ecomm/b2c/order/v3/commit', delayMs: 2000 });
  await press(button(page, 'Complete Purchase'));
  await openPushMessage(page, `https://www.kestrova.example${padsPage}`);
  await expect(alert(page)).toContainText('Your card was declined');
  await press(button(page, 'OK'));
  // The first link must be dropped, not postponed. A postponed one would leave the checkout or ask
  // its question as soon as the alert is closed.
  await expect(button(page, 'Complete Purchase')).toBeVisible();
  await expect(alert(page)).toBeHidden();
  await openPushMessage(page, `https://www.kestrova.example${padsPage}`);
  await expect(alert(page)).toContainText('Exiting Checkout?');
  // The alert appears only once.
  await openPushMessage(page, 'https://www.kestrova.example/rewards');
  await press(button(page, 'Go Back'));
  // The question still belongs to the link that raised it. The one to the rewards, which came
  // while the alert was open, has no effect.
  await expect(heading(page, pads)).toBeVisible();
  await expect(alert(page)).toBeHidden();
});

test('a customer who stays in the checkout can continue with the open form', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  const change = button(page, 'Change Shipping Address');
  await page.goto('/cart');
  await press(button(page, 'Checkout'));
  await expect(change).toBeVisible();
  // After the reload, the browser has the code of all screens, as a phone does.
  await page.reload();
  await press(button(page, 'Checkout'));
  await press(change);
  const sheet = page.getByRole('dialog', { name: 'Shipping Address' });
  await enter(sheet.getByRole('textbox', { name: 'Address 2' }), 'Apt 5');
  await openPushMessage(page, `https://www.kestrova.example${padsPage}`);
  // The sheet holds text that isn't saved yet. Cancel must keep both, or UPDATE would have nothing
  // to store.
  await press(alert(page).getByRole('button', { name: 'Cancel' }));
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await expect(page.getByText('Apt 5').first()).toBeVisible();
});

test('a link does not close the page of PayPal', async ({ page, shop }) => {
  shop.situation('member who only has to pay');
  // With these settings, PayPal opens as a page in a frame. The tests without them get a “Pay”
  // button instead.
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
  await openPushMessage(page, `https://www.kestrova.example${padsPage}`);
  // This press works only if the link has neither closed nor reloaded the frame.
  await press(approval);
  await expect(page.getByText('Thank you for your order!')).toBeVisible();
});

test('the address bar shows the open screen, so that it can be reloaded and shared', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await page.goto(padsPage);
  await expect(heading(page, pads)).toBeVisible();
  const alternator = 'Corvane New Alternator';
  await press(visibleText(page, alternator));
  await expect(heading(page, alternator)).toBeVisible();
  // The part was opened by a press, not by a link, so the app itself has to write this address.
  await expect(page).toHaveURL(/corvane-new-alternator/);
  await page.reload();
  await expect(heading(page, alternator)).toBeVisible();
  await press(button(page, 'Home'));
  // Expects a digit and a final slash, as in a port followed by the root path. The path of a part,
  // such as padsPage, ends without a slash and doesn't match.
  await expect(page).toHaveURL(/\d\/$/);
});
