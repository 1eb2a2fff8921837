/*
 * Pays for orders by card, gift card, rewards, PayPal and Google Pay, and checks what the customer
 * sees when an answer is lost, a payment is declined or the order changes meanwhile. The tests set
 * up the visitor and the cart in the back end, open the payment page, and then interfere through
 * shop.reply, page.route or a direct change of the back end's state, which stands for another
 * phone. Such a reply works until its uses run out or clearReplies is called, so its place among
 * the presses decides what the app meets. Results are checked on the screen and in the back end,
 * with getPayments and shop.requests.
 */
import type { Page } from '@playwright/test';
import { issueToken } from '../backend/cardProcessor/cards';
import { GROUND, NEXT_DAY, SAME_DAY } from '../backend/cart/shipments';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { alert, button, openCart, shippingMethod, visibleText } from './find';
import { enter, press, pressTwice } from './press';
import { openPushMessage } from './push';
import type { Shop } from './shop';

/**
 * Orders are sent to this path, so counting its requests tells how often the app has tried to
 * place one.
 */
const COMMIT = '/ecomm/b2c/order/v3/commit';
/**
 * The app reads the order here before it sends it, and again to find out what became of it.
 */
const DETAILS = '/ecomm/b2c/order/v4/details';
const visa = '4111111111111111';
/**
 * The back end decides by the number: this card gets as far as the commit and is refused there.
 */
const declined = '4000000000000002';

/**
 * The button also carries the total, which shownTotal reads from it.
 */
const complete = (page: Page) => page.getByTestId('payment-complete-purchase-button');
const confirmation = (page: Page) => page.getByText('Thank you for your order!');

async function openPayment(page: Page, shop: Shop, settings = {}) {
  shop.situation('member who only has to pay');
  // The settings must be in place before the app opens, and after the situation they are applied
  // to.
  shop.backEnd.set(settings);
  await openCart(page);
  await press(button(page, 'Checkout'));
  await expect(page.getByText('Payment & Review')).toBeVisible();
}

/** For an order without a delivery. */
async function openPickupPayment(page: Page, shop: Shop) {
  shop.situation('member with a vehicle and a store');
  // Nothing in this cart is delivered, so the checkout has no delivery address to show.
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Wiper Blades' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
}

async function enterCard(page: Page, number: string) {
  // The focus moves from the number to the date and to the code by itself. "999" becomes 09/99, the latest valid date.
  await enter(page.getByLabel('Card Number'), `${number}999123`);
  // Proves that the digits were split correctly. For visa, 4111111111111111999123 is typed in one
  // go: 16 digits for the number, 999 for the date and 123 for the code. A digit lost at a change
  // of focus would leave another value here.
  await expect(page.getByLabel('Security Code')).toHaveValue('123');
}

/**
 * Doesn't check the outcome, because tests with a wrong PIN use it too.
 */
async function enterGiftCard(page: Page, number: string, pin: string) {
  await press(button(page, /^Gift Card & Merchandise Credit/));
  await page.getByTestId('cardNumberFloatingLabelTextFieldInput').fill(number);
  await page.getByLabel('Pin', { exact: true }).fill(pin);
  await press(button(page, 'APPLY'));
}

/**
 * Removes whatever isn't a digit or a point, so a label like “Pay $1,234.50” gives 1234.5. The
 * label must hold no other digits or points.
 */
const shownTotal = async (page: Page) => Number((await complete(page).textContent())!.replace(/[^\d.]/g, ''));

/** The payments of the latest purchase in the back end. */
const getPayments = ({ backEnd }: Shop) => {
  // A pickup and a delivery from one cart are stored as two orders with the same purchaseId, so
  // their payments are joined here. There must be at least one order.
  const { orders } = backEnd.state.world;
  const { purchaseId } = orders.at(-1)!;
  return orders.filter((order) => order.purchaseId === purchaseId).flatMap(({ payments }) => payments);
};

/** The order can be read once more, before it is sent. After that, reading it fails until the replies are cleared. */
function failOrderDetails(shop: Shop) {
  // This entry doesn't alter the answer. It just uses up the read that comes before the commit. If
  // the two entries were swapped, that read would fail and the order would not be sent.
  shop.reply({ path: DETAILS, times: 1 });
  shop.reply({ path: DETAILS, drop: true });
}

/** The order is placed, but the answer is lost and the order can't be read. */
function loseOrderAnswer(shop: Shop) {
  shop.reply({ path: COMMIT, loseAnswer: true });
  // Without the details, the app has no second way to learn the outcome and must show the alert
  // that dismissUnknownOutcome expects.
  failOrderDetails(shop);
}

/** Places the order, but answers as if another request had placed it just before. */
const placeThenReject = (page: Page) =>
  page.route(`**${COMMIT}`, async (route) => {
    // The request really goes to the back end first, so the order exists by the time the made-up
    // 409 reaches the app.
    const response = await route.fetch();
    await route.fulfill({ response, status: 409, json: {} });
  });

