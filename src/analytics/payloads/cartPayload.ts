/*
 * Turns a cart, and the checkout summary once there is one, into the flat fields that analytics
 * reports. parseCartData first flattens the product groups into lines and then builds each
 * per-line list from that same array, so equal positions in those lists mean the same line.
 * getCartAnalyticsData runs it too, then keeps only the fields of the cart's screen view and adds
 * two of its own. Nothing is stored between calls, and the input is not changed.
 */
import { type CartItem, type FullCartData, getAllLines } from '@/features/cart/state/cartRecords';
import { FulfillmentGroup, FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { createFulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';
import type { CheckoutRecord } from './orderAnalytics';

interface Discount {
  code: string;
  applied: boolean;
  /**
   * May be negative, as in -0.1 for ten cents off. The savings use the absolute value and count a
   * missing amount as 0.
   */
  amount?: number;
  /** Set when the customer had to enter a code. */
  couponPromotion?: boolean;
}

interface CartReport {
  /**
   * Narrowed to the fields that are read, so a caller can report without having a complete cart.
   */
  cartData: Pick<FullCartData, 'subtotal' | 'tax' | 'products'> & {
    promotions: readonly Discount[];
    deals: readonly Discount[];
  };
  /**
   * When present, its promotions replace the sum of the cart's, and its tax takes precedence over
   * the cart's.
   */
  checkoutSummary?: CheckoutRecord;
  /** The error of a cart line. */
  errorItem?: { errorCodeDescription?: string; errorMessageKey?: string } | null;
}

// The back end sends some numbers as strings.
const formatNumbers = (values: readonly (number | string)[], decimals = 2) =>
  values.map((value) => parseFloat(String(value)).toFixed(decimals));

/** Rounds to cents, so that 0.1 and 0.2 make "0.3". */
const sumAmounts = (amounts: readonly number[]) =>
  String(Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 100) / 100);

/**
 * Names the way a line reaches the customer. Home delivery alone doesn't tell who ships the item,
 * so for that method the line's list of delivery types is searched as well. Types '101,102' with
 * home delivery selected give 'VDP' in this way.
 */
function getSelectedFulfillment({ selectedMethod, sthFulfillmentTypes }: CartItem) {
  const typeId = selectedMethod?.fulfillmentTypeId;
  if (typeId === FulfillmentMethod.ONLINEORDER) {
    // Tested before VDP, so it wins when a line lists both.
    if (sthFulfillmentTypes.includes(String(FulfillmentMethod.VDPDS))) return 'VDPDS';
    if (sthFulfillmentTypes.includes(String(FulfillmentMethod.VDP))) return 'VDP';
  }
  // Reached by other methods, by home delivery without a vendor type, and by a line with no method
  // selected, for which the ID is undefined.
  return parseFulfillmentTypeIdToName(typeId);
}

/** Describes the whole cart. Most fields are lists with one entry for each line, in the order of the cart. */
export function parseCartData({ cartData, checkoutSummary, errorItem }: CartReport) {
  const { promotions, deals, subtotal, tax } = cartData;
  // Every per-line list below must be mapped from this array without filtering, or its positions
  // would no longer match those of the other lists.
  const lines = getAllLines(cartData);
  // Keeps codes that were entered but not applied, because one field reports both kinds, as in
  // 'A-true:B-false'. Discounts without the coupon flag are dropped.
  const coupons = [...promotions, ...deals].filter(({ couponPromotion }) => couponPromotion);
  const quantities = lines.map(({ quantity }) => quantity);
  const parentProductIds = lines.map(({ parentProductId }) => parentProductId);
  // Both lists are empty for a report without a checkout, which leaves the shipping fields empty
  // and needs no separate case below.
  const pickups = checkoutSummary?.bopus?.groups ?? [];
  const deliveries = checkoutSummary?.sth?.groups ?? [];
  // Compares the group and not the single method, so a vendor's delivery that belongs to the home
  // delivery group counts as home delivery. A line with no selected method gives false for every
  // group.
  const isSelected = (group: FulfillmentGroup) =>
    lines.map(({ selectedMethod }) => selectedMethod?.groupTypeId === group);

  // Missing totals become 0. For tax, ?? comes before ||, so a checkout tax of 0 is kept and does
  // not fall back to the cart's estimate. Shipping is reported only if there is a delivery group,
  // even when the summary has an amount. In the combined shipping lists pickup groups come before
  // deliveries, so those positions refer to groups and not to cart lines.
  return {
    orderPromoCodeClaimIdsList: coupons.map(({ code, applied }) => `${code}-${applied}`).join(':'),
    orderPromoCodesApplied: coupons
      .filter(({ applied }) => applied)
      .map(({ code }) => code)
      .join(':'),
    productIdList: lines.map(({ skuNumber }) => skuNumber),
    productFullfillmentTypeList: lines.map(getSelectedFulfillment),
    productCorePriceList: formatNumbers(lines.map(({ unitCorePrice }) => unitCorePrice)),
    productprice: formatNumbers(lines.map(({ unitPrice }) => unitPrice)),
    productlevelsubTotalAmount: formatNumbers(
      lines.map(({ quantity, unitCorePrice, unitPrice }) => quantity * (unitCorePrice + unitPrice)),
    ),
    productBrandList: lines.map(({ brand }) => brand),
    subtotalAmount: subtotal || 0,
    productDiscountPriceList: formatNumbers(lines.map(({ discount }) => discount)),
    productAvailableQuantityList: formatNumbers(
      lines.map(({ availableQuantity }) => parseInt(String(availableQuantity), 10)),
      0,
    ),
    productRequestedQuantityList: formatNumbers(quantities, 0),
    promoSavingsAmount: checkoutSummary
      ? String(checkoutSummary.summary.promotions ?? 0)
      : sumAmounts(promotions.map(({ amount = 0 }) => Math.abs(amount))),
    // The cart's tax is an estimate, and may be missing until there is an address.
    totalTaxAmount: (checkoutSummary?.summary.tax ?? tax) || 0,
    originalPartTypeIdList: parentProductIds,
    fulfillmentAvailabilityList: lines.map(
      ({ fulfillmentOptions }) =>
        createFulfillmentOptionsAnalyticsData({ fulfillmentOptions }).availabilityString,
    ),
    fulfillmentAvailableAtSelectedQtyList: lines.map(
      ({ fulfillmentOptions, quantity }) =>
        createFulfillmentOptionsAnalyticsData({ fulfillmentOptions, itemQuantity: quantity })
          .availabilityAtSelectedQtyString ?? '',
    ),
    productRepositoryIdList: parentProductIds,
    sthSpecialOrderList: lines.map(({ fulfillmentOptions }) =>
      fulfillmentOptions.some(
        ({ fulfillmentTypeId, availableQty = 0 }) =>
          fulfillmentTypeId === FulfillmentMethod.VDP && availableQty > 0,
      ),
    ),
    nddEligibleList: lines.map(
      ({ selectedMethod }) => selectedMethod?.fulfillmentTypeId === FulfillmentMethod.NEXTDAY,
    ),
    sthList: isSelected(FulfillmentGroup.ONLINEORDER),
    bopusList: isSelected(FulfillmentGroup.STOREORDER),
    productQuantityList: formatNumbers(quantities, 0),
    productQuantitySum: quantities.reduce((sum, quantity) => sum + quantity, 0),
    product_orderId: lines.map(({ orderId }) => orderId),
    categoriesList: lines.map(({ category }) => category),
    productPartNumberList: lines.map(({ partNumber }) => partNumber),
    ShippingMethodList: [
      ...pickups.map(({ shipmentMethod }) => shipmentMethod),
      ...deliveries.map(({ shippingOptions }) => shippingOptions.shippingMethodName),
    ],
    productPromoCodeClaimIdsList: lines.map(({ discountsApplied }) => discountsApplied.join(',')),
    shippingGroupIdList: [...pickups, ...deliveries].map(({ shipmentId }) => shipmentId),
    promoCode: promotions.map(({ code }) => code),
    taxAmountList: [],
    totalDiscountAmount: sumAmounts(lines.map(({ discount }) => discount)),
    errorMsg: errorItem?.errorCodeDescription ?? '',
    errorMsgType: errorItem?.errorMessageKey ?? '',
    shippingAmountList: deliveries.map(({ shippingPrice }) => shippingPrice),
    sthOrderId: deliveries.map(({ orderId }) => orderId),
    totalShippingAmount: deliveries.length > 0 ? (checkoutSummary?.summary.shipping ?? 0) : 0,
    bopusOrderId: pickups.map(({ orderId }) => orderId),
  };
}

/**
 * Derived from the function, so a field added to or renamed in its result changes this type as
 * well.
 */
export type CartPayload = ReturnType<typeof parseCartData>;

/**
 * A list of what to keep, so a new field of parseCartData stays out of the screen view until it is
 * named here. At present productQuantitySum and categoriesList are left out. The satisfies clause
 * rejects names that the payload doesn't have, while as const keeps the exact names for the
 * result's type.
 */
const cartScreenFields = [
  'orderPromoCodeClaimIdsList',
  'orderPromoCodesApplied',
  'productIdList',
  'productFullfillmentTypeList',
  'productCorePriceList',
  'productprice',
  'productlevelsubTotalAmount',
  'productBrandList',
  'subtotalAmount',
  'productDiscountPriceList',
  'promoCode',
  'promoSavingsAmount',
  'productRequestedQuantityList',
  'productAvailableQuantityList',
  'productPromoCodeClaimIdsList',
  'product_orderId',
  'fulfillmentAvailabilityList',
  'fulfillmentAvailableAtSelectedQtyList',
  'originalPartTypeIdList',
  'productRepositoryIdList',
  'shippingAmountList',
  'totalShippingAmount',
  'taxAmountList',
  'sthSpecialOrderList',
  'productQuantityList',
  'ShippingMethodList',
  'shippingGroupIdList',
  'nddEligibleList',
  'sthList',
  'bopusList',
  'totalTaxAmount',
  'productPartNumberList',
  'totalDiscountAmount',
  'bopusOrderId',
  'sthOrderId',
  'errorMsg',
  'errorMsgType',
] as const satisfies readonly (keyof CartPayload)[];

/** The data of the cart's screen view. */
export function getCartAnalyticsData({
  gapToEarnStatus,
  ...report
}: CartReport & { gapToEarnStatus?: string }) {
  const payload = parseCartData(report);
  // Object.fromEntries loses the link between names and value types, so the cast restores it from
  // the field list. Spreading an empty or missing gapToEarnStatus adds no field. The
  // recommendation list starts empty because the cart data holds no recommendation types.
  return {
    ...(Object.fromEntries(cartScreenFields.map((name) => [name, payload[name]])) as Pick<
      CartPayload,
      (typeof cartScreenFields)[number]
    >),
    ...(gapToEarnStatus && { gapToEarnStatus }),
    productRecommendationTypeList: [] as string[],
  };
}

export type CartScreenPayload = ReturnType<typeof getCartAnalyticsData>;
