/*
 * Pays for orders against a simulated shop and checks two things: what each service receives, and
 * whether the fate of an order can be found afterwards. Before each test the shop is reset, faulty
 * cart lines are deleted, an address is posted and the resulting summary is kept in `order`. The
 * tests then prepare replies, pay, and look the order up through the reference made from that
 * summary. The shop is started once and shared, so the tests depend on this reset.
 */
import { deliveryTypes } from '../../../../backend/world/deliveryTypes';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { deleteRequest } from '@/core/http/requests';
import { settle, startTestShop, until } from '@/core/http/testShop';
import { verifyCartOrder } from '@/features/cart/api/verifyCartOrder';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { getReference, getPendingOrder, addAttempt, removeAttempt } from '../state/pendingOrder';
import { getLittlePayToken } from './cardToken';
import { getCheckoutSummary } from './checkoutApi';
import { postAddress } from './addressApi';
import { getOrderOutcome, pollOrderOutcome } from './getOrderOutcome';
import { type PlaceOrderParams, proceedPayment } from './placeOrder';

/**
 * Assigned in `beforeAll`, so it is not yet set while the `test.each` tables are built. Rows that
 * need it therefore hold functions, which run later.
 */
let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

const commit = '/ecomm/b2c/order/v3/commit';
const number = '4111111111111111';
const cvv = '739';
const card = { number, cvv, expDate: '09/2031' };
const commits = () => shop.sentTo(commit);

/** Pays in the same two steps as the payment screen. */
async function payByCard(accountNumber = number, extras: PlaceOrderParams = {}) {
  // The token has to come first, because `proceedPayment` sends it as `paymentRefToken`. The card
  // details are still passed on: the payment method is derived from the number, and the CVV and
  // the expiry date are sent with the order.
  const { registrationId: paymentId } = await getLittlePayToken(accountNumber, cvv);
  return proceedPayment({ ...extras, creditCardDetails: { ...card, number: accountNumber }, paymentId });
}

let order: CheckoutSummary;
beforeEach(async () => {
  await shop.reset('member with a full cart');
  // The keys of `itemsErrors` are the cart lines that failed the check. They are deleted before
  // the summary is read, so that `order` covers only the remaining lines.
  const { itemsErrors } = await verifyCartOrder();
  for (const line of Object.keys(itemsErrors))
    await deleteRequest(URLBuilderNew.removeItemFromCartOptimized(line));
  await postAddress(
    {
      firstName: 'Elena',
      lastName: 'Ruiz',
      phoneNumber: '7125550190',
      email: 'elena.ruiz@example.com',
      address1: '24 Oakland Ave',
      address2: '',
      city: 'Council Bluffs',
      state: 'IA',
      postalCode: '51503',
    },
    'shippingBilling',
  );
  order = (await getCheckoutSummary()).checkoutSummary!;
  // Drops the requests of the setup. Otherwise the first recorded request would not be the one for
  // the token.
  shop.backEnd.clearRequests();
});

test('only the payment processor gets the card number, and the order gets a token', async () => {
  const result = await payByCard(number, {
    sddTextUpdateSelection: true,
    customerLookupEnabled: true,
    rewardsId: '1234567890123456',
    rewardsLinkingId: 'linking',
  });
  // `toMatchObject` compares the length of arrays too, so this expects exactly two orders. The
  // email is checked on the first only.
  expect(result).toMatchObject({
    isSuccess: true,
    response: { orders: [{ billingAddress: { email: 'elena.ruiz@example.com' } }, {}] },
  });
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });

  const [token] = shop.backEnd.requests();
  const [sent] = commits();
  expect(token).toMatchObject({ service: 'cardProcessor', headers: { 'content-type': 'plain/text' } });
  expect(token!.headers.cookie).toBeUndefined();
  expect(token!.body).toMatch(
    /^accountNumber=4111111111111111&cvv=739&paypageId=\w+&reportGroup=default&id=2660&orderId=AN_\d+_\d+$/,
  );
  // The typed `rewardsId` must not appear: with the lookup enabled and a linking id present, the
  // linking id is sent and `rewardsNumberEntered` is emptied. The expiry "09/2031" is split at the
  // slash into month and year, and the text message option is appended to the fixed subscription.
  expect(sent!.body).toEqual({
    salesChannel: 'ZIRIZIZU',
    saveAddrToProfile: false,
    copyPasteEmail: false,
    checkoutSubscriptions: 'receivePromoAndSpecialEvents, receiveTextMessage',
    paymentMethod: 'VISA',
    paymentType: 'CREDITCARD',
    paypageResponseCode: '870',
    paymentRefToken: expect.any(String),
    paymentSource: '',
    pin: cvv,
    expirationMonth: '09',
    expirationYear: '2031',
    rewardsLinkingId: 'linking',
    rewardsNumberEntered: '',
  });
  // Searching the serialized requests catches the card number in whichever field it might turn up.
  // The CVV can't be checked like this, since the commit carries it as `pin`.
  const otherRequests = shop.backEnd.requests().filter(({ service }) => service !== 'cardProcessor');
  expect(JSON.stringify(otherRequests)).not.toContain(number);
});

