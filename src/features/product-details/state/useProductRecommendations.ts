import { useQuery } from '@tanstack/react-query';
import { getMonetateData } from '@/analytics/personalisation/getMonetateData';
import {
  getSkuDetailsForMonetateRecommendations,
  type RecommendationPair,
} from '@/analytics/personalisation/getSkuDetailsForMonetateRecommendations';
import { LOADING_TAGS } from '@/core/constants';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useEnabledWhenOnTop } from '@/core/shopping/useEnabledWhenOnTop';
import { useAppDispatch, useAppSelector, useIsLoading } from '@/core/store/hooks';
import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';

export type RecommendationEntry = RecommendationPair<SkuDetailsRecord>;

export interface ProductRecommendationsData {
  title: string;
  itemData: RecommendationEntry[];
  /** For analytics. Includes the products that are out of stock. */
  recTokens: string[];
}

const isInStock = ({ skuDetails }: RecommendationEntry) =>
  !!skuDetails.skuPricingAndAvailability.skuAvailabilityInfo?.fulfillmentOptions?.some(
    ({ availableQty = 0 }) => availableQty > 0,
  );

/**
 * What the personalisation service recommends on a page or for a product. Price and stock are for the current store.
 */
export function useProductRecommendations(page: string, sku = '') {
  const dispatch = useAppDispatch();
  const shoppingKey = useAppSelector(getShoppingKey);

  async function findRecommendations(): Promise<ProductRecommendationsData | null> {
    const { recommendedProducts = [], title = '' } = (await getMonetateData({ sku, page }, dispatch)) ?? {};
    if (recommendedProducts.length === 0) return null;
    const entries = await getSkuDetailsForMonetateRecommendations<SkuDetailsRecord>(recommendedProducts);
    return {
      title,
      itemData: entries.filter(isInStock),
      recTokens: recommendedProducts.map(({ recToken }) => recToken),
    };
  }

  const { data, isPending, error } = useQuery({
    queryKey: ['monetate', page, sku, shoppingKey],
    queryFn: findRecommendations,
    // The vehicle and the store load one after the other, and each would start a new request.
    enabled: useEnabledWhenOnTop(!useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS)),
  });
  return { data, isLoading: isPending, error };
}
