/*
 * Runs the checkout requests against a test shop whose state, configuration and replies can be
 * changed from here. One shop serves all the tests, and it is reset before each of them, so an
 * order placed in one test doesn't affect the next. The tests follow a checkout from the address
 * through the shipping method to the payment, and compare what the requests return with the
 * summary that is read afterwards.
 */
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { deleteRequest, getRequest, postRequest } from '@/core/http/requests';
import { settle, startTestShop } from '@/core/http/testShop';
import { verifyCartOrder } from '@/features/cart/api/verifyCartOrder';
import { stockOnline } from '../../../../backend/world/catalogue/stock';
import type { CheckoutAddress } from '../state/addresses';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { addGiftCard, applyRewardsBalance, deleteGiftCard } from './paymentAccounts';
import {
  chooseMultipleShippingOptions,
  getCheckoutSummary,
  getPaymentOptions,
  getShippingOptions,
} from './checkoutApi';
import { postAddress, verifyOrderAddress } from './addressApi';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

/** Elena's cart, without the part that is out of stock at her store. */
beforeEach(async () => {
  await shop.reset('member with a full cart');
  shop.backEnd.set({ config: { RECAPTCHA_ENFORCED_FOR_GIFT_MERCH: 'false' } });
  // The keys of itemsErrors are the ids of the cart lines that can't be ordered. They are removed
  // one at a time, so that two changes of the cart never overlap.
  const { itemsErrors } = await verifyCartOrder();
  for (const line of Object.keys(itemsErrors))
    await deleteRequest(URLBuilderNew.removeItemFromCartOptimized(line));
});

const address: CheckoutAddress = {
  firstName: 'Elena',
  lastName: 'Ruiz',
  phoneNumber: '7125550190',
  email: 'elena.ruiz@example.com',
  address1: '24 Oakland Ave',
  address2: '',
  city: 'Council Bluffs',
  state: 'IA',
  postalCode: '51503',
};
/**
 * Only for moments when the order is open: an empty cart or a failed read gives no summary, which
 * the assertion hides from the type checker.
 */
const readSummary = async (): Promise<CheckoutSummary> => (await getCheckoutSummary()).checkoutSummary!;
/**
 * Posts the payment directly, so a refusal reaches the test as a rejected request with its status.
 */
const pay = (payment: object) =>
  postRequest<{ orders: { orderId: string; billingAddress: { email: string } }[] }>(
    URLBuilderNew.placeOrderCommitV3Url(),
    payment,
  );

