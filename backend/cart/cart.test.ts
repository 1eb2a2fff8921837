import { start } from '../start';
import { createTestClient } from '../testClient';
import { isOrderedByPhone, stockAt, stockNextDay, stockOnline } from '../world/catalogue/stock';
import { allProducts } from '../world/catalogue/products';
import type { Product } from '../world/types';
import { type DeliveryType, deliveryTypes } from '../world/deliveryTypes';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

const item = '/ecomm/b2c/order/v4/item';
const store = '2107';

const visit = (situation: Parameters<typeof backEnd.situation>[0] = 'guest with a vehicle and a store') => {
  backEnd.situation(situation);
  const { call } = createTestClient(backEnd.url);
  const send = async (
    method: string,
    part: Product,
    quantity: number | string,
    type: DeliveryType = deliveryTypes.home,
  ) =>
    call(method, item, {
      fulfillmentTypeId: type,
      productId: part.productId,
      quantity,
      skuId: part.sku,
      storeNumber: store,
      vehicleId: '3301191',
    });
  const details = async () => (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  const lines = async () => {
    const { orders } = await details();
    return orders.flatMap(
      ({ orderType, shipmentInfoList }: { orderType: string; shipmentInfoList: object[] }) =>
        shipmentInfoList.flatMap(({ lineItemList }: { lineItemList?: Record<string, string>[] }) =>
          lineItemList!.map(({ lineItemId, itemQuantity }) => [orderType, lineItemId, itemQuantity]),
        ),
    );
  };
  return { call, send, details, lines };
};

const find = (wanted: (product: Product) => boolean) => allProducts().find(wanted)!;
const everywhere = find(
  (one) => stockAt(one, store) >= 3 && stockOnline(one) > 20 && one.shelf.name === 'Motor Oil',
);
const isGone = (one: Product) => stockOnline(one) === 0 && stockAt(one, store) === 0;
const gone = find((one) => isGone(one) && !isOrderedByPhone(one));
const byPhone = find((one) => isGone(one) && isOrderedByPhone(one));

test('a part in the cart keeps its vehicle when it is added again for another one', async () => {
  const { call, send } = visit();
  await send('POST', everywhere, 1);
  const more = {
    productId: everywhere.productId,
    skuId: everywhere.sku,
    fulfillmentTypeId: deliveryTypes.home,
    quantity: 2,
  };
  await call('POST', item, { ...more, vehicleId: '3201181' });
  const { orders } = (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  expect(orders[0].shipmentInfoList[0].lineItemList).toMatchObject([
    { vehicleId: '3301191', itemQuantity: '2' },
  ]);
});

test.each([
  ['2202150', false, '2015 Ram 2500'], // the engine isn't known
  ['2202151', true, '2015 Ram 2500 5.7L V8'],
])('an alternator in the cart for vehicle %s: is sure to fit: %s', async (vehicleId, vehicleFit, name) => {
  const { call, details } = visit();
  const { sku, productId } = find(
    ({ shelf, fits }) => shelf.name === 'Alternators' && fits!.value === 'Mopar 5.7L V8',
  );
  await call('POST', item, {
    skuId: sku,
    productId,
    fulfillmentTypeId: deliveryTypes.home,
    quantity: 1,
    vehicleId,
  });
  const [line] = (await details()).orders[0].shipmentInfoList[0].lineItemList;
  expect(line).toMatchObject({ vehicleFit, vehicleDisplayName: name });
});

test('the cart has one line for each part, and a request sets its quantity instead of adding to it', async () => {
  const { call, send, lines } = visit();
  await send('POST', everywhere, '2');
  const [[, id]] = await lines();
  await send('POST', everywhere, '2'); // as a browser does when the first answer is lost
  expect(await lines()).toEqual([['ONLINEORDER', id, '2']]);
  await send('PATCH', everywhere, 3, deliveryTypes.pickup);
  expect(await lines()).toEqual([['STOREORDER', id, '3']]);
  expect((await call('GET', '/ecomm/b2c/v1/order/mini-cart')).body.itemCount).toBe(3);

  const { lineItemFulfillmentOptions } = (await call('GET', '/ecomm/b2c/order/v4/availability')).body;
  expect(lineItemFulfillmentOptions[0]).toMatchObject({ commerceItemId: id });
  expect(
    lineItemFulfillmentOptions[0].fulfillmentOptions.filter(
      ({ selected }: { selected: boolean }) => selected,
    ),
  ).toMatchObject([{ fulfillmentTypeId: deliveryTypes.pickup }]);

  // The store doesn't have that many, so the line isn't changed to pickup.
  const many = stockAt(everywhere, store) + 1;
  await send('PATCH', everywhere, many);
  await send('POST', everywhere, 1, deliveryTypes.pickup);
  expect(await lines()).toEqual([['ONLINEORDER', id, String(many)]]);

  await send('PATCH', everywhere, '0', deliveryTypes.pickup);
  expect(await lines()).toEqual([]);
  expect((await send('PATCH', everywhere, '0', deliveryTypes.pickup)).status).toBe(200);
});

test('a part that is out of stock is refused with a text for the customer, and several parts are added all or none', async () => {
  const { call, send, lines } = visit();
  const few = find((one) => stockNextDay(one) === 3 || (stockOnline(one) > 12 && stockNextDay(one) === 12));
  const refusals = [
    await send('POST', gone, '1'),
    await send('POST', gone, '1', deliveryTypes.pickup),
    await send('POST', byPhone, '1'),
    await send('POST', everywhere, '100'),
    await send('POST', few, '13', deliveryTypes.nextDay),
    await send('PATCH', everywhere, '1'),
    await send('POST', { ...gone, sku: '00000000' }, '1'),
    await send('POST', everywhere, '0'),
  ];
  expect(refusals.map(({ status, body }) => [status, body.errorMessageDefault])).toEqual([
    [409, 'This product is not available for home delivery.'],
    [409, 'This product is not available at your store.'],
    [409, 'This product can only be ordered by phone. Please call your store.'],
    [409, 'You can buy at most 99 of one product.'],
    [409, expect.stringMatching(/^Only \d+ available for next day delivery\.$/)],
    [404, 'This item is no longer in your cart.'],
    [409, 'This product is no longer available.'],
    [400, 'Please choose a quantity.'],
  ]);
  const itemsList = [everywhere, gone].map(({ sku, productId }) => ({
    fulfillmentTypeId: deliveryTypes.home,
    productId,
    quantity: 1,
    skuId: sku,
    storeNumber: store,
  }));
  expect((await call('POST', `${item}s`, { itemsList })).status).toBe(409);
  expect(await lines()).toEqual([]);
  expect((await call('POST', `${item}s`, { itemsList: itemsList.slice(0, 1) })).body).toEqual({
    itemCount: 1,
  });
  expect((await visit('guest').send('POST', everywhere, '1', deliveryTypes.pickup)).status).toBe(409);
});

test('the amounts of a cart add up to the cent', async () => {
  const { send, details } = visit();
  const wanted = [
    find((one) => one.shelf.name === 'Batteries' && stockAt(one, store) > 1),
    find((one) => !!one.salePrice && one.core === 0 && stockOnline(one) > 5 && stockAt(one, store) > 3),
    find((one) => stockNextDay(one) > 3 && one.price < 10),
  ];
  await send('POST', wanted[0]!, '2', deliveryTypes.pickup);
  await send('POST', wanted[1]!, '3', deliveryTypes.pickup);
  await send('POST', wanted[2]!, '1', deliveryTypes.nextDay);
  const { orders, grandOrderPriceInfo: price, totalPriceAfterGiftLoyaltyPayments: left } = await details();

  const cents = (amount: number) => Math.round(amount * 100);
  const [battery, onSale, parcel] = wanted.map(({ price: list, salePrice }) => cents(salePrice ?? list));
  const fee = price.stateAuthFees['STATE BATTERY SALES FEE'];
  expect(fee).toBeGreaterThan(0);
  expect(cents(price.itemTotalPrice)).toBe(
    2 * battery! + 3 * onSale! + parcel! + 2 * cents(wanted[0]!.core) + cents(fee),
  );
  expect(cents(price.itemTotalPrice)).toBe(
    cents(price.subTotal) - cents(price.savingsPrice) + cents(price.corePrice) + cents(fee),
  );
  expect(cents(left)).toBe(cents(price.itemTotalPrice) + cents(price.shippingPrice) + cents(price.taxPrice));
  expect(price.shippingPrice).toBeGreaterThan(0);
  expect(orders).toMatchObject([
    { orderType: 'STOREORDER', shippingAddress: { city: 'Omaha' }, billingAddress: { email: '' } },
    { orderType: 'ONLINEORDER', shipmentInfoList: [{ shippingMethodId: '206' }] },
  ]);
  expect(orders[1]).not.toHaveProperty('shippingAddress');
});

test('promo codes are accepted or refused with the reason, and the rewards to earn follow the cart', async () => {
  const { call, send, details } = visit();
  const claim = (promotionId: string) => call('POST', '/ecomm/b2c/v1/coupons/claimCoupon', { promotionId });
  const earned = async () => (await call('GET', '/ecomm/b2c/order/v2/rewards/eligibility')).body;
  expect(await earned()).toMatchObject({ eligibility: false, additionalAmountToEligible: 20 });
  await send('POST', everywhere, '10');
  const { subTotal, savingsPrice } = (await details()).grandOrderPriceInfo;
  expect((await claim('save 15')).status).toBe(200);
  const refused = [await claim('SPRING25'), await claim('TAKE20'), await claim('NOTHING')];
  expect(refused.map(({ status, body }) => [status, body.errorMessageDefault])).toEqual([
    [400, 'This promo code has expired.'],
    [400, "Can't be combined with SAVE15. Remove that first."],
    [400, 'This promo code is not valid.'],
  ]);
  const { promotionsPrice } = (await details()).grandOrderPriceInfo;
  expect(promotionsPrice).toBeCloseTo((subTotal - savingsPrice) * 0.15, 2);
  expect((await earned()).qualifyingAmount).toBeCloseTo(subTotal - savingsPrice - promotionsPrice, 2);
  await call('POST', '/ecomm/b2c/v1/coupons/revokeCoupon', { couponId: 'SAVE15' });
  expect((await details()).grandOrderPriceInfo.promotionsPrice).toBe(0);
});

test('before checkout, each line that is no longer available is named', async () => {
  const { call } = visit('member with a full cart');
  const verify = async () => (await call('GET', '/ecomm/b2c/v1/order/verifyForCheckout')).body;
  const { orderEligibleForCheckout, lineItemErrorMessageList } = await verify();
  const [id] = Object.keys(lineItemErrorMessageList);
  expect([orderEligibleForCheckout, Object.keys(lineItemErrorMessageList)]).toEqual([false, [id]]);
  await call('DELETE', `/ecomm/b2c/order/v2/item/${id}`);
  expect(await verify()).toMatchObject({ orderEligibleForCheckout: true, lineItemErrorMessageList: {} });
});
