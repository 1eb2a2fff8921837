/*
 * Builds one cart of two lines and one checkout, and follows them through the payloads of the
 * cart, the payment screen and the order confirmation. The later payloads are made from the
 * results of the earlier ones, so a changed field name or list order in parseCartData shows up in
 * several tests. The fixtures are shared, and their values are chosen to tell apart sources that
 * could be confused, such as the cart's tax and the checkout's.
 */
import type { CartItem } from '@/features/cart/state/cartRecords';
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { getCartAnalyticsData, parseCartData } from './cartPayload';
import { createCheckoutInfo } from './checkoutInfo';
import { createOrderConfrimationInfo } from './orderConfirmationInfo';

const { STOREORDER: PICKUP, ONLINEORDER: HOME, VDP } = FulfillmentMethod;

/**
 * Pickup has fewer pieces than the two pads asked for and delivery has more, so the plain
 * availability and the availability at the selected quantity differ.
 */
const pickup = { fulfillmentTypeId: PICKUP, groupTypeId: PICKUP, available: true, availableQty: 1 } as const;
const delivery = { fulfillmentTypeId: HOME, groupTypeId: HOME, available: true, availableQty: 5 } as const;
/**
 * Not available, yet with a quantity of 3. The special order field looks at the quantity alone, so
 * the pads still count as a special order.
 */
const fromVendor = { fulfillmentTypeId: VDP, groupTypeId: HOME, available: false, availableQty: 3 } as const;

/**
 * Home delivery is selected, but the list of types includes the vendor's, so the line is reported
 * as 'VDP' and not as an ordinary delivery.
 */
const pads = {
  skuNumber: '123',
  partNumber: 'GS1210',
  brand: 'Granite Stop',
  quantity: 2,
  availableQuantity: 4,
  unitCorePrice: 10,
  unitPrice: 15.5,
  discount: 0.1,
  parentProductId: 'p1',
  category: 'Brakes',
  orderId: 'o1',
  discountsApplied: ['A', 'B'],
  fulfillmentOptions: [pickup, delivery, fromVendor] as SkuFulfillmentOption[],
  selectedMethod: delivery,
  sthFulfillmentTypes: '101,102',
} as CartItem;
/**
 * Shares prices, brand and available quantity with the pads. Only the fields replaced here show
 * which entry of a list belongs to which line; the empty lists also cover a line without options
 * or discounts.
 */
const oil = {
  ...pads,
  skuNumber: '456',
  quantity: 1,
  discount: 0.2,
  discountsApplied: [] as string[],
  fulfillmentOptions: [] as SkuFulfillmentOption[],
  selectedMethod: pickup,
} as CartItem;

const group = { vehicleName: '', vehicleId: '', type: 'PARTS' } as const;
/**
 * A is an applied coupon, B a coupon that is not applied, and C no coupon at all, so C is missing
 * from both code lists. B's amount of -5 must not enter the savings, which count promotions but
 * not deals.
 */
const cartData = {
  subtotal: 46.5,
  tax: 3.2,
  products: [
    { ...group, items: [pads] },
    { ...group, items: [oil] },
  ],
  promotions: [{ code: 'A', applied: true, couponPromotion: true, amount: -0.1 }],
  deals: [
    { code: 'B', applied: false, couponPromotion: true, amount: -5 },
    { code: 'C', applied: true },
  ],
};
/**
 * The tax and promotions differ from the cart's on purpose of comparison: a result of 3.2 or '0.1'
 * would mean that the cart's values were used.
 */
const checkoutSummary = {
  summary: { total: 200.01, tax: 4.1, shipping: 5.99, promotions: 2 },
  bopus: { groups: [{ orderId: 'o1', shipmentId: 's1', shipmentMethod: 'Store Pickup' }] },
  sth: {
    groups: [
      {
        orderId: 'o2',
        shipmentId: 's2',
        shippingPrice: 5.99,
        shippingOptions: { shippingMethodName: 'Shipping Ground' },
      },
    ],
  },
};

test('a cart becomes lists with one entry for each line', () => {
  expect(parseCartData({ cartData })).toEqual({
    orderPromoCodeClaimIdsList: 'A-true:B-false',
    orderPromoCodesApplied: 'A',
    productIdList: ['123', '456'],
    productFullfillmentTypeList: ['VDP', 'BOPUS'],
    productCorePriceList: ['10.00', '10.00'],
    productprice: ['15.50', '15.50'],
    productlevelsubTotalAmount: ['51.00', '25.50'],
    productBrandList: ['Granite Stop', 'Granite Stop'],
    subtotalAmount: 46.5,
    productDiscountPriceList: ['0.10', '0.20'],
    productAvailableQuantityList: ['4', '4'],
    productRequestedQuantityList: ['2', '1'],
    promoSavingsAmount: '0.1',
    totalTaxAmount: 3.2,
    originalPartTypeIdList: ['p1', 'p1'],
    fulfillmentAvailabilityList: [
      '108-true:101-true:107-false:106-false:102-true:103-false',
      '108-false:101-false:107-false:106-false:102-false:103-false',
    ],
    fulfillmentAvailableAtSelectedQtyList: [
      '108-false:101-true:107-false:106-false',
      '108-false:101-false:107-false:106-false',
    ],
    productRepositoryIdList: ['p1', 'p1'],
    sthSpecialOrderList: [true, false],
    nddEligibleList: [false, false],
    sthList: [true, false],
    bopusList: [false, true],
    productQuantityList: ['2', '1'],
    productQuantitySum: 3,
    product_orderId: ['o1', 'o1'],
    categoriesList: ['Brakes', 'Brakes'],
    productPartNumberList: ['GS1210', 'GS1210'],
    ShippingMethodList: [],
    productPromoCodeClaimIdsList: ['A,B', ''],
    shippingGroupIdList: [],
    promoCode: ['A'],
    taxAmountList: [],
    totalDiscountAmount: '0.3',
    errorMsg: '',
    errorMsgType: '',
    shippingAmountList: [],
    sthOrderId: [],
    totalShippingAmount: 0,
    bopusOrderId: [],
  });
});

