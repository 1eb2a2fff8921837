import { useId } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { Rating } from '@/features/reviews/components/Rating';
import { formatRating } from '@/features/reviews/components/formatRating';
import { getWarrantyIcon, getWarrantyLabel } from '../warranty-badges/getWarrantyIcon';
import { captions } from './captions';
import { CrossReference } from './CrossReference';

interface ProductSubheaderProps {
  productNumber?: string;
  skuNumber?: string;
  /** The manufacturer's number of the replaced part, if the search has found this product by that number. */
  crossReference?: string;
  /** Undefined while it loads and after a failure. */
  rating?: number;
  numberOfReviews?: number;
  warranty?: string;
  /** Called for a press on the stars. */
  goToProductDetails: () => void;
  name?: string;
  style?: StyleProp<ViewStyle>;
  loading?: boolean;
}

const Numbers = ({ productNumber, skuNumber }: ProductSubheaderProps) => (
  <View style={styles.numbers}>
    {!!productNumber && (
      <Text testID={productNumber} aria-label={`Product Number ${productNumber}`} style={captions.name}>
        Part<Text style={captions.value}> #{productNumber}</Text>
      </Text>
    )}
    {!!productNumber && !!skuNumber && <View style={styles.divider} />}
    {!!skuNumber && (
      <Text testID={skuNumber} style={captions.name}>
        SKU<Text style={captions.value}> #{skuNumber}</Text>
      </Text>
    )}
  </View>
);

const Warranty = ({ warranty }: { warranty: string }) => (
  <View
    accessible
    role="img"
    aria-label={warranty}
    testID={getWarrantyLabel(warranty)}
    style={styles.warranty}
  >
    {getWarrantyIcon(warranty)}
    <Text style={captions.value}>{getWarrantyLabel(warranty)}</Text>
  </View>
);

/** The line below a product's name, with part numbers, rating and warranty. */
export function ProductSubheader({
  productNumber,
  skuNumber,
  crossReference,
  rating,
  numberOfReviews = 0,
  warranty,
  goToProductDetails,
  name,
  style,
  loading = false,
}: ProductSubheaderProps) {
  const isRatingKnown = rating !== undefined;
  const id = useId();
  if (loading)
    return (
      <View testID="product-subheader-loading" style={style}>
        <SkeletonBar style={styles.skeleton} />
      </View>
    );
  return (
    <View style={[styles.rows, style]}>
      <Numbers productNumber={productNumber} skuNumber={skuNumber} goToProductDetails={goToProductDetails} />
      {!!crossReference && <CrossReference partNumber={crossReference} />}
      <NativeTouchable
        onPress={goToProductDetails}
        style={styles.rating}
        attributes={{
          testID: 'product-view-title-touchable',
          accessibilityLabel: name,
          ...(isRatingKnown &&
            describeBy(
              `${id}rating ${id}count`,
              `Rating ${rating} out of 5 stars, ${numberOfReviews} reviews`,
            )),
          hitSlop: ratingSlop,
        }}
      >
        <Rating rated={rating ?? 0} ratingBackgroundColor={colors.gray2} testID="product-rating" />
        <Text
          id={`${id}rating`}
          testID={rating ? String(rating) : 'product-rating-value'}
          aria-label={isRatingKnown ? `Rating ${rating} out of 5 stars` : undefined}
          style={captions.rating}
        >
          {/* The space keeps the height of the line. */}
          {isRatingKnown ? formatRating(rating) : ' '}
        </Text>
        <Text
          id={`${id}count`}
          aria-label={isRatingKnown ? `${numberOfReviews} reviews` : undefined}
          testID={numberOfReviews ? String(numberOfReviews) : 'product-subheader-review-count'}
          style={captions.value}
        >
          {isRatingKnown && `(${numberOfReviews})`}
        </Text>
      </NativeTouchable>
      {!!warranty && <Warranty warranty={warranty} />}
    </View>
  );
}

const ratingSlop = { top: 14, bottom: 14 };

const styles = StyleSheet.create({
  rows: { gap: 4 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  divider: { width: 1, marginVertical: 2, backgroundColor: colors.gray8 },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  warranty: { flexDirection: 'row', alignItems: 'center', columnGap: 3, marginTop: 7 },
  skeleton: { width: '40%', height: 16 },
});
