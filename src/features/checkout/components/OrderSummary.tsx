/*
 * Lists the amounts of an order and, below them, its total. The rows end up in `OrderSummaryRow`,
 * which chooses the sign, the colour and the word "FREE"; two small wrappers skip amounts that
 * aren't above zero. Nothing is added up here, so hiding a row leaves the total as it is.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import type { OrderTotals } from '../state/checkoutRecords';

interface RowProps {
  label: string;
  price?: number;
  showZeroAsFree?: boolean;
  isSavings?: boolean;
}

function OrderSummaryRow({ label, price, showZeroAsFree = false, isSavings = false }: RowProps) {
  // The comparison is strict, so a missing price isn't presented as free. Shipping of 0 becomes a
  // green "FREE", but taxes of 0 don't, as their row doesn't ask for it.
  const isFree = showZeroAsFree && price === 0;
  const isGood = isSavings || isFree;
  return (
    <View style={styles.row}>
      <Body>{label}</Body>
      <Body bold={isGood} color={isGood ? colors.stateGreen : undefined}>
        {isFree ? 'FREE' : formatPrice(price, isSavings ? '-$' : '$', price !== 0)}
      </Body>
    </View>
  );
}

/**
 * Expects savings as positive amounts, because the minus sign comes from the "-$" prefix. A
 * negative amount would show no row.
 */
const SavingsRow = ({ label, price = 0 }: RowProps) =>
  price > 0 ? <OrderSummaryRow label={label} price={price} isSavings /> : null;
/**
 * For charges that many orders don't have. Subtotal, shipping and taxes use `OrderSummaryRow`
 * directly and so remain visible at 0.
 */
const ChargeRow = ({ label, price = 0 }: RowProps) =>
  price > 0 ? <OrderSummaryRow label={label} price={price} /> : null;

interface OrderSummaryProps {
  orderSummary: OrderTotals;
  showTitle?: boolean;
  showShipping?: boolean;
  /** If false, a note says that taxes are calculated at checkout. */
  showTax?: boolean;
  showTotal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The amounts and the total of an order. */
export function OrderSummary({
  orderSummary: totals,
  showTitle = true,
  showShipping = true,
  showTax = true,
  showTotal = true,
  style,
}: OrderSummaryProps) {
  // Turning off `showTax` puts a note in place of the row, with an asterisk in front if the title
  // is hidden too. `displayZeroPrice` matters when gift cards or rewards cover the whole order and
  // the total is 0.
  return (
    <View style={style}>
      {showTitle && (
        <Title size={3} role="heading" style={styles.title}>
          Order Summary
        </Title>
      )}
      <View style={styles.rows}>
        <OrderSummaryRow label="Item(s) Subtotal" price={totals.subTotal} />
        <SavingsRow label="Savings" price={totals.savings} />
        <SavingsRow label="Promotions" price={totals.promotions} />
        <ChargeRow label="Core Price" price={totals.corePrice} />
        {showShipping && <OrderSummaryRow label="Shipping" price={totals.shipping} showZeroAsFree />}
        <ChargeRow label="State Battery Sales Fee" price={totals.stateBatteryTax} />
        {showTax ? (
          <OrderSummaryRow label="Taxes" price={totals.tax} />
        ) : (
          <Body size={3} style={styles.note}>
            {`${showTitle ? '' : '*'}Taxes & Shipping Calculated at Checkout`}
          </Body>
        )}
        <SavingsRow label="Gift Cards" price={totals.giftCardDiscount} />
        <SavingsRow label="Kestrova Rewards" price={totals.rewardsDiscount} />
      </View>
      {showTotal && (
        <View style={styles.row}>
          <Title style={styles.total}>Total</Title>
          <ProductPrice price={String(totals.total)} smallFontSize={18} bigFontSize={39} displayZeroPrice />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12, fontSize: 20 },
  rows: {
    gap: 8,
    marginBottom: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.gray1,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  note: { marginVertical: 4 },
  total: { fontSize: 19, lineHeight: 24 },
});
