import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { roleForLabel } from '@/platform/screen-reader';
import type { ProductRatingSummary } from '../state/reviewRecords';
import { Rating } from './Rating';

type Summary = Pick<ProductRatingSummary, 'overallRating' | 'totalReviewCount'>;

interface ReviewsHeaderProps {
  title: string;
  /** Adds a line below. */
  separator?: boolean;
  /** Null without any reviews, undefined while they load. */
  productRating?: Summary | null;
  onAddReview?: () => void;
  /** Makes the number of reviews a link. */
  onReviewsPress?: () => void;
}

function Numbers({
  overallRating,
  totalReviewCount,
  onReviewsPress,
}: Summary & Pick<ReviewsHeaderProps, 'onReviewsPress'>) {
  const count = `${totalReviewCount} ${totalReviewCount === 1 ? 'Review' : 'Reviews'}`;
  return (
    <View style={styles.numbers}>
      <Rating rated={overallRating} size={15} ratingBackgroundColor={colors.gray2} testID="reviews-rating" />
      <Caption role={roleForLabel} aria-label={`${overallRating} out of 5 stars`}>
        {overallRating}
      </Caption>
      <Caption aria-hidden color={colors.gray3}>
        |
      </Caption>
      {onReviewsPress ? (
        <Pressable role="button" hitSlop={14} onPress={onReviewsPress}>
          <Caption underline>{count}</Caption>
        </Pressable>
      ) : (
        <Caption>{count}</Caption>
      )}
    </View>
  );
}

/** The average rating of a part, with a button to write a review. */
export function ReviewsHeader({
  title,
  separator = false,
  productRating,
  onAddReview,
  onReviewsPress,
}: ReviewsHeaderProps) {
  return (
    <View style={[styles.row, separator && styles.separator]}>
      <View style={styles.texts}>
        <Title size={2} role="heading">
          {title}
        </Title>
        {productRating?.totalReviewCount ? (
          <Numbers {...productRating} onReviewsPress={onReviewsPress} />
        ) : (
          productRating !== undefined && <Caption>Be the first to write a review</Caption>
        )}
      </View>
      {onAddReview && (
        <Button
          variant="secondary"
          onPress={onAddReview}
          style={styles.button}
          attributes={{ testID: 'add-review-button' }}
        >
          WRITE A REVIEW
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 16,
  },
  separator: { borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  texts: { flexShrink: 1, gap: 4 },
  numbers: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { minHeight: 44 },
});
