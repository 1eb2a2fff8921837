import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { CustomIndicator } from '@/components/kv-mobile-components/loading/CustomIndicator';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import type { InnerScreenProps, ProductRoutes } from '@/navigation/routes';
import { RatingSnapshot } from '../../components/RatingSnapshot';
import { ReviewsHeader } from '../../components/ReviewsHeader';
import { Section } from '../../components/Section';
import { ReviewFilter } from './ReviewFilter';
import { ReviewList } from './ReviewList';
import { useReviewDetails } from './useReviewDetails';

/** All reviews of a part. */
export function ReviewDetails({ route, navigation }: InnerScreenProps<ProductRoutes, 'ReviewDetails'>) {
  const { productInfo, ratings, filters } = route.params;
  const { bottom } = useSafeAreaInsets();
  const reviews = useReviewDetails(productInfo.skuNumber, filters);
  const { selectedReviewFilters, onFilterPress, isLoading } = reviews;
  return (
    <ReviewList
      data={reviews.data}
      isStale={reviews.isStale}
      fetchMoreReviews={reviews.fetchMoreReviews}
      style={styles.screen}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListHeaderComponent={
        <>
          <Section>
            <ReviewsHeader title="Rating & Reviews" separator productRating={ratings} />
            <RatingSnapshot
              onSnapshotPress={onFilterPress}
              selectedReviewFilters={selectedReviewFilters}
              totalReviewCount={ratings?.totalReviewCount}
              ratingDistribution={ratings?.ratingDistribution}
            />
          </Section>
          <ReviewFilter
            onFilterButtonPress={() =>
              navigation.navigate('ReviewFilterBottomSheet', {
                onFilterDone: reviews.setSelectedReviewFilters,
                selectedReviewFilters,
              })
            }
            selectedReviewFilters={selectedReviewFilters}
            onFilterPress={onFilterPress}
            onClearAll={reviews.clearFilters}
            selectedSort={reviews.selectedSort}
            onSortSelect={reviews.setSelectedSort}
          />
          {reviews.hasFailed && reviews.isStale && (
            <ListFailure text="We couldn't load these reviews." onRetry={reviews.retry} />
          )}
        </>
      }
      ListFooterComponent={
        <View style={styles.end}>
          {isLoading && <CustomIndicator />}
          {reviews.hasFailed && !reviews.isStale && (
            <ListFailure text="We couldn't load more reviews." onRetry={reviews.retry} />
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  end: { justifyContent: 'center', minHeight: 72 },
});
