/*
 * Joins stock, prices and ratings from separate replies into the add-on items of the cart. The
 * price list leads: it sets the order of the items, and the other two are looked up by SKU for
 * each price.
 */
import { getPriceInfo } from '@/analytics/personalisation/getSkuDetailsForMonetateRecommendations';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import type { ProductRatingSummary } from '@/features/reviews/state/reviewRecords';
import type { CartAddOnItem } from '../state/cartRecords';
import type { SkuAvailabilityReply, SkuPriceReply } from './wire';

/** Maps each price to an item. Items without stock data are left out. */
export function mapAdditionalListResponse(
  availabilities: readonly SkuAvailabilityReply[],
  prices?: readonly SkuPriceReply[] | null,
  ratings?: Record<string, ProductRatingSummary> | null,
): CartAddOnItem[] {
  // `flatMap` lets a price give one item or, with an empty array, none. Without prices the result
  // is empty.
  return (prices ?? []).flatMap((price) => {
    // The SKU of a price is nested in its own availability part. If the stock list holds a SKU
    // twice, the first entry is used.
    const sku = availabilities.find(({ skuId }) => skuId === price.availabilityInfoVO.skuId);
    if (!sku) return [];
    const { attributesInfoVO: product, availabilityInfoVO: quantities } = sku;
    // With no ratings at all, the item's `ratings` stays undefined. If just this SKU has none, it
    // gets a rating of 0 with 0 reviews.
    const rating = ratings?.[sku.skuId];
    return {
      skuID: sku.skuId,
      productID: product.productId,
      productImage: product.productImage ?? '',
      productTitle: product.productTitle,
      productURL: product.productURL,
      productRepositoryID: product.productRepositoryId,
      originalPartTypeID: product.originalPartTypeId,
      brand: product.brandName,
      // The cart charges the current price.
      productPrice: Number(getPriceInfo(price).currentPrice),
      availabilityInfoVO: quantities,
      mappedAvailabilityInfo: {
        [FulfillmentMethod.STOREORDER]: quantities.bopusQuantity,
        [FulfillmentMethod.NEXTDAY]: quantities.nddQuantity,
        [FulfillmentMethod.SAMEDAY]: quantities.sddQuantity,
        [FulfillmentMethod.ONLINEORDER]: quantities.sthQuantity,
      },
      fulfillmentOptions: prepareFulfillmentOptions(
        price.skuPricingAndAvailability.skuAvailabilityInfo?.fulfillmentOptions,
      ),
      ratings: ratings
        ? { rating: rating?.overallRating ?? 0, numberOfReviews: rating?.totalReviewCount ?? 0 }
        : undefined,
    };
  });
}
