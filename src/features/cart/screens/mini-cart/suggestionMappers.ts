/*
 * Turns the two kinds of suggestion into the one product shape that the mini cart shows and adds.
 * Missing texts become empty strings, so the rows needn't check for them.
 */
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CompleteTheJobItem } from '@/features/product-details/api/completeTheJob';
import type { RecommendationEntry } from '@/features/product-details/state/useProductRecommendations';
import type { CartProduct } from '../../api/addProductToCart';

/**
 * Parts for the job are marked as fitting the vehicle, unlike the recommendations below. The price
 * arrives in another form and is turned into text, as the product shape expects.
 */
export const mapCTJItem = (item: CompleteTheJobItem): CartProduct => ({
  id: item.productId ?? '',
  name: item.productName ?? '',
  parentProductId: item.productId ?? '',
  imageUrl: item.productImageUrl ?? '',
  price: String(item.price),
  vehicleFitmentLabel: VehicleFitment.FIT,
  skuNumber: item.skuId,
  partNumber: item.partNumber ?? '',
  fulfillmentOptions: item.fulfillmentOptions,
  seoUrl: item.seoUrl ?? '',
  originalPartTypeId: item.originalPartTypeId ?? '',
});

/** The path of a web address, as the product page needs it. */
const getPath = (address = '') => address.replace(/^https?:\/\/[^/]*/, '');

/**
 * Name, image, SKU number and address come from monetateItem, price and stock from skuDetails. The
 * address loses its scheme and host, so only the part from the first slash on remains, and one
 * that is already a path stays as it is. A missing core price becomes "0", not the text
 * "undefined".
 */
export function mapProductRecommendationsItem({
  skuDetails,
  monetateItem,
}: RecommendationEntry): CartProduct {
  const sku = skuDetails.skuPricingAndAvailability;
  return {
    id: sku.productId ?? '',
    name: monetateItem?.name ?? '',
    parentProductId: sku.productId ?? '',
    imageUrl: monetateItem?.image ?? '',
    price: skuDetails.currentPrice,
    vehicleFitmentLabel: VehicleFitment.NOT_VEHICLE_SPECIFIC,
    skuNumber: monetateItem?.sku ?? '',
    partNumber: '',
    fulfillmentOptions: prepareFulfillmentOptions(sku.skuAvailabilityInfo?.fulfillmentOptions),
    seoUrl: getPath(monetateItem?.seourl),
    originalPartTypeId: sku.productId ?? '',
    corePrice: String(sku.corePrice || 0),
    brandName: sku.brandName ?? '',
  };
}
