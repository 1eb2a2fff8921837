import { getPriceInfo } from '@/analytics/personalisation/getSkuDetailsForMonetateRecommendations';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { createFulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { getShelfProductRatings } from '@/features/reviews/api/reviewsApi';
import type { ProductRatingSummary } from '@/features/reviews/state/reviewRecords';
import type { Product } from '../state/productRecords';
import { fetchSkuDetailsAndDeals } from './fetchSkuDetailsAndDeals';
import type { SkuDetailsRecord } from './wire';

type ProductRatings = Record<string, ProductRatingSummary> | null;

interface SkusAndReviews {
  skuDetails: SkuDetailsRecord[];
  productRatings: ProductRatings;
}

/** The URL for prices and availability. `skuIds` are joined by commas. */
export const getSkuPricesUrl = (skuIds: string): string =>
  getState().globalConfig.separateSKUDetailsEnabled
    ? URLBuilderRA.getSkuPriceAvailability(skuIds)
    : URLBuilderRA.getSkuDetailsUrl(skuIds);

/** Loads the SKU records from the service that the configuration selects. `skuIds` are joined by commas. */
export const fetchSkuDetails = (skuIds: string): Promise<SkuDetailsRecord[]> =>
  getState().globalConfig.separateSKUDetailsEnabled
    ? fetchSkuDetailsAndDeals(skuIds)
    : getRequest<SkuDetailsRecord[]>(URLBuilderRA.getSkuDetailsUrl(skuIds));

/** Loads prices, availability and ratings. Ratings are null after a failure, all other failures reject. */
async function getSkusAndReviews(products: readonly Product[]): Promise<SkusAndReviews> {
  const skus = products.map(({ skuNumber }) => skuNumber);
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

/** Maps price and stock, for tiles and product pages. Without a record, the part is unavailable. */
export function mapOffer(details?: SkuDetailsRecord) {
  const sku = details?.skuPricingAndAvailability;
  const options = sku?.skuAvailabilityInfo?.fulfillmentOptions;
  const fulfillmentOptions = prepareFulfillmentOptions(options);
  const { currentPrice, strikethroughPrice } = getPriceInfo(details);
  return {
    price: currentPrice,
    strikethroughPrice,
    discountPrice: String(sku?.discountedPrice || 0),
    warranty: details?.warranty ?? '',
    fulfillmentOptions,
    nddAvailable: fulfillmentOptions.some(
      ({ fulfillmentTypeId }) => fulfillmentTypeId === FulfillmentMethod.NEXTDAY,
    ),
    fulfillmentOptionsAnalyticsData: createFulfillmentOptionsAnalyticsData({ fulfillmentOptions: options }),
    dealsAvailableQty: sku?.dealsAvailableQty ?? 0,
    dealConfigurableLabel: sku?.dealConfigurableLabel ?? '',
    configurableSku: !!sku?.configurableSku,
  };
}

/** Maps the SKU record and the rating of a product in a list. */
export function mapSkuDetailsForProduct(
  skuDetails: readonly SkuDetailsRecord[],
  productRatings: ProductRatings,
  skuNumber: string,
) {
  const details = skuDetails.find((record) => record.skuPricingAndAvailability.skuId === skuNumber);
  const sku = details?.skuPricingAndAvailability;
  const rating =
    productRatings && Object.hasOwn(productRatings, skuNumber) ? productRatings[skuNumber] : undefined;
  return {
    ...mapOffer(details),
    // Unknown ratings differ from no ratings.
    overallRating: productRatings ? (rating?.overallRating ?? 0) : undefined,
    totalReviewCount: rating?.totalReviewCount ?? 0,
    ratingDistribution: rating?.ratingDistribution,
    corePrice: String(sku?.corePrice ?? ''),
    categoryId: sku?.categoryId ?? '',
    parentProductId: sku?.productId ?? '',
    loadingSkuDetails: false,
  } satisfies Partial<Product>;
}

/** The first product of a list is recommended from this rating on. */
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
      // Shelves have sent these two fields already, but search results haven't.
      parentProductId: product.parentProductId || details.parentProductId,
      configurableSku: product.configurableSku || details.configurableSku,
    };
  });

/** Adds prices, availability and ratings to the products. */
export async function addSkuDetails(products: readonly Product[]): Promise<Product[]> {
  const { skuDetails, productRatings } = await getSkusAndReviews(products);
  return mapSkuDetailsToProductList(skuDetails, productRatings, products);
}
