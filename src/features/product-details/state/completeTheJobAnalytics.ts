/*
 * Turns the cart lines of a job into a single analytics event. Its lists are built by mapping the
 * same lines in the same order, so one index describes one part in all of them. A missing price or
 * part type becomes 0 or an empty string, because leaving it out would shift the entries after it.
 */
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import type { AddedLine } from '@/features/cart/api/addItemsToCart';
import { ProductRecommendationTypes } from '@/features/cart/state/persistentCart';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';
import type { CompleteTheJobItem } from '../api/completeTheJob';

/** Reports the parts of a job that were added to the cart together. */
export function completeTheJobAnalytics({
  completeTheJobItems,
  selectedCompleteTheJobItems: lines,
}: {
  /**
   * The first item counts as the main part: a line with its SKU gets PDP_AFFINITY_MAIN_ITEM,
   * wherever it stands among the lines.
   */
  completeTheJobItems: readonly CompleteTheJobItem[];
  selectedCompleteTheJobItems: readonly AddedLine[];
}): void {
  const { pageType = '' } = getCurrentScreen() ?? {};
  const { PDP_AFFINITY_MAIN_ITEM, PDP_AFFINITY_ITEM } = ProductRecommendationTypes;
  // Prices are looked up by SKU.
  const find = (skuId: string) => completeTheJobItems.find((item) => item.skuId === skuId);
  trackEvent('PDP–addToCart:Affinity', {
    originalPartTypeIdList: lines.map(({ originalPartTypeId }) => originalPartTypeId ?? ''),
    customLinkName: `${pageType} Add_to_Cart`,
    pfmLocation: `Affinity: ${pageType}`,
    productFindingMethod: 'Complete the Job',
    productFulfillmentTypeList: lines.map(({ fulfillmentTypeId }) =>
      parseFulfillmentTypeIdToName(fulfillmentTypeId),
    ),
    productIdList: lines.map(({ skuId }) => skuId),
    productPriceList: lines.map(({ skuId }) => find(skuId)?.price ?? 0),
    productRepositoryIdList: lines.map(({ productId }) => productId),
    productRecommendationTypeList: lines.map(({ skuId }) =>
      skuId === completeTheJobItems[0]?.skuId ? PDP_AFFINITY_MAIN_ITEM : PDP_AFFINITY_ITEM,
    ),
  });
}
