import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Body } from '@/components/kv-mobile-components/typography';
import { getRatingAmongOthers } from '../api/reviewsApi';
import { Rating } from './Rating';
import { formatRating } from './formatRating';

/** The stars of one part in a line, which asks for them itself. */
export function ProductRating({ skuNumber }: { skuNumber: string }) {
  const { data } = useFetch({
    queryFn: () => getRatingAmongOthers(skuNumber),
    watch: skuNumber,
    enabled: !!skuNumber,
  });
  // Null says that nobody has rated it.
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
        style={styles.figures}
        testID="product-rating-text"
        aria-label={isKnown ? `${overallRating} stars out of 5` : undefined}
      >
        {/* A rating of 0 would be no more than a guess. The blank keeps the line's height. */}
        {isKnown ? `${formatRating(overallRating)} (${totalReviewCount})` : ' '}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a narrow tile the figures take a line of their own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  // As wide as "4.3 (999)", so that tiles side by side all wrap, or none does.
  figures: { minWidth: 52 },
});