async function dismissUnknownOutcome(page: Page) {
  // The alert marks the end of the app's own attempts to find the order. Tests that clear the
  // replies do so after this, because a read that works earlier would reveal the order and no
  // alert would come.
  await expect(alert(page)).toContainText('We couldn’t find out whether your order was placed.');
  await press(button(page, 'OK'));
}

test('a guest pays by card only once, and tracks the order', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([
    { type: deliveryTypes.pickup, shelf: 'Wiper Blades' },
    { type: deliveryTypes.home, shelf: 'Motor Oil' },
  ]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  const fields = {
    'First Name': 'Robin',
    'Last Name': 'Vance',
    'Phone Number': '4025550142',
    Email: 'robin@example.com',
    'Address 1': '1402 Farnam St',
    City: 'Omaha',
    'Zip Code': '68102',
  };
  for (const [name, text] of Object.entries(fields)) await page.getByLabel(`${name} required`).fill(text);
  // The state is chosen from a list, so it can't be filled in like the fields above.
  await press(page.getByLabel(/^State/i));
  await press(page.getByText('NE', { exact: true }));
  await press(button(page, 'CONTINUE'));

  await enterCard(page, visa);
  // Read before the press, to be compared with the amounts that are really charged.
  const total = await shownTotal(page);
  await pressTwice(complete(page));
  await expect(confirmation(page)).toBeVisible();
  await expect(page.getByTestId('orderConf-email')).toHaveText('robin@example.com');
  expect(shop.requests(COMMIT)).toHaveLength(1);
  // The pickup and the delivery are two orders with separate payments.
  const payments = getPayments(shop);
  expect(payments).toMatchObject([
    { method: 'VISA', lastDigits: '1111' },
    { method: 'VISA', lastDigits: '1111' },
  ]);
  // Each order is charged for its own part, so only the sum has to match the button. The
  // comparison to two decimals absorbs the rounding of floating-point addition.
  expect(payments[0]!.amount + payments[1]!.amount).toBeCloseTo(total, 2);

  // Only the card processor gets the card number.
  const others = shop.backEnd.requests().filter(({ service }) => service !== 'cardProcessor');
  // The optional blank also catches a number that was sent in groups of four digits.
  expect(JSON.stringify(others)).not.toMatch(/4111 ?1111/);
  // The security code is also sent with the order, but nowhere else.
  const exceptOrder = others.filter(({ path }) => path !== COMMIT);
  // Looks for the code only behind a telling name: "cvv":"123" would match, while a price of 123
  // would not.
  expect(JSON.stringify(exceptOrder)).not.toMatch(/(cvv|pin|code)\W+123\b/i);
  // Covers what stays in the browser after the purchase: both storages, the state of the history
  // entry and, below, the address bar. There, “robin” would reveal the email address.
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));
  expect(kept + page.url()).not.toMatch(/4111 ?1111|robin/);

  // The confirmation joins the numbers of both orders with “ & ”, so “80200111 & 80200112” would
  // give 80200111. Tracking must look up this first one, with a single request.
  const [orderId] = (await page.getByTestId('orderConf-orderNumber').textContent())!.split(' & ');
  await press(button(page, 'Track My Order'));
  await expect(confirmation(page)).toBeHidden();
  expect(shop.requests('/order/lookup')).toMatchObject([{ query: { order_id: orderId }, status: 200 }]);
});

test('an order that is too late for same-day delivery can be delivered in another way', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Washer Fluid' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  await enterCard(page, visa);
  // At 12 o'clock the store still offered same-day delivery, and at 18 it no longer does. The page
  // was loaded in between, so the app learns of it only at the press.
  shop.setStoreTime(18);
  await press(complete(page));
  await press(button(page, 'OK'));
  await press(button(page, 'Change Delivery Method'));
  await press(shippingMethod(page, GROUND).getByRole('radio'));
  // Checked after another method was found in the list. Before the list has loaded, a count of 0
  // would prove nothing.
  await expect(shippingMethod(page, SAME_DAY)).toHaveCount(0);
  await press(button(page, 'APPLY'));
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
});

test('a payment page that fails to load shows no alert after the customer has gone back', async ({
  page,
  shop,
}) => {
  const path = '/ecomm/b2c/order/v2/shipment/options';
  shop.situation('member who only has to pay');
  shop.reply({ path, status: 500, delayMs: 1000 });
  await openCart(page);
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('payment-loading')).toBeVisible();
  // The first failure is held back for a second, so the customer has left before it arrives.
  await page.goBack();
  // The app retries once.
  await expect.poll(() => shop.requests(path).map(({ status }) => status)).toEqual([500, 500]);
  // No alert may be in the way here: the cart must be usable at once and start a new checkout.
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('payment-loading')).toBeVisible();
});

