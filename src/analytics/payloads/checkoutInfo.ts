/*
 * Reshapes a cart payload into the flat record reported for the payment screen, copying its lists
 * and shipping amount and renaming two fields on the way. The persistent cart supplies the
 * recommendation types, which are looked up with the ids in `productIdList`.
 */
import { type PersistentCart, ProductRecommendationTypes } from '@/features/cart/state/persistentCart';
import type { CartPayload } from './cartPayload';

/**
 * Keeps the order and length of the SKU list, so an entry can be matched with its product by
 * position. A SKU that the persistent cart doesn't hold, or holds without a type, gets
 * `KESTROVA_OTHERS` instead of a gap.
 */
export const getRecommendationTypes = (skuNumbers: readonly string[], persistentCart: PersistentCart) =>
  skuNumbers.map(
    (skuNumber) =>
      persistentCart[skuNumber]?.productRecommendationType ?? ProductRecommendationTypes.KESTROVA_OTHERS,
  );

/** The data of the payment screen's view. */
export const createCheckoutInfo = (cart: CartPayload, persistentCart: PersistentCart) => ({
  productIdList: cart.productIdList,
  productFulfillmentTypeList: cart.productFullfillmentTypeList,
  productCorePriceList: cart.productCorePriceList,
  productBrandList: cart.productBrandList,
  productPriceList: cart.productprice,
  productQuantityList: cart.productQuantityList,
  productPartNumberList: cart.productPartNumberList,
  totalShippingAmount: cart.totalShippingAmount,
  originalPartTypeIdList: cart.originalPartTypeIdList,
  productRepositoryIdList: cart.productRepositoryIdList,
  currencyCode: 'USD',
  fulfillmentAvailabilityList: cart.fulfillmentAvailabilityList,
  fulfillmentAvailableAtSelectedQtyList: cart.fulfillmentAvailableAtSelectedQtyList,
  productRequestedQuantityList: cart.productRequestedQuantityList,
  productAvailableQuantityList: cart.productAvailableQuantityList,
  productRecommendationTypeList: getRecommendationTypes(cart.productIdList, persistentCart),
});
