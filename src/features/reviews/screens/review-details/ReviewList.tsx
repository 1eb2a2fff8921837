import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ReviewItem } from '../../components/ReviewItem';
import type { ProductReview } from '../../state/reviewRecords';

interface ReviewListProps extends Omit<FlatListProps<ProductReview>, 'renderItem'> {
  fetchMoreReviews: () => void;
  /** Fades the reviews. */
  isStale?: boolean;
}

const Separator = () => <View style={styles.separator} />;

export const ReviewList = ({ fetchMoreReviews, isStale = false, ...list }: ReviewListProps) => (
  <FlatList
    testID="review-list"
    keyExtractor={({ id, title }) => id + title}
    extraData={isStale}
    renderItem={({ item }) => (
      <View aria-busy={isStale} style={[styles.review, isStale && styles.stale]}>
        <ReviewItem review={item} />
      </View>
    )}
    ItemSeparatorComponent={Separator}
    onEndReached={fetchMoreReviews}
    onEndReachedThreshold={0.5}
    {...list}
  />
);

const styles = StyleSheet.create({
  separator: { height: 1, marginHorizontal: 16, backgroundColor: colors.gray1 },
  review: { paddingHorizontal: 16 },
  stale: { opacity: 0.4 },
});
