import { deliveryTypes } from '../../../../backend/world/deliveryTypes';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { deleteRequest } from '@/core/http/requests';
import { pass, startShop, until } from '@/core/http/testShop';
import { verifyCartOrder } from '@/features/cart/api/verifyCartOrder';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { getReference, getPendingOrder, addAttempt, removeAttempt } from '../state/pendingOrder';
import { getLittlePayToken } from './cardToken';
import { getCheckoutSummary } from './checkoutApi';
import { postAddress } from './addressApi';
import { getOrderOutcome, pollOrderOutcome } from './getOrderOutcome';
import { type PlaceOrderParams, proceedPayment } from './placeOrder';

let shop: Awaited<ReturnType<typeof startShop>>;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.backEnd.stop());

const commit = '/ecomm/b2c/order/v3/commit';
const number = '4111111111111111';
const cvv = '739';
const card = { number, cvv, expDate: '09/2031' };
const commits = () => shop.sentTo(commit);

/** As the payment screen does. */
async function payByCard(accountNumber = number, extras: PlaceOrderParams = {}) {
  const { registrationId: paymentId } = await getLittlePayToken(accountNumber, cvv);
  return proceedPayment({ ...extras, creditCardDetails: { ...card, number: accountNumber }, paymentId });
}

let order: CheckoutSummary;
beforeEach(async () => {
  await shop.reset('member with a full cart');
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
  shop.backEnd.clearRequests();
});

test('a card goes to its processor, and the order names its token', async () => {
  const result = await payByCard(number, {
    sddTextUpdateSelection: true,
    customerLookupEnabled: true,
    rewardsId: '1234567890123456',
    rewardsLinkingId: 'linking',
  });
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
  const elsewhere = shop.backEnd.requests().filter(({ service }) => service !== 'cardProcessor');
  expect(JSON.stringify(elsewhere)).not.toContain(number);
});

test.each([
  [
    'a misspelt number',
    '4111111111111112',
    'Credit card is invalid. Please check the correctness of the number.',
  ],
  [
    'a card whose processor has trouble',
    '4000000000000119',
    "We're having some technical difficulties. Please try again later.",
  ],
])('%s gets no token', async (_, accountNumber, errorMessage) => {
  expect(await getLittlePayToken(accountNumber, cvv)).toMatchObject({ isSuccess: false, errorMessage });
});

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
    'balances that don’t cover it',
    () => proceedPayment({ isLoyaltyPayment: true }),
    'Your gift cards and rewards no longer cover this order. Please add another payment.',
  ],
  ['no card', () => proceedPayment({}), 'Card details not provided.'],
  [
    'an empty answer of a gateway',
    () => {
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

test('an order whose answer is lost is found again', async () => {
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  const result = await payByCard();
  expect(result).toMatchObject({ isSuccess: false });
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order is found again though another phone took out what was picked up just before', async () => {
  expect(getReference(order).orderIds).toHaveLength(2);
  const { belongings } = shop.backEnd.state.visitor.customer!;
  belongings.cart = belongings.cart.filter(
    ({ fulfillmentTypeId }) => fulfillmentTypeId !== deliveryTypes.pickup,
  );
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  await payByCard();
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order that an early press places late is found, though a later one was refused and changed the bill', async () => {
  await addAttempt(order);
  jest.advanceTimersByTime(1000);
  const later = await addAttempt(order);
  await postAddress({ ...order.billing, email: 'elena@example.com' }, 'billing');
  await payByCard('4000000000000002');
  await removeAttempt(later);
  shop.backEnd.clearRequests();
  const followed = pollOrderOutcome();
  await until(() => shop.requests().length > 0);
  await payByCard();
  expect(await pass(followed)).toMatchObject({ placed: { email: 'elena@example.com' } });
  expect(await getPendingOrder()).toBeUndefined();
});

test('a member’s order is found though another phone has given its bill another e-mail', async () => {
  await shop.signIn('elena.ruiz@example.com');
  const { checkout } = shop.backEnd.state.visitor.customer!.belongings;
  checkout!.billingAddress!.email = 'ruiz@example.com';
  shop.backEnd.reply({ path: commit, loseAnswer: true });
  await payByCard();
  expect(await getOrderOutcome(getReference(order))).toMatchObject({
    placed: { email: 'ruiz@example.com' },
  });
});

test('an order is found though its guest has signed in since', async () => {
  await payByCard();
  for (const placed of shop.backEnd.state.world.orders.slice(-2)) placed.profileId = undefined;
  await shop.signIn('elena.ruiz@example.com');
  expect(await getOrderOutcome(getReference(order))).toMatchObject({ outcome: 'placed' });
});

test('an order that is still open when it can’t be on its way any more wasn’t placed', async () => {
  await addAttempt(order);
  const start = Date.now();
  expect(await pass(pollOrderOutcome())).toMatchObject({ outcome: 'open' });
  expect(Date.now() - start).toBeGreaterThan(120_000);
});

test('nobody thanks for an order of which the shop knows nothing', async () => {
  await shop.reset('guest'); // as after a session that has lapsed
  expect(await getOrderOutcome(getReference(order))).toEqual({ outcome: 'gone' });
  // The connection is back after a moment, or it isn't.
  shop.backEnd.reply({ path: '/ecomm/b2c/order', drop: true, times: 1 });
  expect(await pass(getOrderOutcome(getReference(order)))).toEqual({ outcome: 'gone' });
  shop.backEnd.reply({ path: '/ecomm/b2c/order', status: 503 });
  expect(await pass(getOrderOutcome(getReference(order)))).toEqual({ outcome: 'unknown' });
});
