import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import type { ProductRatingSummary, ProductReview } from '../state/reviewRecords';
import { RatingSnapshot } from './RatingSnapshot';
import { ReviewItem } from './ReviewItem';
import type { StarFilterOption } from './reviewsFilterOptions';
import { ReviewsHeader } from './ReviewsHeader';
import { useFetchReviews } from './useFetchReviews';

interface SampleReviewsProps {
  skuNumber: string;
  ratings?: ProductRatingSummary | null;
  /** The snapshot then selects nothing here. */
  disabled?: boolean;
  onReviewsPress: () => void;
  onAddReview: () => void;
  onSnapshotPress: (filter: StarFilterOption) => void;
}

const pagination = { offset: 0, limit: 8 };
const noFilters: readonly StarFilterOption[] = [];

function FirstReviews({ skuNumber }: { skuNumber: string }) {
  const [reviews, setReviews] = useState<ProductReview[]>([]);
  useFetchReviews({ productId: skuNumber, selectedFilters: noFilters, setReviews, pagination });
  return reviews.map((review) => (
    <View key={review.id} style={styles.review}>
      <ReviewItem review={review} />
    </View>
  ));
}

/** The first reviews of a part, and the way to all of them. */
export function SampleReviews({
  skuNumber,
  ratings,
  disabled,
  onReviewsPress,
  onAddReview,
  onSnapshotPress,
}: SampleReviewsProps) {
  return (
    <View>
      <ReviewsHeader
        title="Reviews"
        separator
        productRating={ratings}
        onReviewsPress={onReviewsPress}
        onAddReview={onAddReview}
      />
      {!!ratings?.totalReviewCount && (
        <>
          <RatingSnapshot
            disabled={disabled}
            onSnapshotPress={onSnapshotPress}
            totalReviewCount={ratings.totalReviewCount}
            ratingDistribution={ratings.ratingDistribution}
          />
          {/* One more, such as the customer's own, is among the first. */}
          <FirstReviews key={ratings.totalReviewCount} skuNumber={skuNumber} />
          <View style={styles.all}>
            <LinkButton title="View All" color={colors.black} onPress={onReviewsPress} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { borderTopWidth: 1, borderTopColor: colors.gray1 },
  all: { alignItems: 'center', paddingVertical: 16, borderTopWidth: 1, borderTopColor: colors.gray2 },
});
