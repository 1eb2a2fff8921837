import { getPriceInfo } from '@/analytics/personalisation/getPriceInfo';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { createFulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { fetchSkuDetailsAndDeals } from '@/features/product-details/api/fetchSkuDetailsAndDeals';
import type { ProductRatingSummary } from '@/features/product-details/reviews/api/reviewRecords';
import { getShelfProductRatings } from '@/features/product-details/reviews/api/reviewsApi';
import type { Product } from '../state/productRecords';
import type { ShelfRecord, SkuDetailsRecord } from './wire';

export type ProductRatings = Record<string, ProductRatingSummary> | null;

export interface SkusAndReviews {
  skuDetails: SkuDetailsRecord[];
  productRatings: ProductRatings;
}

/** Where the prices and the availability of some ids, joined by commas, are to be had now. */
export const getSkuPricesUrl = (skuIds: string): string =>
  getState().globalConfig.separateSKUDetailsEnabled
    ? URLBuilderRA.getSkuPriceAvailability(skuIds)
    : URLBuilderRA.getSkuDetailsUrl(skuIds);

/** The SKU records of some ids, joined by commas, from the services that the configuration names. */
export async function fetchSkuDetails(skuIds: string): Promise<SkuDetailsRecord[]> {
  if (!getState().globalConfig.separateSKUDetailsEnabled)
    return getRequest<SkuDetailsRecord[]>(URLBuilderRA.getSkuDetailsUrl(skuIds));
  const skus = await fetchSkuDetailsAndDeals(skuIds);
  if (!Array.isArray(skus)) throw skus;
  return skus;
}

const getSku = (item: Pick<Product, 'skuNumber'> | Pick<ShelfRecord, 'itemId'>) =>
  String('skuNumber' in item ? item.skuNumber : item.itemId);

/** Prices, availability and ratings of a page of products. Ratings that can't be had are null; all else rejects. */
export async function getSkusAndReviews(
  items: readonly (Pick<Product, 'skuNumber'> | Pick<ShelfRecord, 'itemId'>)[],
): Promise<SkusAndReviews> {
  const skus = items.map(getSku);
  try {
    const [skuDetails, productRatings] = await Promise.all([
      fetchSkuDetails(skus.join(',')),
      getShelfProductRatings(skus),
    ]);
    return { skuDetails, productRatings };
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** What a product gains from its SKU record and its ratings. Without a record nothing of it can be had. */
export function mapSkuDetailsForProduct(
  skuDetails: readonly SkuDetailsRecord[],
  productRatings: ProductRatings,
  skuNumber: string,
) {
  const details = skuDetails.find((one) => String(one.skuPricingAndAvailability.skuId) === skuNumber);
  const sku = details?.skuPricingAndAvailability;
  const rating =
    productRatings && Object.hasOwn(productRatings, skuNumber) ? productRatings[skuNumber] : undefined;
  const { currentPrice, strikethroughPrice } = getPriceInfo(details);
  const fulfillmentOptions = prepareFulfillmentOptions(sku?.skuAvailabilityInfo?.fulfillmentOptions);
  return {
    // No stars that could be had are not the same as none.
    overallRating: productRatings ? (rating?.overallRating ?? 0) : undefined,
    totalReviewCount: rating?.totalReviewCount ?? 0,
    ratingDistribution: rating?.ratingDistribution,
    price: currentPrice,
    strikethroughPrice,
    discountPrice: String(sku?.discountedPrice || 0),
    corePrice: String(sku?.corePrice ?? ''),
    warranty: details?.warranty ?? '',
    categoryId: sku?.categoryId ?? '',
    fulfillmentOptions,
    nddAvailable: fulfillmentOptions.some(
      ({ fulfillmentTypeId }) => fulfillmentTypeId === FulfillmentMethod.NEXTDAY,
    ),
    fulfillmentOptionsAnalyticsData: createFulfillmentOptionsAnalyticsData({
      fulfillmentOptions: sku?.skuAvailabilityInfo?.fulfillmentOptions,
    }),
    dealsAvailableQty: sku?.dealsAvailableQty ?? 0,
    dealConfigurableLabel: sku?.dealConfigurableLabel ?? '',
    loadingSkuDetails: false,
    parentProductId: sku?.productId ?? '',
    configurableSku: !!sku?.configurableSku,
  } satisfies Partial<Product>;
}

/** From this rating on the first product of a list is recommended. */
const RECOMMENDED_RATING = 4;

export const mapSkuDetailsToProductList = (
  skuDetails: readonly SkuDetailsRecord[],
  productRatings: ProductRatings,
  products: readonly Product[],
): Product[] =>
  products.map((product) => {
    const details = mapSkuDetailsForProduct(skuDetails, productRatings, product.skuNumber);
    const recommended = !!product.isRecommendable && (details.overallRating ?? 0) >= RECOMMENDED_RATING;
    return {
      ...product,
      ...details,
      recommended,
      // Shelves have said these two already, search results haven't.
      parentProductId: product.parentProductId || details.parentProductId,
      configurableSku: product.configurableSku || details.configurableSku,
    };
  });