// The first number differs from the valid one above only in its last digit, so its check digit is
// wrong.
test.each([
  [
    'an invalid number',
    '4111111111111112',
    'Credit card is invalid. Please check the correctness of the number.',
  ],
  [
    'a card that the processor fails to check',
    '4000000000000119',
    "We're having some technical difficulties. Please try again later.",
  ],
])('%s gets no token', async (_, accountNumber, errorMessage) => {
  expect(await getLittlePayToken(accountNumber, cvv)).toMatchObject({ isSuccess: false, errorMessage });
});

// The row without a card fails in `getPaymentFields`, before a commit is sent. In all rows the
// order must stay open and still match the summary from the setup, so that the customer can pay
// again.
test.each([
  [
    'a declined card',
    () => payByCard('4000000000000002'),
    'Your card was declined. Please use another card or payment method.',
  ],
  [
    'PayPal without an approval',
    () => proceedPayment({ isPayPalPayment: true }),
    'Please choose another payment to complete your purchase.',
  ],
  [
    'balances that don’t cover the total',
    () => proceedPayment({ isLoyaltyPayment: true }),
    'Your gift cards and rewards no longer cover this order. Please add another payment.',
  ],
  ['no card', () => proceedPayment({}), 'Card details not provided.'],
  [
    'an empty reply from a gateway',
    () => {
      // Status 200 alone doesn't count as success. `placeOrder` throws if the reply names no
      // order, and the customer gets the general message.
      shop.backEnd.reply({ path: commit, status: 200, body: '' });
      return payByCard();
    },
    'Something went wrong, please try again later',
  ],
])('%s leaves the order open', async (_, pay, errorMessage) => {
  expect(await pay()).toMatchObject({ isSuccess: false, errorMessage });
  expect(await getOrderOutcome(getReference(order))).toMatchObject({
    outcome: 'open',
    checkoutSummary: order,
  });
});

test('an order is found if the answer to its payment was lost', async () => {
  // The order is placed although its answer never arrives. The payment thus looks failed, and only
  // the lookup reveals the order.
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  const result = await payByCard();
  expect(result).toMatchObject({ isSuccess: false });
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order is found even if another phone has just removed its pickup items', async () => {
  // Makes sure that the order has two parts. With one id, removing the pickup items would leave
  // nothing to pay for.
  expect(getReference(order).orderIds).toHaveLength(2);
  // Edits the back end's data directly, so `order` in the app still includes the pickup items.
  const { shoppingData } = shop.backEnd.state.visitor.customer!;
  shoppingData.cart = shoppingData.cart.filter(
    ({ fulfillmentTypeId }) => fulfillmentTypeId !== deliveryTypes.pickup,
  );
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  await payByCard();
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order that an earlier attempt places late is found, even if a later attempt was refused and changed the billing email', async () => {
  await addAttempt(order);
  // Keeps the two attempts from having the same time.
  jest.advanceTimersByTime(1000);
  const later = await addAttempt(order);
  await postAddress({ ...order.billing, email: 'elena@example.com' }, 'billing');
  await payByCard('4000000000000002');
  // Only the refused attempt is withdrawn. The earlier one stays pending, and the polling below
  // has to find its order.
  await removeAttempt(later);
  shop.backEnd.clearRequests();
  // Not awaited, because the order must be placed while the polling is already running. The
  // request list was cleared just before, so the first entry shows that polling has begun.
  const polling = pollOrderOutcome();
  await until(() => shop.requests().length > 0);
  await payByCard();
  expect(await settle(polling)).toMatchObject({ placed: { email: 'elena@example.com' } });
  expect(await getPendingOrder()).toBeUndefined();
});

test('a signed-in customer’s order is found even if another phone has changed its billing email', async () => {
  await shop.signIn('elena.ruiz@example.com');
  const { checkout } = shop.backEnd.state.visitor.customer!.shoppingData;
  checkout!.billingAddress!.email = 'ruiz@example.com';
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  await payByCard();
  expect(await getOrderOutcome(getReference(order))).toMatchObject({
    placed: { email: 'ruiz@example.com' },
  });
});

test('a guest’s order is found after the guest has signed in', async () => {
  await payByCard();
  // The two newest orders are the ones just paid for. Without a profile they are like a guest's,
  // so signing in doesn't link them to the account.
  for (const placed of shop.backEnd.state.world.orders.slice(-2)) placed.profileId = undefined;
  await shop.signIn('elena.ruiz@example.com');
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order counts as not placed once it stays open for longer than a request can take', async () => {
  await addAttempt(order);
  const start = Date.now();
  expect(await settle(pollOrderOutcome())).toMatchObject({ outcome: 'open' });
  // This is twice `COMMIT_TIMEOUT_MS`. Giving up sooner could report an order as open while its
  // commit is still under way.
  expect(Date.now() - start).toBeGreaterThan(120_000);
});

test('an order that the back end doesn’t find isn’t reported as placed', async () => {
  await shop.reset('guest'); // as after an expired session
  expect(await getOrderOutcome(getReference(order))).toEqual({ outcome: 'gone' });
  // One failed read is retried. If the reads keep failing, the outcome is unknown.
  shop.backEnd.reply({ path: '/ecomm/b2c/order', drop: true, times: 1 });
  expect(await settle(getOrderOutcome(getReference(order)))).toEqual({ outcome: 'gone' });
  // Without `times: 1` the failure lasts through the retry. Then "gone" would claim something that
  // no read has confirmed.
  shop.backEnd.reply({ path: '/ecomm/b2c/order', status: 503 });
  expect(await settle(getOrderOutcome(getReference(order)))).toEqual({ outcome: 'unknown' });
});
