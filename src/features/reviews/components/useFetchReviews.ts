import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { getPDPReviews } from '../api/reviewsApi';
import type { ProductReview, ReviewPage } from '../state/reviewRecords';
import type { StarFilterOption } from './reviewsFilterOptions';

interface FetchReviewsOptions {
  /** The SKU. */
  productId: string;
  /** A new array starts a new request, even if it has the same filters. */
  selectedFilters: readonly StarFilterOption[];
  selectedSort?: string;
  setReviews: (reviews: ProductReview[]) => void;
  setTotalResults?: (count: number) => void;
  /** A change of the filters or the order must set the offset to 0 in the same update. */
  pagination: { offset: number; limit: number };
}

export const getRatingEqString = (filters: readonly StarFilterOption[]): string =>
  filters.length > 0 ? `Rating:eq:${filters.map(({ value }) => value).join(',')}` : '';

/** Loads a page of reviews when any of the options changes. Only the latest request counts. */
export function useFetchReviews({
  productId,
  selectedFilters,
  selectedSort = '',
  setReviews,
  setTotalResults,
  pagination: { offset, limit },
}: FetchReviewsOptions) {
  const [attempt, setAttempt] = useState(1);
  const request = useMemo(
    () => ({ productId, selectedFilters, sort: selectedSort, offset, limit, attempt }),
    [productId, selectedFilters, selectedSort, offset, limit, attempt],
  );
  const [answer, setAnswer] = useState<{ request: object; hasFailed: boolean }>();

  const handleReply = useEffectEvent((page: ReviewPage | null) => {
    setAnswer({ request, hasFailed: !page });
    if (!page) return;
    setReviews(page.reviews);
    setTotalResults?.(page.totalResults);
  });
  useEffect(() => {
    if (!request.productId) return undefined;
    let isLatest = true;
    const { productId: sku, selectedFilters: stars, ...page } = request;
    const ratings = getRatingEqString(stars);
    void getPDPReviews(sku, { ...page, filter: ratings ? [ratings] : [] }).then(
      (reply) => isLatest && handleReply(reply),
    );
    return () => {
      isLatest = false;
    };
  }, [request]);

  const isAnswered = answer?.request === request;
  return {
    isLoading: !!productId && !isAnswered,
    hasFailed: isAnswered && answer.hasFailed,
    retry: () => setAttempt(attempt + 1),
  };
}
