import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import type { RecommendedProduct } from './getMonetateData';

/** The price fields of the back end. */
interface SkuPricing {
  skuId: string;
  /** The price of a configurable product depends on the chosen options. */
  configurableSku?: boolean;
  lowestPrice?: number | null;
  discountedPrice?: number | null;
  retailPrice?: number | null;
}

interface SkuPrices {
  currentPrice: string;
  /** Empty without a discount. */
  strikethroughPrice: string;
}

const toText = (price?: number | null) => String(price ?? '');

export function getPriceInfo(details?: { skuPricingAndAvailability: SkuPricing }): SkuPrices {
  if (!details) return { currentPrice: '', strikethroughPrice: '' };
  const { configurableSku, lowestPrice, discountedPrice, retailPrice } = details.skuPricingAndAvailability;
  return {
    currentPrice: toText(configurableSku ? lowestPrice : (discountedPrice ?? retailPrice)),
    strikethroughPrice: discountedPrice ? toText(retailPrice) : '',
  };
}

interface SkuDetails {
  skuPricingAndAvailability: SkuPricing;
}

export interface RecommendationPair<Details extends SkuDetails = SkuDetails> {
  skuDetails: Details & SkuPrices;
  monetateItem?: RecommendedProduct;
}

/** Loads the details of the recommended products from the shop's own back end, in its order. */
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
