import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Body } from '@/components/kv-mobile-components/typography';
import { getRatingInBatch } from '../api/reviewsApi';
import { Rating } from './Rating';
import { formatRating } from './formatRating';

/** The stars of one part. Loads the rating itself. */
export function ProductRating({ skuNumber }: { skuNumber: string }) {
  const { data } = useFetch({
    queryFn: () => getRatingInBatch(skuNumber),
    watch: skuNumber,
    enabled: !!skuNumber,
  });
  // Null means that nobody has rated the part.
  const isKnown = data !== undefined;
  const { overallRating = 0, totalReviewCount = 0 } = data ?? {};
  return (
    <View style={styles.row}>
      <Rating
        rated={overallRating}
        size={14}
        ratingBackgroundColor={colors.gray2}
        testID={`product-rating-${overallRating}`}
      />
      <Body
        size={3}
        color={colors.gray6}
        numberOfLines={1}
        style={styles.numbers}
        testID="product-rating-text"
        aria-label={isKnown ? `${overallRating} stars out of 5` : undefined}
      >
        {/* While the rating loads, a blank keeps the height of the line. */}
        {isKnown ? `${formatRating(overallRating)} (${totalReviewCount})` : ' '}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a narrow tile, the numbers move to the next line.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  // As wide as "4.3 (999)", so that in tiles side by side the numbers wrap in all or in none.
  numbers: { minWidth: 52 },
});
