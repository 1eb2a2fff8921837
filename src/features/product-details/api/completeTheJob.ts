import { getPriceInfo } from '@/analytics/personalisation/getSkuDetailsForMonetateRecommendations';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getSkuPricesUrl } from '@/features/catalogue/api/skuDetails';
import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import {
  type AvailabilitySummary,
  findAndMapAvailability,
  mapAvailability,
} from '@/features/fulfillment/state/availability';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { ProductDetails } from '../state/productDetailsRecords';
import type { RelatedPart, RelatedPartsReply } from './wire';

/** A part for a job. The first one of a list is the product of the page. */
export interface CompleteTheJobItem extends RelatedPart {
  price: number;
  availabilityInfo: AvailabilitySummary;
  /** Prepared for display. */
  fulfillmentOptions: SkuFulfillmentOption[];
}

/** The main product of a job, from a page or a tile. */
export type MainProduct = Partial<
  Pick<
    ProductDetails,
    'id' | 'images' | 'imageUrl' | 'skuNumber' | 'description' | 'name' | 'price' | 'fulfillmentOptions'
  >
>;

interface JobRequest {
  vehicleId?: string;
  storeId?: string;
  /** The id of a part type, or the id or part number of a product. */
  productId?: string;
  product: MainProduct;
}

const toMainItem = (product: MainProduct): CompleteTheJobItem => ({
  productId: product.id ?? '',
  productImageUrl: product.images?.[0] || product.imageUrl || '',
  skuId: product.skuNumber ?? '',
  productDescription: product.description ?? '',
  productName: product.name ?? '',
  price: Number(product.price) || 0,
  availabilityInfo: mapAvailability(product.fulfillmentOptions),
  fulfillmentOptions: product.fulfillmentOptions ?? [],
});

function toRelatedItem(part: RelatedPart, skus: readonly SkuDetailsRecord[]): CompleteTheJobItem {
  const { availability, foundSku, fulfillmentOptions } = findAndMapAvailability(skus, part.skuId);
  return {
    ...part,
    // The price that the cart charges, not the list price.
    price: Number(getPriceInfo(foundSku).currentPrice) || 0,
    availabilityInfo: availability,
    fulfillmentOptions: prepareFulfillmentOptions(fulfillmentOptions),
  };
}

/** The parts for a job, for the vehicle and the store. Empty when there are none or the request fails. */
export async function getCompleteTheJobItems({
  vehicleId,
  storeId,
  productId,
  product,
}: JobRequest): Promise<CompleteTheJobItem[]> {
  if (!vehicleId || !storeId || !productId) return [];
  try {
    const url = URLBuilderRA.getCompleteTheJobItemsUrl({ vehicleId, storeId, productId });
    const { affinityRelatedProducts: parts = [] } = await getRequest<RelatedPartsReply>(url);
    if (parts.length === 0) return [];
    const skuIds = parts.map(({ skuId }) => skuId).join(',');
    const skus = await getRequest<SkuDetailsRecord[]>(getSkuPricesUrl(skuIds));
    return [toMainItem(product), ...parts.map((part) => toRelatedItem(part, skus))];
  } catch (error) {
    notifyAboutError(error);
    return [];
  }
}
