import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import type { RecommendedProduct } from './getMonetateData';
import { getPriceInfo, type SkuPrices, type SkuPricing } from './getPriceInfo';

interface SkuDetails {
  skuPricingAndAvailability: SkuPricing;
}

export interface RecommendationPair<Details extends SkuDetails = SkuDetails> {
  skuDetails: Details & SkuPrices;
  monetateItem?: RecommendedProduct;
}

/** What the shop's own back end knows of the recommended products, in its order. */
export async function getSkuDetailsForMonetateRecommendations<Details extends SkuDetails = SkuDetails>(
  products: readonly RecommendedProduct[],
): Promise<RecommendationPair<Details>[]> {
  const skus = products.map(({ sku }) => sku).join(',');
  const allDetails = await getRequest<Details[]>(URLBuilderRA.getSkuDetailsUrl(skus));
  return allDetails.map((details) => ({
    skuDetails: { ...details, ...getPriceInfo(details) },
    monetateItem: products.find(({ sku }) => sku === details.skuPricingAndAvailability.skuId),
  }));
}
