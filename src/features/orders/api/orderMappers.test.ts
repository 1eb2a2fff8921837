/*
 * Checks how raw replies of the order back end become the records that the app shows. The replies
 * are deliberately sparse, so the tests also pin down the fallbacks for missing fields. Most
 * expectations use toMatchObject, which ignores fields that aren't listed.
 */
import { mapGetOrderDetails, mapGetUserOrders, mapGetUserOrdersV3 } from './orderMappers';

/**
 * Leaving out corePrice means that the back end sent no deposit, which differs from a deposit of
 * 0.
 */
const line = (vehicleDisplayName?: string, corePrice?: number) => ({
  lineItemId: '1',
  itemQuantity: '2',
  vehicleDisplayName,
  lineItemPriceInfo: { unitPrice: 12.99, corePrice },
});

test('lines are grouped by vehicle, and gift cards are added up', () => {
  const details = mapGetOrderDetails({
    orderType: 'order',
    shipmentInfoList: [
      {
        shipmentId: '1',
        lineItemList: [line('Civic'), line(), line('Civic'), line('')],
        paymentInfoList: [
          { paymentMethod: 'GIFTCARD', appliedAmount: 10 },
          { paymentMethod: 'MERCHCARD', appliedAmount: 4.1 },
          { paymentMethod: 'GIFTCARD', appliedAmount: 5.2 },
          { paymentMethod: 'LOYALTYCARD', appliedAmount: 5 },
          { paymentMethod: 'VISA', maskedAccountNumber: 'XXXX1234' },
        ],
      },
    ],
  });
  // GIFTCARD and MERCHCARD count together: 10 + 4.1 + 5.2 = 19.3. The 5 from LOYALTYCARD is
  // reported separately as rewards.
  expect(details).toMatchObject({
    orderType: 'STH',
    orderStatus: 'UNKNOWN_STATUS',
    orderPrice: { giftCardDiscount: 19.3, rewardsDiscount: 5, stateBatteryTax: 0 },
    shipmentGroups: [
      { itemsCount: 4, products: [{ vehicleName: 'Civic' }, { vehicleName: 'Not Vehicle Specific' }] },
    ],
  });
  // A missing name and an empty one fall into the same group, so four lines make two groups of
  // two.
  expect(details.shipmentGroups[0]!.products.map(({ items }) => items.length)).toEqual([2, 2]);
  expect(details.paymentsInformation.at(-1)!.maskedAccountNumber).toBe('****1234');
});

test('a shipment has the sum of its core deposits, if its lines have them', () => {
  // The rounding matters for 10.1 + 20.2, which isn't exactly 30.3 in binary arithmetic. A single
  // deposit of 0 stays 0, and no deposit at all gives undefined.
  const shipments = [[line('', 10.1), line('', 20.2)], [line('', 0)], [line()]];
  const shipmentInfoList = shipments.map((lineItemList, index) => ({ shipmentId: `${index}`, lineItemList }));
  const { shipmentGroups } = mapGetOrderDetails({ shipmentInfoList });
  expect(shipmentGroups.map(({ corePrice }) => corePrice)).toEqual([30.3, 0, undefined]);
});

test('an incomplete order doesn’t break the list', () => {
  const unknownPart = { lineItemId: '1', itemQuantity: '2', vehicleDisplayName: 'Civic' };
  const shipmentInfoList = [{ shipmentId: '1' }, { shipmentId: '2', lineItemList: [unknownPart] }];
  // Neither order has a date, so both sort as time 0 and keep the order of the reply.
  const { orders } = mapGetUserOrders({ orders: [{ shipmentInfoList }, { orderId: 'KV2' }] });
  expect(orders).toMatchObject([
    {
      shipmentGroups: [
        { products: [] },
        { products: [{ items: [{ name: 'Details not available', price: '', quantity: 2 }] }] },
      ],
    },
    { orderId: 'KV2' },
  ]);
});

// The first two rows show the status code, with only 'Picked' translated; the third shows the
// description.
test.each([
  ['InStore', 'Picked', 'IN_STORE_PICKED'],
  ['InStore', 'RETURN', 'RETURN'],
  ['STOREORDER', 'READY', 'In words'],
])('status of an order: %s, %s', (orderType, orderStatus, status) => {
  const raw = { orderType, orderStatus, orderStatusDescription: 'In words' };
  expect(mapGetOrderDetails(raw).orderStatusDescription).toBe(status);
});

test('the newest order comes first, and a missing list is an error only in the older history', () => {
  // Compared as text, December would come out as the newest; the expected order needs real dates,
  // including the year.
  const orders = ['12/31/2024 23:59:59', '01/15/2025 10:00:00'].map((orderSubmittedDate) => ({
    orderSubmittedDate,
  }));
  expect(mapGetUserOrders({ orders }).orders.map(({ orderDate }) => orderDate.slice(0, 5))).toEqual([
    '01/15',
    '12/31',
  ]);
  expect(mapGetUserOrdersV3({})).toMatchObject({ orders: [], itemsCount: 0 });
  // toThrow looks for this text anywhere in the message.
  expect(() => mapGetUserOrders({})).toThrow('no orders');
});
