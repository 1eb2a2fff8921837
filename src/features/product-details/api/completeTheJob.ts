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

/** A part that completes a job. The first of a list is the product that it's all about. */
export interface CompleteTheJobItem extends RelatedPart {
  price: number;
  availabilityInfo: AvailabilitySummary;
  /** As they are shown. */
  fulfillmentOptions: SkuFulfillmentOption[];
}

/** The product of a page, or of a tile. */
export type LeadingProduct = Partial<
  Pick<
    ProductDetails,
    'id' | 'images' | 'imageUrl' | 'skuNumber' | 'description' | 'name' | 'price' | 'fulfillmentOptions'
  >
>;

interface JobRequest {
  vehicleId?: string;
  storeId?: string;
  /** A part type, or a product by its id or its part number. */
  productId?: string;
  product: LeadingProduct;
}

const toLeadingItem = (product: LeadingProduct): CompleteTheJobItem => ({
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
    // What the cart will charge, not the list price.
    price: Number(getPriceInfo(foundSku).currentPrice) || 0,
    availabilityInfo: availability,
    fulfillmentOptions: prepareFulfillmentOptions(fulfillmentOptions),
  };
}

/** What else a job takes, for the vehicle and from the store. Empty when that can't be told. */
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
    return [toLeadingItem(product), ...parts.map((part) => toRelatedItem(part, skus))];
  } catch (error) {
    notifyAboutError(error);
    return [];
  }
}
