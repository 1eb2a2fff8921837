/*
 * Draws the subtotal, the main checkout button and, below a divider, a row of wallet buttons. It
 * holds no state: flags from the parent decide what shows, and presses go straight back through
 * the callbacks. PayPal has three states: a skeleton bar while undefined, a button when true,
 * nothing when false. The divider and the row go away together once PayPal is false and Google Pay
 * is off, so a cart with neither first shows the skeleton and then loses the whole block.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Title } from '@/components/kv-mobile-components/typography';
import { Button, Text } from '@/design-system';
import {
  CHECKOUT_BUTTON_HEIGHT,
  CheckoutButtonAGPay,
} from '@/features/checkout/components/CheckoutButtonAGPay';
import { DashContainer } from '@/features/checkout/components/DashContainer';
import { PayPalLogo } from '@/features/checkout/components/paymentIcons';

interface CartCheckoutSectionProps {
  /**
   * The amount without a currency sign, which is added when it is drawn. While this is undefined,
   * a lone "$" shows.
   */
  subtotal?: string;
  onCheckoutPress: () => void;
  checkoutLoading: boolean;
  /** Undefined while this is still loading. */
  payPalEnabled: boolean | undefined;
  onPayPalPress: () => void;
  /**
   * Leaving this out counts as false. Unlike PayPal, Google Pay has no placeholder for a state
   * that isn't known yet.
   */
  googlePayEnabled?: boolean;
  onGooglePayPress: () => void;
}

/**
 * Uses the same `wallet` style as the skeleton bar, so the button takes over exactly its place and
 * the row doesn't jump when loading ends.
 */
const CheckoutButtonPaypal = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label="Checkout with PayPal"
    testID="paypal-checkout-button"
    onPress={onPress}
    style={[styles.wallet, styles.payPal]}
  >
    <PayPalLogo />
  </Pressable>
);

/** The subtotal and the checkout buttons. */
export const CartCheckoutSection = ({
  subtotal,
  onCheckoutPress,
  checkoutLoading,
  payPalEnabled,
  onPayPalPress,
  googlePayEnabled = false,
  onGooglePayPress,
}: CartCheckoutSectionProps) => (
  <View style={styles.section}>
    <View style={styles.subtotal}>
      <Title size={5}>Subtotal</Title>
      <Title size={5} testID="cart-subtotal">{`$${subtotal ?? ''}`}</Title>
    </View>
    <Button
      variant="super"
      loading={checkoutLoading}
      onPress={onCheckoutPress}
      style={styles.checkout}
      textStyle={styles.checkoutText}
      attributes={{ testID: 'kv-checkout-button' }}
    >
      Checkout
    </Button>
    {(payPalEnabled !== false || googlePayEnabled) && (
      <>
        <DashContainer>
          <Text size="087" weight="medium" align="center">
            or continue with
          </Text>
        </DashContainer>
        <View style={styles.wallets}>
          {payPalEnabled && <CheckoutButtonPaypal onPress={onPayPalPress} />}
          {payPalEnabled === undefined && <SkeletonBar style={styles.wallet} />}
          {googlePayEnabled && <CheckoutButtonAGPay onPress={onGooglePayPress} />}
        </View>
      </>
    )}
  </View>
);

/**
 * The checkout button and the `wallet` style share CHECKOUT_BUTTON_HEIGHT, which keeps them
 * equally tall. `flex: 1` in `wallet` lets a single PayPal button fill the row.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  subtotal: { flexDirection: 'row', justifyContent: 'space-between' },
  checkout: {
    height: CHECKOUT_BUTTON_HEIGHT,
    paddingVertical: 0,
    borderRadius: 4,
    shadowOpacity: 0,
    elevation: 0,
  },
  checkoutText: { fontWeight: '500' },
  wallets: { flexDirection: 'row', gap: 8 },
  wallet: {
    flex: 1,
    height: CHECKOUT_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
  payPal: { borderWidth: 1, borderColor: colors.black },
});