test('a declined card changes nothing in the form, and another one pays', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, declined);
  // After the decline, the order can't be read again. The alert must still name the decline, not
  // the failed read.
  failOrderDetails(shop);
  await press(complete(page));
  await expect(alert(page)).toContainText('Your card was declined.');
  await press(button(page, 'OK'));
  // Needed before the second card, because the read before its commit would fail as well.
  shop.backEnd.clearReplies();
  await expect(page.getByLabel('Security Code')).toHaveValue('123');

  // A press selects the old number, so a pasted one replaces it. Some people write it with hyphens. The old date and
  // code are cleared.
  await page.getByLabel('Card Number').click();
  // insertText enters the whole text with a single input event and no key presses, much like a
  // paste.
  await page.keyboard.insertText('5555-5555-5555-4444');
  await expect(page.getByLabel(/^Expiration Date/)).toBeFocused();
  await expect(page.getByLabel('Security Code')).toHaveValue('');
  // The pause between the keys gives the focus time to move on from the date to the code.
  await page.keyboard.type('999123', { delay: 20 });
  // Backspace after the slash edits the date, not the code after it.
  await page.getByLabel(/^Expiration Date/).evaluate((date: HTMLInputElement) => {
    date.focus();
    // Positions count from 0, so 3 is the place right behind the slash in 09/99.
    date.setSelectionRange(3, 3);
  });
  await page.keyboard.press('Backspace');
  await expect(page.getByLabel(/^Expiration Date/)).toBeFocused();
  // Nothing is typed after the Backspace, so what it leaves in the date field must still be enough
  // to pay.
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
});

test('an order with a lost answer is placed only once, and the next press shows its confirmation', async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  loseOrderAnswer(shop);
  await press(complete(page));
  await dismissUnknownOutcome(page);

  shop.backEnd.clearReplies();
  // Empties the log, so that the check at the end counts only the second press. That press must
  // find the existing order and send nothing.
  shop.backEnd.clearRequests();
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  expect(shop.requests(COMMIT)).toEqual([]);
});

test('a retry that is rejected because the first press has placed the order shows the confirmation', async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  // Here the commit is stopped in the browser. Unlike after loseOrderAnswer, no order exists yet
  // when the alert appears.
  await page.route(`**${COMMIT}`, (route) => route.abort(), { times: 1 });
  await press(complete(page));
  await dismissUnknownOutcome(page);
  // The abort was good for one request, so the retry meets this route. The app gets a 409 but has
  // an unclear attempt of its own, and therefore may treat the order as its own.
  await placeThenReject(page);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
});

test('when two phones pay at once, the rejected one shows no confirmation', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  // The same 409 as in the test above, but with no earlier attempt from this phone. The order must
  // then count as someone else's.
  await placeThenReject(page);
  await press(complete(page));
  await expect(alert(page)).toContainText('This order was placed already');
});

test('a wallet payment with a lost answer does not have to be repeated', async ({ page, shop }) => {
  await openPayment(page, shop);
  await press(button(page, 'Google Pay payment option'));
  loseOrderAnswer(shop);
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Pay'));
  await dismissUnknownOutcome(page);
  shop.backEnd.clearReplies();
  // No “Pay” follows this time. The order exists, so the app must show it without opening the
  // wallet again. The email below is the one from the wallet.
  await press(button(page, 'Buy with Google Pay button'));
  await expect(page.getByTestId('orderConf-email')).toHaveText('robin.vanaalst@example.com');
});

test('a customer who leaves after a lost answer sees the confirmation later', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  loseOrderAnswer(shop);
  await press(complete(page));
  await dismissUnknownOutcome(page);
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  await expect(complete(page)).toBeHidden();
  // The checkout is closed by now and nothing more is pressed, so the app itself must keep asking
  // about the order.
  shop.backEnd.clearReplies();
  await expect(confirmation(page)).toBeVisible();
});

test('the late order of a wallet is confirmed, even after a card was declined', async ({ page, shop }) => {
  await openPayment(page, shop);
  await press(button(page, 'Google Pay payment option'));
  // The three steps start together, because the commit is sent by the last one and the other two
  // must be ready for it. The first keeps the request for later, and the second stops it once, so
  // that the commit of the card gets through.
  const [late] = await Promise.all([
    page.waitForRequest(`**${COMMIT}`),
    page.route(`**${COMMIT}`, (route) => route.abort(), { times: 1 }),
    press(button(page, 'Buy with Google Pay button')).then(() => press(button(page, 'Pay'))),
  ]);
  await dismissUnknownOutcome(page);
  await press(button(page, 'Credit/Debit Card Payment Option'));
  await enterCard(page, declined);
  await press(complete(page));
  await expect(alert(page)).toContainText('Your card was declined.');
  await press(button(page, 'OK'));
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  // Sends the kept request with its original method and body, as if a slow network delivered it
  // only now, after the decline and after the checkout was closed.
  await page.request.fetch(late);
  // The page didn't send this request itself, so it learns of the order only by asking again. The
  // longer timeout leaves room for that.
  await expect(confirmation(page)).toBeVisible({ timeout: 10_000 });
});

