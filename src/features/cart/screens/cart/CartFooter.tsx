/*
 * Stacks what follows the cart lines, from the add-ons down to the order summary and the feedback
 * link. It holds no state: the parent supplies the cart and the props of the interactive parts,
 * and the footer forwards them. The cart itself feeds both the discounts of the promo section and
 * the totals.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import { colors } from '@/components/kv-mobile-components';
import { getCartAddOnsEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';
import { CSCartBanner } from '@/features/home/components/CSCartBanner';
import { AdditionalItemsList } from '../../components/add-ons/AdditionalItemsList';
import { PromoCode } from '../../components/promo/PromoCode';
import type { FullCartData } from '../../state/cartRecords';

/**
 * Renames the cart's fields to those that `OrderSummary` takes. A missing total becomes 0, and a
 * string such as '42.50' becomes the number 42.5. Shipping and tax are 0 because the total comes
 * before both, and the footer hides their rows.
 */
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

interface CartFooterProps {
  cart: FullCartData;
  /**
   * `discounts` is left out because the footer fills it with `cart`, so the parent can't pass
   * discounts of a different cart.
   */
  promoCodes: Omit<ComponentProps<typeof PromoCode>, 'discounts'>;
  addOns: ComponentProps<typeof AdditionalItemsList>;
}

/** Everything below the lines of the cart. */
export function CartFooter({ cart, promoCodes, addOns }: CartFooterProps) {
  const hasAddOns = useAppSelector(getCartAddOnsEnabled);
  return (
    <View>
      {hasAddOns && <AdditionalItemsList {...addOns} />}
      <View style={styles.band} />
      <PromoCode {...promoCodes} discounts={cart} />
      <CSCartBanner />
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
}

const styles = StyleSheet.create({
  band: { height: 8, marginTop: 24, backgroundColor: colors.gray1 },
  block: { padding: 16 },
});
