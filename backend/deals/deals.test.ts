/*
 * Tests deals from the product page to the cart through the HTTP interface: which are offered,
 * what they cost, and what happens if parts are removed, shared by two deals or replaced. The
 * expected prices come from the deals themselves, either from the amount in their description or
 * from the sum of their slots. Parts are chosen by their stock, so that a lack of pieces can't
 * make a test fail.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { findProduct } from '../world/catalogue/products';
import { stockOnline } from '../world/catalogue/stock';
import type { Deal } from '../world/types';
import { deliveryTypes } from '../world/deliveryTypes';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

const civic = '3301191';

test('a deal costs what its text says, and applies as long as all its parts are in the cart', async () => {
  backEnd.situation('guest with a vehicle and a store');
  const { call } = createTestClient(backEnd.url);
  // Ends with an open parameter, to which the path of a shelf is added.
  const filters = `/external/product-discovery/browse-search/v1/product-shelves?vehicleId=${civic}&canonicalPath=`;
  const { skuRecords } = (await call('GET', `${filters}/auto-parts/filters/oil-filters`)).body
    .productShelfResults;
  const sku = skuRecords.find(({ itemDescription }: { itemDescription: string }) =>
    itemDescription.startsWith('Purelane Extended Life'),
  ).itemId;
  const path = `/ecomm/b2c/browse/v3/skus/${sku}/deals`;
  const [deal] = Object.values<{ id: string; description: string }>((await call('GET', path)).body.deals);
  const options = `${path}/${deal!.id}/fulfillment-options`;
  // The store number at the end of the path is empty, so one of the two ways of delivery is
  // available and the other isn't.
  const { dealfulfillmentOptions } = (await call('GET', `${options}/vehicles/${civic}/stores/`)).body;
  expect(dealfulfillmentOptions).toMatchObject({ '101': { available: true }, '108': { available: false } });
  // The filter is for another make.
  expect(
    (await call('GET', `${options}/vehicles/1601154/stores/2107`)).body.dealfulfillmentOptions['101']
      .available,
  ).toBe(false);

  const { constraints } = (await call('GET', `${path}/${deal!.id}/fulfillment-option/101`)).body;
  const slots = Object.values<{ id: string; skus: string[]; minQty: number }>(constraints);
  // The first slot lists the part that the customer came from before its others, so the first
  // choice includes the oil filter from above.
  const chosen = slots.map(({ skus }) => skus[0]!);
  const { skus } = (
    await call('GET', `${path}/${deal!.id}/constraint-skus/${chosen.join()}/fulfillment-option/101`)
  ).body;
  // In these replies, a part without a discount has 0 here. The full price as the discount is what
  // marks the part as free.
  expect(skus[chosen[2]!].discountPrice).toBe(skus[chosen[2]!].productTotalPrice); // free

  const itemsList = slots.map(({ id, minQty }, index) => ({
    constraintId: id,
    fulfillmentTypeId: deliveryTypes.home,
    quantity: minQty,
    skuId: chosen[index],
    price: 0.01, // a price from the caller is ignored
    vehicleId: civic,
  }));
  const add = `/ecomm/b2c/order/v4/skus/${sku}/deals/${deal!.id}`;
  // A deal needs an item for each of its slots, and here the first one is missing.
  expect((await call('POST', add, { itemsList: itemsList.slice(1) })).status).toBe(400);
  await call('POST', add, { itemsList });
  // Adding the same deal again must replace it. The price below would not match the text if the
  // parts were counted twice.
  await call('POST', add, { itemsList });
  const details = async () => (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  const full = await details();
  // The text has the amount with two decimals, so a total of 49.9 is looked for as "$49.90".
  expect(deal!.description).toContain(`$${full.grandOrderPriceInfo.itemTotalPrice.toFixed(2)} `);
  expect(full.orders[0].promotionInfoList).toMatchObject([{ code: deal!.id, applied: true }]);

  const [line] = full.orders[0].shipmentInfoList[0].lineItemList;
  expect(line.discountsApplied).toEqual([deal!.id]);
  // Without one of its parts, the deal gives no discount, but it stays in the cart's list with a
  // message that says why.
  await call('DELETE', `/ecomm/b2c/order/v2/item/${line.lineItemId}`);
  const { orders, grandOrderPriceInfo } = await details();
  expect(grandOrderPriceInfo.promotionsPrice).toBe(0);
  expect(orders.flatMap((order: { promotionInfoList: object[] }) => order.promotionInfoList)).toMatchObject([
    { code: deal!.id, applied: false, discountMessage: 'Not all items of this deal are in your cart.' },
  ]);
  // The part comes back as an ordinary item, not through the deal. The cart still remembers the
  // deal, so it applies again and the totals are the same as before.
  await call('POST', '/ecomm/b2c/order/v4/item', { ...itemsList[0], productId: '', storeNumber: '' });
  expect((await details()).grandOrderPriceInfo).toEqual(full.grandOrderPriceInfo);
});

test('oil changes for two cars include the same cleaner twice, free of charge', async () => {
  backEnd.situation('guest with a vehicle and a store');
  const { call } = createTestClient(backEnd.url);
  // Both deals and the repeated one need pieces of the same cleaner, so each part must have more
  // than two in stock.
  const canBeSent = ({ slots }: Deal) => slots.every(({ skus }) => stockOnline(findProduct(skus[0]!)!) > 2);
  const oilChanges = backEnd.state.world.deals.filter((deal) => deal.slots.length === 3 && canBeSent(deal));
  const addDeal = async ({ id, slots }: Deal) =>
    call('POST', `/ecomm/b2c/order/v4/skus/${slots[0]!.skus[0]}/deals/${id}`, {
      itemsList: slots.map((slot) => ({
        constraintId: slot.id,
        fulfillmentTypeId: deliveryTypes.home,
        quantity: 1,
        skuId: slot.skus[0],
      })),
    });
  const chosen = oilChanges.slice(0, 2);
  // The first deal is added once more at the end. For the shared cleaner, the deals ask for 1
  // piece, then 1 + 1 = 2, and then 2 again, as a deal doesn't count its own earlier parts.
  for (const deal of [...chosen, chosen[0]!]) await addDeal(deal);
  // Each slot needs one piece here, so the sum of the slot prices is the price of both deals.
  const price = chosen.flatMap(({ slots }) => slots).reduce((total, slot) => total + slot.price, 0);
  const { grandOrderPriceInfo } = (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  // Sums of decimal fractions aren't exact in floating point, so the amounts are compared to the
  // cent.
  expect(grandOrderPriceInfo.itemTotalPrice).toBeCloseTo(price, 2);
});

// The second value lists the positions of the lines that are deleted before the deal is added
// again.
test.each([
  ['whole', []],
  ['after its filter was removed', [0]],
])('the first deal, %s, is replaced by the same deal with another oil', async (_, removed) => {
  backEnd.situation('guest with a vehicle and a store');
  const { call } = createTestClient(backEnd.url);
  // Takes the first part of every slot except the second, where the oil can be chosen.
  const skus = ({ slots }: Deal, oil: number) =>
    slots.map((slot, index) => slot.skus[index === 1 ? oil : 0]!);
  const canBeSent = (deal: Deal) =>
    [...skus(deal, 0), ...skus(deal, 1)].every((sku) => stockOnline(findProduct(sku)!) > 2);
  // The deal must offer at least two oils, and the parts for both choices must be in stock.
  const deal = backEnd.state.world.deals.find((one) => one.slots[1]?.skus[1] && canBeSent(one))!;
  const addDeal = (oil: number) =>
    call('POST', `/ecomm/b2c/order/v4/skus/${skus(deal, oil)[0]}/deals/${deal.id}`, {
      itemsList: skus(deal, oil).map((skuId, index) => ({
        constraintId: deal.slots[index]!.id,
        fulfillmentTypeId: deliveryTypes.home,
        quantity: 1,
        skuId,
      })),
    });
  await addDeal(0);
  const { orders } = (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  const lines = orders[0].shipmentInfoList[0].lineItemList;
  for (const line of removed) await call('DELETE', `/ecomm/b2c/order/v2/item/${lines[line].lineItemId}`);
  // The old oil has to leave the cart, or there would be one item more than the deal has slots. A
  // filter that was removed has to be back.
  expect((await addDeal(1)).body.itemCount).toBe(deal.slots.length);
  const { grandOrderPriceInfo } = (await call('GET', '/ecomm/b2c/order/v4/details')).body;
  // An old oil left in the cart would be charged at its full price and raise the total above the
  // amount in the text.
  expect(deal.description).toContain(`$${grandOrderPriceInfo.itemTotalPrice.toFixed(2)} `);
});