test('an order that was in flight when the app was closed is reported at the next start', async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  shop.reply({ path: COMMIT, delayMs: 2000 });
  await press(complete(page));
  // The reload must fall between the arrival of the order and its answer, which is held back for
  // two seconds. A reload before the arrival could stop the order from being sent.
  await expect.poll(() => shop.requests(COMMIT)).toHaveLength(1);
  await page.reload();
  await expect(alert(page)).toContainText(/Your order \d+ was placed/, { timeout: 15_000 });
  await press(button(page, 'OK'));
  // Closing the alert must settle the matter, so the next start may not report the order again.
  await page.reload();
  // Waits until the app has started. On a page that is still loading, the missing alert would
  // prove nothing.
  await expect(page.getByRole('tab', { name: /cart/i })).toBeVisible();
  await expect(alert(page)).toBeHidden();
});

test('a customer must see a changed total before paying it', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  const before = await shownTotal(page);
  shop.backEnd.state.visitor.customer!.shoppingData.cart[0]!.quantity += 1; // on another phone
  await press(complete(page));
  await expect(alert(page)).toContainText('Your order has changed.');
  // Gives undefined until the event has been recorded, so it has to be polled.
  const failure = () =>
    shop.events('Tealium.trackEvent').find(([name]) => name === 'complete_Purchase_failure');
  await expect.poll(failure).toMatchObject([{}, { errorCode: '-1' }]);
  await press(button(page, 'OK'));
  const total = await shownTotal(page);
  expect(total).toBeGreaterThan(before);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  // One payment with the total that was shown after the alert, not the one from before the change.
  expect(getPayments(shop)).toMatchObject([{ amount: total }]);
});

test('a total that changes while the card is being checked stops the payment', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  const processor = () => shop.backEnd.requests().filter(({ service }) => service === 'cardProcessor');
  shop.reply({ path: '/$', method: 'POST', delayMs: 1000 });
  await press(complete(page));
  await expect.poll(processor).toHaveLength(1);
  // The card check has begun but its answer is held back, so the change falls in between. The
  // order must be compared once more after the check, or the commit would go out with the old
  // total.
  shop.backEnd.state.visitor.customer!.shoppingData.cart[0]!.quantity += 1; // on another phone
  await expect(alert(page)).toContainText('Your order has changed.');
  expect(shop.requests(COMMIT)).toEqual([]);
});

test('an order that another phone has placed shows no confirmation here', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  // A page of the same context shares the cookies and the storage, so both pages belong to the
  // same customer and the same cart.
  const other = await page.context().newPage();
  await openCart(other);
  await press(button(other, 'Checkout'));
  await enterCard(other, visa);
  await press(complete(other));
  await expect(confirmation(other)).toBeVisible();
  await press(complete(page));
  await expect(alert(page)).toContainText('This order was placed already');
  await press(button(page, 'OK'));
  await expect(button(page, 'Close cart')).toBeVisible();
  // The one commit came from the other page. This page found the order already placed before it
  // sent its own.
  expect(shop.requests(COMMIT)).toHaveLength(1);
});

test('the confirmation shows the number of this order, not that of the next cart', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  const { checkout } = shop.backEnd.state.visitor.customer!.shoppingData;
  Object.assign(checkout!, { storeOrderId: '90200001', onlineOrderId: '90200002' }); // of the next cart
  await press(complete(page));
  await expect(page.getByTestId('orderConf-orderNumber')).toHaveText(/^902/);
});

test('the alert about a declined card also shows a changed total', async ({ page, shop }) => {
  await openPayment(page, shop);
  await enterCard(page, visa);
  // Declines whatever card is used, and half a second late, which leaves time to change the cart
  // while the order is on its way.
  shop.reply({ path: COMMIT, status: 402, body: {}, delayMs: 500, times: 1 });
  await press(complete(page));
  await expect.poll(() => shop.requests(COMMIT)).toHaveLength(1);
  shop.backEnd.state.visitor.customer!.shoppingData.cart[0]!.quantity += 1; // on another phone
  await expect(alert(page)).toContainText('The total is now $');
});

test('a customer must see a changed pickup store before paying', async ({ page, shop }) => {
  shop.situation('member ready to check out');
  await openCart(page);
  const { shoppingData } = shop.backEnd.state.visitor.customer!;
  // Holds back the check that precedes the payment page, so that the store can change while the
  // checkout is opening.
  shop.reply({ path: '/ecomm/b2c/v1/order/verifyForCheckout', delayMs: 500 });
  // The wait is set up before the press, so that a quick request isn't missed, and it is awaited
  // after the press.
  const isAsked = page.waitForRequest(/verifyForCheckout/);
  await press(button(page, 'Checkout'));
  await isAsked;
  shoppingData.storeNumber = '2115'; // on another phone
  await expect(alert(page)).toContainText('Please check what it holds, where it goes');
  await press(button(page, 'OK'));
  await enterCard(page, visa);
  await expect(visibleText(page, '4815 L St')).toBeVisible();
  // The second change comes while the payment page is open and shows the address of store 2115.
  // Here it is the press on the pay button that must discover it.
  shoppingData.storeNumber = '2107';
  await press(complete(page));
  await expect(alert(page)).toContainText('Please check what it holds, where it goes');
  await press(button(page, 'OK'));
  await expect(visibleText(page, '7310 Dodge St')).toBeVisible();
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
});

