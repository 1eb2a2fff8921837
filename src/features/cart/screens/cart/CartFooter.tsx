import { StyleSheet, View } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import { colors } from '@/components/kv-mobile-components';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';

const getCartTotals = (cart: FullCartData) => ({
  subTotal: cart.subtotal,
  savings: cart.saving,
  promotions: cart.promotionSaving,
  corePrice: cart.priceCore,
  stateBatteryTax: cart.stateBatteryTax,
  total: Number(cart.totalBeforeShippingAndTax ?? 0),
  shipping: 0,
  tax: 0,
});

/** What follows the lines of the cart. */
export const CartFooter = ({ cart }: { cart: FullCartData }) => (
  <View>
    <View style={styles.band} />
    <OrderSummary
      orderSummary={getCartTotals(cart)}
      showShipping={false}
      showTax={false}
      style={styles.block}
    />
    <FeedbackButton type="link" fontSize={2} />
  </View>
);

const styles = StyleSheet.create({
  band: { height: 8, marginTop: 24, backgroundColor: colors.gray1 },
  block: { padding: 16 },
});
