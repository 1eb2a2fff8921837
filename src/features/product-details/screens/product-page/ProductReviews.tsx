import type { ProductDetails } from '@/features/catalogue/state/productDetailsRecords';
import type { ProductRatingSummary } from '../../reviews/api/reviewRecords';
import type { StarFilterOption } from '../../reviews/components/reviewsFilterOptions';
import { SampleReviews } from '../../reviews/components/SampleReviews';
import type { ProductPageProps } from './ProductPageProps';

interface ProductReviewsProps extends Pick<ProductPageProps, 'navigation'> {
  product: ProductDetails;
  ratings?: ProductRatingSummary | null;
}

/** What others say about the part, with the ways to all of it and to one's own review. */
export function ProductReviews({ product, ratings = null, navigation }: ProductReviewsProps) {
  const { name, imageUrl, skuNumber, partNumber } = product;
  const productInfo = { name, imageUrl, skuNumber, partNumber };
  const showReviews = (filters: StarFilterOption[]) =>
    navigation.navigate('ReviewDetails', { productInfo, ratings, filters });
  return (
    <SampleReviews
      disabled
      skuNumber={skuNumber}
      ratings={ratings}
      onReviewsPress={() => showReviews([])}
      onSnapshotPress={(filter) => showReviews([filter])}
      onAddReview={() => navigation.navigate('SubmitReviewModal', { productInfo })}
    />
  );
}