test('a customer must see the delivery address of a part that another phone has added before paying', async ({
  page,
  shop,
}) => {
  await openPickupPayment(page, shop);
  await enterCard(page, visa);
  // The open checkout knows only a pickup, so the customer hasn't seen where this delivery would
  // go.
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await press(complete(page));
  await expect(alert(page)).toContainText('The total is now');
  await press(button(page, 'OK'));
  // A new total can be accepted on the spot, but an address that was not shown can't. The second
  // alert therefore sends the customer back to the cart.
  await expect(alert(page)).toContainText('please check out again');
  await press(button(page, 'OK'));
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('STH-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
});

test('a gift card pays its balance, and the card pays the rest', async ({ page, shop }) => {
  await openPayment(page, shop);
  const before = await shownTotal(page);
  await enterGiftCard(page, '6006491200000015', '9999');
  await expect(alert(page)).toContainText('Please check its number and PIN.');
  await press(button(page, 'OK'));
  // Only the PIN is entered again, so the rejected attempt must leave the card number in the form.
  await page.getByLabel('Pin', { exact: true }).fill('1111');
  await press(button(page, 'APPLY'));

  // The card holds 15, so a total of 60 would drop to 45.
  await expect.poll(() => shownTotal(page)).toBeCloseTo(before - 15, 2);
  await expect(page.getByLabel('Pin', { exact: true })).toBeHidden();
  const remaining = await shownTotal(page);
  await enterCard(page, visa);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  // The gift card comes first with its whole balance. The credit card gets exactly what the button
  // showed afterwards.
  expect(getPayments(shop)).toMatchObject([
    { method: 'GIFTCARD', amount: 15 },
    { method: 'VISA', amount: remaining },
  ]);
});

test('a gift card with a wrong PIN is rejected, even if the total drops at the same time', async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  // Lowers the total without the app's knowledge. A drop in the total must not be taken as a sign
  // that the gift card was accepted.
  shop.backEnd.state.visitor.customer!.shoppingData.checkout!.promoCodes = ['SAVE15'];
  await enterGiftCard(page, '6006491200000015', '9999');
  await expect(alert(page)).toContainText('Please check its number and PIN.');
});

test('a gift card can be removed from a same-day order', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Washer Fluid' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  await enterGiftCard(page, '6006491200005000', '2222');
  // This card covers the whole order, so nothing is left to pay when the delivery method changes.
  await expect.poll(() => shownTotal(page)).toBe(0);
  await press(button(page, 'Change Delivery Method'));
  await press(shippingMethod(page, SAME_DAY).getByRole('radio'));
  await press(button(page, 'APPLY'));
  // This switch goes with same-day delivery and is gone after a change to ground shipping in a
  // later test. Seeing it means that the new method has been applied.
  await expect(page.getByText('Receive delivery update via text')).toBeVisible();
  await press(button(page, /^Gift Card & Merchandise Credit/));
  await press(button(page, /^Remove/));
  await expect.poll(() => shownTotal(page)).toBeGreaterThan(0);
});

test('the delivery method can be changed after another phone has changed it', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Wiper Blades' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  // Only headings count, because the closing sheet has the same texts.
  const shipmentHeading = (delivery: RegExp) => page.getByRole('heading', { name: delivery });
  const choose = async () => {
    await press(button(page, 'Change Delivery Method'));
    await press(shippingMethod(page, NEXT_DAY).getByRole('radio'));
    await press(button(page, 'APPLY'));
  };
  await expect(shipmentHeading(/^Shipping Ground/)).toBeVisible();
  // The page still shows ground shipping, so the next choice is based on a shipment that has
  // changed. It must be refused, and the new state shown.
  shop.backEnd.state.visitor.customer!.shoppingData.cart[0]!.fulfillmentTypeId = deliveryTypes.sameDay;
  await choose();
  await expect(alert(page)).toContainText('Your order has changed.');
  await press(button(page, 'OK'));
  await expect(shipmentHeading(/^Shipping Rush/)).toBeVisible();
  // The same steps succeed now, because the alert has brought the page up to date.
  await choose();
  await expect(shipmentHeading(/^Next Day Delivery - /)).toBeVisible();

  // A shipment that was added later has its own options.
  await enterCard(page, visa);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Washer Fluid' }]);
  await press(complete(page));
  await press(button(page, 'OK'));
  await press(button(page, 'Change Delivery Method'));
  // Two shipments are open, the changed one and the added one, and each offers same-day delivery
  // separately.
  await expect(shippingMethod(page, SAME_DAY)).toHaveCount(2);
});

