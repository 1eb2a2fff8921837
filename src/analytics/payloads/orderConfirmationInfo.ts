/*
 * Joins three snapshots of one purchase into the flat record of the confirmation's view. Most
 * product lists come from the checkout payload, the claimed promotions and the subtotal from the
 * cart payload, and the grand total, its revenue range and the two order ids from the placed
 * order. The recommendation types are looked up with the checkout's product ids, so they line up
 * with the reported `productIdList`.
 */
import type { PersistentCart } from '@/features/cart/state/persistentCart';
import type { CartPayload, CartScreenPayload } from './cartPayload';
import { getRecommendationTypes } from './checkoutInfo';
import type { CheckoutRecord } from './orderAnalytics';

/** A total on a boundary belongs to the lower range. */
function getRevenueBucket(total: number) {
  // A total of 0 or NaN has no range, and the field is then undefined.
  if (!total) return undefined;
  // Negative totals end here too.
  if (total < 100) return 'Less than $100';
  // Exactly 1000 goes on to the calculation, which gives "$900 - $1000".
  if (total > 1000) return 'Greater than $1000';
  // 250 gives ceil(2.5) - 1 = 2, so "$200 - $300", and 200 gives 1, so "$100 - $200". Exactly 100
  // would give 0 and the range "$0 - $100", but `Math.max` lifts it to "$100 - $200".
  const lowerLimit = Math.max(1, Math.ceil(total / 100) - 1) * 100;
  return `$${lowerLimit} - $${lowerLimit + 100}`;
}

/** The data of the confirmation's screen view, from the last reports of the cart and the checkout. */
export function createOrderConfrimationInfo(
  cart: CartScreenPayload | null,
  checkout: CartPayload | null,
  order: CheckoutRecord | null,
  paymentType: string,
  persistentCart: PersistentCart,
) {
  // All three snapshots are needed. Once one of them is cleared, the result has no fields at all,
  // not even the payment type.
  if (!cart || !checkout || !order) return {};
  return {
    orderPromoCodeClaimIdsList: cart.orderPromoCodeClaimIdsList,
    orderPromoCodesApplied: cart.orderPromoCodesApplied,
    product_orderId: cart.product_orderId,
    productIdList: checkout.productIdList,
    productFullfillmentTypeList: cart.productFullfillmentTypeList,
    productCorePriceList: checkout.productCorePriceList,
    productBrandList: checkout.productBrandList,
    productprice: checkout.productprice,
    productQuantityList: checkout.productQuantityList,
    productPartNumberList: checkout.productPartNumberList,
    productlevelsubTotalAmount: checkout.productlevelsubTotalAmount,
    totalShippingAmount: checkout.totalShippingAmount,
    totalTaxAmount: checkout.totalTaxAmount,
    paymentType,
    shippingMethodList: checkout.ShippingMethodList,
    shippingGroupIdList: checkout.shippingGroupIdList,
    subtotalAmount: cart.subtotalAmount,
    grandTotalAmount: order.summary.total,
    promoCode: checkout.promoCode,
    promoSavingsAmount: checkout.promoSavingsAmount,
    originalPartTypeIdList: checkout.originalPartTypeIdList,
    productRepositoryIdList: checkout.productRepositoryIdList,
    bopusOrderId: order.bopus?.groups[0]?.orderId ?? '',
    sthOrderId: order.sth?.groups[0]?.orderId ?? '',
    currencyCode: 'USD',
    fulfillmentAvailabilityList: checkout.fulfillmentAvailabilityList,
    fulfillmentAvailableAtSelectedQtyList: checkout.fulfillmentAvailableAtSelectedQtyList,
    productRequestedQuantityList: checkout.productRequestedQuantityList,
    revenueBucket: getRevenueBucket(order.summary.total),
    shippingAmountList: checkout.shippingAmountList,
    totalSavings: checkout.totalDiscountAmount,
    productAvailableQuantityList: checkout.productAvailableQuantityList,
    productDiscountPriceList: checkout.productDiscountPriceList,
    productPromoCodeClaimIdsList: checkout.productPromoCodeClaimIdsList,
    promoCount: checkout.promoCode.length,
    productRecommendationTypeList: getRecommendationTypes(checkout.productIdList, persistentCart),
  };
}
