/*
 * Joins the payment screen together: it loads the open order, keeps the choices the customer
 * makes, and passes both to the sections, the sheets and the purchase. The chosen method steers
 * which sections appear and which button the panel shows. Changes to the order and the purchase
 * itself go through the order hook's changeOrder, and its isBusy covers the screen with a loading
 * layer. A wallet approval from the cart comes in through the route and is held in state, so that
 * a failed purchase can discard it.
 */
import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ScreenWithSheets } from '@/components/kv-mobile-components/bottom-sheet/ScreenWithSheets';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { MESSAGE_HEIGHT } from '@/components/kv-mobile-components/modal/StickyBottom';
import { useBackListener } from '@/platform/back/useBackListener';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import type { CreditCardDetails } from '../../api/placeOrder';
import { DividedSection } from '../../components/DividedSection';
import { DeliveryAddressCard } from '../../components/order-blocks/DeliveryAddressCard';
import { OrderSummary } from '../../components/OrderSummary';
import { CreditCard } from '../../components/payment-options/CreditCard';
import { ExpressPayments } from '../../state/checkoutRecords';
import type { CheckoutRoutes, PaymentRouteParams } from '../../state/checkoutRoutes';
import { CheckoutHeader } from '../CheckoutHeader';
import { CompletePurchase } from './CompletePurchase';
import { DeliverySection } from './DeliverySection';
import { OrderSheets, type OrderSheetsHandle } from './OrderSheets';
import { PaymentGiftCards } from './PaymentGiftCards';
import { PaymentMethods } from './PaymentMethods';
import { PaymentRewards } from './PaymentRewards';
import { PickupSection } from './PickupSection';
import { PAYMENT_UNAVAILABLE } from './readOrder';
import { useOpenOrder } from './useOpenOrder';
import { usePaymentMethod } from './usePaymentMethod';
import { usePaymentReports } from './usePaymentReports';
import { usePurchase } from './usePurchase';
import { useRewardsEntry } from './useRewardsEntry';

