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
  /** Then the rows of the snapshot select nothing. */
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

/** The first reviews of a part, with a link to all of them. */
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
          {/* A new number of reviews loads the list again, for example after the customer's own review. */}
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