// The summary's promotions and tax replace the cart's. Pickup groups add methods and group IDs but
// no shipping price, so there are two methods and only one amount.
test('a checkout adds its shipping groups, pickup first', () => {
  const errorItem = { errorCodeDescription: 'Not to Alaska.', errorMessageKey: 'restricted' };
  expect(parseCartData({ cartData, checkoutSummary, errorItem })).toMatchObject({
    promoSavingsAmount: '2',
    totalTaxAmount: 4.1,
    ShippingMethodList: ['Store Pickup', 'Shipping Ground'],
    shippingGroupIdList: ['s1', 's2'],
    shippingAmountList: [5.99],
    sthOrderId: ['o2'],
    totalShippingAmount: 5.99,
    bopusOrderId: ['o1'],
    errorMsg: 'Not to Alaska.',
    errorMsgType: 'restricted',
  });
});

test('the cart’s screen view omits some fields, and includes the distance to the next reward', () => {
  const payload = getCartAnalyticsData({ cartData, gapToEarnStatus: '$5 to go' });
  expect(payload).toMatchObject({ productIdList: ['123', '456'], gapToEarnStatus: '$5 to go' });
  expect(payload).not.toHaveProperty('productQuantitySum');
  expect(payload).not.toHaveProperty('categoriesList');
  // An empty status is left out entirely, so the field is absent and not an empty string.
  expect(getCartAnalyticsData({ cartData, gapToEarnStatus: '' })).not.toHaveProperty('gapToEarnStatus');
});

describe('an order', () => {
  // Keyed by SKU number. Only the oil has an entry, so the pads show the fallback
  // 'Kestrova-Others'.
  const persistentCart = { '456': { productRecommendationType: 'Cart-QuickAdds' } } as const;
  const checkoutData = parseCartData({ cartData, checkoutSummary });
  const cartView = getCartAnalyticsData({ cartData });
  // Varies nothing but the order total, which decides the revenue range.
  const confirm = (total: number) =>
    createOrderConfrimationInfo(
      cartView,
      checkoutData,
      { ...checkoutSummary, summary: { ...checkoutSummary.summary, total } },
      'VISA',
      persistentCart,
    );

  test('is reported with other field names by the payment screen', () => {
    // The payment screen's names differ slightly from the cart's: 'productFullfillmentTypeList'
    // loses an l, and 'productprice' becomes 'productPriceList'. The values stay the same.
    expect(createCheckoutInfo(checkoutData, persistentCart)).toMatchObject({
      productFulfillmentTypeList: ['VDP', 'BOPUS'],
      productPriceList: ['15.50', '15.50'],
      productRecommendationTypeList: ['Kestrova-Others', 'Cart-QuickAdds'],
    });
  });

  test('is reported by its confirmation, from the data of the cart and the checkout', () => {
    // The order IDs are plain strings here, while the checkout payload holds them in lists.
    expect(confirm(200.01)).toMatchObject({
      productFullfillmentTypeList: ['VDP', 'BOPUS'],
      shippingMethodList: ['Store Pickup', 'Shipping Ground'],
      bopusOrderId: 'o1',
      sthOrderId: 'o2',
      grandTotalAmount: 200.01,
      paymentType: 'VISA',
      totalSavings: '0.3',
      promoCount: 1,
      productRecommendationTypeList: ['Kestrova-Others', 'Cart-QuickAdds'],
    });
    // With null in place of the cart's payload, the result is an empty object.
    expect(createOrderConfrimationInfo(null, checkoutData, checkoutSummary, 'VISA', {})).toEqual({});
  });

  // A range includes its upper end, so 200 is still '$100 - $200' and 200.01 is in the next one.
  // The exception is 100, which no longer counts as less than $100. A total of 0 has no range.
  test.each([
    [0, undefined],
    [99.99, 'Less than $100'],
    [100, '$100 - $200'],
    [200, '$100 - $200'],
    [200.01, '$200 - $300'],
    [1000, '$900 - $1000'],
    [1000.5, 'Greater than $1000'],
  ])('of %d dollars is in the range %s', (total, revenueBucket) => {
    expect(confirm(total)).toMatchObject({ revenueBucket });
  });
});