/** The last step of the checkout, with the whole order and its payment. */
export function Payment({ route, navigation }: StackScreenProps<CheckoutRoutes, 'PaymentScreen'>) {
  // The route may come without params, and isOnlyBOPUS then counts as false. The remaining params
  // form the first approval. Since useState reads its argument on the first render only, later
  // changes to the params don't bring back a discarded approval.
  const { isOnlyBOPUS = false, ...initialApproval } = route.params ?? {};
  /** A wallet's approval from the cart works only once. After a failure, all payment methods are offered. */
  const [approval, setApproval] = useState<PaymentRouteParams>(initialApproval);
  const { expressPaymentType, googlePayData } = approval;
  // Derived from the state and not from the route, so it turns false as soon as the approval is
  // dropped. The order hook, the delivery section and the panel follow it.
  const isExpressGooglePay = expressPaymentType === ExpressPayments.GooglePay;
  const sheets = useRef<OrderSheetsHandle>(null);
  // Stays 0 until the panel reports its layout. The height pads the end of the scroll content, so
  // the summary can scroll clear of the panel, and it is also part of the keyboard offset.
  const [panelHeight, setPanelHeight] = useState(0);
  const [sddTextUpdateSelection, setSddTextUpdateSelection] = useState(false);
  const order = useOpenOrder({ isOnlyBOPUS, isExpressGooglePay });
  const { checkout, paymentOptions, shippingError, isBusy, changeOrder } = order;
  usePaymentReports(checkout);
  // Undefined until the CreditCard option reports a card. Until then, paying by card counts as
  // incomplete.
  const [creditCardDetails, setCreditCardDetails] = useState<CreditCardDetails>();
  const rewards = useRewardsEntry();
  const { method, setMethod, wallets } = usePaymentMethod(checkout, paymentOptions, expressPaymentType);

  // Made anew on every render from the current choices, but run only when the panel's button is
  // pressed, inside changeOrder. A value that the purchase needs must therefore be passed here.
  const completePurchase = usePurchase({
    ...approval,
    ...rewards.selected,
    isOnlyBOPUS,
    order,
    method,
    // An empty approval clears expressPaymentType and googlePayData together. After a failed
    // express Google Pay order, isExpressGooglePay is false and hasCard can become true, so the
    // card option returns.
    onFailure: () => setApproval({}),
    creditCardDetails,
    // Without same-day delivery the checkbox is hidden, so its value must not count.
    sddTextUpdateSelection: sddTextUpdateSelection && !!order.shippingOptions?.sddSelected,
  });
  // The empty handler takes the back press while a change is running. The focus check switches it
  // off when another screen is in front, even if isBusy is true.
  useBackListener(() => {}, useIsFocused() && isBusy);

  // The code below reads both objects without checks, so nothing else renders until both are
  // there. This return has to stay after the last hook, or the number of hooks would differ
  // between renders.
  if (!checkout || !paymentOptions) return <Loading isLoading testID="payment-loading" />;

  // With an approval from a wallet the card option is hidden, even if cards are available.
  const hasCard = paymentOptions.availableCards.length > 0 && !expressPaymentType;
  // Only the CREDIT_CARD method can be incomplete. Without hasCard it is incomplete even if
  // details were reported earlier; with PAYPAL the result is false whatever the details are.
  const isCardMissing = method === 'CREDIT_CARD' && !(hasCard && creditCardDetails);
  // With no card but one wallet, the customer is asked to enter a payment. With neither, there is
  // nothing to enter and PAYMENT_UNAVAILABLE is shown. The panel gets this text only if a card is
  // missing and there is no shipping error.
  const missingPaymentText =
    hasCard || wallets.length > 0 ? 'Please enter payment to submit your order' : PAYMENT_UNAVAILABLE;

  // The sheets are passed separately from the content, and the shared ref connects the two. The
  // sections' change buttons reach them through sheets.current.
  return (
    <ScreenWithSheets sheets={<OrderSheets ref={sheets} checkout={checkout} order={order} />}>
      <View style={styles.screen}>
        <CheckoutHeader
          navigation={navigation}
          route={route}
          options={{ title: 'Payment & Review' }}
          isBusy={isBusy}
        />
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          bottomOffset={panelHeight + MESSAGE_HEIGHT}
          contentContainerStyle={{ paddingBottom: panelHeight }}
        >
          <DeliverySection
            checkout={checkout}
            order={order}
            sheets={sheets}
            isExpressGooglePay={isExpressGooglePay}
            sddTextUpdateSelection={sddTextUpdateSelection}
            setSddTextUpdateSelection={setSddTextUpdateSelection}
          />
          <PickupSection checkout={checkout} sheets={sheets} />
          {/* Rewards that are already applied can always be removed, like gift cards. */}
          {(method !== 'GOOGLEPAY' || checkout.loyaltyCard) && (
            <PaymentRewards checkout={checkout} order={order} rewards={rewards} />
          )}
          <DividedSection top={false}>
            <PaymentMethods
              wallets={wallets}
              method={method}
              onSelect={setMethod}
              cardLabel={googlePayData?.cardLabel}
            >
              {hasCard && (
                <CreditCard
                  availableCards={paymentOptions.availableCards}
                  onCard={setCreditCardDetails}
                  isSelected={method === 'CREDIT_CARD'}
                  disabled={method === 'LOYALTY'}
                  onSelect={() => setMethod('CREDIT_CARD')}
                >
                  <DeliveryAddressCard
                    addressType="billing"
                    address={checkout.billing}
                    changeButtonText="Edit billing"
                    onChangePress={() => sheets.current?.openBillingAddress()}
                  />
                </CreditCard>
              )}
            </PaymentMethods>
          </DividedSection>
          <PaymentGiftCards
            checkout={checkout}
            paymentOptions={paymentOptions}
            method={method}
            order={order}
          />
          <OrderSummary orderSummary={checkout.summary} style={styles.summary} />
        </KeyboardAwareScrollView>
        <CompletePurchase
          totalPrice={checkout.summary.total}
          selectedPaymentMethod={method}
          isProcessing={isBusy}
          isExpressGPay={isExpressGooglePay}
          disabled={!!shippingError || isCardMissing}
          errorMessage={isCardMissing && !shippingError ? missingPaymentText : ''}
          shippingError={shippingError}
          handleCompletePurchasePush={() => void changeOrder(completePurchase)}
          onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
        />
        <Loading isLoading={isBusy} />
      </View>
    </ScreenWithSheets>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  summary: { padding: 16 },
});