test('a delivery that is no longer on the same day sends no text messages', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Washer Fluid' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  const texts = page.getByRole('switch', { name: 'Receive delivery update via text' });
  await press(texts);
  await expect(texts).toBeChecked();
  await press(button(page, 'Change Delivery Method'));
  await press(shippingMethod(page, GROUND).getByRole('radio'));
  await press(button(page, 'APPLY'));
  await expect(texts).toBeHidden();
  await enterCard(page, visa);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  // The customer turned the messages on and did not turn them off again. Still, the order may name
  // only the subscription to promotions.
  expect(shop.requests(COMMIT)).toMatchObject([
    { body: { checkoutSubscriptions: 'receivePromoAndSpecialEvents' } },
  ]);
});

test('a gift card and rewards pay for everything', async ({ page, shop }) => {
  await openPayment(page, shop);
  await press(button(page, 'Apply'));
  await expect(page.getByText('Applied Balance')).toBeVisible();
  await expect(page.getByText('Rewards has been applied')).toBeHidden();
  await enterGiftCard(page, '6006491200005000', '2222');
  // Rewards and gift card together cover the total, so the press below needs no credit card.
  await expect.poll(() => shownTotal(page)).toBe(0);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  // The lengths must match too, so there is no third payment.
  expect(getPayments(shop)).toMatchObject([{ method: 'LOYALTYCARD' }, { method: 'GIFTCARD' }]);
});

test('a customer cancels on the page of PayPal, and then approves the payment', async ({ page, shop }) => {
  await openPayment(page, shop, {
    config: { BRAINTREE_PAYPAL_ANDROID_VERSION: '99.0' },
    flags: { useBraintree: false },
  });
  await press(button(page, 'PayPal payment option'));
  // The frame is looked up again for each answer, because each press on the PayPal button opens it
  // anew.
  const answer = async (name: string) => {
    await press(button(page, 'Checkout with PayPal'));
    await press(page.frameLocator('iframe[title=PayPal]').getByRole('button', { name }));
  };
  await answer('Cancel');
  await expect(alert(page)).toContainText("You've Exited PayPal");
  await press(button(page, 'OK'));
  await answer('Agree and pay');
  await expect(confirmation(page)).toBeVisible();
  expect(getPayments(shop)).toMatchObject([{ method: 'PAYPAL' }]);
});

test('PayPal can pay for a pickup without a phone number', async ({ page, shop }) => {
  await openPickupPayment(page, shop);
  // The token comes from the simulated card processor itself, so the made-up PayPal answer below
  // can really be charged.
  const nonce = issueToken(shop.backEnd.state, {});
  // The phone number is left out on purpose: a pickup has to go through without one.
  const payer = { firstName: 'Robin', lastName: 'van Aalst', email: 'robin.vanaalst@example.com' };
  const shippingAddress = {
    streetAddress: '1408 Farnam St',
    locality: 'Omaha',
    region: 'NE',
    postalCode: '68102',
  };
  shop.reply({
    path: '/ask/Braintree/startOneTimePayment',
    body: { answer: { ...payer, nonce, shippingAddress } },
  });
  await press(button(page, 'PayPal payment option'));
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await expect(confirmation(page)).toBeVisible();
  expect(getPayments(shop)).toMatchObject([{ method: 'PAYPAL' }]);
});

test('a wallet with a distant address shows that there is no same-day delivery', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Washer Fluid' }]);
  const shippingAddress = {
    streetAddress: '100 Main St',
    locality: 'San Diego',
    region: 'CA',
    postalCode: '92113',
  };
  const payer = { firstName: 'Robin', lastName: 'Vance', phone: '4025550142', email: 'robin@example.com' };
  const nonce = issueToken(shop.backEnd.state, {});
  // Must be set before the PayPal button is pressed, because the address in this answer becomes
  // that of the delivery.
  shop.reply({
    path: '/ask/Braintree/startOneTimePayment',
    body: { answer: { ...payer, nonce, shippingAddress } },
  });
  await openCart(page);
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await expect(page.getByText('Same Day Delivery is not available at this address')).toBeVisible();
});

