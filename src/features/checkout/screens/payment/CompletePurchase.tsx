/*
 * Draws the bottom panel of the payment screen: a total for PayPal, a note, and one button that
 * depends on the payment method. The button runs the handler that the screen passes in, and the
 * screen also decides whether it is disabled and why. While it is disabled, the note gives the
 * reason in place of the link to the terms. The panel reports its height through onLayout, and the
 * screen uses that to keep its content clear of the panel.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { formatPrice } from '@/core/formatters';
import { Button } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { CHECKOUT_BUTTON_HEIGHT, CheckoutButtonAGPay } from '../../components/CheckoutButtonAGPay';
import { PayPalLogo } from '../../components/paymentIcons';
import type { PaymentMethod } from '../../state/checkoutRoutes';

interface CompletePurchaseProps {
  handleCompletePurchasePush: () => void;
  isProcessing: boolean;
  disabled: boolean;
  selectedPaymentMethod: PaymentMethod;
  totalPrice?: number;
  /** Why the order can't be placed yet. */
  errorMessage: string;
  /** Why the order can't be shipped. The delivery section shows it too, but may be scrolled out of view. */
  shippingError: string;
  /** The payment was already approved in Google Pay. */
  isExpressGPay: boolean;
  /** Reports the panel's height. */
  onLayout: ViewProps['onLayout'];
}

type PayPalButtonProps = { disabled: boolean; onPress: () => void };

/**
 * The disabled look is set in three places: the background, the text colour and the logo's tint. A
 * new part of the button needs its own disabled colour too.
 */
const PayPalButton = ({ disabled, onPress }: PayPalButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Checkout with PayPal"
    testID="paypal-complete-purchase-button"
    activeOpacity={0.7}
    disabled={disabled}
    onPress={onPress}
    hitSlop={{ top: 2, bottom: 2 }}
    style={[styles.payPal, disabled && styles.disabled]}
  >
    <Title color={disabled ? colors.gray3 : undefined} style={styles.payPalText}>
      Checkout with
    </Title>
    <PayPalLogo tint={disabled ? colors.gray3 : undefined} />
  </TouchableOpacity>
);

/** The panel at the bottom with the button that places the order. */
export function CompletePurchase({
  handleCompletePurchasePush,
  isProcessing,
  disabled,
  selectedPaymentMethod,
  totalPrice = 0,
  errorMessage,
  shippingError,
  isExpressGPay,
  onLayout,
}: CompletePurchaseProps) {
  const navigation = useNavigation();
  // An empty errorMessage falls back to the general sentence, so a disabled panel has a text to
  // show. Payment passes an empty one when there is a shipping error: the note then shows the
  // general sentence, while the Google Pay alert prefers shippingError.
  const reason = errorMessage || 'Please update your information to submit your order';

  const getButton = () => {
    // The total isn't passed to this button, which is why the panel shows it in a line of its own
    // for the same method.
    if (selectedPaymentMethod === 'PAYPAL')
      return <PayPalButton disabled={disabled} onPress={handleCompletePurchasePush} />;
    // An order approved in the cart doesn't need Google Pay's own button again. With GOOGLEPAY and
    // isExpressGPay true, the check fails and the general button below places the order. If
    // Payment drops the approval after a failure, isExpressGPay turns false and this button
    // appears.
    if (selectedPaymentMethod === 'GOOGLEPAY' && !isExpressGPay)
      return (
        // Google Pay's button can't look disabled, so a press on it shows the problem.
        <CheckoutButtonAGPay
          onPress={
            disabled ? () => showAlert('Kestrova', shippingError || reason) : handleCompletePurchasePush
          }
        />
      );
    // Methods not caught above end here, such as CREDIT_CARD, LOYALTY and an express Google Pay
    // order. The ?? '' keeps the words "null" or "undefined" out of the label when formatPrice
    // gives no text.
    return (
      <Button
        variant="super"
        loading={isProcessing}
        disabled={disabled}
        onPress={handleCompletePurchasePush}
        style={styles.button}
        textStyle={styles.buttonText}
        attributes={{
          testID: 'payment-complete-purchase-button',
          accessibilityLabel: 'Complete Purchase',
          hitSlop: { top: 2, bottom: 2 },
        }}
      >
        {`COMPLETE PURCHASE ${formatPrice(totalPrice) ?? ''}`}
      </Button>
    );
  };

  return (
    <StickyBottom wrapperOnLayout={onLayout}>
      {/* PayPal's button doesn't show the total, and the amount approved in the cart was without taxes. */}
      {selectedPaymentMethod === 'PAYPAL' && (
        <Body bold style={styles.total}>{`Total ${formatPrice(totalPrice) ?? ''}`}</Body>
      )}
      <View style={styles.note}>
        {disabled ? (
          <Caption role="status">{reason}</Caption>
        ) : (
          <>
            <Caption>By placing an order I agree to </Caption>
            <TouchableOpacity
              accessibilityRole="link"
              activeOpacity={0.7}
              hitSlop={14}
              onPress={() => openInAppBrowser({ url: TERMS_AND_CONDITIONS_URL, navigation })}
            >
              <Caption underline>Terms and Privacy Policy</Caption>
            </TouchableOpacity>
          </>
        )}
      </View>
      <View style={styles.row}>{getButton()}</View>
    </StickyBottom>
  );
}

/**
 * The general button and PayPal's share CHECKOUT_BUTTON_HEIGHT and flex: 1, so switching between
 * them keeps the button's size. The extra total line for PayPal still changes the panel's height.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 12 },
  total: { marginBottom: 4, textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: {
    flex: 1,
    height: CHECKOUT_BUTTON_HEIGHT,
    paddingVertical: 0,
    borderRadius: 4,
    shadowOpacity: 0,
    elevation: 0,
  },
  buttonText: { fontWeight: '500' },
  payPal: {
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    height: CHECKOUT_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.payPalGold,
  },
  disabled: { backgroundColor: colors.gray2 },
  payPalText: { fontWeight: '500' },
});
