/*
 * Adds a core charge to the regular price and shows both the charge and the sum, or nothing when
 * there is no charge.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { formatPrice, roundToCents } from '@/core/formatters';

interface PriceIngredientsProps {
  regularPrice: string;
  corePrice: string;
}

/** The core charge, which is refunded for the old part, and the total. */
export function PriceIngredients({ regularPrice, corePrice }: PriceIngredientsProps) {
  // Prices are strings, and a core price of "", "0" or "0.00" becomes 0, while text that isn't a
  // number becomes NaN. All of these hide the rows.
  if (!regularPrice || !Number(corePrice)) return null;
  // Converted first, because + would join the strings. "89.99" and "22.00" give 111.99.
  const total = roundToCents(Number(regularPrice) + Number(corePrice));
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Body>Refundable Core Charge</Body>
        <Body>+{formatPrice(corePrice)}</Body>
      </View>
      <View style={[styles.row, styles.total]}>
        <Body bold>Regular Price Plus Core</Body>
        <Body bold>{formatPrice(total)}</Body>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
  total: { paddingTop: 8, borderTopWidth: 1, borderTopColor: colors.gray2 },
});