test("after a declined PayPal payment, later deliveries go to the customer's own address", async ({
  page,
  shop,
}) => {
  await openPickupPayment(page, shop);
  const billingAddress = page.getByTestId('billing-delivery-address-address-row');
  await press(button(page, 'Change Billing Address'));
  const sheet = page.getByRole('dialog', { name: 'Billing Address' });
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('1402 Farnam St');
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await expect(billingAddress).toHaveText('1402 Farnam St');
  await press(button(page, 'PayPal payment option'));
  // Declines just the PayPal payment. The address it brought must not stay in the order
  // afterwards.
  shop.reply({ path: COMMIT, status: 402, body: {}, times: 1 });
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await press(button(page, 'OK'));
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  // Nothing on the screen shows that the address is put back, so the latest request is inspected.
  // It must carry the member's own street, not the one from PayPal.
  await expect
    .poll(() => shop.requests('/order/address').at(-1)!.body)
    .toMatchObject({
      actionType: 'shipping',
      address1: '1816 N 49th Ave',
    });
  // The delivery is added only now, so an address left over from PayPal would show up at this
  // checkout.
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('STH-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
  // The billing address was typed by the customer, so it must survive the clean-up after PayPal.
  await expect(billingAddress).toHaveText('1402 Farnam St');
});

test("after two declined wallets, a card payment has the customer's own billing address", async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Wiper Blades' }]);
  // Two uses, one for each wallet. The card at the end then gets a normal answer.
  shop.reply({ path: COMMIT, status: 402, body: {}, times: 2 });
  await openCart(page);
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Pay'));
  // Started from the cart, Google Pay only supplies the data, and this press places the order. On
  // the payment page, “Pay” does so directly, as with PayPal below.
  await press(complete(page));
  await press(button(page, 'OK'));
  await press(button(page, 'PayPal payment option'));
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await press(button(page, 'OK'));

  const billingAddress = page.getByTestId('billing-delivery-address-address-row');
  await press(button(page, 'Credit/Debit Card Payment Option'));
  // Checked twice: here in the same checkout, and below after leaving and coming back.
  await expect(billingAddress).toHaveText('1816 N 49th Ave');
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  await press(button(page, 'Checkout'));
  await expect(billingAddress).toHaveText('1816 N 49th Ave');
  await enterCard(page, visa);
  await press(complete(page));
  // The email is that of the account, so neither wallet has left its contact data in the order.
  await expect(page.getByTestId('orderConf-email')).toHaveText('marcus.bell@example.com');
});

test('a customer cancels Google Pay, and then pays with it', async ({ page, shop }) => {
  await openPayment(page, shop);
  await press(button(page, 'Google Pay payment option'));
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Cancel'));
  await expect(alert(page)).toContainText("You've Exited Google Pay");
  await press(button(page, 'OK'));
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Pay'));
  await expect(page.getByTestId('orderConf-email')).toHaveText('robin.vanaalst@example.com');
  // A payment with Google Pay is recorded under the brand of the card in the wallet, whereas
  // PayPal is recorded under its own name.
  expect(getPayments(shop)).toMatchObject([{ method: 'VISA', lastDigits: '1111' }]);
});

test('Google Pay shows why an order cannot be delivered, and does not ask for a payment', async ({
  page,
  shop,
}) => {
  const errorCodeDescription = 'This part can’t be sent to your address.';
  shop.situation('member who only has to pay');
  // The reason comes from the back end, and the alert must pass on its text.
  shop.reply({ path: '/ecomm/b2c/order/v2/shipment/options', status: 409, body: { errorCodeDescription } });
  await openCart(page);
  await press(button(page, 'Checkout'));
  await press(button(page, 'Google Pay payment option'));
  await press(button(page, 'Buy with Google Pay button'));
  // The alert follows the wallet button directly. “Pay” isn't pressed in this test.
  await expect(alert(page)).toContainText(errorCodeDescription);
});

test('the billing address of a declined wallet is not kept', async ({ page, shop }) => {
  await openPayment(page, shop);
  const billingAddress = page.getByTestId('billing-delivery-address-address-row');
  // Read before the wallet is used, so the later comparison holds for whatever address the member
  // has.
  const home = (await billingAddress.textContent())!;
  shop.reply({ path: COMMIT, status: 402, body: {}, times: 1 });
  await press(button(page, 'Google Pay payment option'));
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Pay'));
  await press(button(page, 'OK'));
  await press(button(page, 'Credit/Debit Card Payment Option'));
  await expect(billingAddress).toHaveText(home);
});

/** The order gets the address of Google Pay, and then the connection breaks. */
async function failGooglePay(page: Page, shop: Shop) {
  await openPayment(page, shop);
  await press(button(page, 'Google Pay payment option'));
  await press(button(page, 'Buy with Google Pay button'));
  // Set between the two presses: the order must be readable while the wallet opens, and unreadable
  // once the payment is approved.
  shop.reply({ path: DETAILS, drop: true });
  await press(button(page, 'Pay'));
  await press(button(page, 'OK'));
  // The connection works again from here on, so the app is able to put the address right.
  shop.backEnd.clearReplies();
}

