import {
  type FulfillmentGroup,
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { mapGetCartItemsResponse } from './cartMappers';
import { parseDeliveryMethodAndQuantity } from './lineDelivery';
import type { DiscountReply, LineReply, OrderReply, ShipmentReply } from './wire';

const { STOREORDER: PICKUP, SAMEDAY: SAME_DAY, NEXTDAY: NEXT_DAY, ONLINEORDER: HOME } = FulfillmentMethod;

const option = (fulfillmentTypeId: number, availableQty: number, selected = false) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
    available: true,
    availableQty,
    selected,
  }) as SkuFulfillmentOption;

test.each<[string, SkuFulfillmentOption[], number, FulfillmentGroup, number | undefined]>([
  ['same day as chosen', [option(SAME_DAY, 5, true), option(NEXT_DAY, 9)], 5, HOME, SAME_DAY],
  [
    'next day when same day has too few',
    [option(SAME_DAY, 3, true), option(NEXT_DAY, 10)],
    5,
    HOME,
    NEXT_DAY,
  ],
  [
    'home delivery when next day has too few as well',
    [option(SAME_DAY, 3, true), option(NEXT_DAY, 4), option(HOME, 20)],
    5,
    HOME,
    HOME,
  ],
  [
    'next day, though it has too few, when home delivery has none',
    [option(SAME_DAY, 3, true), option(NEXT_DAY, 4), option(HOME, 0)],
    5,
    HOME,
    NEXT_DAY,
  ],
  [
    'home delivery when next day has none',
    [option(SAME_DAY, 3, true), option(NEXT_DAY, 0), option(HOME, 20)],
    5,
    HOME,
    HOME,
  ],
  [
    'same day, though it has too few, when there is no other method',
    [option(SAME_DAY, 3, true)],
    5,
    HOME,
    SAME_DAY,
  ],
  [
    'same day when its stock isn’t known',
    [option(SAME_DAY, 0, true), option(NEXT_DAY, 9)],
    5,
    HOME,
    SAME_DAY,
  ],
  [
    'home delivery when the chosen next day has too few',
    [option(NEXT_DAY, 4, true), option(HOME, 20)],
    5,
    HOME,
    HOME,
  ],
  ['none when none is selected', [option(NEXT_DAY, 4), option(HOME, 20)], 5, HOME, undefined],
  ['pickup from the store', [option(HOME, 4, true), option(PICKUP, 2)], 5, PICKUP, PICKUP],
  ['none when pickup isn’t offered', [option(HOME, 4, true)], 1, PICKUP, undefined],
])('the delivery method of a line is %s', (_case, options, quantity, group, typeId) => {
  const method = parseDeliveryMethodAndQuantity(options, quantity, group);
  expect(method.selectedMethod?.fulfillmentTypeId).toBe(typeId);
  expect(method.fulfillmentOptions.length > 0).toBe(typeId !== undefined);
});

const line = (
  id: string,
  more: Partial<LineReply> = {},
  price: Partial<LineReply['lineItemPriceInfo']> = {},
) =>
  ({
    lineItemId: id,
    itemQuantity: '3',
    vehicleSpecific: true,
    vehicleFit: true,
    vehicleDisplayName: '2019 Honda Civic',
    vehicleId: '3301191',
    discountsApplied: ['SPRING', 'SPRING'],
    productInfo: { skuId: `sku ${id}`, productId: `part ${id}`, originalPartType: 'type' },
    lineItemPriceInfo: {
      discounted: false,
      unitPrice: 4.35,
      retailPrice: 15,
      ...price,
    },
    ...more,
  }) as LineReply;
const coupon = { code: 'SPRING', discountMessage: '' } as DiscountReply;

const order = (orderType: string, lineItemList: LineReply[], couponInfoList: DiscountReply[] = []) => ({
  orderType,
  orderId: orderType,
  shipmentInfoList: [{ lineItemList } as ShipmentReply],
  promotionInfoList: [{ ...coupon, code: `${orderType} deal` }],
  couponInfoList,
});
const map = (...orders: OrderReply[]) =>
  mapGetCartItemsResponse(
    {
      orders: orders.length > 0 ? orders : undefined,
      totalPriceAfterGiftLoyaltyPayments: 20,
      grandOrderPriceInfo: {
        totalPrice: 20,
        itemTotalPrice: 13.1,
        subTotal: 15,
        taxPrice: 1,
        shippingPrice: 0,
        promotionsPrice: 0,
        savingsPrice: 0,
        corePrice: 0,
        stateAuthFees: { 'STATE BATTERY SALES FEE': 1.5 },
      },
    },
    { lineItemFulfillmentOptions: [{ commerceItemId: '2', fulfillmentOptions: [option(HOME, 9, true)] }] },
  )!;

test('merges the two orders into one cart, grouped by vehicle', () => {
  const { fullCartData, skuMappings } = map(
    order('ONLINEORDER', [line('2', {}, { discounted: true }), line('3', { vehicleFit: false })]),
    order('STOREORDER', [line('1')], [coupon]),
  );
  expect(fullCartData).toMatchObject({
    count: 9,
    totalBeforeShippingAndTax: '13.10',
    stateBatteryTax: 1.5,
    products: [
      {
        vehicleName: '2019 Honda Civic',
        items: [
          { commerceId: '1', imageUrl: '', priceCore: 0 },
          { commerceId: '2', price: '13.05' },
        ],
      },
      {
        vehicleName: 'Not Vehicle Specific',
        items: [{ commerceId: '3', vehicleFitmentLabel: 'DOESNOTFIT' }],
      },
    ],
    deals: [{ code: 'ONLINEORDER deal', itemCount: 0 }, { code: 'STOREORDER deal' }],
    promotions: [
      { code: 'SPRING', itemCount: 3, discountMessage: expect.stringMatching(/^Promo codes can only/) },
    ],
  });
  expect(skuMappings['sku 2']).toMatchObject({ count: 3, fulfillmentTypeId: HOME, totalPrice: '13.05' });
  expect(skuMappings['sku 1']).toMatchObject({ fulfillmentTypeId: 0, repositoryPartTypeId: 'part 1' });
});

test('tells an empty cart from a missing answer', () => {
  expect(map().fullCartData).toMatchObject({ count: 0, products: [] });
  expect(mapGetCartItemsResponse(null, {})).toBeNull();
});
