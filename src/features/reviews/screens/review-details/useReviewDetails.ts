import { useState } from 'react';
import { type StarFilterOption, toggleFilter } from '../../components/reviewsFilterOptions';
import { useFetchReviews } from '../../components/useFetchReviews';
import type { ProductReview } from '../../state/reviewRecords';

const PAGE_SIZE = 8;

interface Criteria {
  filters: readonly StarFilterOption[];
  sort: string;
  offset: number;
}

/** After a new review, the next page starts with the last review of this page. */
const append = (reviews: ProductReview[], page: ProductReview[]) => {
  const loadedIds = new Set(reviews.map(({ id }) => id));
  return [...reviews, ...page.filter(({ id }) => !loadedIds.has(id))];
};

/** The reviews of a part, with paging, filters and sort order. */
export function useReviewDetails(skuNumber: string, initialFilters: readonly StarFilterOption[]) {
  const [{ filters, sort, offset }, setCriteria] = useState<Criteria>({
    filters: initialFilters,
    sort: '',
    offset: 0,
  });
  const [data, setData] = useState<ProductReview[]>([]);
  const [totalResults, setTotalResults] = useState(0);
  const { isLoading, hasFailed, retry } = useFetchReviews({
    productId: skuNumber,
    selectedFilters: filters,
    selectedSort: sort,
    setReviews: (page) => setData(offset === 0 ? page : append(data, page)),
    setTotalResults,
    pagination: { offset, limit: PAGE_SIZE },
  });

  const setFilters = (next: (filters: readonly StarFilterOption[]) => readonly StarFilterOption[]) =>
    setCriteria((current) => ({ ...current, filters: next(current.filters), offset: 0 }));

  return {
    data,
    selectedReviewFilters: filters,
    selectedSort: sort,
    isLoading,
    hasFailed,
    retry,
    /** The shown reviews belong to the previous filters or sort order. */
    isStale: offset === 0 && (isLoading || hasFailed),
    setSelectedReviewFilters: (chosen: readonly StarFilterOption[]) => setFilters(() => chosen),
    onFilterPress: (filter: StarFilterOption) => setFilters((current) => toggleFilter(current, filter)),
    clearFilters: () => setFilters(() => []),
    setSelectedSort: (chosen: string) =>
      setCriteria((current) => (current.sort === chosen ? current : { ...current, sort: chosen, offset: 0 })),
    fetchMoreReviews: () => {
      if (isLoading || hasFailed || totalResults <= offset + PAGE_SIZE) return;
      setCriteria((current) => ({ ...current, offset: offset + PAGE_SIZE }));
    },
  };
}