test("after a failed wallet payment, a card payment has the customer's own billing address", async ({
  page,
  shop,
}) => {
  await failGooglePay(page, shop);
  await press(button(page, 'Credit/Debit Card Payment Option'));
  await expect(page.getByTestId('billing-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
  await enterCard(page, visa);
  await press(complete(page));
  await expect(confirmation(page)).toBeVisible();
  // The stored order is checked as well, because the page could show the right address while
  // another one is sent.
  const order = shop.backEnd.state.world.orders.at(-1);
  expect(order).toMatchObject({ billingAddress: { address1: '1816 N 49th Ave' } });
});

test("after a failed wallet payment, the next checkout has the customer's own billing address", async ({
  page,
  shop,
}) => {
  await failGooglePay(page, shop);
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('billing-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
});

test("a card payment has the customer's own billing address, even if a wallet payment may still arrive", async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  await press(button(page, 'Google Pay payment option'));
  shop.reply({ path: COMMIT, drop: true });
  await press(button(page, 'Buy with Google Pay button'));
  await press(button(page, 'Pay'));
  // Unlike after failGooglePay, the outcome stays open here. The app must keep the possible wallet
  // order in mind and still restore the address.
  await dismissUnknownOutcome(page);
  shop.backEnd.clearReplies();
  await press(button(page, 'Close checkout'));
  await press(button(page, 'Go Back'));
  await press(button(page, 'Checkout'));
  await expect(page.getByTestId('billing-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
  await enterCard(page, visa);
  await press(complete(page));
  // The account's email shows that this confirmation belongs to the card payment, not to the
  // wallet.
  await expect(page.getByTestId('orderConf-email')).toHaveText('marcus.bell@example.com');
});

test('the address of one order is not used for the next, even if the connection breaks between them', async ({
  page,
  shop,
}) => {
  await openPayment(page, shop);
  const deliveryAddress = page.getByTestId('STH-delivery-address-address-row');
  await press(button(page, 'Change Shipping Address'));
  const sheet = page.getByRole('dialog', { name: 'Shipping Address' });
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('1402 Farnam St');
  await sheet.getByRole('textbox', { name: 'Zip Code' }).fill('68102');
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await expect(deliveryAddress).toHaveText('1402 Farnam St');
  await press(button(page, 'Google Pay payment option'));
  await press(button(page, 'Buy with Google Pay button'));
  shop.reply({ path: COMMIT, delayMs: 1000 });
  await press(button(page, 'Pay'));
  await expect.poll(() => shop.requests(COMMIT)).toHaveLength(1);
  // Must wait until the commit has been sent, because the app reads the order before that and an
  // earlier failure would prevent the purchase.
  shop.reply({ path: DETAILS, drop: true });
  await expect(confirmation(page)).toBeVisible();
  await page.goto('about:blank'); // the app closes before it can retry
  // The connection returns only after the app is gone, so the first session has no chance to clean
  // up the address.
  shop.backEnd.clearReplies();

  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCart(page);
  await press(button(page, 'Checkout'));
  // Neither the address typed for the first order nor that of the wallet may turn up here.
  await expect(deliveryAddress).toHaveText('1816 N 49th Ave');
});

// Both wallets follow the same steps, so one body serves for two tests. The button's name in the
// title keeps the titles distinct, which Playwright requires.
for (const wallet of ['Buy with Google Pay button', 'Checkout with PayPal'])
  test(`after leaving a checkout that “${wallet}” has started, the customer has their own address again`, async ({
    page,
    shop,
  }) => {
    shop.situation('member who only has to pay');
    await openCart(page);
    await press(button(page, wallet));
    await press(button(page, 'Pay'));
    const deliveryAddress = page.getByTestId('STH-delivery-address-address-row');
    // Makes sure that the wallet has really set its address. Without this, the checks for the
    // member's own address could pass for no reason.
    await expect(deliveryAddress).toContainText('1408 Farnam St');
    // Leaves through a link and its exit question. The second half leaves through the close
    // button, so both ways out are covered.
    await openPushMessage(page, 'https://www.kestrova.example/home');
    await press(button(page, 'Go Back'));
    await press(button(page, 'Shop'));
    await press(button(page, /^Cart, /));
    await press(button(page, 'Checkout'));
    await expect(deliveryAddress).toHaveText('1816 N 49th Ave');
    await expect(page.getByTestId('billing-delivery-address-address-row')).toHaveText('1816 N 49th Ave');
    await press(button(page, 'Close checkout'));
    await press(button(page, 'Go Back'));

    // An address that the customer has typed is kept.
    await press(button(page, wallet));
    await press(button(page, 'Pay'));
    await press(button(page, 'Change Shipping Address'));
    const sheet = page.getByRole('dialog', { name: 'Shipping Address' });
    await sheet.getByRole('textbox', { name: 'Address 1' }).fill('1402 Farnam St');
    await press(sheet.getByRole('button', { name: 'UPDATE' }));
    await expect(deliveryAddress).toContainText('1402 Farnam St');
    await press(button(page, 'Close checkout'));
    await press(button(page, 'Go Back'));
    await press(button(page, 'Checkout'));
    // The street was typed over the wallet's address. From then on it counts as the customer's
    // choice, and leaving the checkout must not undo it.
    await expect(deliveryAddress).toContainText('1402 Farnam St');
  });

test('a guest pays from the cart with the address of a wallet', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCart(page);
  await press(button(page, 'Checkout with PayPal'));
  await press(button(page, 'Pay'));
  await expect(page.getByText('1408 Farnam St')).toBeVisible();
  // The first approval only filled in the address and the contact data, which the guest has not
  // typed anywhere. This press places the order with them.
  await press(button(page, 'Checkout with PayPal'));
  await expect(page.getByTestId('orderConf-email')).toHaveText('robin.vanaalst@example.com');
});