test('an address is set and checked: it may be corrected, unknown or excluded from shipping', async () => {
  // The cart has parts to ship, but without a shipping address the summary has no delivery section
  // yet.
  expect(await readSummary()).toMatchObject({ billing: { address1: '' }, sth: undefined });
  expect(await postAddress(address, 'shippingBilling')).toMatchObject({ isValid: true });
  // Changes the shipping address alone. The summary below must therefore show number 36 for
  // shipping and still number 24 for billing.
  expect(await postAddress({ ...address, address1: '36 Oakland Ave' }, 'shipping')).toMatchObject({
    isValid: true,
  });
  expect(await readSummary()).toMatchObject({
    billing: { address1: '24 Oakland Ave' },
    sth: { shippingAddress: { address1: '36 Oakland Ave' }, groups: [{}, {}] },
    bopus: { pickUpAddress: { city: 'Council Bluffs' }, groups: [{ totalQuantity: 1 }] },
  });

  const verify = (change: Partial<CheckoutAddress>) => verifyOrderAddress({ ...address, ...change });
  // Street and postal code are both off, and the suggestion corrects them together.
  expect(await verify({ address1: '24 oakland avenue', postalCode: '51501' })).toEqual({
    addressFound: true,
    suggestedShippingAddress: {
      address1: '24 Oakland Ave',
      address2: '',
      city: 'Council Bluffs',
      state: 'IA',
      postalCode: '51503-0024',
    },
    error: '',
  });
  // The four-digit extension is missing here too, but that alone is no reason for a suggestion.
  expect(await verify({})).toEqual({
    addressFound: true,
    suggestedShippingAddress: undefined,
    error: '',
  });
  expect(await verify({ address1: '999 Nowhere Ln' })).toMatchObject({ addressFound: false, error: '' });
  expect((await verify({ address1: 'PO Box 12' })).error).toContain('P.O. Box');
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/utility/address/verify', status: 500, times: 3 });
  // An unknown street also gives addressFound false, so isUnanswered is what tells a failed check
  // from a negative one.
  expect(await settle(verify({}))).toEqual({ addressFound: false, isUnanswered: true });
  expect(await settle(verify({}))).toMatchObject({ addressFound: true });

  // Looks for a part by its properties instead of a fixed id. It must be in stock online, so that
  // the state is the reason for the refusal and not the stock.
  const { sku, productId } = shop.backEnd.state.world.products.find(
    (one) => one.shelf.partType.notSentTo?.includes('CA') && stockOnline(one) > 0,
  )!;
  const line = { skuId: sku, productId, quantity: 1, fulfillmentTypeId: 101 };
  await postRequest(URLBuilderRA.updateItemUrl(), line);
  const restricted = await postAddress({ ...address, state: 'CA' }, 'shipping');
  expect(restricted).toMatchObject({
    isValid: false,
    shippingRestriction: true,
    shippingRestrictionMessage: expect.stringContaining("can't be shipped to CA"),
  });
  // An invalid field is also refused, but with shippingRestriction false and the reason in
  // errorDetails.
  const incomplete = await postAddress({ ...address, phoneNumber: '712' }, 'billing');
  expect(incomplete).toMatchObject({
    shippingRestriction: false,
    errorDetails: ['Phone Number must be ten digits'],
  });
});

test('a chosen shipping method is applied to the order, even if the answer is lost', async () => {
  await postAddress(address, 'shippingBilling');
  const { shippingOptions } = await getShippingOptions();
  const before = await readSummary();
  // Both answers must list the same shipments in the same order, because a choice made from the
  // options refers to a shipment by its id.
  expect(shippingOptions!.orderShipmentOptions.map(({ shippingGroupId }) => shippingGroupId)).toEqual(
    before.sth!.groups.map(({ shipmentId }) => shipmentId),
  );
  // Starts from a shipment with another method than the wanted 201. Otherwise the order would
  // already look changed, and the failure below would not reject.
  const group = shippingOptions!.orderShipmentOptions.find((one) => one.selectedShippingMethodId === '206')!;
  const choose = () =>
    chooseMultipleShippingOptions([
      { orderId: group.orderId, shippingGroupId: group.shippingGroupId, selectedShippingMethodId: '201' },
    ]);
  const path = '/ecomm/b2c/order/v2/shipment$';
  // Here the change isn't applied. The options that are read after the failure still show 206, so
  // the original error is thrown again.
  shop.backEnd.reply({ path, status: 500, times: 1 });
  await expect(choose()).rejects.toThrow('500');
  // The answer is lost, but the order shows the change.
  shop.backEnd.reply({ path, loseAnswer: true, times: 1 });
  expect((await choose()).orderShipmentOptions).toHaveLength(1);
  // Another phone still has the shipment's old id. Its request is refused, but the order already has the wanted method.
  expect((await choose()).orderShipmentOptions).toHaveLength(1);
  // The changed shipment now has the same method as the other one, so the two have become one,
  // with the five pieces of both.
  expect((await readSummary()).sth!.groups).toMatchObject([{ shippingMethodId: '201', totalQuantity: 5 }]);
});

