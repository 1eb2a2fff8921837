/*
 * Renders a product's price and, separately, its refundable core deposit. `ProductPrice` decides
 * in steps: a skeleton while loading, then "Not Available" if there is no usable price, and
 * otherwise the split price with an optional former price. The split parts are separate texts, so
 * their group carries one spoken label for screen readers. Sizes and styles from the caller are
 * layered over the defaults.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { splitPrice } from '@/core/formatters';
import { createVariants } from '@/design-system/theme/variants';
import { roleForLabel } from '@/platform/screen-reader';

interface CorePriceProps {
  /**
   * Cut at the decimal point, not rounded, so "22.5" shows as $22. Without a price, nothing
   * renders.
   */
  price?: string;
  style?: StyleProp<TextStyle>;
}

/** The deposit that the customer gets back for returning the old part. */
export const CorePrice = ({ price, style }: CorePriceProps) =>
  price && price !== '0' && price !== '0.0' ? (
    <Text testID="core-price-text" style={[styles.text, style]}>
      +${price.split('.')[0]} Refundable Core Deposit
    </Text>
  ) : null;

interface ProductPriceProps {
  price?: string | number | null;
  /** For the dollar sign and the cents. */
  smallFontSize?: number;
  /**
   * Sets the line height too. Without it, or with 0, the dollars are 34.5 high.
   */
  bigFontSize?: number;
  smallFontStyle?: StyleProp<TextStyle>;
  /**
   * Applied after the size, so a font size given here wins over `bigFontSize`.
   */
  bigFontStyle?: StyleProp<TextStyle>;
  /** The regular price, shown crossed out. */
  strikethroughPrice?: string;
  strikethroughPriceSize?: number;
  /**
   * Applied before the size, unlike the other two font styles. A font size or line height given
   * here has no effect; use `strikethroughPriceSize` for that.
   */
  strikethroughPriceStyle?: StyleProp<TextStyle>;
  /**
   * Arranges the current and the former price. The dollar sign, dollars and cents stay in a row in
   * any case.
   */
  direction?: ViewStyle['flexDirection'];
  /** Shows $0.00 instead of "Not Available". */
  displayZeroPrice?: boolean;
  loading?: boolean;
}

const getSize = createVariants<TextStyle, { size: number }>(({ size }) => ({
  fontSize: size,
  lineHeight: size,
}));

/** Shows the dollars in large digits, with the raised dollar sign and cents beside them. */
export function ProductPrice({
  price,
  smallFontSize,
  bigFontSize,
  smallFontStyle,
  bigFontStyle,
  strikethroughPrice,
  strikethroughPriceSize,
  strikethroughPriceStyle,
  direction = 'row',
  displayZeroPrice = false,
  loading = false,
}: ProductPriceProps) {
  // Comes before the price is looked at, so that a price which hasn't arrived yet doesn't show as
  // "Not Available".
  if (loading) return <SkeletonBar style={styles.skeleton} />;

  const parts = splitPrice(price);
  // Both parts have to be zero. A price of 50 cents has zero dollars but still counts as a price.
  const isNothing = !!parts && Number(parts.dollars) === 0 && Number(parts.cents) === 0;
  // `displayZeroPrice` only helps with a real zero. A price that can't be split shows "Not
  // Available" even then.
  if (!parts || (isNothing && !displayZeroPrice)) return <Text style={styles.none}>Not Available</Text>;

  // The former price isn't compared with the current one, so the caller should pass it only when
  // there is a discount to show.
  const { dollars, cents } = parts;
  // The back end sends 79.9 for $79.90.
  const formerPrice = strikethroughPrice && Number(strikethroughPrice).toFixed(2);
  // Shared by the dollar sign and the cents, which keeps them the same size and equally raised.
  // The caller's style comes last and can override the rest.
  const small = [styles.amount, styles.raised, getSize({ size: smallFontSize || 14.4 }), smallFontStyle];
  return (
    <View style={[styles.prices, direction !== 'row' && { flexDirection: direction }]}>
      <View
        accessible
        role={roleForLabel}
        aria-label={`${dollars} dollars ${cents} cents`}
        style={styles.group}
      >
        <Text testID="product-price-first-part" style={small}>
          $
        </Text>
        <Text
          testID="product-price-second-part"
          style={[styles.amount, getSize({ size: bigFontSize || 34.5 }), bigFontStyle]}
        >
          {dollars}
        </Text>
        <Text testID="product-price-third-part" style={small}>
          {cents}
        </Text>
      </View>
      {!!formerPrice && (
        <Text
          testID="price-without-discount"
          role={roleForLabel}
          aria-label={`discounted from: ${formerPrice}`}
          style={[styles.former, strikethroughPriceStyle, getSize({ size: strikethroughPriceSize || 14 })]}
        >
          ${formerPrice}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 9, color: colors.gray6, fontSize: 11, fontStyle: 'italic', lineHeight: 16 },
  prices: { flexDirection: 'row', alignItems: 'flex-start' },
  group: { flexDirection: 'row', gap: 1.5 },
  amount: { color: colors.black, fontFamily: 'KestrovaCondensedHeavy' },
  raised: { marginTop: 1 },
  former: { marginLeft: 8, color: colors.gray7, textDecorationLine: 'line-through' },
  none: {
    color: colors.darkBlack,
    fontFamily: 'KestrovaCondensedHeavy',
    fontSize: 16,
  },
  skeleton: { width: '20%', height: 25, marginBottom: 5 },
});
