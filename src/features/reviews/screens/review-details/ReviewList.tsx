import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ReviewItem } from '../../components/ReviewItem';
import type { ProductReview } from '../../state/reviewRecords';

interface ReviewListProps extends Omit<FlatListProps<ProductReview>, 'renderItem'> {
  fetchMoreReviews: () => void;
  /** Draws the reviews paler. */
  isOutdated?: boolean;
}

const Separator = () => <View style={styles.separator} />;

export const ReviewList = ({ fetchMoreReviews, isOutdated = false, ...list }: ReviewListProps) => (
  <FlatList
    testID="review-list"
    keyExtractor={({ id, title }) => id + title}
    extraData={isOutdated}
    renderItem={({ item }) => (
      <View aria-busy={isOutdated} style={[styles.review, isOutdated && styles.outdated]}>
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
  outdated: { opacity: 0.4 },
});
