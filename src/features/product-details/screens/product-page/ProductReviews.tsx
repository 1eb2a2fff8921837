/*
 * Shows sample reviews of a part and turns presses on them into navigation. The list of all
 * reviews and the form for a new one both get a reduced product record in their route parameters,
 * not the full details. Only the list also receives the rating summary and the star filters.
 */
import type { StarFilterOption } from '@/features/reviews/components/reviewsFilterOptions';
import { SampleReviews } from '@/features/reviews/components/SampleReviews';
import type { ProductInfo, ProductRatingSummary } from '@/features/reviews/state/reviewRecords';
import type { ProductDetails } from '../../state/productDetailsRecords';
import type { ProductPageProps } from './useProduct';

interface ProductReviewsProps extends Pick<ProductPageProps, 'navigation'> {
  product: ProductDetails;
  ratings?: ProductRatingSummary | null;
}

const getProductInfo = ({ name, imageUrl, skuNumber, partNumber }: ProductDetails): ProductInfo => ({
  name,
  imageUrl,
  skuNumber,
  partNumber,
});

/**
 * Called without `filters`, it opens the list with an empty array, while a press on the snapshot
 * passes an array of one. Undefined ratings become null.
 */
export const showAllReviews = (
  { product, ratings = null, navigation }: ProductReviewsProps,
  filters: StarFilterOption[] = [],
) => navigation.navigate('ReviewDetails', { productInfo: getProductInfo(product), ratings, filters });

/** The first reviews of the part, with links to all of them and to the form for a new one. */
export function ProductReviews(props: ProductReviewsProps) {
  const { product, ratings, navigation } = props;
  return (
    <SampleReviews
      disabled
      skuNumber={product.skuNumber}
      ratings={ratings}
      onReviewsPress={() => showAllReviews(props)}
      onSnapshotPress={(filter) => showAllReviews(props, [filter])}
      onAddReview={() => navigation.navigate('SubmitReviewModal', { productInfo: getProductInfo(product) })}
    />
  );
}
