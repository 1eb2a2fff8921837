/*
 * Requests prices and deals for the same SKUs at once and joins them into one record per SKU. A
 * failure of the deals leaves the prices as they are, while a failure of the prices is reported
 * and passed on.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { withTimeout, OPTIONAL_TIMEOUT_MS } from '@/core/withTimeout';
import type { SkuDetailsRecord } from './wire';

interface SkuDealsReply {
  skuDealsInfo?: object;
  skuRebatesInfo?: object;
}

/** Deals are optional: without them, the prices are still valid. */
async function fetchDeals(skuIds: string): Promise<SkuDealsReply[]> {
  try {
    const reply = getRequest<SkuDealsReply[]>(URLBuilderRA.getSkuDeals(skuIds));
    return await withTimeout(reply, { timeoutMs: OPTIONAL_TIMEOUT_MS });
  } catch (error) {
    notifyAboutError(error);
    return [];
  }
}

/** Loads prices and availability, and merges the deals into them. `skuIds` are joined by commas. */
export async function fetchSkuDetailsAndDeals(skuIds: string): Promise<SkuDetailsRecord[]> {
  try {
    const [skus, deals] = await Promise.all([
      getRequest<SkuDetailsRecord[]>(URLBuilderRA.getSkuPriceAvailability(skuIds)),
      fetchDeals(skuIds),
    ]);
    // Deals are matched by position, so both replies must have the same order. On equal keys,
    // rebates win over deals, and deals over prices. A missing entry adds nothing.
    return skus.map((sku, i) => ({
      ...sku,
      skuPricingAndAvailability: {
        ...sku.skuPricingAndAvailability,
        ...deals[i]?.skuDealsInfo,
        ...deals[i]?.skuRebatesInfo,
      },
    }));
  } catch (error) {
    notifyAboutError(error);
    // Thrown again so that the caller can tell a failure from an empty result.
    throw error;
  }
}
