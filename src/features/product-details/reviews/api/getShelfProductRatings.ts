import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getExternalUrl } from '@/core/http/requests';

export interface ProductRatingSummary {
  /** With one decimal; 0 without any review. */
  overallRating: number;
  totalReviewCount: number;
  ratingDistribution: { ratingValue: number; count: number }[];
}

interface ProductsReply {
  Results?: {
    Id: string;
    ReviewStatistics?: {
      AverageOverallRating?: number | null;
      TotalReviewCount?: number;
      RatingDistribution?: { RatingValue: number; Count?: number }[];
    };
  }[];
}

const roundToTenth = (average?: number | null) => Math.round((average || 0) * 10) / 10;

/** The ratings of a page of products by SKU; null when there are none or they can't be had. */
export async function getShelfProductRatings(
  skus: readonly string[],
): Promise<Record<string, ProductRatingSummary> | null> {
  try {
    const { Results: results = [] } = await getExternalUrl<ProductsReply>(
      `${ServiceModuleBridge.BVBaseUrl}data/products.json`,
      {
        passkey: ServiceModuleBridge.BVAPIKey,
        apiversion: '5.4',
        stats: 'reviews',
        filter: `id:${skus.join(',')}`,
      },
    );
    if (results.length === 0) return null;
    return Object.fromEntries(
      results.map(({ Id: id, ReviewStatistics: statistics }) => [
        id,
        {
          overallRating: roundToTenth(statistics?.AverageOverallRating),
          totalReviewCount: statistics?.TotalReviewCount ?? 0,
          ratingDistribution: (statistics?.RatingDistribution ?? []).map(({ RatingValue, Count }) => ({
            ratingValue: RatingValue,
            count: Count ?? 0,
          })),
        },
      ]),
    );
  } catch {
    return null;
  }
}