test('gift cards reduce the total, and an order that is sent twice is placed once', async () => {
  await postAddress(address, 'shippingBilling');
  expect(await getPaymentOptions()).toMatchObject({
    isPaypalEnabled: true,
    availableCards: ['VISA', 'MASTERCARD', 'AMERICANEXPRESS', 'DISCOVER'],
  });
  // A wrong PIN comes back as a message and not as a rejection.
  expect((await addGiftCard({ cardNumber: '6006491200000015', pin: '9' })).errorMessage).toContain('PIN');
  const { checkoutSummary: withCard } = await addGiftCard({ cardNumber: '6006491200000015', pin: '1111' });
  const [card] = withCard!.giftCards;
  expect(card).toMatchObject({ maskedAccountNumber: '0015', appliedAmount: 15 });
  const { checkoutSummary: without } = await deleteGiftCard(card!);
  // Taking the card off gives back the 15 that it had paid. The comparison allows for rounding in
  // the sum.
  expect(without!.summary.total).toBeCloseTo(withCard!.summary.total + 15, 2);

  const { errorMessage } = await applyRewardsBalance();
  expect(errorMessage).toBe('There are no rewards to apply to this order.');
  // This card covers the whole rest, which brings the total to 0 and lets the order be paid
  // without a credit card.
  await addGiftCard({ cardNumber: '6006491200005000', pin: '2222' });
  const { summary, bopus, sth } = await readSummary();
  expect(summary.total).toBe(0);

  const payment = { paymentType: 'GCorRewards', paymentMethod: 'GCorRewards' };
  const placed = await pay(payment);
  // One checkout becomes two orders, the pickup first and then the delivery.
  expect(placed.orders.map(({ orderId }) => orderId)).toEqual([
    bopus!.groups[0]!.orderId,
    sth!.groups[0]!.orderId,
  ]);
  expect(await pay(payment)).toEqual(placed);
  const now = shop.backEnd.state.world.orders.at(-1)!.date;
  // Both orders of a checkout carry the same date. A second placement would add to the list, so
  // exactly two may have the date of the last one.
  expect(shop.backEnd.state.world.orders.filter(({ date }) => date === now)).toHaveLength(2);
  // The cart is empty now. A failed read would also lack a summary, but it would have an error.
  expect(await getCheckoutSummary()).toEqual({ checkoutSummary: undefined });
  // The email is written with capitals here and without them in the address, so the lookup must
  // ignore case.
  const orderReplies = await Promise.all(
    placed.orders.map(({ orderId }) =>
      getRequest<{ orderPriceInfo: { subTotal: number } }>(URLBuilderNew.getTrackOrderDetails(), {
        email_id: 'Elena.Ruiz@example.com',
        order_id: orderId,
      }),
    ),
  );
  const [one, other] = orderReplies.map(({ orderPriceInfo }) => orderPriceInfo.subTotal);
  // The subtotal is split between the two orders, and their parts must add up to what the summary
  // showed before the payment.
  expect(one! + other!).toBeCloseTo(summary.subTotal, 2);
});

test('an order stays open when its card is declined', async () => {
  await postAddress(address, 'shippingBilling');
  // The card number goes to the card processor, and the shop gets only the registration id from
  // its reply.
  const tokenize = async (accountNumber: string) => {
    const body = new URLSearchParams({ accountNumber, cvv: '123' }).toString();
    const reply = await fetch(shop.backEnd.origins.cardProcessor, { method: 'POST', body });
    return (await reply.json()) as { response: string; paypageRegistrationId: string };
  };
  // This number differs from the accepted one below in its last digit alone.
  expect(await tokenize('4111111111111112')).toMatchObject({ response: '871' });
  const payWith = async (number: string) =>
    pay({
      paymentType: 'CREDITCARD',
      paymentMethod: 'VISA',
      paymentRefToken: (await tokenize(number)).paypageRegistrationId,
    });
  await expect(payWith('4000000000000002')).rejects.toMatchObject({ response: { status: 402 } });
  // Paying again with another card works only because the declined payment has left both orders in
  // the cart.
  expect((await payWith('4111111111111111')).orders).toHaveLength(2);
});
